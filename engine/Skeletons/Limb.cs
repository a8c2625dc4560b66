namespace Tovana.Engine;

/// <summary>A soft arm or leg from the slot's bone to another one. It bows when they come close and stretches when they part.</summary>
public sealed record Limb(float Width, float Length, Color Color) : Attachment("limb", null)
{
    /// <summary>How far the bow stands out, as a share of the slack.</summary>
    private const float Softness = 0.8f;

    /// <summary>Where the elbow or knee would rather be.</summary>
    public Vector2 Bend { get; init; } = new(0, -1);

    /// <summary>The sleeve that covers the first part of the limb.</summary>
    public Color? Sleeve { get; init; }

    /// <summary>How much of the limb the sleeve covers.</summary>
    public float SleeveShare { get; init; } = 0.45f;

    /// <summary>How much wider the sleeve is.</summary>
    public float SleeveRoom { get; init; } = 6;

    internal int To { get; init; }

    /// <summary>This limb for a slot, reaching to a bone.</summary>
    public Limb Between(SkeletonData figure, string slot, string to) => this with { Name = slot, To = SkeletonBuilder.Find(figure.FindBone(to), to) };

    internal override void Draw(Painter painter, Skeleton skeleton, int bone)
    {
        var (from, to) = (skeleton.PlaceOf(bone), skeleton.PlaceOf(To));
        var size = MathF.Sqrt(MathF.Abs(to.GetDeterminant()));
        var (start, end) = (from.Translation, to.Translation);
        var way = end - start;
        // A larger bone at its start makes it longer, and not thicker.
        var reach = Length * MathF.Sqrt(MathF.Abs(from.GetDeterminant()));
        var side = way == Vector2.Zero ? Bend : Vector2.Normalize(new Vector2(-way.Y, way.X));
        // Straight when the elbow has nowhere to go but along the limb.
        var bow = Math.Clamp(2 * Vector2.Dot(side, Bend), -1, 1) * Softness * MathF.Sqrt(MathF.Max(0, (reach * reach) - way.LengthSquared()));
        var middle = ((start + end) / 2) + (side * bow);
        painter.Curve(start, middle, end, Color, Width * size);
        if (Sleeve is { } sleeve)
            painter.Curve(start, Vector2.Lerp(start, middle, SleeveShare), PointAt(SleeveShare), sleeve, (Width + SleeveRoom) * size);

        Vector2 PointAt(float t) => Vector2.Lerp(Vector2.Lerp(start, middle, t), Vector2.Lerp(middle, end, t), t);
    }
}
