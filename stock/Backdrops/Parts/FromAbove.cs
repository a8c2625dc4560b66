namespace Tovana.Stock;

/// <summary>What grows, lies and swims on the ground, as one sees it from above.</summary>
internal static class FromAbove
{
    private static readonly Rect s_all = new(-1140, -530, 2280, 1060);

    /// <summary>Small unevennesses everywhere.</summary>
    public static void Strewn(this Scenery s, Color color)
    {
        foreach (var (i, at) in Scatter.Over(s_all, 90, 7 + s.Light.Character.Trees).Index())
            s.Oval(at.X, at.Y, 18 + (i % 4 * 8), 12 + (i % 4 * 5), color);
    }

    public static void Blossom(this Scenery s, Vector2 at, Color color, float size = 1)
    {
        for (var petal = 0; petal < 5; petal++)
        {
            var (sin, cos) = MathF.SinCos(petal * MathF.Tau / 5);
            s.Circle(at.X + (cos * 11 * size), at.Y + (sin * 11 * size), 8.5f * size, color);
        }
        s.Circle(at.X, at.Y, 7 * size, Palette.Sun);
    }

    public static void Seedling(this Scenery s, Vector2 at)
    {
        foreach (var turn in new[] { 20, 110 })
            s.At(Craft.Turned(at.X, at.Y, turn), static s => s.Oval(0, 0, 40, 14, Palette.Leaf));
    }

    public static void Ripples(this Scenery s, int count)
    {
        foreach (var (x, y) in Scatter.Over(s_all with { Width = s_all.Width - 120 }, count).Select(static at => (at.X, at.Y)))
            s.Line(Palette.White.WithAlpha(0.28f), 7, Shape.Draw(o => o.Move(x, y).Curve(x + 30, y + 20, x + 60, y).Curve(x + 90, y - 20, x + 120, y)));
    }

    public static void LilyPad(this Scenery s, Vector2 at, float radius, float turn)
    {
        s.Fill(Shape.Pie(at + new Vector2(0, -7), radius, turn, 320), Color.Rgb(0x3F93B8, 0.5f));
        s.Fill(Shape.Pie(at, radius, turn, 320), Color.Rgb(0x5DB56A));
        s.Fill(Shape.Pie(at, radius * 0.72f, turn, 320), Color.Rgb(0x76C77F));
    }

    /// <summary>A broken piece of ice, whose edge shows below the water.</summary>
    public static void Ice(this Scenery s, Vector2 at, float radius, int kind)
    {
        s.Fill(Piece(radius * 1.16f, new(0, -9)), Color.Rgb(0x8FD0E8, 0.75f));
        s.Fill(Piece(radius, default), Palette.Ice);
        s.Fill(Piece(radius * 0.82f, new(-3, 5)), Palette.White);

        Shape Piece(float size, Vector2 shift) => Shape.Rounded(size * 0.14f, [.. Enumerable.Range(0, 7).Select(i =>
        {
            var (sin, cos) = MathF.SinCos((i + (kind * 0.37f)) * MathF.Tau / 7);
            return at + shift + (new Vector2(cos * 1.15f, sin) * size * (0.82f + ((i * 5 + kind * 3) % 4 * 0.08f)));
        })]);
    }
}
