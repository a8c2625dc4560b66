namespace Tovana.Contents.Logic.LD605;

/// <summary>Balloons of any shape.</summary>
internal static class LD605_Balloon
{
    private const float Size = 190;

    /// <summary>Where its knot is, seen from the end of the string.</summary>
    private static readonly Vector2 s_upright = new(0, 110), s_aside = new(90, 230);

    /// <summary>On its string, to be looked at.</summary>
    public static Picture Make(Picture shape) => Picture.Draw($"balloon {shape.Name}", Size + 10, Size + 120, p =>
        p.At(0, -(Size + 120) / 2, p => Draw(p, shape, s_upright)));

    /// <summary>Held by a hand, which is in the middle of the picture. It floats beside the head.</summary>
    public static Picture InHand(Picture shape)
    {
        var reach = s_aside + new Vector2(Size);
        return Picture.Draw($"balloon {shape.Name} in a hand", reach.X * 2, reach.Y * 2, p => Draw(p, shape, s_aside));
    }

    private static void Draw(Painter p, Picture shape, Vector2 knot)
    {
        p.Stroke(Shape.Draw(o => o.Move(0, 0).Curve((knot.X * 0.2f) - 20, knot.Y * 0.5f, knot.X + 24, knot.Y * 0.5f, knot.X, knot.Y + 10)), Colors.Ink.WithAlpha(0.6f), 5);
        var size = shape.Size * (Size / MathF.Max(shape.Size.X, shape.Size.Y));
        p.Draw(shape, Rect.Around(knot + new Vector2(0, size.Y / 2), size));
    }
}
