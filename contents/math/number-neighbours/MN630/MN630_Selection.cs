namespace Tovana.Contents.Math.MN630.Scripts;

/// <summary>A tile with a number that belongs to one of the cards.</summary>
public sealed class MN630_Selection : Component
{
    public int number;
    public LoosePiece piece = null!;
}
