/*
 * Describes a ship whose steel hull and six tools are separate pictures: Ship gives Vehicle the
 * hull's painter, the joint of each tool and the movements. The window is cut out of s_hull and
 * the mouth is a notch in its outline, so what Back paints shows through when it lies behind the
 * hull. Hull, Back and Coat share the ship's coordinates; the other tools are drawn around their
 * own joint, which Look turns into a pivot. The movements address tools by name, so these names
 * must match those in Tools.
 */
namespace Tovana.Stock;

/// <summary>
/// A ship that cleans the sea. Without its parts it is a plain hull of steel; with the last one it is a whale. What it has swallowed is seen through the
/// round window in its belly, and through its open mouth.
/// </summary>
internal static class WhaleShips
{
    /// <summary>
    /// The hull's top edge, the strips along it, the wall in Back and the panel's joint follow
    /// Deck, but the curve of the bow holds its own 228 and has to be moved by hand.
    /// </summary>
    public const float Deck = 226, Floor = 198;

    /// <summary>
    /// Gape is in degrees; the jaw reaches to the right of its hinge, so a negative angle lowers
    /// it. The key times in Ship are fractions of Work and stretch with it.
    /// </summary>
    private const float Half = 410, Height = 390, Gape = -24, Work = Vehicle.WorkSeconds;

    private static readonly Color s_steel = Color.Rgb(0xB9C4D6), s_inside = Color.Rgb(0x35506E), s_throat = Color.Rgb(0xE8F3FA), s_palate = Color.Rgb(0xD8647A);

    /// <summary>
    /// The hinge lies beside the inner corner of the mouth in s_hull, at 168, 92. Move both
    /// together, or the jaw comes off the hull.
    /// </summary>
    private static readonly Vector2 s_jaw = new(168, 94);

    /// <summary>
    /// Must stay above s_hull: static fields are set in the order of the text, and s_hull cuts this
    /// shape out. WindowAt may stand below because it is computed on each read.
    /// </summary>
    private static readonly Shape s_window = Shape.Ellipse(Rect.Around(WindowAt, new(196, 112)));

    /// <summary>From the stern over the deck to the upper lip, and back below.</summary>
    private static readonly Shape s_hull = Shape.Draw(static o => o.Move(-316, 150).Curve(-290, 226, -190, Deck).Line(150, Deck).Curve(322, 228, 334, 128).Curve(334, 108, 312, 108).Curve(238, 118, 168, 92)
        .Curve(176, 40, 120, 12).Line(-170, 12).Curve(-300, 26, -316, 150).Close()).Cut(s_window);

    public static Vector2 WindowAt => new(12, 112);

    /// <summary>
    /// Only the coat takes the paint; the hull ignores it and stays steel. The rake hangs on the
    /// jaw, so its place counts from the hinge and it swings along. While working, the jaw opens by
    /// 0.2 of the time, holds until 0.6, closes a little too far (3 degrees) at 0.75 and settles at
    /// 0.85. Each track of Work starts and ends at 0, so repeating it causes no jump; the
    /// propeller's full, even turn does the same for going.
    /// </summary>
    public static Vehicle Ship(Color paint) => new(paint, new(2 * Half, Height), static (p, _) => Hull(p))
    {
        Going = Going.Floats,
        Tools =
        [
            new("propeller", -352, 104, static _ => [Propeller()]),
            new("coat", 0, 0, static paint => [Coat(paint)]),
            new("sieve", WindowAt.X, WindowAt.Y, static _ => [Sieve()]),
            new("panel", -188, Deck, static _ => [Panel()]),
            new("jaw", s_jaw.X, s_jaw.Y, static _ => [Jaw()]),
            new("rake", 142, -8, static _ => [Rake()]) { On = "jaw" },
        ],
        AlsoGoing = static m => m.Turn("propeller", (0, 0, Ease.Linear), (m.Length, -360)),
        Work = static m => m
            .Turn("jaw", (0, 0), (Work * 0.2f, Gape), (Work * 0.6f, Gape), (Work * 0.75f, 3), (Work * 0.85f, 0), (Work, 0))
            .Turn("rake", (0, 0), (Work * 0.3f, -16), (Work * 0.5f, 20), (Work * 0.75f, 0), (Work, 0))
            .Turn("sieve", (0, 0), (Work * 0.25f, 5), (Work * 0.5f, -5), (Work * 0.75f, 5), (Work, 0)),
    };

    /// <summary>What is seen through window and mouth, and the wall behind the friends.</summary>
    public static void Back(Painter p, Color paint)
    {
        p.Fill(Craft.Box(-10, Deck + 2, 330, 34, 14), s_steel.Darker(0.3f));
        p.Fill(s_window, s_inside);
        // The dark of the mouth reaches under the hull on the left and at the top, so no gap opens
        // along the lips. The palate comes after it, or it would be covered.
        p.Fill(Shape.Draw(static o => o.Move(140, 120).Line(322, 124).Curve(330, 60, 290, 24).Line(140, 30).Close()), s_palate.Darker(0.45f));
        p.Fill(Shape.Draw(static o => o.Move(160, 96).Curve(230, 118, 314, 110).Line(306, 92).Curve(240, 98, 180, 74).Close()), s_palate);
    }

    private static void Hull(Painter p)
    {
        p.Solid(s_hull, s_steel, 14);
        p.Within(s_hull, static p =>
        {
            for (var x = -250; x < 320; x += 82)
                p.Fill(Craft.Box(x, 120, 7, 240), s_steel.Darker(0.14f));
            // Rivets stand 41 apart, half the 82 between seams, and start one step before the
            // first seam at -250. So every second rivet sits on a seam and the others midway.
            for (var x = -291; x < 320; x += 41)
                p.Fill(Shape.Circle(new(x, 208), 5), s_steel.Darker(0.3f));
        });
        // Outside the clip above, because the hull has a hole here and clipping would cut away the
        // inner half of the ring.
        p.Stroke(s_window, s_steel.Darker(0.35f), 12);
        p.Fill(Craft.Box(-12, Deck, 350, 15, 7), s_steel.Darker(0.25f));
    }

    /// <summary>The hull becomes a whale: with an eye, a pale belly, a fin and a tail.</summary>
    private static Attachment Coat(Color paint) => Look("coat", new(-412, 4, 756, 332), p =>
    {
        // The coat's joint is 0, 0, so it can use s_hull and s_window as they are, and the window
        // stays open. The tail comes before the body, which hides its root.
        var tail = Shape.Draw(static o => o.Move(-262, 150).Curve(-330, 170, -352, 236).Curve(-410, 246, -404, 318).Curve(-356, 322, -336, 282).Curve(-310, 330, -262, 324).Curve(-262, 254, -312, 238).Curve(-290, 206, -226, 214).Close());
        p.Solid(tail, paint, 12);
        p.Solid(s_hull, paint, 14);
        p.Within(s_hull, p =>
        {
            var belly = Shape.Draw(static o => o.Move(-320, 84).Curve(-160, 22, 40, 40).Curve(140, 52, 190, 100).Line(200, -10).Line(-330, -10).Close());
            p.Fill(belly, s_throat);
            for (var i = 0; i < 3; i++)
                p.Stroke(Shape.Draw(o => o.Move(-280 + (i * 20), 50 - (i * 14)).Curve(-120, 4 - (i * 12), 150, 42 - (i * 14))), s_throat.Darker(0.14f), 5);
            foreach (var (x, y, size) in new[] { (-150f, 196f, 11f), (-118, 180, 7), (-178, 172, 8), (120, 204, 8), (150, 192, 11) })
                p.Fill(Shape.Circle(new(x, y), size), paint.Lighter(0.3f));
        });
        p.Stroke(s_window, Things.Gold, 13);
        p.Fill(Shape.Ellipse(Rect.Around(new(222, 164), new(56, 64))), Color.White);
        p.Fill(Shape.Ellipse(Rect.Around(new(229, 161), new(36, 45))), Colors.Ink);
        p.Fill(Shape.Circle(new(237, 173), 9), Color.White);
        p.Fill(Shape.Ellipse(Rect.Around(new(172, 126), new(42, 22))), Color.Rgb(0xFF9DB0, 0.75f));
        p.Solid(Shape.Draw(static o => o.Move(-92, 84).Curve(-112, 20, -190, 8).Curve(-196, 58, -150, 98).Close()), paint.Darker(0.12f), 8);
        // The same box as the deck strip in Hull, so that it covers the steel one exactly; change
        // both together.
        p.Fill(Craft.Box(-12, Deck, 350, 15, 7), paint.Darker(0.25f));
    });

    /// <summary>The lower lip of the mouth, on its hinge.</summary>
    private static Attachment Jaw() => Look("jaw", new(-46, -92, 222, 120), static p =>
    {
        // At rest the tip at 146, 14 from the hinge comes to 314, 108 on the ship, where the upper
        // lip ends. Another shape or hinge leaves the mouth ajar.
        var jaw = Shape.Draw(static o => o.Move(-14, 2).Curve(70, 24, 146, 14).Curve(166, 8, 160, -14).Curve(138, -78, 20, -82).Curve(-40, -80, -40, -30).Close());
        p.Solid(jaw, s_throat, 10);
        p.Within(jaw, static p =>
        {
            foreach (var y in new[] { -20, -42, -62 })
                p.Stroke(Shape.Draw(o => o.Move(-34, y - 6).Curve(70, y + 6, 170, y + 26)), s_throat.Darker(0.14f), 5);
        });
        p.Fill(Shape.Circle(new(0, -12), 10), s_steel.Darker(0.3f));
    });

    /// <summary>Strong prongs that gather what swims before the mouth.</summary>
    private static Attachment Rake() => Look("rake", new(-50, -62, 158, 124), static p =>
    {
        for (var i = 0; i < 4; i++)
            p.Stroke(Shape.Draw(o => o.Move(4 - (i * 9), 8 - (i * 15)).Curve(72 - (i * 4), -4 - (i * 16), 88 - (i * 3), 48 - (i * 16))), i % 2 == 0 ? Colors.Orange : Colors.Orange.Darker(0.14f), 11);
        // Painted last to cover the ends of the four prongs, which start along this slanted bar
        // from 4, 8 down to -23, -37.
        p.Solid(Shape.Rounded(8, new(-14, 20), new(12, 18), new(-14, -52), new(-40, -48)), Colors.Orange.Darker(0.1f), 6);
    });

    /// <summary>Water and fish swim through, rubbish stays.</summary>
    private static Attachment Sieve() => Look("sieve", new(-102, -60, 204, 120), static p =>
    {
        var ring = Shape.Ellipse(Rect.Around(default, new(184, 100)));
        p.Within(ring, static p =>
        {
            // The ring reaches 92 sideways and 50 up and down, so uprights beyond 72 and crossbars
            // beyond 48 are clipped away whole.
            for (var i = -5; i <= 5; i++)
            {
                p.Fill(Craft.Box(i * 24, 0, 5, 120), Colors.Yellow);
                p.Fill(Craft.Box(0, i * 24, 200, 5), Colors.Yellow.Darker(0.1f));
            }
        });
        // The ring is 12 smaller than the window each way, but its line of 13 adds 6.5 on each
        // side and just covers the window's edge.
        p.Stroke(ring, Colors.Yellow.Darker(0.06f), 13);
    });

    private static Attachment Propeller() => Look("propeller", new(-92, -92, 184, 184), static p =>
    {
        for (var i = 0; i < 3; i++)
            p.At(Craft.Turned(0, 0, i * 120), static p => p.Solid(Shape.Draw(static o => o.Move(-9, 6).Curve(-52, 46, -22, 80).Curve(22, 88, 11, 6).Close()), Colors.Red, 7));
        // The hub's radius of 19 hides the roots of the three blades, which begin about 12 from
        // the centre.
        p.Solid(Shape.Circle(19), Things.Gold, 6);
    });

    /// <summary>It looks up to the sun.</summary>
    private static Attachment Panel() => Look("panel", new(-96, -6, 206, 150), static p =>
    {
        // The post rises to 79, behind the plate whose lower edge is near 56 there, so the two
        // stay joined.
        p.Solid(Craft.Box(0, 38, 20, 82, 6), VehicleParts.Metal.Darker(0.25f), 6);
        p.Solid(Shape.Rounded(9, new(-84, 62), new(76, 50), new(102, 126), new(-58, 138)), VehicleParts.Metal, 7);
        var glass = Shape.Polygon(new(-72, 70), new(69, 59), new(89, 117), new(-51, 128));
        p.Fill(glass, Color.Rgb(0x2F5FA8));
        p.Within(glass, static p =>
        {
            // Three slanted lines and one across divide the glass into eight cells; they run past
            // its edge and are clipped.
            for (var i = 1; i < 4; i++)
                p.Stroke(Shape.Draw(o => o.Move(-74 + (i * 35), 56).Line(-51 + (i * 35), 132)), Color.Rgb(0xA9C8F0), 4);
            p.Stroke(Shape.Draw(static o => o.Move(-70, 100).Line(86, 88)), Color.Rgb(0xA9C8F0), 4);
        });
    });

    /// <summary>A part that takes up this area around its joint.</summary>
    private static Attachment Look(string name, Rect area, Action<Painter> draw) =>
        BodyParts.Part(name, area.Width, area.Height, new(-area.Left / area.Width, -area.Bottom / area.Height), draw);
}
