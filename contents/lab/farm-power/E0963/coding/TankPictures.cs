namespace Tovana.Contents.Exp.E0963;

/// <summary>A glass tank with columns, and the tube that runs over it on a rail.</summary>
internal static class TankPictures
{
    public const int Columns = 4, Rows = 4;

    private const float Wall = 16;

    private static readonly Color s_steel = Color.Rgb(0xAEBBCD), s_glass = Color.Rgb(0xDDF3FA);

    public static Vector2 Cell { get; } = new(122, 88);

    public static Vector2 Inside { get; } = Cell * new Vector2(Columns, Rows);

    /// <summary>Behind the dung. One sees where each lump fits in.</summary>
    public static Picture Back { get; } = Picture.Draw("back of a tank", Inside.X + 40, Inside.Y + 40, static p =>
    {
        p.Fill(Craft.Box(0, 0, Inside.X, Inside.Y, 10), s_glass);
        for (var column = 0; column < Columns; column++)
            for (var row = 0; row < Rows; row++)
                p.Stroke(Craft.Box((column - 1.5f) * Cell.X, (row - 1.5f) * Cell.Y, Cell.X - 14, Cell.Y - 12, 22), Color.Rgb(0xA9CFDF), 4);
    });

    /// <summary>Its walls, its feet, and the shine of its glass.</summary>
    public static Picture Front { get; } = Picture.Draw("front of a tank", Inside.X + 80, Inside.Y + 60, static p =>
    {
        foreach (var side in new[] { -1, 1 })
        {
            p.Solid(Craft.Box(side * ((Inside.X + Wall) / 2), 4, Wall, Inside.Y + 24, 8), s_steel, 0);
            p.Fill(Craft.Box((side * ((Inside.X + Wall) / 2)) - 3, 4, 4, Inside.Y, 2), Color.White.WithAlpha(0.6f));
        }
        p.Solid(Craft.Box(0, -(Inside.Y + Wall) / 2, Inside.X + (2 * Wall), Wall, 8), s_steel, 6);
        p.Fill(Shape.Polygon(new(-200, -130), new(-166, -130), new(-96, 150), new(-130, 150)), Color.White.WithAlpha(0.22f));
        p.Fill(Shape.Polygon(new(-148, -130), new(-136, -130), new(-66, 150), new(-78, 150)), Color.White.WithAlpha(0.22f));
    });

    public static Picture Rail { get; } = Picture.Draw("rail of a tube", Inside.X + 160, 60, static p =>
    {
        p.Solid(Craft.Box(0, 0, Inside.X + 150, 22, 11), s_steel, 7);
        foreach (var side in new[] { -1, 1 })
            p.Solid(Craft.Box(side * ((Inside.X / 2) + 66), 0, 24, 50, 9), Colors.Orange, 7);
    });

    /// <summary>Held by its middle; its mouth is below.</summary>
    public static Picture Tube { get; } = Picture.Draw("tube for dung", 150, 170, static p =>
    {
        p.Solid(Craft.Box(0, 62, 84, 34, 12), s_steel, 7);
        p.Solid(Craft.Box(0, 8, 122, 92, 26), Colors.Purple, 10);
        p.Fill(Shape.Circle(new(0, 12), 30), Color.White);
        p.Draw(Pictures.Get("pile of poo"), Rect.Around(new(0, 14), new(42)));
        p.Solid(Shape.Rounded(8, new(-44, -34), new(44, -34), new(58, -76), new(-58, -76)), Color.Rgb(0x6C5B8C), 8);
    });

    /// <summary>On the block that lets a lump fall.</summary>
    public static Picture Shoot { get; } = Picture.Draw("let dung fall", 140, 140, static p =>
    {
        p.Solid(Shape.Rounded(6, new(-34, 62), new(34, 62), new(46, 30), new(-46, 30)), Colors.Purple, 7);
        p.Draw(Pictures.Get("pile of poo"), Rect.Around(new(0, -26), new(84)));
    });
}
