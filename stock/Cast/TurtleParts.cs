namespace Tovana.Stock;

/// <summary>Draws what only turtles on two legs have: a bald head with a beak, a shell that shows at their sides, and plates on the belly.</summary>
internal static class TurtleParts
{
    public const string Back = "shell";

    private const float Middle = 52;

    private static readonly Vector2 s_size = new(262, 214);

    public static IHead Head(Look look)
    {
        var skull = Shape.Draw(static o => o.Move(0, 168).Curve(52, 168, 84, 140, 90, 98).Curve(94, 78, 108, 66, 104, 44).Curve(98, 14, 52, 0, 0, 0).Curve(-52, 0, -98, 14, -104, 44).Curve(-108, 66, -94, 78, -90, 98).Curve(-84, 140, -52, 168, 0, 168).Close());
        return new OwnHead(p =>
        {
            p.Fill(skull, look.Fur);
            // Flat scales lie on its crown.
            p.Within(skull, p =>
            {
                foreach (var (x, y, width) in new[] { (0f, 150f, 46f), (-44, 134, 34), (44, 134, 34), (0, 122, 22) })
                    p.Fill(Shape.Ellipse(Rect.Around(new(x, y), new(width, width * 0.62f))), look.Fur.Darker(0.13f));
            });
        }, p =>
        {
            foreach (var side in new[] { -1, 1 })
                p.Fill(Shape.Ellipse(Rect.Around(new(78 * side, 46), new(30, 19))), look.Cheeks);
            // The beak hangs over the mouth, with a point in the middle.
            p.Fill(Shape.Draw(static o => o.Move(0, 82).Curve(30, 82, 54, 62, 60, 40).Curve(44, 32, 20, 40, 0, 26).Curve(-20, 40, -44, 32, -60, 40).Curve(-54, 62, -30, 82, 0, 82).Close()), look.Muzzle);
            foreach (var side in new[] { -1, 1 })
                p.Fill(Shape.Ellipse(Rect.Around(new(11 * side, 64), new(7, 9))), look.Nose);
        })
        {
            Face = new Face { Eye = new(48, 94), Mouth = new(0, 27), IsPlain = true },
            Top = 164,
        };
    }

    /// <summary>What lies on the back; the origin is the hip.</summary>
    public static Attachment Shell(Color color) => BodyParts.Part(Back, 300, 260, new(0.5f, 0.3f), p => DrawShell(p, color));

    private static void DrawShell(Painter p, Color color)
    {
        var (rim, line) = (Shape.Ellipse(Rect.Around(new(0, Middle), s_size)), color.Darker(0.3f));
        var dome = Shape.Ellipse(Rect.Around(new(0, Middle), s_size - new Vector2(52, 52)));
        p.Fill(rim, color.Lighter(0.3f));
        p.Within(rim, p => Rays(p, 16, 0.5f, line, 6));
        p.Stroke(rim, line, 6);
        p.Fill(dome, color);
        p.Within(dome, p => Rays(p, 6, 0, line, 7));
        p.Stroke(dome, line, 6);
        var plate = Shape.Rounded(10, [.. Enumerable.Range(0, 6).Select(static i => At(i / 6f, 0.42f))]);
        p.Fill(plate, color.Lighter(0.18f));
        p.Stroke(plate, line, 7);
    }

    /// <summary>The belly of a turtle is hard, too.</summary>
    public static void DrawPlates(Painter p, Look look, Rect belly)
    {
        var (shape, line) = (Shape.Ellipse(belly), look.Belly.Darker(0.16f));
        p.Within(shape, p => p.Stroke(Shape.Draw(o =>
        {
            o.Move(0, belly.Top + 9).Line(0, belly.Bottom - 9);
            foreach (var share in new[] { 0.34f, 0.66f })
                o.Move(belly.Left, belly.Bottom + (belly.Height * share)).Line(belly.Right, belly.Bottom + (belly.Height * share));
        }), line, 5));
    }

    private static void Rays(Painter p, int count, float turn, Color color, float width)
    {
        for (var i = 0; i < count; i++)
        {
            var (from, to) = (At((i + turn) / count, 0.4f), At((i + turn) / count, 1.1f));
            p.Stroke(Shape.Draw(o => o.Move(from.X, from.Y).Line(to.X, to.Y)), color, width);
        }
    }

    private static Vector2 At(float turn, float share)
    {
        var (sin, cos) = MathF.SinCos(turn * MathF.Tau);
        return new(s_size.X / 2 * share * cos, Middle + (s_size.Y / 2 * share * sin));
    }
}
