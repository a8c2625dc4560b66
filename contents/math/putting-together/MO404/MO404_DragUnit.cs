namespace Tovana.Contents.Math.MO404;

/// <summary>A little plate with some fruits.</summary>
public sealed class MO404_DragUnit : LoosePiece
{
    public Node[] fruits = [];
}
