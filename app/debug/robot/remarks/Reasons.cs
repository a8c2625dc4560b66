namespace Tovana.SchoolDebug.Robot;

/// <summary>Whether somebody says why an answer was wrong, when there was time for it.</summary>
internal sealed class Reasons : Onlooker
{
    /// <summary>A reason comes at once, or as soon as the wrong thing lies still.</summary>
    private const double LatestReason = 3;

    private int _stage, _mistakes;
    private double _answeredAt;
    private bool _isTold = true;
    private string _thing = "";

    public Reasons(Game game, Remarks remarks, Robot robot) : base(game, remarks)
    {
        game.Sound.Started += sound => _isTold |= sound.Clip.IsSpeech;
        robot.Touching += touch =>
        {
            Judge();
            (_stage, _mistakes, _answeredAt, _isTold) = (Stage, Lecture?.Mistakes ?? 0, Now, false);
            _thing = touch.Thing is { Node: var thing } ? NameOf(thing) : "something";
        };
    }

    private void Judge()
    {
        if (!_isTold && Stage == _stage && Lecture?.Mistakes > _mistakes && Now - _answeredAt > LatestReason)
            Doubt(_stage, $"Nobody says why {_thing} is wrong.");
    }
}
