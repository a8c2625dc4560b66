namespace Tovana.Contents.Math.MO677;

/// <summary>Snowballs, the hollow in which they lie, and the sledge that takes them home.</summary>
internal static class Snow
{
    private static readonly Color s_shade = Color.Rgb(0xA9C6E8);

    public static Picture Ball => field ??= Picture.Draw("snowball", 100, 100, static p =>
    {
        p.Fill(Shape.Circle(new(0, -2), 48), s_shade.Darker(0.15f));
        p.Fill(Shape.Circle(new(0, 1), 46), Color.Rgb(0xE6F1FC));
        p.Fill(Shape.Circle(new(-6, 8), 36), Color.White);
        foreach (var (x, y) in new[] { (18, -18), (-10, -26), (26, 6) })
            p.Fill(Shape.Circle(new(x, y), 5), s_shade.WithAlpha(0.7f));
    });

    /// <summary>A hollow in the snow.</summary>
    public static Picture Hollow(Vector2 size) => Picture.Draw($"hollow {size}", size.X + 70, size.Y + 70, p =>
    {
        var edge = Craft.Box(0, 0, size.X + 44, size.Y + 40, 80);
        p.Lift(edge);
        p.Solid(edge, Color.Rgb(0xF4F9FF), 10);
        p.Fill(Craft.Box(0, 0, size.X, size.Y - 4, 56), Color.Rgb(0x5F8FC9));
        p.Fill(Craft.Box(0, -6, size.X, size.Y - 16, 52), Color.Rgb(0x76A4DA));
    });

    /// <summary>A wooden sledge with a box on it.</summary>
    public static Picture Sledge(Vector2 size) => Picture.Draw($"sledge {size}", size.X + 200, size.Y + 110, p =>
    {
        var (wood, red, bottom) = (Color.Rgb(0xC68B59), Color.Rgb(0xE2574C), -(size.Y / 2) - 38);
        p.Stroke(Shape.Draw(o => o.Move(-(size.X / 2) - 30, bottom).Line((size.X / 2) + 30, bottom).Curve((size.X / 2) + 86, bottom, (size.X / 2) + 78, bottom + 62)), wood.Darker(0.2f), 16);
        foreach (var x in new[] { -0.34f, 0, 0.34f })
            p.Fill(Craft.Box(x * size.X, bottom + 14, 22, 40, 4), wood.Darker(0.2f));
        var box = Craft.Box(0, 0, size.X + 30, size.Y + 22, 26);
        p.Lift(box);
        p.Solid(box, red, 10);
        p.Fill(Craft.Box(0, 0, size.X - 4, size.Y - 8, 16), red.Darker(0.45f));
        p.Fill(Craft.Box(0, -5, size.X - 4, size.Y - 18, 16), red.Darker(0.36f));
    });
}
