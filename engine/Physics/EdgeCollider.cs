namespace Tovana.Engine;

/// <summary>A line with corners but without an area.</summary>
public sealed class EdgeCollider : Collider
{
    /// <summary>The points that the line connects, seen from the offset.</summary>
    public IReadOnlyList<Vector2> Points
    {
        get;
        set
        {
            field = value;
            Reshape();
        }
    } = [];

    private protected override bool IsFitted => false;

    private protected override Vector2 OwnMiddle => Vector2.Zero;

    private protected override ColliderShape Measure() => ColliderShape.Line([.. Points.Select(point => point + Offset)]);
}
