namespace Tovana.Contents.Math.MO521;

/// <summary>What a robot is put together from.</summary>
internal static class RobotParts
{
    public const float HeadHeight = 230, BodyHeight = 350;

    private static readonly Color s_steel = Color.Rgb(0x8A94AC), s_dark = Color.Rgb(0x4A5168), s_light = Color.Rgb(0xFFFDF4);

    /// <summary>The white plate on its chest.</summary>
    public static readonly Picture Plate = Picture.Draw("chest of a robot", 140, 140, static p =>
    {
        p.Fill(Shape.Box(Rect.Around(default, new(138, 138)), 34), s_dark);
        p.Fill(Shape.Box(Rect.Around(default, new(122, 122)), 27), s_light);
    });

    /// <summary>A cable with a magnet that holds a head.</summary>
    public static readonly Picture Crane = Picture.Draw("cable with a magnet", 90, 900, static p =>
    {
        p.Fill(Shape.Box(Rect.Around(new(0, 20), new(9, 860)), 4), s_steel);
        p.Fill(Shape.Box(Rect.Around(new(0, -426), new(84, 40)), 14), s_dark);
        p.Fill(Shape.Box(Rect.Around(new(0, -418), new(84, 24)), 11), Color.Rgb(0xE8503A));
    });

    public static Picture Head(Color color) => Picture.Draw($"head of a robot {color}", 250, HeadHeight, p =>
    {
        p.Fill(Shape.Box(Rect.Around(new(0, 88), new(10, 34)), 4), s_steel);
        p.Fill(Shape.Circle(new(0, 102), 12), Color.Rgb(0xE8503A));
        foreach (var side in new[] { -1, 1 })
            p.Fill(Shape.Box(Rect.Around(new(side * 108, -16), new(28, 70)), 12), s_steel);
        p.Fill(Shape.Box(Rect.Around(new(0, -18), new(204, 186)), 48), color.Darker(0.2f));
        p.Fill(Shape.Box(Rect.Around(new(0, -13), new(204, 176)), 46), color);
        foreach (var side in new[] { -1, 1 })
        {
            p.Fill(Shape.Circle(new(side * 44, 40), 24), Color.White);
            p.Fill(Shape.Circle(new(side * 41, 38), 12), s_dark);
        }
        p.Fill(Shape.Box(Rect.Around(new(0, -44), new(112, 92)), 26), s_light);
    });

    public static Picture Body(Color color) => Picture.Draw($"body of a robot {color}", 290, BodyHeight, p =>
    {
        foreach (var side in new[] { -1, 1 })
        {
            p.Fill(Shape.Box(Rect.Around(new(side * 52, -120), new(34, 90)), 10), s_steel);
            p.Fill(Shape.Box(Rect.Around(new(side * 58, -157), new(86, 34)), 15), s_dark);
            p.Fill(Shape.Box(Rect.Around(new(side * 122, 22), new(30, 130)), 15), s_steel);
            p.Fill(Shape.Circle(new(side * 122, -50), 22), s_dark);
        }
        p.Fill(Shape.Box(Rect.Around(new(0, 150), new(60, 44)), 8), s_steel);
        p.Fill(Shape.Box(Rect.Around(new(0, 26), new(214, 226)), 44), color.Darker(0.2f));
        p.Fill(Shape.Box(Rect.Around(new(0, 32), new(214, 214)), 42), color);
    });
}
