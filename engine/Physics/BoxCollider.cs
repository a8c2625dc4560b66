/*
 * Gives Collider a four-cornered shape around Offset; a size that is not set follows what the node
 * shows, which IsFitted makes Placed check.
 */
namespace Tovana.Engine;

/// <summary>A rectangle.</summary>
public sealed class BoxCollider : Collider
{
    [Setting]
    private Vector2? _size;

    public Vector2 Size
    {
        get => _size ?? Shown.Size;
        set
        {
            _size = value;
            Reshape();
        }
    }

    private protected override bool IsFitted => base.IsFitted || _size is null;

    private protected override ColliderShape Measure() => ColliderShape.Box(Rect.Around(Offset, Size));
}
