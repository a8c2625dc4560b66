namespace Tovana.Contents.Math.MO503;

/// <summary>The child finds the two of three cards that make five.</summary>
public sealed class MO503_Stage : WishStage
{
    /// <summary>One card alone is nothing yet.</summary>
    protected override void Greet(PairCard card, bool isFirst)
    {
    }

    protected override Task Finish()
    {
        SoundLoader.PlaySfxFromKey(MO503_SoundKey.mo503_02_cardreverse02_02);
        return base.Finish();
    }
}
