/*
 * Holds the two-block forms of the lecture, the details that make some of them real, and the
 * drawing of both. The blocks of a form and its details share one system of coordinates with the
 * origin in the middle, so they fit without being moved. Add draws one block alone, while Whole
 * draws both blocks and then the details over them. A form that changes its corners therefore
 * needs its details changed too.
 */
namespace Tovana.Contents.Logic.LS407;

/// <summary>What two blocks can make.</summary>
internal static class Blocks
{
    /// <summary>
    /// No corner lies further out than 165, and the mast reaches 172, so all stay within the 200 on
    /// either side of the middle.
    /// </summary>
    private const float Size = 400;

    /// <summary>
    /// These two must stay above the forms: static initializers run from top to bottom, and a form
    /// made earlier would get null. Both have their flat side at y = 20, where the other block of
    /// their forms begins.
    /// </summary>
    private static readonly Shape s_dome = Shape.Pie(new(0, 20), 110, 0, 180), s_square = Corners((-90, 20), (90, 20), (90, -160), (-90, -160));

    /// <summary>
    /// Like the forms below, it is made once and handed out as the same object, so a scene can find
    /// it again by comparing.
    /// </summary>
    public static JoinedForm House { get; } = JoinedForm.Of("house", Corners((-120, 20), (0, 150), (120, 20)), s_square);

    public static JoinedForm IceCream { get; } = JoinedForm.Of("ice cream", s_dome, Corners((-96, 20), (96, 20), (0, -165)));

    public static JoinedForm Boat { get; } = JoinedForm.Of("boat", Corners((-24, 162), (-24, -36), (120, -36)), Corners((-165, -36), (165, -36), (104, -146), (-104, -146)), apart: 255);

    /// <summary>
    /// The tip of the tail at x = -62 lies 24 inside the body, which begins at x = -86. Whole draws
    /// the body second, and so covers the tip.
    /// </summary>
    public static JoinedForm Fish { get; } = JoinedForm.Of("fish", Corners((-62, 0), (-165, 92), (-165, -92)), Shape.Ellipse(new(-86, -92, 246, 184)));

    public static JoinedForm Tree { get; } = JoinedForm.Of("tree", Corners((-132, -76), (0, 165), (132, -76)), Corners((-42, -76), (42, -76), (42, -160), (-42, -160)));

    public static JoinedForm Mushroom { get; } = JoinedForm.Of("mushroom", s_dome, Corners((-42, 20), (42, 20), (42, -130), (-42, -130)));

    public static JoinedForm Arrow { get; } = JoinedForm.Of("arrow", Corners((20, 140), (160, 0), (20, -140)), Corners((-160, 62), (20, 62), (20, -62), (-160, -62)));

    public static JoinedForm Diamond { get; } = JoinedForm.Of("diamond", Corners((-120, 0), (0, 165), (120, 0)), Corners((-120, 0), (120, 0), (0, -165)));

    public static Action<Painter> HouseDetails { get; } = static p =>
    {
        p.Solid(Craft.Box(-38, -108, 62, 104, 8), Colors.Brown, 7);
        p.Solid(Craft.Box(42, -66, 60, 60, 8), Color.Rgb(0xBFE8F7), 7);
        p.Fill(Craft.Box(42, -66, 6, 60).Add(Craft.Box(42, -66, 60, 6)), Color.White);
    };

    public static Action<Painter> ConeDetails { get; } = static p =>
    {
        // This is the cone of IceCream once more, and must change with it. It cuts off what sticks
        // out: the line from (-108, 20) to (22, -170) begins left of the corner at -96 and ends
        // below the tip.
        p.Within(Corners((-96, 20), (96, 20), (0, -165)), static p =>
        {
            for (var x = -240; x <= 240; x += 44)
                foreach (var side in new[] { -1, 1 })
                    p.Stroke(Shape.Draw(o => o.Move(x, 20).Line(x + (side * 130), -170)), Colors.Orange.Darker(0.25f), 6);
        });
        // The remainder by 4 mixes the colours: 8, 44 and -40 give yellow, while -62, -22 and 70
        // give white.
        foreach (var (x, y) in new[] { (-62, 50), (-22, 92), (8, 46), (44, 84), (70, 44), (-40, 34) })
            p.Fill(Craft.Box(x, y, 22, 9, 4), x % 4 == 0 ? Colors.Yellow : Color.White);
    };

    public static Action<Painter> BoatDetails { get; } = static p =>
    {
        // The mast runs along the straight edge of the sail at x = -24, from just below the seam
        // at -36 to 10 above the sail's top at 162.
        p.Stroke(Shape.Draw(static o => o.Move(-24, -40).Line(-24, 172)), Colors.Brown, 12);
        foreach (var x in new[] { -70, 0, 70 })
            p.Solid(Shape.Circle(new(x, -88), 19), Color.White, 6);
    };

    public static Action<Painter> FishDetails { get; } = static p =>
    {
        foreach (var (x, y) in new[] { (-26, 30), (-26, -30), (18, 0), (18, 56), (18, -56) })
            p.Stroke(Shape.Draw(o => o.Move(x, y + 22).Curve(x + 26, y + 12, x + 26, y - 12, x, y - 22)), Colors.Purple.Darker(0.2f), 7);
        p.Fill(Shape.Circle(new(96, 26), 21), Color.White);
        p.Fill(Shape.Circle(new(101, 26), 11), Colors.Ink);
        p.Stroke(Shape.Draw(static o => o.Move(104, -30).Curve(116, -40, 130, -38, 142, -26)), Colors.Ink, 7);
    };

    public static Action<Painter> TreeDetails { get; } = static p =>
    {
        foreach (var (x, y) in new[] { (0, 84), (-38, 12), (40, 20), (-78, -48), (0, -40), (80, -46) })
            p.Solid(Shape.Circle(new(x, y), 15), Colors.Red, 5);
    };

    /// <summary>What the two blocks have become: still the same ones, with what makes it real.</summary>
    public static Picture Whole(JoinedForm form, Color first, Color second, Action<Painter> details) => Picture.Draw($"real {form.Name}", Size, Size, p =>
    {
        // The first block goes below, so the second covers it wherever they overlap.
        p.Solid(form.First, first, 12);
        p.Solid(form.Second, second, 12);
        details(p);
    });

    /// <summary>A wooden block; its origin is that of the whole.</summary>
    public static Node Add(Node parent, Shape block, Color color) => parent.Picture(Picture.Draw($"block {block.Bounds} {color}", Size, Size, p =>
    {
        p.Lift(block);
        p.Solid(block, color, 12);
        // Kept within the block, the lighter line shows only on the inner side of the edge.
        p.Within(block, p => p.Stroke(block, color.Lighter(0.25f), 10));
    }), default, Size, order: 60).Node;

    private static Shape Corners(params (float X, float Y)[] corners) => Shape.Polygon([.. corners.Select(static corner => new Vector2(corner.X, corner.Y))]);
}
