namespace Tovana.Contents.Math.MN655;

/// <summary>A card with a number that belongs between two signs.</summary>
public sealed class MN655_Slot : LoosePiece
{
    public int count;

    protected override float SecondsHome => 0.2f;
}
