namespace Tovana.Contents.Math.MO674;

/// <summary>What a tower is built of, and how it stands there.</summary>
internal static class Bricks
{
    private static readonly Color s_brick = Color.Rgb(0xE07A4F), s_wood = Color.Rgb(0xC99563), s_stone = Color.Rgb(0xA9B2C6);

    public static Picture Brick => field ??= Picture.Draw("brick", 100, 100, static p =>
    {
        p.Solid(Craft.Box(0, 0, 98, 94, 12), s_brick, 9);
        p.Fill(Craft.Box(0, 22, 68, 10, 5), Color.White.WithAlpha(0.35f));
        foreach (var x in new[] { -20, 20 })
            p.Fill(Shape.Circle(new(x, -8), 10), s_brick.Darker(0.25f));
    });

    /// <summary>A pallet on which bricks are brought.</summary>
    public static Picture Pallet(Vector2 size) => Picture.Draw($"pallet {size}", size.X + 60, size.Y + 90, p =>
    {
        var board = Craft.Box(0, 0, size.X + 30, size.Y + 20, 18);
        p.Lift(board);
        foreach (var x in new[] { -0.42f, 0, 0.42f })
            p.Solid(Craft.Box(x * size.X, -(size.Y / 2) - 16, 70, 40, 8), s_wood.Darker(0.25f), 6);
        p.Solid(board, s_wood, 10);
        p.Fill(Craft.Box(0, -2, size.X, size.Y - 8, 12), Color.Rgb(0xF6E3C4));
    });

    /// <summary>A few bricks on a sheet of paper.</summary>
    public static Picture Sheet(Vector2 size) => Picture.Draw($"sheet {size}", size.X + 8, size.Y + 8, p =>
    {
        p.Fill(Craft.Box(0, 0, size.X, size.Y, 20), Color.White.WithAlpha(0.9f));
        p.Stroke(Craft.Box(0, 0, size.X, size.Y, 20), s_wood, 5);
    });

    /// <summary>A tower with battlements and an open front.</summary>
    public static Picture Tower(Vector2 size) => Picture.Draw($"tower {size}", size.X + 80, size.Y + 130, p =>
    {
        var (width, top) = (size.X + 40, (size.Y / 2) + 12);
        var wall = Craft.Box(0, 0, width, size.Y + 24, 14);
        var count = (int)MathF.Round(width / 110) | 1;
        for (var i = 0; i < count; i += 2)
            wall = wall.Add(Craft.Box(((i + 0.5f) * width / count) - (width / 2), top + 10, width / count, 50, 8));
        p.Lift(wall);
        p.Solid(wall, s_stone, 12);
        p.Fill(Craft.Box(0, 0, size.X, size.Y - 8, 12), s_stone.Darker(0.2f));
        p.Fill(Craft.Box(0, -4, size.X, size.Y - 16, 12), Color.Rgb(0xDDE3F0));
    });
}
