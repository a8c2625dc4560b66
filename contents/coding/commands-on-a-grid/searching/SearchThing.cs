namespace Tovana.Contents.Coding.Searching;

/// <summary>Something that the child lays onto the way, and somebody finds there.</summary>
public sealed class SearchThing : LoosePiece
{
    /// <summary>Which of the stage's kinds it is.</summary>
    public int kind;

    public SpriteRenderer Look => field ??= Node.Get<SpriteRenderer>()!;

    /// <summary>Told when it lies on the way, whether the child has carried it there or only touched both.</summary>
    internal event Action? Laid;

    internal void TellLaid() => Laid?.Invoke();
}
