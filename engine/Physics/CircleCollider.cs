namespace Tovana.Engine;

/// <summary>A circle. Unless a radius is set it has the width of its node's rectangle, sprite or figure.</summary>
public sealed class CircleCollider : Collider
{
    public float Radius { get; set; }
}
