/*
 * Gives Collider a capsule: a line between two points, grown by a radius.
 */
namespace Tovana.Engine;

/// <summary>A rectangle whose short sides are round.</summary>
public sealed class CapsuleCollider : Collider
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

    private protected override ColliderShape Measure()
    {
        var radius = MathF.Min(Size.X, Size.Y) / 2;
        // A size of 100 by 40 gives radius 20 and ends 30 left and right of Offset; a square makes
        // both ends meet, which is a circle.
        var toEnd = (Size / 2) - new Vector2(radius);
        return new([Offset - toEnd, Offset + toEnd], 2, radius);
    }
}
