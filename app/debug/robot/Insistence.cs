namespace Tovana.SchoolDebug.Robot;

/// <summary>
/// What a child touches who doesn't know what to do: in each stage one thing again and again, though nothing comes of it, until it is helped.
/// </summary>
internal sealed class Insistence(Game game)
{
    private const double Longest = 45, SecondsBetween = 2;

    /// <summary>Where the ground mostly is, as parts of the screen.</summary>
    private static readonly Vector2[] s_ground = [new(0.5f, 0.03f), new(0.3f, 0.03f), new(0.7f, 0.03f), new(0.03f, 0.5f), new(0.97f, 0.5f)];

    private readonly HashSet<Node> _leading = [];
    private (int Number, int Tries) _stage = (-1, 0);
    private double _until, _next;
    private Node? _thing;

    /// <summary>Whether the child has been helped in this stage, or has given up.</summary>
    public bool IsOver { get; private set; }

    /// <summary>Its next touch, when it is time for one.</summary>
    public RobotTouch? Next(IShowsStage lecture, IReadOnlyCollection<PointerTarget> targets, IEnumerable<Move> right)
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
        var next = right.ToArray();
        // Whoever plays freely touches nothing in vain.
        if (next.Length > 0 && Array.TrueForAll(next, static move => move is Move.Confirm))
        {
            IsOver = true;
            return null;
        }
        var asked = next.OfType<Move.Tap>().Select(static move => move.Thing).ToArray();
        var vain = targets.Where(target => target is { Kind: PointerTargetKind.Tap, IsReachable: true } && !_leading.Contains(target.Node)
            && !Array.Exists(asked, thing => thing == target.Node || thing.IsBelow(target.Node) || target.Node.IsBelow(thing))).ToArray();
        // Where nothing leads nowhere, it touches the ground.
        var point = vain.Length > 0 ? vain[0].Point : s_ground.Select(place => place * game.Screen.Size).MaxBy(place => targets.Select(target => target.Whole.DistanceTo(place)).DefaultIfEmpty().Min());
        _thing = vain.Length > 0 ? vain[0].Node : game.Screen.MainCamera?.Node;
        return new(() => game.Input.Tap(point)) { IsInVain = true };
    }
}
