namespace Tovana.Engine;

/// <summary>A rectangle whose short sides are round.</summary>
public sealed class CapsuleCollider : Collider
{
    public Vector2 Size { get; set; }
}
