namespace Tovana.Contents.Exp;

/// <summary>The parts that let a sunshade open and fold by itself.</summary>
internal static class ShadeMachine
{
    private static readonly Color s_metal = Color.Rgb(0x9AA3B5), s_case = Color.Rgb(0xF4F7FB);

    public static Picture Battery { get; } = Picture.Draw("battery of a sunshade", 104, 118, static p =>
    {
        p.Fill(Craft.Box(0, 48, 34, 16, 5), s_metal);
        p.Solid(Craft.Box(0, -6, 92, 100, 16), Color.Rgb(0x3D4866), 8);
        p.Fill(Craft.Box(0, 28, 92, 24, 8), Colors.Orange);
        p.Fill(Shape.Polygon(new(10, 14), new(-22, -16), new(-3, -16), new(-10, -44), new(22, -12), new(4, -12)), Color.Rgb(0xFFE45C));
    });

    public static Picture Thermometer { get; } = Picture.Draw("thermometer of a sunshade", 84, 140, static p =>
    {
        p.Solid(Craft.Box(0, 0, 76, 130, 28), s_case, 8);
        p.Fill(Craft.Box(-6, 18, 20, 78, 10), Color.Rgb(0xD5DEEA));
        p.Fill(Craft.Box(-6, 4, 11, 56, 5), Color.Rgb(0xE8402F));
        p.Fill(Shape.Circle(new(-6, -32), 19), Color.Rgb(0xE8402F));
        for (var y = 0; y <= 48; y += 16)
            p.Fill(Craft.Box(18, y, 16, 5, 2), Color.Rgb(0x5A6580));
    });

    public static Picture Motor { get; } = Picture.Draw("motor of a sunshade", 130, 110, static p =>
    {
        p.Solid(Craft.Box(0, 0, 120, 84, 18), Color.Rgb(0x5FB8AE), 9);
        foreach (var x in new[] { -40, -26, -12 })
            p.Fill(Craft.Box(x, 2, 7, 54, 3), Color.Rgb(0x5FB8AE).Darker(0.24f));
        for (var i = 0; i < 8; i++)
            p.At(Craft.Turned(28, 2, i * 45), static p => p.Fill(Craft.Box(0, 24, 12, 14, 3), Color.Rgb(0xFFC233)));
        p.Fill(Shape.Circle(new(28, 2), 23), Color.Rgb(0xFFC233));
        p.Fill(Shape.Circle(new(28, 2), 9), Color.Rgb(0x3D4866));
    });

    /// <summary>An arrow that turns with the wind, on a foot that lifts it above the roof.</summary>
    public static Picture Vane { get; } = Picture.Draw("wind vane", 190, 240, static p =>
    {
        p.Fill(Craft.Box(0, -22, 12, 190, 5), s_metal);
        p.Solid(Shape.Ellipse(Rect.Around(new(0, -110), new(64, 18))), s_metal, 5);
        p.Solid(Shape.Polygon(new(-88, 84), new(-44, 114), new(-44, 94), new(34, 94), new(54, 112), new(88, 112), new(68, 84), new(88, 56), new(54, 56), new(34, 74), new(-44, 74), new(-44, 54)), Color.Rgb(0xE8503A), 7);
        p.Fill(Shape.Circle(new(0, 84), 13), Color.Rgb(0xFFC233));
    });
}
