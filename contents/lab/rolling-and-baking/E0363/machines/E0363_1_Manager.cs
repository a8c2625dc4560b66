namespace Tovana.Contents.Exp.E0363;

/// <summary>The empty cases get their dough.</summary>
public sealed class E0363_1_Manager : E0363_MachineStage, IShowsOnCard
{
    public E0363_1_Machine machine = null!;

    Node? IShowsOnCard.OnCard => machine.Node;

    protected override float ComeSeconds => 4;

    protected override async Task Work(PlavoCommandBlock block, int step, bool isRight, CancellationToken run)
    {
        pawn.State.PlayOnce("push");
        await machine.Cor_ResultShow(CupcakeOn(things[step]), (Flavour)block.Command, run);
        if (isRight)
            Praise(step);
        await machine.Rise(run);
    }

    protected override async Task StartOver()
    {
        machine.Rise(Visit).Forget();
        await base.StartOver();
    }
}
