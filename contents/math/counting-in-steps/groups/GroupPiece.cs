namespace Tovana.Contents.Math.Groups;

/// <summary>A group that the child carries in one piece.</summary>
public sealed class GroupPiece : LoosePiece
{
    public Bundle things = null!;

    /// <summary>Comes to where this one lay, when it is gone.</summary>
    public GroupPiece? Next { get; set; }

    protected override void OnBeginDragContents(PointerEvent pointer)
    {
        base.OnBeginDragContents(pointer);
        SoundLoader.PlaySfxFromKey(Groups_SoundKey.mo523_03_dragtouch);
    }
}
