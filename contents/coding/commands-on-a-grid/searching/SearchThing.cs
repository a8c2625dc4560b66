namespace Tovana.Contents.Coding.Searching;

/// <summary>Something that the child lays onto the way, and somebody finds there.</summary>
public sealed class SearchThing : LoosePiece
{
    /// <summary>Which of the stage's kinds it is.</summary>
    public int kind;

    public SpriteRenderer Look => field ??= Node.Get<SpriteRenderer>()!;
}
