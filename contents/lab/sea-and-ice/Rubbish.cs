/*
 * Holds pictures of rubbish in plastic, glass and metal, which Make draws on canvases of one size.
 * The helpers at the end are shared by the drawings: BottleShape gives the outline of bottles,
 * Clear and Shine make things look like glass, DrinkCan and Tin paint the bodies of cans. Within a
 * drawing the order counts, as later shapes cover earlier ones. Float picks five of the pictures
 * by index and sets them dancing on the sea.
 */
namespace Tovana.Contents.Exp;

/// <summary>What people have thrown away, and what now swims in the sea: five looks for each material.</summary>
internal static class Rubbish
{
    /// <summary>
    /// The drawings are made around the middle, so they have to keep within 85 to the sides and 100
    /// up and down.
    /// </summary>
    private const float Width = 170, Height = 200;

    /// <summary>
    /// Stands above the lists, because static fields are filled from top to bottom and the drawings
    /// in the lists read these colours.
    /// </summary>
    private static readonly Color s_metal = Color.Rgb(0xCBD3DF), s_cream = Color.Rgb(0xFFF6E2);

    /// <summary>Lets some of it float on the sea, behind whoever stands on the shore.</summary>
    public static void Float(Storyboard story)
    {
        // The index sets the height: even pieces float at 20, odd ones at 20 - 90 = -70. Pieces
        // are picked by their position in the lists, so reordering a list changes what swims here.
        foreach (var (i, (piece, x)) in new[] { (Plastic[0], -620f), (Cans[0], -200), (Plastic[2], -30), (Glass[1], 150), (Plastic[3], 620) }.Index())
            story.Add(piece, new(x, 20 - (i % 2 * 90)), 104).Act("dance", then: "dance");
    }

    public static IReadOnlyList<Picture> Plastic { get; } =
    [
        Make("water bottle of plastic", static p =>
        {
            Bottle(p, Color.Rgb(0x9BDCF7), neck: 42, top: 62);
            p.Fill(Craft.Box(0, -20, 92, 46), Colors.Blue);
            foreach (var y in new[] { -76, -60, 18 })
                p.Fill(Craft.Box(0, y, 86, 5, 2), Color.Rgb(0x6FC3E6));
            p.Solid(Craft.Box(0, 80, 52, 28, 7), Colors.Blue, 6);
        }),
        Make("shampoo bottle", static p =>
        {
            p.Solid(Craft.Box(0, -24, 104, 138, 26), Colors.Yellow, 11);
            p.Solid(Craft.Box(0, 64, 60, 42, 9), Color.Rgb(0xF2654B), 7);
            p.Fill(Shape.Circle(new(0, -26), 30), Color.White);
            foreach (var (x, y, size) in new[] { (-9f, -30f, 12f), (11, -22, 9), (2, -42, 6) })
                p.Fill(Shape.Circle(new(x, y), size), Color.Rgb(0x8FD6F0));
        }),
        Make("plastic bag", static p =>
        {
            var bag = Shape.Draw(static o => o.Move(-58, 88).Line(-34, 88).Curve(-26, 34, 0, 34).Curve(26, 34, 34, 88).Line(58, 88).Curve(54, 20, 72, -84).Curve(20, -70, 0, -82).Curve(-30, -68, -72, -84).Curve(-54, 20, -58, 88).Close());
            p.Solid(bag, Color.Rgb(0xFBFCFF), 10);
            // The stripes are 220 high, more than the bag, so they have to be cut to its outline.
            // They stand at x = -60, -24, 12 and 48.
            p.Within(bag, static p =>
            {
                for (var x = -60; x < 80; x += 36)
                    p.Fill(Craft.Box(x, -20, 12, 220), Color.Rgb(0xFF9DB0));
            });
        }),
        Make("cup with a straw", static p =>
        {
            // Drawn first, so that the cup and its lid hide the lower end of the straw.
            p.Stroke(Shape.Draw(static o => o.Move(6, 20).Line(20, 84).Line(50, 94)), Colors.Green, 11);
            p.Solid(Shape.Rounded(9, new(-56, 40), new(56, 40), new(42, -88), new(-42, -88)), Color.Rgb(0xFFB5C9), 11);
            p.Fill(Shape.Polygon(new(-53, 2), new(53, 2), new(47, -48), new(-47, -48)), Color.White);
            p.Fill(Shape.Circle(new(0, -23), 17), Colors.Red);
            p.Solid(Craft.Box(0, 44, 128, 22, 9), Color.White, 6);
        }),
        Make("yoghurt pot", static p =>
        {
            p.Solid(Shape.Rounded(10, new(-60, 44), new(60, 44), new(44, -72), new(-44, -72)), Color.White, 11);
            p.Fill(Shape.Polygon(new(-56, 16), new(56, 16), new(49, -40), new(-49, -40)), Color.Rgb(0xA98BE0));
            p.Fill(Shape.Circle(new(-14, -12), 15), Color.Rgb(0x5A4FB0));
            p.Fill(Shape.Circle(new(14, -16), 13), Color.Rgb(0x4A3F98));
            p.Solid(Craft.Box(0, 48, 136, 16, 7), s_metal, 5);
            p.Fill(Shape.Draw(static o => o.Move(48, 54).Curve(86, 62, 80, 92).Curve(50, 88, 30, 56).Close()), s_metal.Lighter(0.3f));
        }),
    ];

    public static IReadOnlyList<Picture> Glass { get; } =
    [
        Make("jam jar", static p =>
        {
            Clear(p, Craft.Box(0, -18, 118, 132, 26), Color.Rgb(0xD9F1F4));
            // The jam is 100 wide in a jar of 118, which leaves the bright edge of the glass to be
            // seen beside it.
            p.Fill(Shape.Draw(static o => o.Move(-50, -40).Curve(0, -22, 50, -40).Line(50, -62).Curve(48, -76, 32, -76).Line(-32, -76).Curve(-48, -76, -50, -62).Close()), Color.Rgb(0xE0455E));
            p.Solid(Craft.Box(0, 62, 112, 32, 8), Colors.Orange, 8);
            Shine(p, -36, -10);
        }),
        Make("green glass bottle", static p =>
        {
            Clear(p, BottleShape(26, 72), Color.Rgb(0x59B87C));
            p.Solid(Craft.Box(0, 82, 40, 26, 6), Colors.Orange, 5);
            p.Fill(Craft.Box(0, -36, 84, 50, 4), s_cream);
            p.Fill(Shape.Star(5, 17, 8).Move(0, -36), Colors.Orange);
            Shine(p, -30, 6);
        }),
        Make("pickle jar", static p =>
        {
            Clear(p, Craft.Box(0, -20, 104, 136, 22), Color.Rgb(0xD3EFE0));
            // Laid over the finished glass, each drawn around its own middle and slightly turned.
            // Shine comes after them, so that they seem to lie behind the glass.
            foreach (var (x, y, turn) in new[] { (-26f, -34f, 8f), (4, -26, -6), (30, -38, 5) })
                p.At(Craft.Turned(x, y, turn), static p => p.Fill(Craft.Box(0, 0, 23, 82, 11), Colors.Green));
            p.Solid(Craft.Box(0, 60, 100, 30, 8), Colors.Green.Darker(0.15f), 8);
            Shine(p, -38, -2);
        }),
        Make("brown glass bottle", static p =>
        {
            Clear(p, BottleShape(30, 66), Color.Rgb(0xB8763F));
            p.Solid(Craft.Box(0, 78, 38, 30, 6), Color.Rgb(0xE3BE8C), 5);
            // The label is 84 wide and the bottle 92, so 4 of brown glass stay free on each side.
            p.Fill(Craft.Box(0, -36, 84, 44, 4), Color.Rgb(0xBFE3C4));
            Shine(p, -30, 4);
        }),
        Make("purple glass bottle", static p =>
        {
            Clear(p, BottleShape(24, 74), Color.Rgb(0xA97BD6));
            p.Solid(Craft.Box(0, 84, 40, 26, 6), s_metal, 5);
            p.Fill(Craft.Box(0, -36, 84, 50, 4), Color.White);
            p.Fill(Shape.Circle(new(0, -36), 15), Colors.Yellow);
            Shine(p, -30, 2);
        }),
    ];

    public static IReadOnlyList<Picture> Cans { get; } =
    [
        Make("red drink can", static p => DrinkCan(p, Colors.Red, Color.White)),
        Make("tin of beans", static p =>
        {
            Tin(p, 116, Color.Rgb(0x4FAE6B));
            foreach (var (x, y, turn) in new[] { (-20f, -6f, 30f), (16, 2, -25), (0, -28, 5) })
                p.At(Craft.Turned(x, y, turn), static p => p.Fill(Shape.Ellipse(Rect.Around(default, new(34, 20))), s_cream));
        }),
        Make("orange drink can", static p => DrinkCan(p, Colors.Orange, Color.Rgb(0x7A4FC0))),
        Make("tin of tomatoes", static p =>
        {
            Tin(p, 120, Color.Rgb(0xF2B632));
            p.Fill(Shape.Circle(new(0, -18), 24), Color.Rgb(0xE0455E));
            p.Fill(Craft.Box(0, 6, 8, 14, 3), Colors.Green);
        }),
        Make("flat tin", static p =>
        {
            p.Solid(Craft.Box(0, -22, 160, 84, 32), s_metal, 14);
            p.Fill(Craft.Box(0, -14, 134, 56, 22), Color.Rgb(0x4A8FD6));
            p.Fill(Shape.Ellipse(Rect.Around(new(-8, -14), new(62, 26))), Color.White);
            // The tail's tip at x = 18 lies inside the body, which reaches to -8 + 31 = 23, so the
            // two join into one fish.
            p.Fill(Shape.Polygon(new(18, -14), new(44, 0), new(44, -28)), Color.White);
            p.Fill(Shape.Circle(new(-24, -10), 4), Colors.Ink);
            p.Stroke(Shape.Circle(new(56, 22), 16), s_metal.Darker(0.2f), 7);
        }),
    ];

    public static Picture Make(string name, Action<Painter> draw) => Picture.Draw(name, Width, Height, draw);

    /// <summary>
    /// Only the neck varies: the body is 92 wide and goes from -92 up to shoulders that end at 46.
    /// So top has to be above 46, and neck narrower than 92. A neck of 26 runs from -13 to 13.
    /// </summary>
    public static Shape BottleShape(float neck, float top) => Shape.Draw(o => o.Move(-neck / 2, top).Line(neck / 2, top).Line(neck / 2, 46).Curve(46, 36, 46, 4).Line(46, -78)
        .Curve(46, -92, 32, -92).Line(-32, -92).Curve(-46, -92, -46, -78).Line(-46, 4).Curve(-46, 36, -neck / 2, 46).Close());

    private static void Bottle(Painter p, Color color, float neck, float top) => p.Solid(BottleShape(neck, top), color, 9);

    /// <summary>Glass has a bright edge, and is darker in its middle.</summary>
    public static void Clear(Painter p, Shape shape, Color color)
    {
        p.Solid(shape, color, 8);
        // The clip keeps only the inner part of the bright line, so it lights up the rim without
        // spilling over the outline.
        p.Within(shape, p => p.Stroke(shape, color.Lighter(0.5f), 13));
    }

    /// <summary>
    /// The point given is the middle of the long streak. That ends at y - 29, and the dot below it
    /// begins at y - 36, which leaves a gap of 7.
    /// </summary>
    public static void Shine(Painter p, float x, float y)
    {
        p.At(Craft.Turned(x, y, 0), static p => p.Fill(Craft.Box(0, 0, 11, 58, 6), Color.White.WithAlpha(0.85f)));
        p.Fill(Craft.Box(x, y - 42, 11, 12, 6), Color.White.WithAlpha(0.85f));
    }

    public static void DrinkCan(Painter p, Color color, Color stripe)
    {
        p.Solid(Shape.Rounded(9, new(-40, 84), new(40, 84), new(52, 62), new(52, -68), new(40, -88), new(-40, -88), new(-52, -68), new(-52, 62)), s_metal, 9);
        // As wide as the can's straight sides, and kept between its sloping ends: it goes from -65
        // to 59, and they begin at -68 and 62.
        var label = Craft.Box(0, -3, 104, 124);
        p.Fill(label, color);
        // The stripe runs from -70 to 70, past the label's edges at -52 and 52, so its ends have
        // to be cut off.
        p.Within(label, p => p.Stroke(Shape.Draw(static o => o.Move(-70, -40).Curve(-20, 30, 0, 0).Curve(20, -34, 70, 34)), stripe, 24));
        p.Fill(Shape.Ellipse(Rect.Around(new(0, 82), new(76, 14))), s_metal.Darker(0.2f));
        p.Fill(Craft.Box(-36, -3, 10, 110, 5), Color.White.WithAlpha(0.35f));
    }

    public static void Tin(Painter p, float width, Color label)
    {
        p.Solid(Craft.Box(0, -16, width, 132, 12), s_metal, 9);
        // The tin goes from -82 to 50 and the label from -58 to 26, which leaves 24 of bare metal
        // above and below. The beans and the tomato are painted within that range.
        p.Fill(Craft.Box(0, -16, width, 84), label);
        p.Fill(Shape.Ellipse(Rect.Around(new(0, 46), new(width, 30))), s_metal.Lighter(0.4f));
        p.Stroke(Shape.Ellipse(Rect.Around(new(0, 46), new(width - 8, 24))), s_metal.Darker(0.15f), 5);
    }
}
