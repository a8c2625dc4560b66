namespace Tovana.Contents.Exp.E1561;

/// <summary>What the child chooses from. Both blow to the left.</summary>
internal static class E1561Pictures
{
    private static readonly Color s_water = Color.Rgb(0x4FB6F0);

    public static Picture HairDryer { get; } = Picture.Draw("hair dryer", 300, 270, static p =>
    {
        var color = Color.Rgb(0xF27FA8);
        foreach (var y in new[] { 24, 56, 88 })
            p.Stroke(Shape.Draw(o => o.Move(-92, y).Curve(-108, y + 14, -122, y).Curve(-134, y - 14, -146, y)), Color.Rgb(0xFF8A4A), 9);
        p.Solid(Shape.Rounded(16, new(40, 26), new(92, 10), new(76, -126), new(30, -126)), color.Darker(0.1f), 9);
        p.Fill(Craft.Box(48, -12, 16, 34, 7), Color.White);
        p.Solid(Shape.Draw(static o => o.Move(-58, 94).Line(52, 122).Curve(146, 124, 146, 54).Curve(144, -8, 52, -10).Line(-58, 18).Close()), color, 12);
        p.Solid(Craft.Box(-66, 56, 26, 92, 8), Color.Rgb(0x5A4A78), 7);
        p.Fill(Shape.Circle(new(78, 58), 34), color.Darker(0.16f));
        foreach (var x in new[] { 62, 78, 94 })
            p.Fill(Craft.Box(x, 58, 6, 40, 3), color.Lighter(0.4f));
    });

    /// <summary>A bottle full of water that sprays it.</summary>
    public static Picture Sprayer { get; } = Picture.Draw("water sprayer", 280, 290, static p =>
    {
        var bottle = Shape.Rounded(26, new(-30, -138), new(104, -138), new(104, -16), new(66, 40), new(10, 40), new(-30, -16));
        p.Fill(bottle, Color.Rgb(0xDDF3FF));
        p.Within(bottle, static p =>
        {
            p.Fill(Shape.Draw(static o => o.Move(-40, -2).Curve(0, 14, 38, -2).Curve(76, -18, 114, -2).Line(114, -150).Line(-40, -150).Close()), s_water);
            p.Fill(Craft.Box(-8, -66, 14, 96, 7), Color.White.WithAlpha(0.45f));
        });
        p.Stroke(bottle, s_water.Darker(0.16f), 7);
        p.Fill(Craft.Box(38, 52, 50, 34, 6), Color.Rgb(0x9AA3B5));
        p.Stroke(Shape.Draw(static o => o.Move(-2, 66).Curve(-8, 40, -22, 26)), Colors.Green.Darker(0.12f), 15);
        p.Solid(Shape.Rounded(10, new(-42, 72), new(84, 62), new(84, 112), new(-42, 104)), Colors.Green, 9);
        foreach (var (x, y, size) in new[] { (-70f, 92f, 12f), (-100, 114, 14), (-102, 74, 13), (-126, 94, 11) })
            p.Fill(Shape.Draw(o => o.Move(x - (size * 1.3f), y).Curve(x, y + size, x + size, y + (size * 0.5f)).Curve(x + size, y - (size * 0.9f), x - (size * 1.3f), y).Close()), s_water);
    });

    /// <summary>The same for somebody who stands on the left.</summary>
    public static Picture ToTheRight(this Picture picture) => Picture.Draw($"{picture.Name} to the right", picture.Size.X, picture.Size.Y, p => p.At(Matrix3x2.CreateScale(-1, 1), picture.Draw));
}
