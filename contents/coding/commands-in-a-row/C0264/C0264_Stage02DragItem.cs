namespace Tovana.Contents.Coding.C0264;

/// <summary>Something that belongs into the bowl, and is counted there.</summary>
public sealed class C0264_Stage02DragItem : LoosePiece
{
    /// <summary>Counts its kind.</summary>
    public GraphBar bar = null!;

    public SpriteRenderer look = null!;

    /// <summary>How it looks in the bowl: nobody bakes with shells or wrappers.</summary>
    public Picture unpacked = null!;
}
