namespace Tovana.Engine;

/// <summary>A rectangle. Unless a size is set it has that of its node's rectangle, sprite or figure.</summary>
public sealed class BoxCollider : Collider
{
    public Vector2 Size { get; set; }
}
