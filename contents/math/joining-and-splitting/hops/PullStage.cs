namespace Tovana.Contents.Math.JoiningAndSplitting;

/// <summary>Somebody who hops is pulled back like a catapult: the further, the nearer both groups come to each other.</summary>
public sealed class PullStage : GroupsStage, IKnowsNextMoves
{
    private const float FullPull = 230, Enough = 0.9f, Tremble = 0.22f, MoveSeconds = 0.4f;

    private static readonly Vector3 s_wayBack = new(-230, -170, 0);

    public LoosePiece hero = null!;
    public Node[] things = [];

    /// <summary>Where the things come together.</summary>
    public Vector2[] middle = [];

    /// <summary>How many belong to the first group.</summary>
    public int first;

    private Vector3[] _apart = [];
    private Vector3 _rest;

    protected override Task End() => hero.HopAway(Visit);

    protected override void OnCreate()
    {
        base.OnCreate();
        (_apart, _rest) = ([.. things.Select(static thing => thing.LocalPosition)], hero.Node.LocalPosition);
        hero.Hops("tug");
        hero.OnDragEvent += (_, _) =>
        {
            var pull = Pull();
            foreach (var (i, thing) in things.Index())
                thing.LocalPosition = Vector3.Lerp(_apart[i], new(middle[i], 0), pull);
        };
        // It has no place: wherever it is let go, it has pulled.
        hero.GoesHome = false;
        hero.Dropped += _ => Release(Pull());
    }

    IEnumerable<Move> IKnowsNextMoves.NextMoves() =>
        hero.IsLoose && Interact is { CanInteract: true } ? [new Move.Drag(hero.Node, () => _rest + s_wayBack)] : [];

    private float Pull() => MathF.Min(1, Vector3.Distance(hero.Node.LocalPosition, _rest) / FullPull);

    private void Release(float pull)
    {
        var isEnough = pull >= Enough;
        SoundLoader.PlayFromKey(Hops_SoundKey.hop);
        hero.GoHome().Forget();
        foreach (var (i, thing) in things.Index())
            thing.MoveLocalTo(isEnough ? new(middle[i], 0) : _apart[i], MoveSeconds).Ease(Ease.OutBack);
        if (!isEnough)
        {
            // Who only touches it hasn't pulled.
            if (pull > Tremble)
                Say(Hops_SoundKey.FurtherBack).Forget();
            return;
        }
        hero.Act("clear");
        Hit();
        Finish(first, whole - first).Forget();
    }
}
