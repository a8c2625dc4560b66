using Tovana.Contents.Coding.C0262.Script;
using Tovana.Modules.Common.Plavo.Lecture.Coding;
using Tovana.Modules.Common.Plavo.Lecture.Coding.CommandBlock;

namespace Tovana.Contents.Coding.C0262;

/// <summary>Cakes come along the belt, and the baker puts on top of each what its block says.</summary>
public sealed class C0262PlayStage : BeltMachineStage
{
    private const float SwingSeconds = 0.6f, ClapSeconds = 0.7f, GoodbyeSeconds = 1.5f, ToppingHeight = 70;
    private const int MissesBeforeAnswer = 5;

    /// <summary>The baker.</summary>
    public SkeletonRenderer pawn = null!;

    /// <summary>Waits for the cakes.</summary>
    public SkeletonRenderer customer = null!;

    public IReadOnlyDictionary<ECakeKind, Picture> toppings = new Dictionary<ECakeKind, Picture>();

    public ParticleSystem successParticle = null!;

    /// <summary>What is said when all cakes are right.</summary>
    public string clear = "";

    private C0262CakeObject Cake(int step) => things[step].Get<C0262CakeObject>()!;

    protected override void Renew(Node thing) => thing.Get<C0262CakeObject>()!.Renew();

    protected override Task Appear() => Task.WhenAll(base.Appear(), showsHand ? Say(C0262_SoundKey.NarLectureIntroduce) : Task.CompletedTask);

    protected override async Task Work(PlavoCommandBlock block, int step, bool isRight, CancellationToken run)
    {
        var topping = (ECakeKind)block.Command;
        pawn.Hold(toppings[topping], ToppingHeight);
        pawn.State.PlayOnce("throw");
        await Wait.Seconds(SwingSeconds, run);
        pawn.Hold(null);
        await Cake(step).SetDeco(topping, pawn.Bone("hand").Position, run);
        SoundLoader.PlayFromKey(isRight ? C0262_SoundKey.C0262PawnDecoCake1St : C0262_SoundKey.C0262PawnDecoCake2Nd);
        if (isRight)
            successParticle.PlayOnce(Cake(step).decorations[topping].Position);
    }

    protected override async Task GoOn(int step, CancellationToken run)
    {
        SoundLoader.PlayFromKey(Cake(step - 1).kind == ECakeKind.Strawberry ? C0262_SoundKey.StrawberryDone : C0262_SoundKey.ChocoDone);
        pawn.State.PlayOnce("clap");
        await Wait.Seconds(ClapSeconds, run);
        await base.GoOn(step, run);
    }

    protected override async Task Fail()
    {
        pawn.State.PlayOnce("wrong");
        customer.State.PlayOnce("surprise");
        await Say(Cake(Done).kind == ECakeKind.Strawberry ? C0262_SoundKey.StrawberryWanted : C0262_SoundKey.ChocoWanted);
        if (Misses == MissesBeforeAnswer)
            await Say(C0262_SoundKey.Answer);
    }

    protected override async Task Succeed()
    {
        SoundLoader.PlayFromKey(C0262_SoundKey.C0262PawnDecoSuccessAni);
        pawn.State.Set(0, "clap", loop: true);
        customer.State.Set(0, "cheer", loop: true);
        if (!IsLastStage)
        {
            await Say(clear);
            await Leave();
        }
        else
        {
            await Leave();
            await Say(clear);
            pawn.State.Set(0, "dance", loop: true);
            await Pause(GoodbyeSeconds);
        }
        CompleteStage();
    }
}
