namespace Tovana.Contents.Exp.E0463;

/// <summary>The child touches an animal; the robot tells who it is, and lifts it into its pen.</summary>
public sealed class E0463_Stage05 : TestStage
{
    private const float OutOfSight = 1300, Near = 1.35f, PartySeconds = 5, ArriveSeconds = 3;

    /// <summary>Where the robot celebrates.</summary>
    private static readonly Vector2 s_middle = new(0, -600);

    private static readonly PictureFilter s_brightEdge = PictureFilter.Outline(Color.White, 7);

    private readonly Queue<LessonCard> _waiting = [];

    /// <summary>Where the robot begins.</summary>
    private Vector3 _start;

    public IReadOnlyList<Pen> pens = [];

    /// <summary>Where animals stand before the pens.</summary>
    public IReadOnlyList<Vector2> places = [];
    public LongArm arm = null!;
    public SkeletonRenderer friend = null!;

    protected override bool IsOver => Tested == things.Count;

    protected override IEnumerable<Move> NextMoves() => things.Where(IsReady).Select(static thing => new Move.Tap(thing.Node));

    protected override void OnCreate()
    {
        base.OnCreate();
        // One of each kind comes first.
        var herd = Game.Random.Shuffle(things).ToArray();
        foreach (var thing in herd.DistinctBy(static thing => thing.kind).Union(herd))
        {
            TouchOf(thing).Enabled = thing.Node.IsSwitchedOn = false;
            thing.Node.LocalScale = new(Near, Near, 1);
            _waiting.Enqueue(thing);
        }
        foreach (var place in places)
            Next(new(place, 0));
        _start = robot.figure.Node.Position;
        robot.figure.Node.Position = _start with { X = -OutOfSight };
    }

    /// <summary>Who can be touched now has a bright edge.</summary>
    protected override void OnUpdate()
    {
        base.OnUpdate();
        foreach (var thing in things)
            thing.Node.Get<SkeletonRenderer>()!.Filter = Interact is { CanInteractAndNotInteracting: true } && IsReady(thing) ? s_brightEdge : null;
    }

    /// <summary>The animals stand there, and the robot drives up to them.</summary>
    protected override async Task Begin()
    {
        SoundLoader.PlayFromKey(E0463_SoundKey.kr_E0463_pam_11);
        SoundLoader.PlaySfxFromKey(E0463_SoundKey.c0362_06_servoout01_02);
        await robot.figure.Go(_start, Gait.Run, Visit, ArriveSeconds, isHeard: false);
    }

    protected override async Task Answer(LessonCard thing)
    {
        TouchOf(thing).Enabled = false;
        var (place, animal) = (thing.Node.Position, thing.Node.Get<FarmAnimal>()!);
        var pen = pens.First(pen => pen.Kind == animal.Kind);
        await arm.Lift(animal, pen, Visit);
        SoundLoader.PlaySfxFromKey(E0463_SoundKey.d0262_04_smalldown);
        Come(place).Forget();
    }

    protected override async Task Finish()
    {
        await Pause(1);
        SoundLoader.PlaySfxFromKey(E0463_SoundKey.c0362_06_servoout01_02);
        robot.Come(s_middle);
        await Say(E0463_SoundKey.kr_E0463_bi_03);
        robot.Celebrate(s_middle, [friend]);
        Node.Effect(Particles.Clear).PlayOnce();
        foreach (var thing in things)
            thing.Node.Get<FarmAnimal>()!.Figure.State.Set(0, "clear", loop: true);
        await Task.WhenAll(Say(E0463_SoundKey.kr_E0462_pam_16), Pause(PartySeconds));
        SoundLoader.StopBGM(0);
    }

    private static ClickableObject TouchOf(LessonCard thing) => thing.Node.Get<ClickableObject>()!;

    private static bool IsReady(LessonCard thing) => TouchOf(thing).Enabled;

    /// <summary>The next one runs to where there is room, if somebody is still out there.</summary>
    private async Task Come(Vector3 place)
    {
        if (Next(place) is not { } thing)
            return;
        TouchOf(thing).Enabled = false;
        thing.Node.Position = place with { X = place.X < 0 ? -OutOfSight : OutOfSight };
        await thing.Node.Get<FarmAnimal>()!.Figure.Go(place, Gait.Run, Visit);
        TouchOf(thing).Enabled = true;
    }

    /// <summary>Puts the next animal there, if one is left.</summary>
    private LessonCard? Next(Vector3 place)
    {
        if (!_waiting.TryDequeue(out var thing))
            return null;
        (thing.Node.Position, thing.Node.IsSwitchedOn, TouchOf(thing).Enabled) = (place, true, true);
        return thing;
    }
}
