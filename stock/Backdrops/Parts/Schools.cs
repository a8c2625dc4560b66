namespace Tovana.Stock;

internal static class Schools
{
    public static void Blackboard(this Scenery s, Rect area)
    {
        s.Box(area.X + 4, area.Y - 14, area.Width, area.Height, 18, Palette.Navy.WithAlpha(0.1f));
        s.Fill(Shape.Box(area, 18), Palette.Wood);
        s.Fill(Shape.Box(area.Grow(-20), 8), Color.Rgb(0x4C8374), Color.Rgb(0x5C9583));
        s.Box(area.X + 40, area.Y - 14, area.Width - 80, 20, 8, Palette.Oak);
        s.Box(area.X + 90, area.Y + 6, 50, 11, 5, Palette.White);
        s.Box(area.X + 156, area.Y + 6, 38, 11, 5, Palette.Sun);
        s.Box(area.Right - 190, area.Y + 6, 90, 24, 7, Palette.Coral);
    }

    public static void Globe(this Scenery s, float x, float y) => s.At(x, y, 1, s =>
    {
        s.Box(-40, 0, 80, 14, 7, Palette.Oak);
        s.Box(-5, 8, 10, 30, 0, Palette.Oak);
        s.Line(Palette.Oak, 8, Shape.Draw(o => o.Arc(Rect.Around(new(0, 88), new(136)), -110, 190)));
        s.Circle(0, 88, 56, Palette.Blue);
        s.Within(Shape.Circle(new(0, 88), 56), s =>
        {
            s.Fill(Shape.Soft(new(-50, 130), new(0, 130), new(-4, 92), new(-30, 70), new(-56, 90)), Palette.Grass);
            s.Fill(Shape.Soft(new(14, 110), new(56, 100), new(40, 50), new(10, 60)), Palette.Grass);
        });
    });
}
