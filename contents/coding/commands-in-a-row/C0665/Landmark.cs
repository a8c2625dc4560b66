/*
 * Draws each building as four pictures of one size, which fit when laid on each other: the wall
 * lowest, then the thrown light, the lines and the lit windows. Theatre, Tower and Castle each
 * give Make a stone colour, the parts of the body, the panes and a painter for the details. Make
 * joins the parts into one front, which serves as wall, as mask for the light and as outline. Each
 * building is made at first use and then kept.
 */
namespace Tovana.Contents.Coding.C0665;

/// <summary>A building that everybody in the city knows.</summary>
/// <param name="Wall">By day, with dark windows.</param>
/// <param name="Front">Where light can be thrown on it.</param>
/// <param name="Lines">Columns and edges, which are seen through any light.</param>
/// <param name="Windows">When somebody has switched on the light in there.</param>
internal sealed record Landmark(Picture Wall, Picture Front, Picture Lines, Picture Windows)
{
    /// <summary>
    /// The origin lies in the middle and y points up, so the buildings stand on -330. Projection
    /// takes its shimmer and the path of its gleam from these numbers, too.
    /// </summary>
    public const float Width = 1000, Height = 660;

    private static readonly Color s_glass = Color.Rgb(0x3A4470), s_lit = Color.Rgb(0xFFE27A);

    public static IReadOnlyList<Landmark> All => field ??= [Theatre, Tower, Castle];

    /// <summary>Columns below a gable, and a dome.</summary>
    public static Landmark Theatre => field ??= Make(
        "theatre", Color.Rgb(0xF3DFC1),
        [Craft.Box(0, -312, 960, 36, 4), Craft.Box(0, -281, 900, 30, 4), Craft.Box(0, -122, 840, 300), Shape.Polygon(new(-460, 24), new(460, 24), new(0, 196)), Shape.Circle(new(0, 150), 142), Craft.Box(0, 304, 56, 50, 10)],
        [.. new[] { -210f, 0, 210 }.Select(static x => Arch(x, -266, 112, 196)), Arch(-345, -190, 66, 120), Arch(345, -190, 66, 120), Shape.Circle(new(0, 92), 34)],
        static p =>
        {
            // The columns fill the gaps between the arches: the one at 288 covers 269 to 307,
            // between an arch that ends at 266 and one that begins at 312. Whoever moves an arch
            // has to look at its columns.
            foreach (var x in new[] { -402, -288, -105, 105, 288, 402 })
            {
                p.Fill(Craft.Box(x, -118, 38, 288, 8), Color.White.WithAlpha(0.22f));
                p.Fill(Craft.Box(x + 13, -118, 12, 288, 4), Colors.Ink.WithAlpha(0.2f));
            }
            foreach (var (y, width) in new[] { (26f, 920f), (-266, 880), (-297, 940) })
                p.Fill(Craft.Box(0, y, width, 8), Colors.Ink.WithAlpha(0.3f));
            foreach (var x in new[] { -70, 0, 70 })
                p.Stroke(Shape.Draw(o => o.Move(x * 1.3f, 190).Curve(x * 1.1f, 250, 0, 290)), Colors.Ink.WithAlpha(0.2f), 6);
        });

    /// <summary>The highest house of the city, with a clock.</summary>
    public static Landmark Tower => field ??= Make(
        "tower", Color.Rgb(0xC9D6F0),
        [Craft.Box(0, -290, 860, 80, 6), Craft.Box(0, -150, 640, 220, 6), Craft.Box(0, 50, 440, 230, 6), Craft.Box(0, 215, 270, 130, 6), Shape.Polygon(new(-70, 278), new(70, 278), new(0, 330))],
        [
            .. Panes(-190, 5, 2, 112, 92), .. Panes(0, 3, 2, 124, 96), .. new[] { -300f, 300 }.Select(static x => Craft.Box(x, -290, 130, 40, 8)), Arch(0, -328, 100, 70),
        ],
        static p =>
        {
            // Each line lies on the upper edge of a storey: the lowest box ends at -290 + 40 =
            // -250, and its line covers -256 to -248.
            foreach (var (y, width) in new[] { (-252f, 860f), (-42, 640), (163, 440) })
                p.Fill(Craft.Box(0, y, width, 8), Colors.Ink.WithAlpha(0.3f));
            p.Fill(Shape.Circle(new(0, 218), 50), Color.White);
            p.Stroke(Shape.Circle(new(0, 218), 46), Colors.Ink, 7);
            // One stroke through the middle of the clock makes both hands, at about four o'clock.
            p.Stroke(Shape.Draw(static o => o.Move(0, 248).Line(0, 218).Line(20, 206)), Colors.Ink, 7);
        });

    /// <summary>Two round towers with a gate between them.</summary>
    public static Landmark Castle => field ??= Make(
        "castle", Color.Rgb(0xE6D3EC),
        [
            Craft.Box(0, -200, 760, 260), .. Teeth(-70, 7, 84), Craft.Box(0, -70, 260, 400), Shape.Polygon(new(-156, 126), new(156, 126), new(0, 318)),
            .. new[] { -390f, 390 }.SelectMany(static x => new[] { Craft.Box(x, -110, 190, 440, 8), Shape.Polygon(new(x - 122, 106), new(x + 122, 106), new(x, 290)) }),
        ],
        [Arch(0, -330, 150, 200), Arch(0, 0, 70, 90), .. new[] { -390f, 390 }.SelectMany(static x => new[] { Arch(x, 0, 56, 84), Arch(x, -190, 56, 84) }), Arch(-210, -220, 54, 80), Arch(210, -220, 54, 80)],
        static p =>
        {
            foreach (var (x, width) in new[] { (0f, 300f), (-390, 236), (390, 236) })
                p.Fill(Craft.Box(x, x == 0 ? 128 : 108, width, 9), Colors.Ink.WithAlpha(0.35f));
            // The stones look strewn, but their heights follow from the index: 1 gives 67 and so
            // -223, while 5 gives 335 % 330 = 5 and so -285.
            foreach (var (i, x) in new[] { -300f, -250, -180, 190, 260, 310, -430, 430, -350, 360, -90, 90 }.Index())
                p.Fill(Craft.Box(x, -290 + (i * 67 % 330), 46, 16, 6), Colors.Ink.WithAlpha(0.14f));
        });

    /// <summary>
    /// The details are painted twice, on the wall and again on the lines above it, so they have to
    /// come out the same both times; chance in them would show as double marks.
    /// </summary>
    private static Landmark Make(string name, Color stone, IReadOnlyList<Shape> parts, IReadOnlyList<Shape> panes, Action<Painter> details)
    {
        // Aggregate has no start value here and throws on an empty list, so a building needs at
        // least one part.
        var front = parts.Aggregate(static (all, part) => all.Add(part));
        return new(
            Draw("wall", p =>
            {
                p.Solid(front, stone, 12);
                foreach (var pane in panes)
                    p.Fill(pane, s_glass);
                details(p);
            }),
            Draw("front", p => p.Fill(front, Color.White)),
            Draw("lines", p =>
            {
                // The glass is only a thin film here, because this picture lies above the thrown
                // light, which has to be seen through it.
                foreach (var pane in panes)
                    p.Fill(pane, s_glass.WithAlpha(0.28f));
                details(p);
                p.Stroke(front, Colors.Ink.WithAlpha(0.5f), 6);
            }),
            Draw("lit windows", p =>
            {
                foreach (var pane in panes)
                {
                    // The wide stroke comes first and the pane covers its inner half, so a glow of
                    // 11 is left around the pane.
                    p.Stroke(pane, s_lit.WithAlpha(0.35f), 22);
                    p.Fill(pane, s_lit);
                }
            }));

        Picture Draw(string part, Action<Painter> draw) => Picture.Draw($"{name} {part}", Width, Height, draw);
    }

    /// <summary>Round above; it stands at this height.</summary>
    private static Shape Arch(float x, float bottom, float width, float height) =>
        Shape.Box(new(x - (width / 2), bottom, width, height - (width / 2))).Add(Shape.Circle(new(x, bottom + height - (width / 2)), width / 2));

    /// <summary>
    /// Rows are filled from below, and the whole-number division gives the row. With 5 columns, 112
    /// apart, and a storey of 92 above -190, pane 7 is in column 2 and row 1, so its middle is at
    /// 0, -98.
    /// </summary>
    private static IEnumerable<Shape> Panes(float bottom, int columns, int rows, float apart, float storey) =>
        Enumerable.Range(0, columns * rows).Select(i => Craft.Box(((i % columns) - ((columns - 1) / 2f)) * apart, bottom + (i / columns * storey), 64, 60, 8));

    /// <summary>
    /// Centred on 0: 7 teeth, 84 apart, stand from -252 to 252. For a wall that ends at -70 they
    /// reach from -74 to -34, so they overlap it by 4 and leave no gap.
    /// </summary>
    private static IEnumerable<Shape> Teeth(float y, int count, float apart) =>
        Enumerable.Range(0, count).Select(i => Craft.Box((i - ((count - 1) / 2f)) * apart, y + 16, 48, 40));
}
