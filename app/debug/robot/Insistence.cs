namespace Tovana.SchoolDebug.Robot;

/// <summary>
/// What a child touches who doesn't know what to do: in each stage one thing again and again, though nothing comes of it, until it is helped.
/// </summary>
internal sealed class Insistence(Game game)
{
    private const double Longest = 45, SecondsBetween = 2;

    private readonly HashSet<Node> _leading = [];
    private (int Number, int Tries) _stage = (-1, 0);
    private double _until, _next;
    private Node? _thing;

    /// <summary>Whether the child has been helped in this stage, or has given up.</summary>
    public bool IsOver { get; private set; }

    /// <summary>Its next touch, when it is time for one.</summary>
    public RobotTouch? Next(IShowsStage lecture, IEnumerable<PointerTarget> targets, IEnumerable<Move> right)
    {
        var now = game.Clock.RealTime;
        if (lecture.StageNow != _stage.Number)
            (_stage, _until, _next, _thing, IsOver) = ((lecture.StageNow, lecture.Tries), now + Longest, now + SecondsBetween, null, false);
        // That was an answer.
        if (lecture.Tries != _stage.Tries && _thing is not null)
            _leading.Add(_thing);
        _stage.Tries = lecture.Tries;
        IsOver |= now > _until || (_thing is not null && game.Scenes.FindAll<NoReactionGuide>().Any(static guide => guide.IsPlaying));
        if (IsOver || now < _next)
            return null;
        _next = now + SecondsBetween;
        var asked = right.OfType<Move.Tap>().Select(static move => move.Thing).ToArray();
        var vain = targets.Where(target => target is { Kind: PointerTargetKind.Tap, IsReachable: true } && !_leading.Contains(target.Node)
            && !Array.Exists(asked, thing => thing == target.Node || thing.IsBelow(target.Node) || target.Node.IsBelow(thing))).ToArray();
        // Where nothing leads nowhere, it touches the ground.
        var point = vain.Length > 0 ? vain[0].Point : game.Screen.Size * new Vector2(0.5f, 0.03f);
        _thing = vain.Length > 0 ? vain[0].Node : game.Screen.MainCamera?.Node;
        return new(() => game.Input.Tap(point)) { IsInVain = true };
    }
}
