namespace Tovana.Modules.LooseBlocks;

/// <summary>Puts blocks on a shelf with long rows, so that a child sees at once how many tens they are, and how many are left.</summary>
public static class BlockShelf
{
    private const float Edge = 26;

    /// <param name="at">The middle of the shelf.</param>
    /// <param name="size">That of a block.</param>
    /// <param name="color">That of the blocks; tens are green and ones yellow unless it is given.</param>
    public static Blocks Shelf(this Node parent, int number, Vector2 at, float size, Color wood, int rows = 2, Color? color = null, int order = 10)
    {
        var (width, step) = (size * 10.5f, size * Blocks.LongRowStep);
        var look = Body(width, step, rows, wood);
        parent.Picture(look, at, look.Size.Y, order);
        return parent.Blocks(number, at + new Vector2(0, (rows - 1) / 2f * step), size, color, places: rows * 10, isLong: true, order + 1);
    }

    private static Picture Body(float width, float step, int rows, Color wood) => Picture.Draw($"shelf for {rows} rows {width} {step} {wood}", width + (4 * Edge), (rows * step) + (4 * Edge), p =>
    {
        var body = Craft.Box(0, 0, width + (2 * Edge), (rows * step) + (2 * Edge), 28);
        p.Lift(body, 12);
        p.Solid(body, wood, 12);
        for (var row = 0; row < rows; row++)
            p.Fill(Craft.Box(0, (((rows - 1) / 2f) - row) * step, width, step - 8, 14), Color.Lerp(wood, Color.White, 0.82f));
    });
}
