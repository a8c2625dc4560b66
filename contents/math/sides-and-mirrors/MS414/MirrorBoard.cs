namespace Tovana.Contents.Math.MS414;

/// <summary>A board that stands on the table: a page on the left, a mirror with a golden frame on the right.</summary>
internal static class MirrorBoard
{
    /// <summary>Where the middle of page and mirror is.</summary>
    public const float Y = 140;

    public const int PageOrder = 20, MirrorOrder = 30, CoverOrder = 36;

    private const float Frame = 24;

    private static readonly Vector2 s_half = new(TwinPicture.Sheet.X / 2, TwinPicture.Sheet.Y);
    private static readonly Color s_gold = Color.Rgb(0xF2B63C), s_glass = Color.Rgb(0xCFEAF5);

    /// <summary>Where the page lies, seen from the middle of the board.</summary>
    public static Rect Page { get; } = new(-s_half.X, -s_half.Y / 2, s_half.X, s_half.Y);

    public static Rect Glass { get; } = Page with { X = 0 };

    /// <summary>Mist on the glass.</summary>
    public static Picture Mist { get; } = Cover(Color.Rgb(0xBFD9EC), static p =>
    {
        foreach (var (x, y, size) in new[] { (-110f, 150f, 110f), (60, 190, 130), (120, 20, 120), (-60, -10, 150), (-120, -170, 120), (70, -180, 140) })
            p.Fill(Shape.Circle(new(x, y), size), Color.White.WithAlpha(0.3f));
        foreach (var (x, y, size) in new[] { (-90f, 60f, 20f), (100, 120, 26), (20, -90, 30), (-130, 210, 16), (130, -220, 18) })
            p.At(x, y, p => p.Fill(Shape.Star(4, size, size * 0.35f), Color.White));
    });

    /// <summary>A cloth that hides what one would see.</summary>
    public static Picture Cloth { get; } = Cover(Color.Rgb(0x7A55B8), static p =>
    {
        for (var x = -170; x <= 170; x += 85)
            p.Fill(Craft.Box(x, 0, 34, s_half.Y), Color.Rgb(0x6A46A8));
        for (var i = 0; i < 9; i++)
            p.At(((i % 3) - 1) * 125, ((i / 3) - 1) * 170, static p => p.Fill(Shape.Star(5, 24, 11), Color.Rgb(0xFFD75E)));
    });

    /// <summary>Puts it there, with a mirror that sees the page.</summary>
    public static Mirrors Add(Node board, Picture page, bool isTurned)
    {
        board.Picture(Back, new(0, -22), order: PageOrder - 2);
        var paper = board.Picture(page, Page.Center, Page.Height, PageOrder);
        paper.FlipX = isTurned;
        Mirrors.Face(paper.Node);
        board.Picture(Pane, Glass.Center, Glass.Height, MirrorOrder - 1);
        var mirrors = new Node("mirror", board).Add<Mirrors>(static mirrors =>
        {
            (mirrors.Real, mirrors.Glass, mirrors.Heading) = (Page, Shape.Box(Glass), 180);
            (mirrors.SortingLayer, mirrors.SortingOrder) = (SortingLayers.Object, MirrorOrder);
        });
        board.Picture(Shine, Glass.Center, Glass.Height, MirrorOrder + 1);
        board.Picture(Rim, Glass.Center, order: CoverOrder + 1);
        return mirrors;
    }

    /// <summary>Paper with a grid that holds the pieces.</summary>
    public static Picture Grid(float cell) => Picture.Draw("grid", Page.Width, Page.Height, p =>
    {
        p.Fill(Craft.Box(0, 0, Page.Width, Page.Height), Color.Rgb(0xFFFDF6));
        for (var x = (-Page.Width / 2) + cell; x < Page.Width / 2; x += cell)
            p.Fill(Craft.Box(x, 0, 3, Page.Height), Color.Rgb(0xE3DCEB));
        for (var y = (-Page.Height / 2) + cell; y < Page.Height / 2; y += cell)
            p.Fill(Craft.Box(0, y, Page.Width, 3), Color.Rgb(0xE3DCEB));
    });

    private static Picture Back { get; } = Picture.Draw("mirror board", (2 * s_half.X) + (2 * Frame), s_half.Y + (2 * Frame) + 44, static p =>
    {
        var (width, height) = ((2 * s_half.X) + (2 * Frame), s_half.Y + (2 * Frame));
        foreach (var side in new[] { -1, 1 })
            p.Solid(Craft.Box(side * 280, (-height / 2) - 2, 150, 40, 12), Colors.Wood.Darker(0.35f), 8);
        p.Solid(Craft.Box(0, 22, width, height, 22), Colors.Wood.Darker(0.12f), 8);
    });

    private static Picture Pane { get; } = Picture.Draw("glass", s_half.X, s_half.Y, static p => p.Fill(Craft.Box(0, 0, s_half.X, s_half.Y), s_glass));

    private static Picture Shine { get; } = Picture.Draw("shine", s_half.X, s_half.Y, static p => p.Within(Craft.Box(0, 0, s_half.X, s_half.Y), static p =>
    {
        foreach (var (x, width) in new[] { (-110f, 60f), (-20, 26) })
            p.Fill(Shape.Polygon(new(x - 190, -300), new(x - 190 + width, -300), new(x + 190 + width, 300), new(x + 190, 300)), Color.White.WithAlpha(0.22f));
    }));

    /// <summary>Open where the page begins, so that both halves of a picture meet.</summary>
    private static Picture Rim { get; } = Picture.Draw("golden frame", s_half.X + (2 * Frame), s_half.Y + (2 * Frame), static p =>
    {
        var (side, end) = ((s_half + new Vector2(Frame)) / 2, (Frame - s_half.X) / 2);
        var edge = Shape.Draw(o => o.Move(end, side.Y).Line(side.X, side.Y).Line(side.X, -side.Y).Line(end, -side.Y));
        p.Stroke(edge, s_gold.Darker(0.22f), Frame);
        p.Stroke(edge, s_gold, Frame - 8);
        p.Fill(Craft.Box(-s_half.X / 2, 0, 5, s_half.Y), s_gold);
        foreach (var y in new[] { -1, 1 })
            p.Fill(Shape.Circle(side with { Y = side.Y * y }, 11), Colors.Red);
    });

    private static Picture Cover(Color color, Action<Painter> pattern) => Picture.Draw("cover", s_half.X, s_half.Y, p => p.Within(Craft.Box(0, 0, s_half.X, s_half.Y), p =>
    {
        p.Fill(Craft.Box(0, 0, s_half.X, s_half.Y), color);
        pattern(p);
    }));
}
