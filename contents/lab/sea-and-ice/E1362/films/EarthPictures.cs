namespace Tovana.Contents.Exp.E1362;

/// <summary>The earth with its face, and what lies around it.</summary>
internal static class EarthPictures
{
    private static readonly (Color Sea, Color Land)[] s_colors = [(Color.Rgb(0x4FB3E8), Color.Rgb(0x6CC257)), (Color.Rgb(0xF4BE63), Color.Rgb(0xA9BE4C)), (Color.Rgb(0xF2724B), Color.Rgb(0xD99A3F))];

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

    /// <param name="heat">From 0 to 2.</param>
    public static Picture Face(int heat) => Picture.Draw($"earth {heat}", 500, 500, p =>
    {
        var (sea, land) = s_colors[heat];
        var ball = Shape.Circle(236);
        p.Fill(ball, sea);
        p.Within(ball, p =>
        {
            foreach (var (x, y, width, height) in new[] { (-150f, 70f, 210f, 170f), (-90, -150, 150, 190), (150, 90, 230, 150), (190, -90, 120, 150) })
                p.Fill(Shape.Ellipse(Rect.Around(new(x, y), new(width, height))), land);
            p.Fill(Shape.Ellipse(Rect.Around(new(0, 236), new(300 - (heat * 90), 90 - (heat * 26)))), Color.White);
            p.Fill(Shape.Ellipse(Rect.Around(new(0, -236), new(300 - (heat * 90), 90 - (heat * 26)))), Color.White);
            p.Fill(ball.Cut(ball.Move(-18, 18)), Colors.Ink.WithAlpha(0.12f));
        });
        foreach (var side in new[] { -1, 1 })
        {
            p.Fill(Shape.Ellipse(Rect.Around(new(side * 62, 30), new(34, 48 - (heat * 10)))), Colors.Ink);
            p.Fill(Shape.Circle(new((side * 62) + 6, 40), 7), Color.White);
            p.Fill(Shape.Ellipse(Rect.Around(new(side * 116, -18), new(54, 32))), Color.Rgb(0xFF8F9C, 0.4f + (heat * 0.2f)));
        }
        p.Stroke(heat == 0
            ? Shape.Draw(static o => o.Move(-34, -26).Curve(0, -62, 34, -26))
            : Shape.Draw(static o => o.Move(-30, -54).Curve(0, -26, 30, -54)), Colors.Ink, 9);
        for (var i = 0; i < heat; i++)
            p.Fill(Shape.Draw(o => o.Move(146 + (i * 26), 150 - (i * 60)).Curve(122 + (i * 26), 106 - (i * 60), 146 + (i * 26), 98 - (i * 60)).Curve(170 + (i * 26), 106 - (i * 60), 146 + (i * 26), 150 - (i * 60)).Close()), Color.Rgb(0xBDEBFF));
    });
}
