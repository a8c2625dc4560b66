namespace Tovana.Contents.Exp.E1362;

/// <summary>What lies around the earth.</summary>
internal static class EarthPictures
{
    /// <summary>A blanket of smoke and gases.</summary>
    public static Picture Blanket { get; } = Picture.Draw("blanket around the earth", 800, 800, static p =>
    {
        foreach (var (way, size, color) in new[] { (300f, 92f, Color.Rgb(0x8F88A8, 0.75f)), (268, 74, Color.Rgb(0xBDB6D2, 0.7f)) })
        {
            var cloud = Shape.Circle(way);
            for (var i = 0; i < 14; i++)
            {
                var (sin, cos) = MathF.SinCos(i * MathF.Tau / 14);
                cloud = cloud.Add(Shape.Circle(new Vector2(cos, sin) * way, size + (i % 3 * 6)));
            }
            p.Fill(cloud, color);
        }
    });

    /// <summary>The air that is always around the earth. Its face is above.</summary>
    public static Picture Air(bool smiles) => Picture.Draw($"air around the earth {smiles}", 640, 640, p =>
    {
        p.Fill(Shape.Circle(316), Color.Rgb(0xA8E4FF, 0.55f));
        foreach (var side in new[] { -1, 1 })
            p.Fill(Shape.Ellipse(Rect.Around(new(side * 34, 286), new(16, 24))), Colors.Ink);
        p.Stroke(smiles ? Shape.Draw(static o => o.Move(-20, 270).Curve(0, 248, 20, 270)) : Shape.Draw(static o => o.Move(-10, 262).Line(10, 262)), Colors.Ink, 7);
    });

    /// <summary>One of the gases, with a face.</summary>
    public static Picture Gas { get; } = Picture.Draw("gas with a face", 260, 220, static p =>
    {
        foreach (var (x, y, size) in new[] { (-62f, -26f, 60f), (62, -26, 60), (-30, 34, 62), (40, 30, 58), (0, -20, 74) })
            p.Fill(Shape.Circle(new(x, y), size), Color.Rgb(0xD6CDEB));
        foreach (var side in new[] { -1, 1 })
        {
            p.Fill(Shape.Ellipse(Rect.Around(new(side * 30, 8), new(18, 26))), Colors.Ink);
            p.Fill(Shape.Ellipse(Rect.Around(new(side * 58, -14), new(28, 16))), Color.Rgb(0xFF8F9C, 0.5f));
        }
        p.Stroke(Shape.Draw(static o => o.Move(-18, -18).Curve(0, -38, 18, -18)), Colors.Ink, 7);
    });
}
