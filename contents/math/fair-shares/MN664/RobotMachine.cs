namespace Tovana.Contents.Math.MN664;

/// <summary>A machine with a funnel above and a door below.</summary>
public static class RobotMachine
{
    private static readonly Color s_body = Color.Rgb(0x6C7BC9), s_dark = Color.Rgb(0x3B3F6E);

    public static Picture Picture { get; } = Engine.Picture.Draw("robot machine", 640, 620, static p =>
    {
        foreach (var side in new[] { -1, 1 })
            p.Solid(Craft.Box(side * 190, -286, 90, 36, 10), s_dark, 8);
        p.Fill(Shape.Polygon(new(-170, 300), new(170, 300), new(90, 190), new(-90, 190)), Color.Rgb(0xE0A23C));
        p.Fill(Shape.Ellipse(new(-170, 276, 340, 48)), Color.Rgb(0x8A5F20));
        p.Solid(Craft.Box(0, -40, 560, 470, 50), s_body, 20);
        p.Fill(Craft.Box(0, 120, 500, 90, 30), s_body.Lighter(0.25f));
        foreach (var (i, color) in new[] { Colors.Red, Colors.Yellow, Colors.Green, Colors.Blue }.Index())
        {
            p.Fill(Shape.Circle(new(-165 + (i * 110), 118), 27), s_dark);
            p.Fill(Shape.Circle(new(-165 + (i * 110), 121), 22), color);
        }
        p.Fill(Craft.Box(0, -130, 250, 280, 26), s_dark);
        p.Fill(Craft.Box(0, -130, 214, 250, 16), Color.Rgb(0x24274A));
        foreach (var side in new[] { -1, 1 })
        {
            p.Draw(Pictures.Get("gear"), Rect.Around(new(side * 205, -30), new(104)));
            p.Fill(Craft.Box(side * 205, -160, 92, 16, 8), s_dark);
            p.Fill(Craft.Box(side * 205, -196, 92, 16, 8), s_dark);
        }
    });
}
