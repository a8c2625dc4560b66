/*
 * Gives the belt machine its baker, who throws the topping that a block names onto the cake of
 * that step. Work times the throw and hands the topping to the cake's SetDeco, Renew clears the
 * cake again, and About picks the sound key for it. Fail and StartOver add the baker's poses to
 * what the base does.
 */
namespace Tovana.Contents.Coding.C0262;

/// <summary>Cakes come along the belt, and the baker puts on top of each what its block says.</summary>
public sealed class C0262PlayStage : BeltMachineStage
{
    private const float SwingSeconds = 0.6f, ToppingHeight = 70, BakerComes = 220, BakerSeconds = 0.5f, BakerLooksSeconds = 1, DecorateSeconds = 1.2f;

    public IReadOnlyDictionary<ECakeKind, Picture> toppings = new Dictionary<ECakeKind, Picture>();

    public ParticleSystem successParticle = null!;

    protected override bool RidesOn => true;

    /// <summary>The baker goes to where the first cake will stop.</summary>
    protected override async Task Prepare()
    {
        await pawn.GoBy(BakerComes, Gait.Walk, Visit, BakerSeconds, isHeard: false);
        await Pause(BakerLooksSeconds);
    }

    /// <summary>
    /// The swing takes 0.6 s and the flight in SetDeco 0.6 s, together 1.2. A wrong topping slips
    /// for 0.5 s more.
    /// </summary>
    protected override float WorkSeconds(PlavoCommandBlock block) => DecorateSeconds;

    protected override void OnCreate()
    {
        base.OnCreate();
        // Starts 220 to the left of the place that the scene chose, so that the walk in Prepare
        // ends there.
        pawn.Node.LocalPosition -= new Vector3(BakerComes, 0, 0);
    }

    protected override Task GoOn(int step, CancellationToken run)
    {
        SoundLoader.PlayFromKey(C0262_SoundKey.C0262PawnDecoSuccessAni);
        return base.GoOn(step, run);
    }

    /// <summary>The baker is sad until the spoiled cakes are gone.</summary>
    protected override Task Fail()
    {
        // The base is started first and not awaited: the sad pose shows at once, and replaces any
        // pose that the base sets before it returns its task.
        var told = base.Fail();
        pawn.State.Set(0, "wrong");
        return told;
    }

    protected override Task StartOver()
    {
        var next = base.StartOver();
        pawn.State.Set(0, "idle", loop: true);
        return next;
    }

    protected override void Renew(Node thing) => thing.Get<C0262CakeObject>()!.Renew();

    protected override string About(Node thing, bool isRight) => (thing.Get<C0262CakeObject>()!.kind, isRight) switch
    {
        (ECakeKind.Strawberry, true) => C0262_SoundKey.StrawberryDone,
        (ECakeKind.Strawberry, false) => C0262_SoundKey.StrawberryWanted,
        (_, true) => C0262_SoundKey.ChocoDone,
        _ => C0262_SoundKey.ChocoWanted,
    };

    protected override async Task Work(PlavoCommandBlock block, int step, bool isRight, CancellationToken run)
    {
        var (topping, cake) = ((ECakeKind)block.Command, things[step].Get<C0262CakeObject>()!);
        pawn.Hold(toppings[topping], ToppingHeight);
        pawn.State.PlayOnce("throw");
        await Wait.Seconds(SwingSeconds, run);
        pawn.Hold(null);
        // The cake compares the topping with its own kind to let it stay or slip, while sound and
        // stars go by isRight, so the two must agree.
        await cake.SetDeco(topping, pawn.Bone("hand").Position, run);
        SoundLoader.PlayFromKey(isRight ? C0262_SoundKey.C0262PawnDecoCake1St : C0262_SoundKey.C0262PawnDecoCake2Nd);
        if (isRight)
            successParticle.PlayOnce(cake.decorations[topping].Position);
    }
}
