namespace Tovana.Engine;

/// <summary>A line with corners but without an area.</summary>
public sealed class EdgeCollider : Collider
{
    public IReadOnlyList<Vector2> Points { get; set; } = [];
}
