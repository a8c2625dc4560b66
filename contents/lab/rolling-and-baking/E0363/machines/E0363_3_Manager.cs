namespace Tovana.Contents.Exp.E0363;

/// <summary>The baked cupcakes get something sweet on top.</summary>
public sealed class E0363_3_Manager : E0363_MachineStage
{
    private const float AfterSeconds = 0.5f;

    public E0363_3_Machine machine = null!;

    protected override float ComeSeconds => 3.5f;

    protected override void Renew(Node thing)
    {
        base.Renew(thing);
        CupcakeOn(thing).Bake();
    }

    protected override async Task Work(PlavoCommandBlock block, int step, bool isRight, CancellationToken run)
    {
        if (step == 0)
            await machine.Lower(run);
        pawn.State.PlayOnce("push");
        await machine.Cor_ResultShow(CupcakeOn(things[step]), (Flavour)block.Command, run);
        if (isRight)
            Praise(step);
        await Wait.Seconds(AfterSeconds, run);
    }

    protected override Task StartOver()
    {
        machine.Rise();
        return base.StartOver();
    }

    protected override Task Succeed()
    {
        machine.Rise();
        return base.Succeed();
    }
}
