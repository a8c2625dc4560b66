namespace Tovana.Contents.Logic.LR601;

/// <summary>What is made of wool.</summary>
internal static class Knitted
{
    public const float Patch = 150, ScarfHeight = 176;

    private const float Fringe = 70;

    /// <summary>A square with a picture in it.</summary>
    public static Picture Square(Picture motif, Color wool) => Picture.Draw($"patch {motif.Name}", Patch, Patch, p =>
    {
        var patch = Craft.Box(0, 0, Patch - 8, Patch - 8, 16);
        p.Solid(patch, wool, 6);
        Stitches(p, patch, wool.Darker(0.1f));
        p.Draw(motif, Rect.Around(default, new(Patch * 0.66f)));
    });

    /// <summary>The band that the squares are sewn on, with a fringe at both ends.</summary>
    public static Picture Scarf(int squares, Color wool) => Picture.Draw($"scarf {squares} {wool}", (squares * Patch) + (2 * Fringe), ScarfHeight, p =>
    {
        var width = (squares * Patch) + 16;
        for (var y = -72; y <= 72; y += 24)
            foreach (var side in new[] { -1, 1 })
                p.Fill(Craft.Box(side * ((width / 2) + 20), y, 56, 12, 6), wool.Darker(0.08f));
        var band = Craft.Box(0, 0, width, ScarfHeight - 8, 18);
        p.Solid(band, wool, 8);
        Stitches(p, band, wool.Darker(0.1f));
    });

    /// <summary>The end of a scarf that hangs down from somebody's neck, with its first squares.</summary>
    public static Picture End(Color wool, params Picture[] squares) => Picture.Draw($"end of a scarf {wool} {squares.Length}", Patch + 24, (squares.Length * Patch) + Fringe, p =>
    {
        var (top, width) = (((squares.Length * Patch) + Fringe) / 2, Patch + 12);
        for (var x = -54; x <= 54; x += 27)
            p.Fill(Craft.Box(x, 36 - top, 14, 60, 6), wool.Darker(0.08f));
        p.Solid(Craft.Box(0, Fringe / 2, width, squares.Length * Patch, 18), wool, 8);
        foreach (var (i, square) in squares.Index())
            p.Draw(square, Rect.Around(new(0, top - ((i + 0.5f) * Patch)), new(Patch - 10)));
    });

    private static void Stitches(Painter p, Shape area, Color color) => p.Within(area, p =>
    {
        for (var x = area.Bounds.Left + 9; x < area.Bounds.Right; x += 18)
            for (var y = area.Bounds.Bottom; y < area.Bounds.Top; y += 16)
                p.Stroke(Shape.Draw(o => o.Move(x - 7, y + 9).Line(x, y).Line(x + 7, y + 9)), color, 3);
    });
}
