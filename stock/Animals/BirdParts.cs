/*
 * Turns the measures and colours of a Fowl into the pieces of a bird: drawn attachments, and a
 * Limb for the leg. Wing hands over to Arm when the fowl has arms, and both Trunk and Wing use
 * Fleck for spots; otherwise the methods don't depend on one another. Seen from the side, x grows
 * towards the breast and y grows upwards, so a negative x lies at the back. Nothing is kept
 * between calls.
 */
namespace Tovana.Stock;

/// <summary>Draws the bodies of birds.</summary>
internal static class BirdParts
{
    /// <summary>The origin is the middle of the body.</summary>
    public static Attachment Trunk(Fowl fowl)
    {
        // Half sizes, because the origin is the middle: a duck of 178 by 104 gives w = 89 and h =
        // 52.
        var (w, h) = (fowl.Length / 2, fowl.Height / 2);
        // IsUpright is asked first, so an upright fowl gets the upright outline even if it has
        // arms.
        var trunk = fowl.IsUpright
            ? Shape.Draw(o => o.Move(0, h).Curve(w * 0.75f, h, w, h * 0.3f, w, -h * 0.25f).Curve(w, -h * 0.85f, w * 0.5f, -h, 0, -h).Curve(-w * 0.5f, -h, -w, -h * 0.85f, -w, -h * 0.25f).Curve(-w, h * 0.3f, -w * 0.75f, h, 0, h).Close())
            : fowl.HasArms ? Shape.Ellipse(new(-w, -h, w * 2, h * 2))
            // Full at the breast, and pointing a little upwards at the back.
            : Shape.Draw(o => o.Move(w * 0.35f, h).Curve(w * 0.85f, h, w, h * 0.45f, w, 0).Curve(w, -h * 0.75f, w * 0.4f, -h, 0, -h).Curve(-w * 0.6f, -h, -w * 0.95f, -h * 0.2f, -w * 1.05f, h * 0.62f).Curve(-w * 0.7f, h * 0.5f, -w * 0.2f, h * 0.5f, w * 0.35f, h).Close());
        // Larger than the body, as the tip at the back reaches 1.05 w from the middle.
        return BodyParts.Part(Rigs.Body, fowl.Length * 1.3f, fowl.Height * 1.2f, new(0.5f, 0.5f), p =>
        {
            p.Fill(trunk, fowl.Fur);
            // Breast, belly and flecks reach past the outline, so they are clipped to it. Each
            // covers what was filled before it.
            p.Within(trunk, p =>
            {
                if (fowl.Breast is { } breast)
                    p.Fill(Shape.Circle(new(w * 0.95f, h * 0.2f), h * 1.05f), breast);
                // Upright, the belly rises to 0.8 h above the middle. From the side it stays below
                // -0.5 h, as a strip along the underside.
                p.Fill(fowl.IsUpright ? Shape.Ellipse(new(-w * 0.7f, -h * 1.2f, w * 1.4f, h * 2)) : Shape.Ellipse(new(-w * 0.5f, -h * 1.5f, w * 1.4f, h)), fowl.Belly);
                if (fowl.Flecks is { } flecks)
                    Fleck(p, new(-w, -h, w * 2, h * 2), flecks);
            });
        });
    }

    /// <summary>The origin is the shoulder. Folded, it points to the back, or down at an upright bird. Arms hang down in front.</summary>
    public static Attachment Wing(Fowl fowl, int side) => fowl.HasArms ? Arm(fowl, side) : BodyParts.Part("wing", fowl.WingLength * 2.4f, fowl.WingLength * 2.4f, new(0.5f, 0.5f), p =>
    {
        // Only from the side is one wing the far one, and darker. Upright, both have the same
        // colour.
        var (length, color) = (fowl.WingLength, side < 0 && !fowl.IsUpright ? fowl.Wing.Darker(0.2f) : fowl.Wing);
        // The wing is drawn pointing to the back. Upright, it is mirrored first and then turned by
        // 97 or 83 degrees, so that the tips point down and a little outwards; side must therefore
        // be 1 or -1.
        p.At(fowl.IsUpright ? Matrix3x2.CreateScale(1, side) * Matrix3x2.CreateRotation((90 + (7 * side)) * MathF.PI / 180) : Matrix3x2.CreateRotation(0.1f), p =>
        {
            var wing = Shape.Draw(o => o.Move(length * 0.12f, length * 0.06f).Curve(0, length * 0.3f, -length * 0.5f, length * 0.22f, -length, length * 0.02f).Curve(-length * 0.7f, -length * 0.42f, length * 0.1f, -length * 0.4f, length * 0.12f, length * 0.06f).Close());
            p.Fill(wing, color);
            if (fowl.Flecks is { } flecks)
                p.Within(wing, p => Fleck(p, new(-length, -length * 0.4f, length * 1.1f, length * 0.7f), flecks));
            // Leaves out the two feather lines on an upright bird.
            if (fowl.IsUpright)
                return;
            foreach (var (x, y) in new[] { (-0.5f, -0.14f), (-0.3f, -0.2f) })
                p.Stroke(Shape.Draw(o => o.Move(length * (x - 0.18f), length * (y + 0.08f)).Curve(length * x, length * (y - 0.02f), length * (x + 0.2f), length * (y + 0.08f))), color.Darker(0.14f), 5);
        });
    });

    /// <summary>In rows, each shifted against the one below.</summary>
    private static void Fleck(Painter p, Rect area, Color color)
    {
        const float Apart = 26;
        // Rows are 18.2 apart and odd ones start 13 further on. An area 104 high gets six rows,
        // one without height none. Spots can cross the edge, so callers clip them.
        for (var row = 0; row * Apart * 0.7f < area.Height; row++)
            for (var x = area.X + (row % 2 * Apart / 2); x < area.X + area.Width; x += Apart)
                p.Fill(Shape.Ellipse(Rect.Around(new(x, area.Y + (row * Apart * 0.7f)), new(11, 7))), color);
    }

    private static Attachment Arm(Fowl fowl, int side) => BodyParts.Part("arm", fowl.WingLength * 2.4f, fowl.WingLength * 2.4f, new(0.5f, 0.5f), p =>
    {
        // Reaches forwards and down from the shoulder, with a thickness that grows with its
        // length.
        var length = fowl.WingLength;
        p.Stroke(Shape.Draw(o => o.Move(0, 0).Curve(length * 0.05f, -length * 0.5f, length * 0.3f, -length * 0.62f).Curve(length * 0.5f, -length * 0.66f, length * 0.66f, -length * 0.56f)), side < 0 ? fowl.Wing.Darker(0.14f) : fowl.Wing, length * 0.3f);
    });

    /// <summary>The origin is where it grows out of the back.</summary>
    public static Attachment Tail(Fowl fowl) => BodyParts.Part("tail", 220, 220, new(0.7f, 0.4f), p =>
    {
        var size = fowl.Height / 100;
        // Counts down so that the steepest feather, which is also the lightest, is drawn last and
        // lies on top. A fan has five feathers, from -1.25 to -0.05 radians, other tails three.
        for (var i = fowl.HasFan ? 4 : 2; i >= 0; i--)
            p.At(Matrix3x2.CreateScale(size) * Matrix3x2.CreateRotation((fowl.HasFan ? -1.25f + (i * 0.3f) : -0.5f + (i * 0.22f))), p =>
                p.Fill(Shape.Ellipse(new(fowl.HasFan ? -88 : -62, -15, fowl.HasFan ? 94 : 70, 30)), (fowl.Fan ?? fowl.Wing).Darker(i * 0.05f)));
    });

    /// <summary>
    /// A fifth of the body height is added to Legs: a duck gets 20 + 20.8 = 40.8.
    /// </summary>
    public static Limb Leg(Fowl fowl) => new(fowl.LegWidth, fowl.Legs + (fowl.Height * 0.2f), fowl.Feet) { Bend = new(-1, 0) };

    /// <summary>The origin is the ankle.</summary>
    public static Attachment Foot(Fowl fowl) => BodyParts.Part("foot", 80, 40, new(0.5f, 0.5f), p =>
    {
        if (fowl.IsWebbed)
            p.Fill(Shape.Soft(new(-14, 8), new(10, 10), new(34, -4), new(30, -12), new(-16, -12)), fowl.Feet);
        else
            foreach (var x in new[] { -13, 12, 24 })
                p.Stroke(Shape.Draw(o => o.Move(0, 1).Line(x, -5)), fowl.Feet, 8);
    });

    public static Attachment Shadow(Fowl fowl) => BodyParts.Part("shadow", fowl.Length + 40, 36, new(0.5f, 0.5f), p =>
        p.Fill(Shape.Ellipse(Rect.Around(new(4, 0), new(fowl.Length * 0.86f, 22))), Color.Rgb(0x3A2B3C, 0.15f)));
}
