namespace Tovana.SchoolDebug.Robot;

/// <summary>Whether a child who does nothing at all is shown at last what is right, and whether one who keeps touching what leads nowhere is helped.</summary>
internal sealed class HelpInTheEnd : Onlooker
{
    /// <summary>What is shown so soon is how it's done, for everybody.</summary>
    private const double SecondsOfShowing = 3;

    /// <summary>Whoever has waited so long has needed help.</summary>
    private const double LongWait = 40;

    /// <summary>Whoever has touched so much deserves help.</summary>
    private const int ManyTouches = 10;

    private readonly HandMemory _hand;
    private int _stage, _gestures, _touches, _tries;
    private double _asked;
    private bool _isOver, _isBusy;

    public HelpInTheEnd(Game game, Remarks remarks, Robot robot) : base(game, remarks)
    {
        _hand = game.Services.Get<HandMemory>();
        robot.Looked += _ => Look();
        robot.Touching += Judge;
        // Whoever is told something with each touch isn't left alone.
        game.Sound.Started += sound => _touches = sound.Clip.IsSpeech ? 0 : _touches;
    }

    private void Look()
    {
        if (Stage != _stage)
            (_stage, _asked, _touches, _isOver, _isBusy) = (Stage, Now, 0, false, false);
        if (Now < _asked + SecondsOfShowing)
            _gestures = _hand.Gestures;
    }

    private void Judge(RobotTouch touch)
    {
        if (touch.IsInVain)
        {
            _isBusy = true;
            if (Lecture?.Tries != _tries)
                (_tries, _touches) = (Lecture?.Tries ?? 0, 0);
            if (++_touches == ManyTouches)
                Doubt(_stage, "Whoever keeps touching what leads nowhere isn't helped.");
            return;
        }
        if (!_isOver && !_isBusy && Now - _asked > LongWait && _hand.Gestures == _gestures)
            Doubt(_stage, $"In {Now - _asked:0} s no hand shows what is right.");
        _isOver = true;
    }
}
