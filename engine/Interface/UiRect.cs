namespace Tovana.Engine;

/// <summary>
/// Gives a node a rectangle that keeps to its parent's: anchors from (0, 0) at the parent's lower left to (1, 1),
/// a pivot, a place and a size relative to the anchors.
/// </summary>
public sealed class UiRect : Component
{
    public Vector2 AnchorMin { get; set; } = new(0.5f, 0.5f);
    public Vector2 AnchorMax { get; set; } = new(0.5f, 0.5f);
    public Vector2 Pivot { get; set; } = new(0.5f, 0.5f);

    /// <summary>Where the pivot is, seen from the anchors.</summary>
    public Vector2 AnchoredPosition { get; set; }

    /// <summary>How much larger the rectangle is than the distance of its anchors.</summary>
    public Vector2 SizeDelta { get; set; } = new(100, 100);

    /// <summary>The rectangle in the node's own space.</summary>
    public Rect Rect => throw new NotImplementedException();
}
