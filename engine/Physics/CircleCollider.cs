/*
 * Gives Collider a circle: one point at Offset, grown by the radius.
 */
namespace Tovana.Engine;

/// <summary>A circle.</summary>
public sealed class CircleCollider : Collider
{
    [Setting]
    private float? _radius;

    public float Radius
    {
        // Half the longer side: a shown area of 60 by 40 gives 30.
        get => _radius ?? MathF.Max(Shown.Width, Shown.Height) / 2;
        set
        {
            _radius = value;
            Reshape();
        }
    }

    private protected override bool IsFitted => base.IsFitted || _radius is null;

    private protected override ColliderShape Measure() => new([Offset], 1, Radius);
}
