namespace Tovana.Stock;

/// <summary>Ponds seen from their bank, and what grows in them.</summary>
internal static class Ponds
{
    /// <param name="water">How full it is, from 0 to 1. Where no water is left, the earth is cracked.</param>
    public static void PondBed(this Scenery s, Vector2 at, Vector2 size, float water)
    {
        s.Oval(at.X, at.Y - 8, size.X + 56, size.Y + 30, Palette.Sand);
        var bed = Shape.Ellipse(Rect.Around(at, size));
        s.Fill(bed, Palette.Clay.Lighter(0.16f), Palette.Clay);
        s.Within(bed, s =>
        {
            if (water < 1)
                s.Cracks(Rect.Around(at, size));
            Vector2 middle = new(at.X + ((1 - water) * size.X * 0.08f), at.Y + ((1 - water) * size.Y * 0.06f));
            var (width, height) = (size.X * water, size.Y * water);
            if (water < 1)
                s.Oval(middle.X, middle.Y, width + 60, height + 30, Palette.Soil.WithAlpha(0.45f));
            s.Oval(middle.X, middle.Y, width, height, s.Light.IsWinter ? Palette.Ice : Palette.Blue.Lighter(0.12f));
            s.Oval(middle.X + (width * 0.03f), middle.Y + (height * 0.07f), width * 0.86f, height * 0.76f, s.Light.IsWinter ? Palette.White : Palette.Sky);
            foreach (var (left, top) in new[] { (-0.3f, 0.12f), (-0.06f, -0.16f), (0.2f, 0.18f), (0.3f, -0.1f) })
                s.Box(middle.X + (width * left), middle.Y + (height * top), width * 0.09f, 6, 3, Palette.White.WithAlpha(0.7f));
        });
    }

    /// <summary>Round stones that lie together.</summary>
    public static void Boulders(this Scenery s, float x, float y, float size = 1) => s.At(x, y, size, static s =>
    {
        s.Shadow(0, -2, 230);
        foreach (var (at, width, height) in new[] { (-58f, 110f, 74f), (52, 130, 92), (-2, 84, 46) })
        {
            var stone = Shape.Draw(o => o.Move(at - (width / 2), 0).Curve(at - (width / 2), height, at + (width * 0.1f), height).Curve(at + (width / 2), height, at + (width / 2), 0).Curve(at, -12, at - (width / 2), 0).Close());
            s.Fill(stone, Palette.Stone.Darker(0.1f));
            s.Within(stone, s => s.Fill(stone.Move(8, 12), Palette.Stone));
        }
    });

    /// <summary>Dry earth breaks into plates.</summary>
    private static void Cracks(this Scenery s, Rect area)
    {
        const int Rows = 6, Plates = 17;
        var color = Palette.Soil.WithAlpha(0.55f);
        var (wide, high) = (area.Width / Plates, area.Height / Rows);
        for (var row = 0; row <= Rows; row++)
        {
            s.Line(color, 5, [.. Enumerable.Range(0, Plates + 1).Select(i => Corner(row, i))]);
            for (var i = row % 2; i < Plates; i += 2)
                s.Line(color, 5, Corner(row, i), Corner(row + 1, i));
        }

        Vector2 Corner(int row, int i) => new(area.Left + ((i + (MathF.Sin((row * 5) + (i * 2.3f)) * 0.3f)) * wide), area.Bottom + ((row + (MathF.Sin((row * 3.1f) + (i * 4.7f)) * 0.32f)) * high));
    }

    /// <summary>Reeds with brown heads. In a dry summer they turn yellow.</summary>
    public static void Cattails(this Scenery s, float x, float y, float size = 1, bool isDry = false) => s.At(x, y, size, s =>
    {
        var green = isDry ? Palette.Straw.Darker(0.12f) : s.Light.IsWinter ? Palette.Sage : Palette.Moss;
        s.Shadow(0, 0, 150);
        foreach (var (lean, height) in new[] { (-104f, 150f), (-58, 208), (58, 190), (108, 128) })
            s.Fill(Shape.Draw(o => o.Move((lean * 0.2f) - 9, 0).Curve(lean * 0.3f, height * 0.6f, lean, height).Curve((lean * 0.4f) + 14, height * 0.5f, (lean * 0.2f) + 9, 0).Close()), green.Lighter(0.16f));
        foreach (var (lean, height) in new[] { (-42f, 232f), (6, 282), (46, 214) })
        {
            s.Line(green, 7, Shape.Draw(o => o.Move(lean * 0.3f, 0).Curve(lean * 0.5f, height * 0.5f, lean, height)));
            s.At(Craft.Turned(lean, height - 34, -lean * 0.22f), static s => s.Box(-11, -32, 22, 66, 11, Palette.Bark));
        }
    });

    /// <summary>Leaves of a water lily that float, with a flower or without.</summary>
    public static void WaterLily(this Scenery s, float x, float y, float size = 1, bool hasFlower = false) => s.At(x, y, size, s =>
    {
        if (s.Light.IsWinter)
            return;
        s.Oval(4, -6, 130, 34, Palette.Ocean.WithAlpha(0.3f));
        s.Fill(Shape.Ellipse(Rect.Around(default, new(126, 34))).Cut(Shape.Polygon(new(0, 2), new(34, -30), new(74, -26))), Palette.Leaf);
        s.Line(Palette.Grass, 4, new(-48, 3), new(0, 2), new(-16, 12));
        if (!hasFlower)
            return;
        foreach (var (turn, color) in new[] { (64f, Palette.Rose), (-64, Palette.Rose), (34, Palette.Rose.Lighter(0.2f)), (-34, Palette.Rose.Lighter(0.2f)), (0, Palette.Blush) })
            s.At(Craft.Turned(-14, 6, turn), s => s.Fill(Shape.Soft(new(0, -4), new(-11, 18), new(0, 42), new(11, 18)), color));
        s.Circle(-14, 10, 7, Palette.Honey);
    });

    /// <summary>A small wooden boat. On dry land it leans over.</summary>
    public static void RowingBoat(this Scenery s, float x, float y, float size, float lean) => s.At(Craft.Turned(x, y, lean, size), static s =>
    {
        s.Fill(Shape.Draw(static o => o.Move(-150, 62).Curve(-60, 40, 60, 40, 150, 62).Curve(130, 84, -130, 84, -150, 62).Close()), Palette.Bark);
        s.Box(-40, 44, 80, 14, 6, Palette.Wood);
        s.Fill(Shape.Draw(static o => o.Move(-156, 66).Curve(-60, 36, 60, 36, 156, 66).Curve(140, 10, 100, -12, 60, -12).Line(-60, -12).Curve(-100, -12, -140, 10, -156, 66).Close()), Palette.Coral);
        s.Line(Palette.Cream, 9, Shape.Draw(static o => o.Move(-152, 62).Curve(-60, 34, 60, 34, 152, 62)));
        s.Line(Palette.Brick, 6, Shape.Draw(static o => o.Move(-136, 30).Curve(-60, 8, 60, 8, 136, 30)));
    });
}
