namespace Tovana.Engine;

/// <summary>An area with any number of corners.</summary>
public sealed class PolygonCollider : Collider
{
    public IReadOnlyList<Vector2> Points { get; set; } = [];
}
