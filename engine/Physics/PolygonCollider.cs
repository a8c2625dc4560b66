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
        : new(Triangles.Of([.. Points.Select(point => point + Offset)]), 3);
}
