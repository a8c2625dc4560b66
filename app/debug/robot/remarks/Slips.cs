namespace Tovana.SchoolDebug.Robot;

/// <summary>Whether a child who lets go of something beside all places is helped, and hears that it was wrong only where that counts.</summary>
internal sealed class Slips : Onlooker
{
    private readonly HandMemory _hand;
    private int _gestures, _mistakes;
    private string _blame = "";
    private bool _isTold;

    public Slips(Game game, Remarks remarks, Robot robot) : base(game, remarks)
    {
        _hand = game.Services.Get<HandMemory>();
        game.Sound.Started += Hear;
        robot.Touching += Begin;
        robot.Touched += Judge;
    }

    private void Hear(Playback sound)
    {
        _isTold |= sound.Role == SoundRole.Voice;
        if (sound.Clip.Name.StartsWith("wrong", StringComparison.Ordinal))
            _blame = "sounds wrong";
    }

    private void Begin(RobotTouch touch)
    {
        (_blame, _isTold, _mistakes) = ("", SoundManager.Current is { IsPlayingNar: true }, Lecture?.Mistakes ?? 0);
        if (touch.Slip == 1)
            _gestures = _hand.Gestures;
    }

    private void Judge(RobotTouch touch)
    {
        if (touch is not { Slip: > 0, Thing.Node: var thing })
            return;
        if (Game.Scenes.FindAll<SkeletonRenderer>(Among.Active).Any(static friend => friend.State.Current()?.Name == "wrong"))
            _blame = "makes somebody sad";
        var isCounted = Lecture?.Mistakes > _mistakes;
        if (!isCounted && _blame.Length > 0)
            Fault(Stage, $"It {_blame} when {NameOf(thing)} is only let go beside all places.");
        if (isCounted && !_isTold)
            Fault(Stage, $"It is a mistake to let go of {NameOf(thing)} beside all places, and nobody says why.");
        if (touch.Slip == Slipping.Times && _hand.Gestures == _gestures)
            Fault(Stage, $"{NameOf(thing)} was let go beside all places {Slipping.Times} times, and no hand shows how it is carried.");
    }
}
