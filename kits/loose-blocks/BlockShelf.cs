namespace Tovana.Modules.LooseBlocks;

/// <summary>Puts blocks on shelves and into frames, so that a child sees at once how many tens they are, and how many are missing.</summary>
public static class BlockShelf
{
    private const float Edge = 26;

    /// <summary>Long rows, one above the other, for tens and ones.</summary>
    /// <param name="at">The middle of the shelf.</param>
    /// <param name="size">That of a block.</param>
    /// <param name="color">That of the blocks; tens are green and ones yellow unless it is given.</param>
    /// <param name="isTower">Whether it fills from the ground up.</param>
    public static Blocks Shelf(this Node parent, int number, Vector2 at, float size, Color wood, int rows = 2, Color? color = null, bool isTower = false, int order = 10)
    {
        var step = size * Blocks.LongRowStep;
        var body = AddBody(parent, at, new(size * 10.5f, step), rows, wood, order);
        // The others stand below a sum, whose posts are theirs, too.
        if (isTower)
            body.OnPosts();
        var firstRow = at + new Vector2(0, (rows - 1) / 2f * (isTower ? -step : step));
        return parent.Blocks(number, firstRow, size, color, places: rows * 10, isTower ? BlockRows.Tower : BlockRows.OfTen, order + 1);
    }

    /// <summary>Two rows of five: when it is full, it is a ten.</summary>
    public static Blocks Frame(this Node parent, int number, Vector2 at, float size, Color wood, Color? color = null, int order = 10)
    {
        AddBody(parent, at, new((size * 5) + 16, size + 8), 2, wood, order);
        return parent.Blocks(number, at + new Vector2(0, size / 2), size, color, places: 10, order: order + 1);
    }

    private static SpriteRenderer AddBody(Node parent, Vector2 at, Vector2 row, int rows, Color wood, int order)
    {
        var look = Body(row, rows, wood);
        return parent.Picture(look, at, order: order);
    }

    private static Picture Body(Vector2 row, int rows, Color wood) => Picture.Draw($"{rows} rows for blocks {row} {wood}", row.X + (4 * Edge), (rows * row.Y) + (4 * Edge), p =>
    {
        var body = Craft.Box(0, 0, row.X + (2 * Edge), (rows * row.Y) + (2 * Edge), 28);
        p.Lift(body, 12);
        p.Solid(body, wood, 12);
        for (var i = 0; i < rows; i++)
            p.Fill(Craft.Box(0, (((rows - 1) / 2f) - i) * row.Y, row.X, row.Y - 8, 14), Color.Lerp(wood, Color.White, 0.82f));
    });
}
