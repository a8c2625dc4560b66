namespace Tovana.Contents.Math.MO613;

/// <summary>Some goods of one kind that are carried together.</summary>
public sealed class MO613_DragUnit : LoosePiece
{
    public Node[] goods = [];
}
