namespace Tovana.Contents.Math.MO441;

/// <summary>The child finds pairs of cards that make four.</summary>
public sealed class MO441_Stage : WishStage
{
    protected override bool ClapsFirst => true;
}
