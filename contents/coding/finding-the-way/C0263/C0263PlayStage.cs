namespace Tovana.Contents.Coding.C0263;

/// <summary>Whoever comes to the baker gets what the baker has in the hand.</summary>
public sealed class C0263PlayStage : MakePathPlayStage
{
    /// <summary>What Vezo has come for.</summary>
    public Picture goods = null!;

    /// <summary>How tall that is in the baker's hand.</summary>
    public float goodsHeight;

    protected override Task Arrive()
    {
        var (baker, vezo) = (goal.figure!, pawn.figure!);
        baker.Hold(null);
        // It is as large as before.
        vezo.Hold(goods, goodsHeight * baker.Size / vezo.Size);
        return base.Arrive();
    }
}
