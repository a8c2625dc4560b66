namespace Tovana.Stock;

/// <summary>Something on a joint that swings after what carries it; the tip says where its weight is, seen from the joint.</summary>
internal sealed record LoosePart(string Name, Vector2 Joint, Vector2 Tip, Attachment Look)
{
    /// <summary>How often it would swing in a second by itself.</summary>
    public float Swings { get; init; } = 2.6f;

    /// <summary>Whether it hangs in front of the head.</summary>
    public bool IsInFront { get; init; }
}
