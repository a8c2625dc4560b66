namespace Tovana.Stock;

internal static class Fairyland
{
    public static void Rainbow(this Scenery s, float x, float y, float radius)
    {
        if (s.Light.IsDark)
            return;
        Color[] colors = [Palette.Coral, Palette.Honey, Palette.Sun, Palette.Sage, Palette.Sky, Palette.Lilac];
        for (var i = 0; i < colors.Length; i++)
            s.Line(colors[i].WithAlpha(0.8f), radius * 0.045f + 1, Shape.Draw(o =>
            {
                var band = radius * (1 - (i * 0.045f));
                o.Arc(Rect.Around(new(x, y), new(band * 2)), 0, 180);
            }));
    }

    /// <summary>A mushroom in which somebody lives.</summary>
    public static void MushroomHouse(this Scenery s, float x, float y, float size, Color cap) => s.At(x, y, size, s =>
    {
        s.Shadow(0, 0, 270);
        s.Fill(Shape.Draw(o => o.Move(-96, 0).Curve(-70, 90, -74, 190).Line(74, 190).Curve(70, 90, 96, 0).Close()), Palette.Cream, Palette.Butter);
        s.Door(-10, 2, 62, 108, Palette.Wood);
        s.Circle(48, 112, 21, Palette.Wood);
        s.Pane(Shape.Circle(new(48, 112), 14), Palette.Ice);
        var hat = Shape.Draw(o => o.Move(-190, 176).Curve(-176, 350, 0, 356).Curve(176, 350, 190, 176).Curve(0, 128, -190, 176).Close());
        s.Fill(hat, cap);
        s.Within(hat, s =>
        {
            s.Fill(hat.Cut(hat.Move(22, 18)), cap.Darker(0.12f));
            foreach (var (left, top, radius) in new[] { (-96f, 236f, 27f), (-10, 300, 32), (86, 246, 29), (6, 208, 18), (-150, 190, 15), (150, 190, 17) })
                s.Circle(left, top, radius, Palette.Cream);
        });
    });

    public static void Mushroom(this Scenery s, float x, float y, float size, Color cap) => s.At(x, y, size, s =>
    {
        s.Shadow(0, 0, 70);
        s.Box(-11, 0, 22, 50, 9, Palette.Cream);
        s.Fill(Shape.Draw(o => o.Move(-44, 40).Curve(-40, 88, 0, 90).Curve(40, 88, 44, 40).Curve(0, 28, -44, 40).Close()), cap);
        s.Circle(-16, 62, 7, Palette.Cream);
        s.Circle(14, 68, 8, Palette.Cream);
    });

    /// <summary>A tree whose crown is a curl of sugar.</summary>
    public static void CandyTree(this Scenery s, float x, float y, float size, Color color) => s.At(x, y, size, s =>
    {
        s.Shadow(0, 0, 120);
        s.Box(-9, 0, 18, 190, 8, Palette.Cream);
        s.Circle(0, 250, 92, color);
        s.Line(color.Lighter(0.45f), 15, Shape.Draw(o =>
        {
            o.Move(0, 250);
            for (var turn = 1; turn <= 44; turn++)
            {
                var (sin, cos) = MathF.SinCos(turn * 0.34f);
                o.Line(cos * turn * 1.72f, 250 + (sin * turn * 1.72f));
            }
        }));
    });

    public static void Sparkles(this Scenery s, Rect area, int count, int start = 0)
    {
        var i = 0;
        foreach (var at in Scatter.Over(area, count, start))
        {
            var size = 9 + (i++ % 3 * 5);
            s.Glow(Shape.Star(4, size, size * 0.32f).Move(at.X, at.Y), Color.Rgb(0xFFFBE3, 0.85f));
        }
    }
}
