namespace Tovana.SchoolDebug.Robot;

/// <summary>Whether a touch brings something to see or to hear within half a second.</summary>
internal sealed class Answers : Onlooker
{
    private Glance _earlier, _before;
    private int _stage, _tries;
    private bool _wasHeard;
    private Vector3? _view;

    public Answers(Game game, Remarks remarks, Robot robot) : base(game, remarks)
    {
        game.Sound.Started += _ => _wasHeard = true;
        robot.Looked += _ => (_earlier, _before) = (_before, Glance.At(game));
        robot.Touching += _ => (_stage, _tries, _wasHeard, _view) = (Stage, Lecture?.Tries ?? 0, false, View);
        robot.Touched += Judge;
    }

    private Vector3? View => Game.Screen.MainCamera?.Node.Position;

    // A scene that is over must leave memory.
    public override void Conclude() => (_earlier, _before) = (default, default);

    private void Judge(RobotTouch touch)
    {
        // What is dragged follows the finger, and that is an answer, unless it was a right or a wrong one.
        var (isTap, isCounted) = (touch.Thing is { Kind: PointerTargetKind.Tap }, Lecture?.Tries > _tries);
        if (_wasHeard || Stage != _stage || !(isTap || isCounted) || Glance.At(Game).ShowsNewsSince(_earlier, _before))
            return;
        // While the view glides on, a finger may let go beside what it has touched.
        if (!isCounted && View != _view)
            return;
        var thing = touch.Thing is { Node: var node } ? NameOf(node) : "something";
        Fault(_stage, isCounted ? $"An answer with {thing} counts, but nothing is seen or heard of it." : $"Nothing is seen or heard when {thing} is touched.");
    }
}
