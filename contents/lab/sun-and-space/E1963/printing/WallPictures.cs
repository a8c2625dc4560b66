namespace Tovana.Contents.Exp.E1963;

/// <summary>A wall of printed stones, and the rail on which the printer runs.</summary>
internal static class WallPictures
{
    public const int Columns = 5, Rows = 4;

    private static readonly Color s_steel = Color.Rgb(0xC6CEDF), s_stone = Color.Rgb(0xB9AFDD);

    public static Vector2 Cell { get; } = new(118, 84);

    public static Vector2 Size { get; } = Cell * new Vector2(Columns, Rows);

    public static Picture Stone { get; } = Picture.Draw("printed stone", Cell.X, Cell.Y, static p =>
    {
        p.Solid(Craft.Box(0, 0, Cell.X - 6, Cell.Y - 6, 14), s_stone, 10);
        for (var y = -20; y <= 24; y += 15)
            p.Fill(Craft.Box(0, y, Cell.X - 24, 4, 2), s_stone.Lighter(0.3f));
    });

    /// <summary>One sees where stones are missing.</summary>
    public static Picture Gaps { get; } = Picture.Draw("gaps in a wall", Size.X + 20, Size.Y + 20, static p =>
    {
        p.Fill(Craft.Box(0, 0, Size.X, Size.Y, 10), Color.Rgb(0x2A2358, 0.55f));
        for (var column = 0; column < Columns; column++)
            for (var row = 0; row < Rows; row++)
                p.Stroke(Craft.Box((column - ((Columns - 1) / 2f)) * Cell.X, (row - ((Rows - 1) / 2f)) * Cell.Y, Cell.X - 14, Cell.Y - 14, 12), Color.White.WithAlpha(0.35f), 4);
    });

    public static Picture Rail { get; } = Picture.Draw("rail over a wall", Size.X + 120, Size.Y + 130, static p =>
    {
        foreach (var side in new[] { -1, 1 })
            p.Solid(Craft.Box(side * ((Size.X / 2) + 32), 0, 24, Size.Y + 116, 8), s_steel, 0);
        p.Solid(Craft.Box(0, (Size.Y / 2) + 44, Size.X + 110, 20, 10), s_steel, 7);
    });

    /// <summary>Hangs below the rover.</summary>
    public static Picture Nozzle { get; } = Picture.Draw("nozzle of a printer", 110, 80, static p =>
    {
        p.Solid(Craft.Box(0, 20, 96, 36, 12), Colors.Orange, 8);
        p.Solid(Shape.Rounded(6, new(-34, 2), new(34, 2), new(16, -34), new(-16, -34)), s_steel, 7);
    });

    /// <summary>On the block that prints a stone.</summary>
    public static Picture PrintBlock { get; } = Picture.Draw("print a stone", 150, 150, static p =>
    {
        p.Draw(Nozzle, Rect.Around(new(0, 40), new(104, 76)));
        p.Draw(Stone, Rect.Around(new(0, -34), new(118, 84)));
    });

    /// <summary>The moon, up to where the blocks begin.</summary>
    public static Picture Land { get; } = Picture.Draw("moon before a base", Backdrop.Width, 420, static p =>
    {
        p.Fill(Shape.Draw(static o => o.Move(-1200, 150).Curve(-700, 196, -300, 140, 0, 160).Curve(400, 190, 800, 140, 1200, 176).Line(1200, -210).Line(-1200, -210).Close()), Color.Rgb(0xA39ACB));
        for (var i = 0; i < 9; i++)
        {
            var at = new Vector2(-1060 + (i * 263), 60 - (i % 3 * 74));
            p.Fill(Shape.Ellipse(Rect.Around(at, new(150, 46))), Color.Rgb(0xB9B0DB));
            p.Fill(Shape.Ellipse(Rect.Around(at - new Vector2(0, 4), new(122, 32))), Color.Rgb(0x8379B8));
        }
    });
}
