namespace Tovana.Modules.Fishbowls;

/// <summary>What fish swim in: a round bowl, and bags to carry them in. Each is drawn in two parts, with room for fish between them.</summary>
public static class FishGlass
{
    public const float BowlHeight = 430, BagHeight = 320;

    private static readonly Color s_water = Color.Rgb(0x7CCBF0), s_glass = Color.Rgb(0xE8F8FF);

    public static Picture Bowl(Depth depth) => Picture.Draw($"fishbowl {depth}", 500, BowlHeight, p =>
    {
        var body = Shape.Draw(static o => o.Move(-130, 178).Curve(-236, 110, -240, -40).Curve(-230, -200, -90, -205).Line(90, -205).Curve(230, -200, 240, -40).Curve(236, 110, 130, 178).Close());
        if (depth == Depth.Back)
        {
            p.Fill(body, s_glass.WithAlpha(0.75f));
            p.Within(body, static p =>
            {
                p.Fill(Shape.Box(new(-250, -215, 500, 315)), s_water.WithAlpha(0.85f));
                p.Fill(Shape.Ellipse(new(-235, 78, 470, 44)), Color.Rgb(0xB6E6FA));
                p.Fill(Shape.Ellipse(new(-190, -250, 380, 90)), Color.Rgb(0xF3D9A0));
            });
            return;
        }
        p.Within(body, static p => p.Fill(Shape.Box(new(-250, -215, 500, 315)), s_water.WithAlpha(0.16f)));
        p.Stroke(body, Color.White.WithAlpha(0.85f), 9);
        p.Stroke(Shape.Draw(static o => o.Move(-196, 60).Curve(-222, -20, -186, -110)), Color.White.WithAlpha(0.8f), 16);
        p.Fill(Shape.Box(Rect.Around(new(0, 184), new(300, 24)), 12), s_glass);
    });

    public static Picture Bag(Depth depth) => Picture.Draw($"fish bag {depth}", 240, BagHeight, p =>
    {
        var body = Shape.Draw(static o => o.Move(-22, 92).Curve(-112, 60, -110, -60).Curve(-104, -152, -60, -152).Line(60, -152).Curve(104, -152, 110, -60).Curve(112, 60, 22, 92).Close());
        if (depth == Depth.Back)
        {
            p.Fill(Shape.Polygon(new(-14, 90), new(-48, 150), new(48, 150), new(14, 90)), s_glass);
            p.Fill(body, s_glass.WithAlpha(0.8f));
            p.Within(body, static p => p.Fill(Shape.Box(new(-120, -160, 240, 200)), s_water.WithAlpha(0.85f)));
            return;
        }
        p.Stroke(body, Color.White.WithAlpha(0.9f), 7);
        p.Stroke(Shape.Draw(static o => o.Move(-88, 10).Curve(-96, -40, -84, -90)), Color.White.WithAlpha(0.8f), 10);
        p.Fill(Shape.Box(Rect.Around(new(0, 94), new(60, 18)), 9), Color.Rgb(0xF26B5E));
    });
}
