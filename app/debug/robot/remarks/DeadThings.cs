namespace Tovana.SchoolDebug.Robot;

/// <summary>Whether a child who has answered can go on as soon as what comes next lies there, and nothing else is shown. It needn't hear out what is said.</summary>
internal sealed class DeadThings : Onlooker
{
    /// <summary>So long something may lie there and not answer.</summary>
    private const double Patience = 2.5;

    private const int FramesBetweenLooks = 10;

    /// <summary>What can be touched or carried, and since when it is seen.</summary>
    private readonly Dictionary<Node, double> _seen = [];

    /// <summary>What moves all the time, such as clouds.</summary>
    private HashSet<object> _restless = [];
    private (int Stage, int Tries, int Mistakes) _before;
    private double _lastShow;
    private bool _isOver;

    public DeadThings(Game game, Remarks remarks, Robot robot) : base(game, remarks)
    {
        robot.Touching += _ =>
        {
            _before = (Stage, Lecture?.Tries ?? 0, Lecture?.Mistakes ?? 0);
            FindRestless().Forget();
        };
        robot.Touched += _ =>
        {
            if (Stage == _before.Stage && Lecture is { IsOpen: false } lecture && lecture.Tries != _before.Tries)
                Watch(Stage, lecture.Mistakes > _before.Mistakes ? "a mistake" : "a right answer").Forget();
        };
    }

    // A scene that is over must leave memory.
    public override void Conclude()
    {
        _isOver = true;
        _seen.Clear();
        _restless.Clear();
    }

    private async Task FindRestless()
    {
        var before = Glance.At(Game);
        await Wait.Frames(2);
        _restless = [.. Glance.At(Game).ChangedSince(before)];
    }

    private async Task Watch(int stage, string answer)
    {
        _seen.Clear();
        _lastShow = Now;
        for (var before = Glance.At(Game); !_isOver && Stage == stage && Lecture is { IsOpen: false };)
        {
            await Wait.Frames(FramesBetweenLooks);
            LookForThings();
            var now = Glance.At(Game);
            if (now.ChangedSince(before).Any(part => !_restless.Contains(part)))
                _lastShow = Now;
            before = now;
        }
        if (_isOver || Stage != stage)
            return;
        foreach (var move in Game.Scenes.FindAll<IKnowsNextMoves>().SelectMany(static part => part.NextMoves()))
            if (move switch { Move.Tap tap => tap.Thing, Move.Drag drag => drag.Thing, _ => null } is { } thing
                && _seen.TryGetValue(thing, out var since) && Now - Math.Max(since, _lastShow) is > Patience and var seconds)
            {
                Doubt(stage, $"{NameOf(thing)} lies there for {seconds:0.0} s after {answer}, and can't be touched.");
                break;
            }
        _seen.Clear();
    }

    private void LookForThings()
    {
        var gone = _seen.Keys.ToHashSet();
        foreach (var area in Game.Scenes.FindAll<Collider>(Among.Active))
            if (IsSeen(area.Node))
            {
                gone.Remove(area.Node);
                _seen.TryAdd(area.Node, Now);
            }
        foreach (var thing in gone)
            _seen.Remove(thing);
    }

    private bool IsSeen(Node thing) => Game.Screen.MainCamera is not { } camera || (new Rect(0, 0, Game.Screen.Width, Screen.Height).Contains(camera.WorldToScreen(thing.Position))
        && thing.FindAll<Renderer>().Any(static part => part is { Enabled: true, Node.IsActive: true, Color.A: > 0.5f }));
}
