namespace Tovana.Contents.Math.MO522.Scripts;

/// <summary>Equal things that are carried to their box together; also a single one.</summary>
public sealed class MO522_DragObject : LoosePiece
{
    public bool isLeft;
    public Bundle things = null!;
}
