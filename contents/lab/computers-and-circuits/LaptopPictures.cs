namespace Tovana.Contents.Exp;

/// <summary>Draws the pieces of a laptop that stands open on a table. The origin of each is the middle of the hinge.</summary>
internal static class LaptopPictures
{
    /// <summary>The lower half reaches so far towards the child.</summary>
    public const float Depth = 350;

    /// <summary>The middle of the screen, and what is seen of it.</summary>
    public static readonly Vector2 ScreenMiddle = new(0, 258), ScreenSize = new(800, 430);

    /// <summary>How high <see cref="Whole"/> is, and where its hinge is, seen from its middle.</summary>
    public const float WholeHeight = 900, GapSize = 150;
    public static readonly Vector2 HingeOfWhole = new(0, -50);

    private const float Far = 880, Near = 1060, Thickness = 26, Width = 1100, Height = 1060;
    private const int Rows = 4, Keys = 11;

    private static readonly Color s_body = Color.Rgb(0xB9C6DC), s_frame = Color.Rgb(0x3B3A5A), s_key = Color.Rgb(0xF5F7FC), s_gold = Color.Rgb(0xE9C65A);

    public static Picture Lid { get; } = Draw("laptop lid", static p =>
    {
        p.Solid(Craft.Box(0, 250, 884, 510, 38), s_body, 8);
        p.Fill(Craft.Box(0, 254, 856, 484, 28), s_frame);
        p.Fill(Shape.Circle(new(0, 484), 5), Color.White.WithAlpha(0.5f));
        foreach (var x in new[] { -270, 270 })
            p.Solid(Craft.Box(x, 2, 150, 24, 10), s_frame, 6);
    });

    /// <summary>An empty case.</summary>
    public static Picture Case { get; } = Draw("laptop case", static p =>
    {
        p.Lift(Plate(0, 0).Move(0, -Thickness), 18);
        p.Fill(Plate(0, 0).Move(0, -Thickness), s_body.Darker(0.3f));
        p.Fill(Plate(0, 0), s_body);
        p.Fill(Plate(16, 0), Color.Rgb(0x4A4670));
        p.Within(Plate(16, 0), static p => p.Fill(Plate(16, 0).Move(0, -14), Color.Rgb(0x5D5888)));
    });

    /// <summary>The mainboard, with its golden lines.</summary>
    public static Picture Board { get; } = Draw("mainboard", static p =>
    {
        p.Fill(Plate(30, 8), Color.Rgb(0x2E8F6E));
        p.Within(Plate(30, 8), static p =>
        {
            for (var i = -9; i <= 9; i++)
            {
                var (x, bend) = (i / 9.5f, (i + 9) % 3 / 3f);
                p.Stroke(Shape.Draw(o => Line(o, On(x, 0), On(x, 0.2f + (bend / 3)), On(x + 0.06f, 0.3f + (bend / 3)), On(x + 0.06f, 1))), Color.Rgb(0x5CC79E), 5);
                p.Fill(Shape.Circle(On(x + 0.06f, 0.9f - (bend / 5)), 9), s_gold);
            }
        });
    });

    /// <summary>Where the board has room for a part.</summary>
    public static IReadOnlyList<Vector2> Gaps { get; } = [On(-0.42f, 0.45f), On(0, 0.45f), On(0.42f, 0.45f)];

    /// <summary>The same without its three parts: one asks oneself what belongs there.</summary>
    public static Picture BoardWithGaps { get; } = Draw("mainboard without parts", static p =>
    {
        p.Draw(Board, Rect.Around(default, Board.Size));
        foreach (var gap in Gaps)
            p.Draw(Pictures.Get("red question mark"), Rect.Around(gap, new(GapSize)));
    });

    /// <summary>The keyboard, which covers the case.</summary>
    public static Picture Keyboard { get; } = Draw("laptop keyboard", static p =>
    {
        p.Fill(Plate(4, 0), s_body.Darker(0.12f));
        p.Fill(Plate(8, 2), s_body.Lighter(0.25f));
        for (var row = 0; row < Rows; row++)
            for (var key = 0; key < Keys; key++)
            {
                var (left, right) = (Column(key) + 0.012f, Column(key + 1) - 0.012f);
                var (top, bottom) = (0.06f + (row * 0.145f), 0.18f + (row * 0.145f));
                var cap = Shape.Rounded(9, On(left, top), On(right, top), On(right, bottom), On(left, bottom));
                p.Fill(cap.Move(0, -6), s_body.Darker(0.25f));
                p.Fill(cap, s_key);
            }
        p.Fill(Shape.Rounded(14, On(-0.24f, 0.69f), On(0.24f, 0.69f), On(0.24f, 0.95f), On(-0.24f, 0.95f)), s_body.Darker(0.06f));

        static float Column(int key) => -0.92f + (key * 1.84f / Keys);
    });

    /// <summary>All of it, for films. It stands on the middle of its front edge.</summary>
    /// <param name="onScreen">What is on its screen; dark without it.</param>
    /// <param name="inside">What lies in the case, without a keyboard over it.</param>
    public static Picture Whole(Picture? onScreen = null, Picture? inside = null) => Picture.Draw($"laptop {onScreen?.Name} {inside?.Name}", Width, WholeHeight, p => p.At(HingeOfWhole.X, HingeOfWhole.Y, p =>
    {
        foreach (var piece in new[] { Lid, Case, inside ?? Keyboard })
            p.Draw(piece, Rect.Around(default, piece.Size));
        if (onScreen is not null)
            p.Draw(onScreen, Rect.Around(ScreenMiddle, ScreenSize));
    }));

    /// <summary>A picture for the screen: a colour that shines, with something in the middle.</summary>
    public static Picture Wallpaper(Color color, Picture? motif = null) => Picture.Draw($"wallpaper {color} {motif?.Name}", ScreenSize.X, ScreenSize.Y, p =>
    {
        var area = Craft.Box(0, 0, ScreenSize.X, ScreenSize.Y, 18);
        p.Fill(area, Paint.Linear(new(0, ScreenSize.Y / 2), new(0, -ScreenSize.Y / 2), color.Lighter(0.45f), color));
        p.Within(area, p =>
        {
            p.Fill(Shape.Circle(new(-230, -250), 240), Color.White.WithAlpha(0.18f));
            p.Fill(Shape.Circle(new(250, -270), 300), Color.White.WithAlpha(0.18f));
            if (motif is not null)
                p.Draw(motif, Rect.Around(default, motif.Size * (300 / motif.Size.Y)));
        });
    });

    /// <summary>A place on the lower half: across from -1 to 1, and from the hinge, 0, to the front edge, 1.</summary>
    public static Vector2 On(float across, float near) => new(across * float.Lerp(Far, Near, near) / 2, -near * Depth);

    private static Shape Plate(float edge, float far) => Shape.Rounded(22, new((-Far / 2) + edge, -far - (edge / 2)), new((Far / 2) - edge, -far - (edge / 2)), new((Near / 2) - edge, -Depth + edge), new((-Near / 2) + edge, -Depth + edge));

    private static void Line(Outline o, params ReadOnlySpan<Vector2> points)
    {
        o.Move(points[0].X, points[0].Y);
        foreach (var point in points[1..])
            o.Line(point.X, point.Y);
    }

    private static Picture Draw(string name, Action<Painter> draw) => Picture.Draw(name, Width, Height, draw);
}
