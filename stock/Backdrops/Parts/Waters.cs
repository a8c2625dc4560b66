namespace Tovana.Stock;

internal static class Waters
{
    /// <summary>Water up to a line of waves, with light on its crests. The length should fit into the width.</summary>
    public static void Waves(this Scenery s, float y, Color color, float length = 200, float height = 12, float shift = 0)
    {
        var waves = Shape.Draw(o =>
        {
            o.Move(-1200 - length, -540).Line(-1200 - length, y);
            for (var x = -1200 - length + shift; x < 1200 + length; x += length)
                o.Curve(x + (length * 0.25f), y + height, x + (length * 0.5f), y).Curve(x + (length * 0.75f), y - height, x + length, y);
            o.Line(1200 + length, -540).Close();
        });
        s.Fill(waves, color.Lighter(0.5f));
        s.Glow(waves.Move(0, -8), Paint.Linear(new(0, y), new(0, y - 240), s.Lit(color.Lighter(0.12f)), s.Lit(color)));
    }

    /// <summary>Short strokes of light on water.</summary>
    public static void Glints(this Scenery s, Rect area, int count, int start = 0)
    {
        var i = 0;
        foreach (var at in Scatter.Over(area, count, start))
            s.Box(at.X - 30, at.Y, 44 + (i++ % 3 * 22), 7, 4, Palette.White.WithAlpha(0.38f));
    }

    /// <summary>A small island of sand with a palm.</summary>
    public static void Island(this Scenery s, float x, float y, float size = 1) => s.At(x, y, size, s =>
    {
        s.Within(Shape.Box(new(-300, 0, 600, 500)), s =>
        {
            s.Oval(0, 0, 470, 150, Palette.Sand.Darker(0.08f));
            s.Oval(14, 6, 440, 140, Palette.Sand.Lighter(0.2f));
        });
        s.Palm(-40, 52);
        s.Bush(80, 54, 0.5f);
    });

    /// <summary>A striped towel that lies on the sand.</summary>
    public static void BeachTowel(this Scenery s, float x, float y, Color color) => s.At(x, y, 1, s =>
    {
        const float Slant = 34, Half = 120, Low = -22, High = 22;
        s.Fill(Shape.Polygon(new(-Half, Low - 6), new(Half, Low - 6), new(Half + Slant, High - 6), new(Slant - Half, High - 6)), Palette.Sand.Darker(0.16f));
        for (var i = 0; i < 5; i++)
        {
            var (left, right) = ((i * 48) - Half, ((i + 1) * 48) - Half);
            s.Fill(Shape.Polygon(new(left, Low), new(right, Low), new(right + Slant, High), new(left + Slant, High)), i % 2 == 0 ? color : Palette.Cream);
        }
    });

    public static void Palm(this Scenery s, float x, float y, float size = 1) => s.At(x, y, size, s =>
    {
        s.Shadow(0, 0, 130);
        s.Fill(Shape.Draw(o => o.Move(-20, 0).Curve(-6, 130, 46, 244).Line(64, 238).Curve(24, 130, 18, 0).Close()), Palette.Oak);
        for (var ring = 1; ring < 7; ring++)
            s.Line(Palette.Bark.WithAlpha(0.4f), 4, new(-14 + (ring * ring * 1.1f), ring * 34), new(16 + (ring * ring * 0.9f), (ring * 34) - 5));
        (float X, float Y, float Bend)[] fronds = [(-130, -26, 60), (138, -34, 62), (-108, 46, 74), (116, 42, 76), (-58, 104, 46), (66, 100, 48)];
        foreach (var (tipX, tipY, bend) in fronds)
            s.Fill(Shape.Draw(o => o.Move(54, 236)
                .Curve(54 + (tipX * 0.45f), 236 + tipY + bend, 54 + tipX, 236 + tipY)
                .Curve(54 + (tipX * 0.5f), 236 + tipY + (bend * 0.1f), 54, 224).Close()), tipY > 0 ? Palette.Leaf : Palette.Moss);
        s.Circle(44, 226, 13, Palette.Bark);
        s.Circle(66, 222, 13, Palette.Bark);
    });

    public static void Sailboat(this Scenery s, float x, float y, float size, Color color) => s.At(x, y, size, s =>
    {
        s.Box(-4, 30, 8, 250, 4, Palette.Oak);
        s.Fill(Shape.Rounded(12, new(10, 60), new(10, 274), new(132, 60)), Palette.Cream);
        s.Fill(Shape.Rounded(10, new(-12, 60), new(-12, 230), new(-92, 60)), color.Lighter(0.3f));
        s.Fill(Shape.Rounded(20, new(-130, 44), new(-88, -14), new(92, -14), new(140, 44)), color);
        s.Box(-124, 34, 258, 12, 6, Palette.Cream);
    });
}
