namespace Tovana.Contents.Math.JoiningAndSplitting;

/// <summary>
/// Somebody who hops is pulled back like a catapult: the further, the nearer both groups come to each other. Who can't pull far pulls again, and goes on
/// from there.
/// </summary>
public sealed class PullStage : GroupsStage, IKnowsNextMoves
{
    private const float FullPull = 230, Enough = 0.9f, Tremble = 0.22f, MoveSeconds = 0.4f, BackSeconds = 0.6f, Wave = 0.2f;
    private const int Waves = 3;

    private static readonly Vector3 s_wayBack = new(-230, -170, 0);

    public LoosePiece hero = null!;
    public Node[] things = [];

    /// <summary>Where the things come together.</summary>
    public Vector2[] middle = [];

    /// <summary>How many belong to the first group.</summary>
    public int first;

    private Vector3[] _apart = [];
    private Vector3 _rest;

    /// <summary>How often the groups have been heard as they move.</summary>
    private int _heard;

    /// <summary>How far the pulls before have brought the groups together: 1 is all the way.</summary>
    private float _before;

    /// <summary>It is gone when the numbers are told: nothing moves beside them.</summary>
    protected override async Task Cheer()
    {
        await Pause(BackSeconds);
        SoundLoader.PlayFromKey(Joining_SoundKey.mn607_08_pop);
        ShowParts([first, whole - first]);
        await hero.HopAway(Visit);
    }

    protected override void OnCreate()
    {
        base.OnCreate();
        (_apart, _rest) = ([.. things.Select(static thing => thing.LocalPosition)], hero.Node.LocalPosition);
        hero.Hops("tug");
        hero.OnDragEvent += (_, _) =>
        {
            var pull = Pull();
            foreach (var (i, thing) in things.Index())
                thing.LocalPosition = Between(i, pull);
            if (_heard >= Waves || pull < (_heard + 1) * Wave)
                return;
            _heard = System.Math.Min(Waves, (int)(pull / Wave));
            SoundLoader.PlayFromKey(Hops_SoundKey.moveObj);
        };
        // It has no place: wherever it is let go, it has pulled.
        hero.GoesHome = false;
        hero.Dropped += _ => Release(Pull());
    }

    IEnumerable<Move> IKnowsNextMoves.NextMoves() =>
        hero.IsLoose && Interact is { CanInteract: true } ? [new Move.Drag(hero.Node, () => _rest + s_wayBack)] : [];

    private float Pull() => MathF.Min(1, _before + (Vector3.Distance(hero.Node.LocalPosition, _rest) / FullPull));

    private Vector3 Between(int thing, float pull) => Vector3.Lerp(_apart[thing], new(middle[thing], 0), pull);

    private void Release(float pull)
    {
        var isEnough = pull >= Enough;
        // Who only touches it hasn't pulled.
        var isPull = pull - _before > Tremble;
        _before = isEnough ? 1 : isPull ? pull : _before;
        hero.GoHome().Forget();
        foreach (var (i, thing) in things.Index())
            thing.MoveLocalTo(Between(i, _before), MoveSeconds).Ease(Ease.OutBack);
        if (!isEnough)
        {
            if (isPull)
                Say(Hops_SoundKey.FurtherBack).Forget();
            return;
        }
        hero.Act("clear");
        Hit();
        Finish(first, whole - first).Forget();
    }
}
