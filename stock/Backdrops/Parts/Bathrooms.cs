namespace Tovana.Stock;

internal static class Bathrooms
{
    public static void Bathtub(this Scenery s, float x, float y) => s.At(x, y, 1, s =>
    {
        s.Shadow(0, 0, 560, 0.15f);
        foreach (var foot in new[] { -190, 190 })
            s.Circle(foot, 14, 20, Palette.Honey);
        foreach (var (left, radius) in new[] { (-180f, 40f), (-116, 56), (-40, 48), (36, 60), (112, 44), (176, 38) })
        {
            s.Circle(left, 196, radius, Palette.Ice);
            s.Circle(left + 6, 204, radius * 0.84f, Palette.White);
        }
        s.Line(Palette.Slate, 14, Shape.Draw(o => o.Move(236, 200).Line(236, 300).Curve(236, 330, 206, 330).Curve(184, 330, 184, 306)));
        s.Fill(Shape.Draw(o => o.Move(-250, 190).Curve(-240, 20, -150, 20).Line(150, 20).Curve(240, 20, 250, 190).Close()), Palette.White, Palette.Mist);
        s.Box(-270, 172, 540, 32, 16, Palette.White);
        s.Box(-262, 170, 524, 8, 4, Palette.Slate.WithAlpha(0.2f));
    });

    public static void WashingMachine(this Scenery s, float x, float y) => s.At(x, y, 1, s =>
    {
        s.Shadow(0, 0, 270, 0.15f);
        s.Box(-118, 0, 236, 268, 18, Palette.White);
        s.Box(-118, 0, 236, 24, 8, Palette.Mist);
        s.Box(-102, 208, 92, 38, 8, Palette.Mist);
        s.Circle(36, 227, 15, Palette.Teal);
        s.Circle(82, 227, 15, Palette.Coral);
        s.Circle(0, 108, 84, Palette.Slate.Lighter(0.3f));
        s.Circle(0, 108, 68, Palette.Ocean);
        s.Within(Shape.Circle(new(0, 108), 68), s =>
        {
            s.Oval(0, 54, 190, 84, Palette.Sky);
            s.Circle(-26, 92, 19, Palette.Rose);
            s.Circle(22, 84, 22, Palette.Sun);
            s.Circle(-2, 108, 13, Palette.White);
        });
        s.Line(Palette.White.WithAlpha(0.6f), 8, Shape.Draw(o => o.Arc(Rect.Around(new(0, 108), new(108)), 110, 50)));
    });

    /// <summary>A basin on its foot, with a round mirror above.</summary>
    public static void Basin(this Scenery s, float x, float y) => s.At(x, y, 1, s =>
    {
        s.Shadow(0, 0, 170, 0.15f);
        s.Circle(0, 430, 112, Palette.Wood);
        s.Circle(0, 430, 98, Palette.Ice);
        s.Within(Shape.Circle(new(0, 430), 98), s => s.Fill(Shape.Polygon(new(-10, 540), new(50, 540), new(-30, 320), new(-90, 320)), Palette.White.WithAlpha(0.6f)));
        s.Fill(Shape.Rounded(10, new(-36, 0), new(-24, 150), new(24, 150), new(36, 0)), Palette.Mist);
        s.Line(Palette.Slate, 13, Shape.Draw(o => o.Move(0, 210).Line(0, 254).Curve(0, 280, 24, 280).Curve(44, 280, 44, 258)));
        s.Fill(Shape.Draw(o => o.Move(-128, 214).Curve(-116, 130, -40, 130).Line(40, 130).Curve(116, 130, 128, 214).Close()), Palette.White, Palette.Mist);
        s.Box(-136, 202, 272, 22, 11, Palette.White);
    });

    /// <summary>A tray to stand on, 100 before the wall, and the head from which the water comes, 560 above the floor.</summary>
    public static void Shower(this Scenery s, float x, float y) => s.At(x, y, 1, s =>
    {
        s.Box(-170, 20, 340, 560, 24, Palette.White.WithAlpha(0.45f));
        s.Line(Palette.Slate, 14, Shape.Draw(o => o.Move(-130, 230).Line(-130, 560).Curve(-130, 620, -70, 620).Curve(0, 620, 0, 580)));
        foreach (var (tap, color) in new[] { (-154f, Palette.Coral), (-106, Palette.Ocean) })
            s.Circle(tap, 230, 17, color);
        s.Fill(Shape.Polygon(new(-26, 590), new(26, 590), new(66, 552), new(-66, 552)), Palette.Slate);
        s.Box(-70, 542, 140, 14, 7, Palette.Slate.Lighter(0.3f));
        s.Oval(0, -100, 400, 96, Palette.Mist);
        s.Oval(0, -88, 400, 96, Palette.White);
        s.Oval(0, -90, 340, 70, Palette.Ice);
        s.Oval(0, -92, 34, 10, Palette.Slate);
    });

    public static void Towels(this Scenery s, float x, float y)
    {
        s.Box(x - 118, y, 236, 14, 7, Palette.Oak);
        s.Box(x - 96, y - 150, 88, 158, 10, Palette.Coral);
        s.Box(x - 96, y - 128, 88, 12, 0, Palette.Cream);
        s.Box(x + 8, y - 120, 88, 128, 10, Palette.Sun);
        s.Box(x + 8, y - 98, 88, 12, 0, Palette.Cream);
    }
}
