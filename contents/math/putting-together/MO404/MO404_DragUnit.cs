namespace Tovana.Contents.Math.MO404;

/// <summary>A little plate with some fruits.</summary>
public sealed class MO404_DragUnit : LoosePiece
{
    public Node[] fruits = [];

    /// <summary>How many they are; out of the way while they are carried.</summary>
    public Node number = null!;
}
