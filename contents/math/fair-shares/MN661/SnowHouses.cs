namespace Tovana.Contents.Math.MN661;

/// <summary>What is built of snow and ice.</summary>
public static class SnowHouses
{
    private static readonly Color s_snow = Color.Rgb(0xF2FAFF), s_shade = Color.Rgb(0xB8DDF2), s_dark = Color.Rgb(0x46648F), s_light = Color.Rgb(0xFFD66B);

    /// <summary>A cave in the ice; when somebody is in it there is light.</summary>
    public static Picture Cave(bool isLit) => Picture.Draw($"ice cave {isLit}", 330, 250, p =>
    {
        p.Solid(Shape.Draw(static o => o.Move(-160, -120).Curve(-156, 10, -112, 46, -78, 50).Curve(-50, 118, 26, 122, 60, 78).Curve(118, 70, 156, 20, 160, -120).Close()), s_snow, 12);
        p.Fill(Shape.Draw(static o => o.Move(-152, -110).Curve(-146, -40, -116, -30, -92, -56).Curve(-80, -76, -76, -96, -75, -110).Close()), s_shade);
        p.Fill(Arch(136, 74), s_shade.Darker(0.1f));
        p.Fill(Arch(106, 58), isLit ? s_light : s_dark);
    });

    /// <summary>A floe with room for everybody, as wide as most screens.</summary>
    public static Picture Floe(Color light) => Picture.Draw($"floe {light}", 1900, 400, p =>
    {
        static Shape Ice(float low) => Shape.Draw(o => o.Move(-930, 60).Curve(-800, 190, -560, 176).Curve(-200, 196, 120, 178).Curve(500, 196, 760, 168).Curve(930, 130, 930, 40).Curve(900, low, 700, low).Line(-720, low).Curve(-940, low, -930, 60).Close());
        p.Fill(Ice(-200), Color.Lerp(s_shade, light, 0.5f));
        p.Fill(Ice(-150), Color.Lerp(s_snow, light, 0.25f));
    });

    /// <summary>A castle with three towers.</summary>
    public static Picture Castle { get; } = Picture.Draw("ice castle", 720, 600, static p =>
    {
        foreach (var (x, width, height) in new[] { (-235f, 150f, 330f), (235f, 150f, 330f), (0f, 190f, 430f) })
        {
            var top = height - 290;
            p.Solid(Craft.Box(x, (top - 290) / 2, width, height), x == 0 ? Color.Rgb(0xA8DDF5) : Color.Rgb(0x92CFEE), 14);
            p.Fill(Shape.Polygon(new(x - (width * 0.62f), top), new(x, top + 128), new(x + (width * 0.62f), top)), Color.Rgb(0x5AA3DB));
            p.Fill(Shape.Polygon(new(x - (width * 0.3f), top + 66), new(x, top + 128), new(x + (width * 0.3f), top + 66), new(x + 10, top + 48)), s_snow);
            p.Fill(Craft.Box(x, top - 74, 36, 62, 18), s_dark);
            p.Fill(Craft.Box(x, top + 146, 6, 44), s_dark);
            p.Fill(Shape.Polygon(new(x + 3, top + 168), new(x + 50, top + 154), new(x + 3, top + 140)), Colors.Red);
        }
        p.Solid(Craft.Box(0, -180, 600, 220), Color.Rgb(0xC4EAFB), 14);
        for (var x = -270; x <= 270; x += 90)
            p.Fill(Craft.Box(x, -58, 56, 44, 8), Color.Rgb(0xC4EAFB));
        p.At(0, -170, static p =>
        {
            p.Fill(Arch(178, 128), s_shade.Darker(0.12f));
            p.Fill(Arch(146, 108), s_dark);
        });
        p.Fill(Craft.Box(0, -286, 700, 26, 13), s_snow);
    });

    /// <summary>A long sled with room for many on its deck.</summary>
    public static Picture Sled(Vector2 size) => Picture.Draw($"sled {size}", size.X + 70, size.Y + 100, p =>
    {
        var (half, low) = (size.X / 2, -(size.Y / 2) - 34);
        foreach (var x in new[] { -half * 0.6f, half * 0.6f })
            p.Fill(Craft.Box(x, low + 20, 16, 50, 6), Colors.Wood.Darker(0.3f));
        p.Stroke(Shape.Draw(o => o.Move(-half - 6, low).Line(half - 20, low).Curve(half + 28, low, half + 22, low + 62)), Colors.Red, 14);
        p.Solid(Craft.Box(0, 0, size.X, size.Y, 26), Colors.Wood.Sunny(0.3f), 10);
        p.Fill(Craft.Box(0, 4, size.X - 22, size.Y - 26, 18), Colors.Wood.Lighter(0.55f));
    });

    /// <summary>A gate that stands 120 units below the origin.</summary>
    private static Shape Arch(float width, float wall) => Craft.Box(0, -120 + (wall / 2), width, wall).Add(Shape.Circle(new(0, -120 + wall), width / 2));
}
