namespace Tovana.Contents.Coding.C0263;

/// <summary>Whoever comes to the baker gets what the baker has in the hand.</summary>
public sealed class C0263PlayStage : MakePathPlayStage
{
    private const float Height = 150;

    /// <summary>What Vezo has come for.</summary>
    public Picture goods = null!;

    protected override Task Arrive()
    {
        goal.figure!.Hold(null);
        pawn.figure!.Hold(goods, Height);
        return base.Arrive();
    }
}
