namespace Tovana.Stock;

internal static class Buses
{
    private const float Sill = -70, Head = 330;

    /// <summary>The side of a bus from inside, with the town behind its windows.</summary>
    public static void BusWindows(this Scenery s)
    {
        var view = Rect.FromEdges(-1200, Sill, 1200, Head);
        s.Within(Shape.Box(view), s =>
        {
            var o = s.Outside;
            o.Glow(Shape.Box(view), Paint.Linear(new(0, Head), new(0, Sill), o.Light.Sky));
            o.Cloud(-420, 250, 0.7f);
            o.Cloud(460, 230, 0.6f, 1);
            o.Away(0.5f).Skyline(Sill + 20, Palette.Slate);
            for (var i = 0; i < 8; i++)
                o.Away(0.1f).Tree(-1050 + (i * 300), Sill - 10, 0.7f, i);
            o.Away(0.1f).Oval(0, Sill, 3000, 50, o.Light.Land);
        });
        s.Fill(Shape.Box(Rect.FromEdges(-1200, Head, 1200, 540)), Palette.Cream, Palette.Butter);
        s.Fill(Shape.Box(Rect.FromEdges(-1200, -300, 1200, Sill)), Palette.Butter, Palette.Apricot);
        s.Fill(Shape.Box(Rect.FromEdges(-1200, -540, 1200, -300)), Palette.Slate.Lighter(0.2f), Palette.Slate.Lighter(0.4f));
        s.Box(-1200, -304, 2400, 10, 0, Palette.Coal.WithAlpha(0.3f));
        for (var x = -1200; x <= 1200; x += 480)
            s.Box(x - 24, Sill - 4, 48, Head - Sill + 8, 0, Palette.Cream);
        s.Box(-1200, Sill - 18, 2400, 26, 0, Palette.Cream);
        s.Box(-1200, Head - 8, 2400, 24, 0, Palette.Cream);
        s.Box(-1200, 410, 2400, 14, 0, Palette.Coral);
        for (var x = -1110; x < 1200; x += 240)
        {
            s.Box(x - 5, 330, 10, 84, 4, Palette.Slate);
            s.Line(Palette.Honey, 12, Shape.Circle(new(x, 306), 27));
        }
    }

    /// <summary>Seats side by side, seen from the front.</summary>
    public static void BusSeats(this Scenery s, int count)
    {
        var width = 1320f / count;
        for (var i = 0; i < count; i++)
        {
            var x = -660 + ((i + 0.5f) * width);
            s.Shadow(x, -382, 250);
            s.Box(x - 70, -384, 20, 90, 6, Palette.Coal);
            s.Box(x + 50, -384, 20, 90, 6, Palette.Coal);
            s.Box(x - 104, -260, 208, 280, 44, Palette.Teal.Darker(0.08f));
            s.Box(x - 92, -250, 184, 258, 36, Palette.Teal);
            s.Box(x - 46, -22, 92, 66, 24, Palette.Teal.Darker(0.04f));
            s.Box(x - 112, -320, 224, 84, 28, Palette.Teal.Lighter(0.18f));
        }
    }
}
