namespace Tovana.Contents.Exp.E0361;

/// <summary>Flies come from both sides by turns. For a while the child chases them away.</summary>
public sealed class E0361_1_Catcher : Component, IKnowsNextMoves
{
    private const float Seconds = 13, EverySeconds = 0.8f, LeastSeconds = 8, MostSeconds = 14, Side = 1060, SeenX = 620, SeenY = 350, RoomX = 900;

    /// <summary>They come again and again.</summary>
    public IReadOnlyList<E0361_1_Bug> bugs = [];

    /// <summary>They hit what the child touches, each on its side of the room.</summary>
    public FlySwatter leftCatcher = null!, rightCatcher = null!;

    private bool _isLeft;
    private double _end = double.MaxValue;

    /// <summary>Told of each fly that is chased away.</summary>
    public event Action? Caught;

    private IEnumerable<E0361_1_Bug> Seen =>
        bugs.Where(static bug => bug.IsFlying && MathF.Abs(bug.Node.LocalPosition.X) < SeenX && MathF.Abs(bug.Node.LocalPosition.Y) < SeenY);

    /// <summary>Whether there are any, also out of sight.</summary>
    public bool HasFlies => bugs.Any(static bug => bug.IsFlying);

    /// <summary>Whether there are any in the room, also at its edge.</summary>
    public bool HasFliesInRoom => bugs.Any(static bug => bug.IsFlying && MathF.Abs(bug.Node.LocalPosition.X) < RoomX);

    /// <summary>The fly that is nearest to the middle of the room.</summary>
    public Node? Nearest => Seen.MinBy(static bug => bug.Node.LocalPosition.Length())?.Node;

    /// <summary>Whether no more of them come.</summary>
    public bool IsOver => Game.Clock.Time >= _end;

    IEnumerable<Move> IKnowsNextMoves.NextMoves() =>
        IsOver || Interact.Above(Node) is not { CanInteractAndNotInteracting: true } ? []
        : Nearest is { } nearest ? [new Move.Tap(nearest)] : [new Move.Wait(0.5f)];

    /// <summary>Ends after a while, however many were chased away.</summary>
    public async Task GameStart(CancellationToken token)
    {
        _end = Game.Clock.Time + Seconds;
        while (!IsOver)
        {
            if (bugs.FirstOrDefault(static bug => !bug.Node.IsSwitchedOn) is { } bug)
                bug.StartMove(GetPath(), Game.Random.Range(LeastSeconds, MostSeconds));
            _isLeft = !_isLeft;
            await Wait.Seconds(EverySeconds, token);
        }
    }

    /// <summary>All that are left fly off; ends when they are gone.</summary>
    public Task GameEnd(CancellationToken token)
    {
        SoundLoader.PlaySfxFromKey(E0361_SoundKey.flyflying);
        foreach (var bug in bugs.Where(static bug => bug.IsFlying))
            bug.FlyOff();
        return Wait.Until(() => !bugs.Any(static bug => bug.Node.IsSwitchedOn), token);
    }

    protected override void OnCreate()
    {
        foreach (var bug in bugs)
            bug.OnCatch += () =>
            {
                (bug.Node.Position.X > 0 ? rightCatcher : leftCatcher).Smash(bug.Node.Position);
                Caught?.Invoke();
            };
    }

    /// <summary>In from one side, about the room, and out again.</summary>
    private Vector3[] GetPath()
    {
        var side = _isLeft ? -Side : Side;
        return [new(side, Height(), 0), new(side * 0.25f, Height(), 0), new(-side * 0.35f, Height(), 0), new(side * 0.4f, Height(), 0), new(side, Height(), 0)];

        float Height() => Game.Random.Range(-280f, 280f);
    }
}
