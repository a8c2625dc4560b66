namespace Tovana.Engine;

/// <summary>An area with any number of corners; without any it is a rectangle.</summary>
public sealed class PolygonCollider : Collider
{
    /// <summary>The corners in their order, seen from the offset.</summary>
    public IReadOnlyList<Vector2> Points
    {
        get;
        set
        {
            field = value;
            Reshape();
        }
    } = [];

    private protected override bool IsFitted => Points.Count == 0;

    private protected override Vector2 OwnMiddle => IsFitted ? base.OwnMiddle : Vector2.Zero;

    private protected override ColliderShape Measure() => IsFitted
        ? ColliderShape.Box(Rect.Around(Offset, Shown.Size))
        : Measure([.. Points.Select(point => point + Offset)]);

    private static ColliderShape Measure(Vector2[] outline) =>
        Convex.IsOnePiece(outline) ? new(outline, outline.Length) : new(Triangles.Of(outline), 3);
}
