/*
 * Paints things of the house as still pictures, mostly as flat shapes laid over each other around
 * a middle at (0, 0). Bowl and Cart can be painted in two halves: the back first, then whatever
 * lies inside, then the front, with the same colour for both. Depth.Whole paints both halves at
 * once. Paper and Calendar make their canvas larger than the sheet by ShadowMargin on each side,
 * to leave room around what they lift off the ground.
 */
namespace Tovana.Stock;

public static partial class Things
{
    private static readonly Color s_china = Color.Rgb(0xFDFBF7);

    /// <summary>A plate seen from above at a slant; things lie in its middle.</summary>
    public static Picture Plate(float width = 300, Color? color = null) => Make(width, width * 0.47f, p => p.At(Matrix3x2.CreateScale(width / 300), p =>
    {
        // The numbers below are those of a plate 300 wide; the matrix around them scales
        // everything, so at a width of 150 the rim is half as thick, too.
        var rim = color ?? Colors.Blue;
        p.Fill(Shape.Ellipse(new(-146, -66, 292, 116)), s_china.Darker(0.18f));
        p.Fill(Shape.Ellipse(new(-148, -54, 296, 118)), s_china);
        // Cutting the smaller ellipse out leaves a band, 10 wide at the sides and 4 at the front
        // and back, as a slanted view needs.
        p.Fill(Shape.Ellipse(new(-130, -45, 260, 101)).Cut(Shape.Ellipse(new(-120, -41, 240, 93))), rim.Lighter(0.25f));
        p.Fill(Shape.Ellipse(new(-98, -32, 196, 74)), s_china.Darker(0.08f));
        // The same ellipse lies 4 lower than the darker one, which leaves a thin shade at the far
        // edge and makes the middle look sunken.
        p.Fill(Shape.Ellipse(new(-98, -36, 196, 74)), s_china.Darker(0.03f));
    }), $"{color}");

    /// <summary>A bowl with room for things between its back and its front.</summary>
    public static Picture Bowl(Color? color = null, Depth depth = Depth.Whole) => Make(270, 160, p =>
    {
        var clay = color ?? Colors.Red;
        if (depth != Depth.Front)
            p.Fill(Shape.Ellipse(new(-130, 26, 260, 50)), clay.Darker(0.35f));
        if (depth == Depth.Back)
            return;
        p.Fill(Craft.Box(0, -70, 100, 16, 6), clay.Darker(0.25f));
        // The upper edge sags from 50 at the sides to 26 in the middle and so follows the front
        // half of the ellipse painted for the back. Change one and the other must follow, or the
        // rim comes apart.
        var body = Shape.Draw(static o => o.Move(-130, 50).Curve(-128, -68, -46, -68).Line(46, -68).Curve(128, -68, 130, 50).Curve(100, 26, 0, 26).Curve(-100, 26, -130, 50).Close());
        p.Solid(body, clay, 10);
        p.Within(body, p => p.Stroke(Shape.Draw(static o => o.Move(-130, 8).Curve(-90, -14, 0, -14).Curve(90, -14, 130, 8)), Color.White.WithAlpha(0.75f), 12));
    }, $"{color} {depth}");

    /// <summary>A glass, filled from 0 to 1.</summary>
    public static Picture Glass(float filled = 0, Color? drink = null) => Make(150, 210, p =>
    {
        var glass = Shape.Draw(static o => o.Move(-66, 96).Line(-52, -84).Curve(-50, -100, -36, -100).Line(36, -100).Curve(50, -100, 52, -84).Line(66, 96).Close());
        p.Fill(glass, Color.Rgb(0xE4F5FF, 0.55f));
        var inside = Shape.Draw(static o => o.Move(-54, 96).Line(-42, -76).Curve(-41, -86, -32, -86).Line(32, -86).Curve(41, -86, 42, -76).Line(54, 96).Close());
        // Empty is the glass's inner floor at -86, and full is 78, which stays 18 below the brim;
        // half full gives -4. The value isn't limited to 0 to 1, but the clip keeps a higher level
        // inside the glass.
        var level = -86 + (164 * filled);
        p.Within(inside, p =>
        {
            var juice = drink ?? Color.Rgb(0x6EC6F5);
            p.Fill(Shape.Box(new(-70, -100, 140, level + 100)), juice.WithAlpha(0.9f));
            if (filled > 0)
                p.Fill(Craft.Box(0, level - 4, 140, 8, 4), juice.Lighter(0.45f));
        });
        // Seen in front of white, too.
        p.Fill(glass.Cut(inside), Color.Rgb(0xB4D6EA, 0.85f));
        p.Fill(Shape.Polygon(new(-42, 78), new(-32, 78), new(-27, -60), new(-33, -60)), Color.White.WithAlpha(0.55f));
    }, $"{filled} {drink}");

    /// <summary>A cart to pull, with room for things between its back and its front.</summary>
    public static Picture Cart(Color? color = null, Depth depth = Depth.Whole) => Make(420, 220, p =>
    {
        var paint = color ?? Colors.Red;
        // The back half holds the handle and the far board. That board begins at 60, and the front
        // reaches up to 68, so no gap shows between them.
        if (depth != Depth.Front)
        {
            p.Stroke(Shape.Draw(static o => o.Move(138, -18).Line(196, 60)), Colors.Steel.Darker(0.15f), 12);
            p.Stroke(Shape.Draw(static o => o.Move(182, 70).Line(200, 52)), Colors.Ink, 14);
            p.Board(paint.Darker(0.35f), 5, new(-160, 60), new(136, 60), new(128, 94), new(-152, 94));
        }
        if (depth == Depth.Back)
            return;
        p.Solid(Craft.Box(-12, 14, 320, 108, 20), paint, 12);
        p.Fill(Craft.Box(-12, 48, 320, 18, 9), paint.Lighter(0.3f));
        // The wheels stand 94 to either side of the cart's middle, which is at -12 and not at 0,
        // to leave room for the handle.
        foreach (var x in new[] { -106, 82 })
            Wheel(p, new(x, -58), 46, paint);
    }, $"{color} {depth}");

    /// <summary>A sheet of paper with lines to write on.</summary>
    public static Picture Paper(float width = 300, float height = 380, int lines = 7) => Make(width + (2 * ShadowMargin), height + (2 * ShadowMargin), p =>
    {
        var sheet = Craft.Box(0, 0, width, height, 14);
        p.Lift(sheet);
        p.Fill(sheet, Color.Rgb(0xFFFEFA));
        // Dividing by one more than the number of lines keeps them off both edges: 7 lines on a
        // height of 380 are 47.5 apart, from 142.5 down to -142.5. With 0 lines the sheet stays
        // blank.
        for (var i = 0; i < lines; i++)
            p.Fill(Craft.Box(0, (height / 2) - ((i + 1) * height / (lines + 1)), width - 56, 4, 2), Colors.Blue.WithAlpha(0.35f));
        // This covers the lower right corner, and the small board over it is the corner folded up.
        p.Fill(Shape.Polygon(new(width / 2, (-height / 2) + 46), new(width / 2, -height / 2), new((width / 2) - 46, -height / 2)), Color.Rgb(0xE7E0D3));
        p.Board(Color.Rgb(0xF3ECDF), 2, new((width / 2) - 44, (-height / 2) + 2), new((width / 2) - 42, (-height / 2) + 42), new((width / 2) - 2, (-height / 2) + 44));
    }, $"{lines}");

    /// <summary>A page of a calendar.</summary>
    public static Picture Calendar(string month, string day, Color? color = null) => Make(260 + (2 * ShadowMargin), 290 + (2 * ShadowMargin), p =>
    {
        var head = color ?? Colors.Red;
        var page = Craft.Box(0, 0, 260, 270, 30);
        p.Lift(page);
        p.Solid(page, Color.Rgb(0xFFFDF8), 9);
        // The coloured head reaches up to 145, past the page's edge at 135, and the clip gives it
        // the page's round corners.
        p.Within(page, p => p.Fill(Shape.Box(new(-130, 55, 260, 90)), head));
        foreach (var x in new[] { -70, 70 })
            p.Fill(Craft.Box(x, 134, 20, 46, 10), Colors.Steel.Darker(0.12f));
        p.Text(month, Rect.Around(new(0, 86), new(220, 60)), Letters(46, Color.White));
        p.Text(day, Rect.Around(new(0, -36), new(220, 150)), Letters(130, Colors.Ink));
    }, $"{month} {day} {color}");

    /// <summary>
    /// The circles go from large to small, since each would hide the ones within it. All sizes but
    /// the radius itself are shares of it.
    /// </summary>
    private static void Wheel(Painter p, Vector2 at, float radius, Color hub)
    {
        p.Fill(Shape.Circle(at, radius), Color.Rgb(0x46405A));
        p.Fill(Shape.Circle(at, radius * 0.62f), Colors.Steel.Lighter(0.4f));
        p.Fill(Shape.Circle(at, radius * 0.25f), hub.Darker(0.1f));
    }

    /// <summary>A whole watermelon.</summary>
    public static Picture Watermelon() => Make(300, 240, static p =>
    {
        var (skin, fruit) = (Color.Rgb(0x4FA64A), Shape.Ellipse(new(-144, -114, 288, 222)));
        p.Stroke(Shape.Draw(static o => o.Move(0, 100).Curve(4, 114, 18, 112, 24, 116)), Color.Rgb(0x7A9B45), 9);
        p.Solid(fruit, skin, 14);
        p.Within(fruit, p =>
        {
            // The factor bends the stripes: 0 is straight, and 2 starts 28 from the middle and
            // bulges to about 124, as on a round body. They run past both ends of the fruit and
            // are clipped there.
            foreach (var x in new[] { -2f, -1, 0, 1, 2 })
                p.Stroke(Shape.Draw(o => o.Move(x * 14, 112).Curve(x * 78, 60, x * 78, -66, x * 14, -118)), skin.Darker(0.32f), 19);
        });
        p.Fill(Shape.Ellipse(new(-92, 26, 54, 34)), Color.White.WithAlpha(0.35f));
    }, "");

    /// <summary>A paper bag of flour.</summary>
    public static Picture Flour() => Make(180, 250, static p =>
    {
        var paper = Color.Rgb(0xFFF3DC);
        p.Solid(Shape.Rounded(14, new(-78, -120), new(78, -120), new(84, 74), new(-84, 74)), paper, 12);
        // The folded top overlaps the bag by 8, so it must come after it.
        p.Solid(Shape.Rounded(10, new(-84, 66), new(84, 66), new(66, 118), new(-66, 118)), paper.Darker(0.08f), 7);
        p.Fill(Craft.Box(0, -24, 126, 108, 18), Colors.Blue.Lighter(0.25f));
        p.Draw(Pictures.Get("sheaf of rice"), Rect.Around(new(0, -24), new(86)));
    }, "");

    /// <summary>A tray of metal for the oven, seen from above.</summary>
    public static Picture BakingTray() => Make(760, 262, static p =>
    {
        var (rim, metal) = (Color.Rgb(0x6F7A8C), Color.Rgb(0xA9B4C4));
        // Three nested shapes make the rim, the slanting wall and the floor. Each is wider at the
        // lower edge, which is the one nearer to the viewer.
        p.Fill(Shape.Rounded(34, new(-340, 118), new(340, 118), new(378, -126), new(-378, -126)), rim);
        p.Fill(Shape.Rounded(28, new(-326, 108), new(326, 108), new(360, -104), new(-360, -104)), metal);
        p.Fill(Shape.Rounded(20, new(-308, 94), new(308, 94), new(338, -92), new(-338, -92)), metal.Lighter(0.25f));
    }, "");
}
