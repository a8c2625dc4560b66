namespace Tovana.Contents.Coding.C0566;

/// <summary>What gives light in the forest of the fairies.</summary>
internal static class NightPictures
{
    private const float Width = 150, Height = 260;

    private static readonly Color s_iron = Color.Rgb(0x9C92CC), s_lit = Color.Rgb(0xFFE07A), s_dark = Color.Rgb(0xC3BFE0);

    /// <summary>The light on the ground around a lamp.</summary>
    public static Picture Glow { get; } = Picture.Draw("light of a lamp", 480, 480, static p =>
        p.Fill(Shape.Circle(240), Paint.Radial(default, 240, Color.Rgb(0xFFE07A, 0.62f), Color.Rgb(0xFFD66B, 0))));

    /// <summary>A flower of glass that hangs from a bent stalk.</summary>
    public static Picture Lamp(bool isLit) => Picture.Draw($"fairy lamp {isLit}", Width, Height, p =>
    {
        var glass = isLit ? s_lit : s_dark;
        p.Fill(Shape.Ellipse(Rect.Around(new(0, -118), new(110, 20))), Colors.Shadow);
        p.Stroke(Shape.Draw(static o => o.Move(-24, -116).Curve(-34, 0, -60, 124, 8, 116).Curve(24, 112, 26, 100, 26, 92)), s_iron, 13);
        foreach (var (x, y) in new[] { (-50f, -70f), (-2, -54) })
            p.Fill(Shape.Ellipse(Rect.Around(new(x, y), new(48, 22))), Colors.Green.Darker(0.25f));
        p.Solid(Shape.Draw(static o => o.Move(26, 96).Curve(70, 90, 62, 34, 74, 10).Line(50, 18).Line(26, 4).Line(2, 18).Line(-22, 10).Curve(-10, 34, -18, 90, 26, 96).Close()), glass, 8);
        if (isLit)
            p.Fill(Shape.Circle(new(26, 44), 19), Color.White);
    });
}
