/*
 * Builds the snowman's wardrobe once, when the class is first used: Looks() pairs each kind with a
 * drawn picture and an offset, and All turns those rows into numbered PartLook entries. Of and
 * IsHat then search All. The painters work around the origin with y pointing up, and share helpers
 * such as Twice for a pair of eyes, Arms for a mirrored pair and Scarf for one shape in several
 * colours. Within a painter, later calls cover earlier ones, so their order is part of the
 * picture.
 */
using static Tovana.Contents.Math.MM404.EPartType;

namespace Tovana.Contents.Math.MM404;

/// <summary>What a snowman can wear: three looks of each kind.</summary>
internal static class SnowParts
{
    /// <summary>
    /// Static initialisers run from top to bottom, so these colours must stay above All, whose
    /// initialiser calls Looks() and hands on painters that read them.
    /// </summary>
    private static readonly Color s_coal = Color.Rgb(0x39364F), s_twig = Color.Rgb(0x8A5F45), s_gold = Color.Rgb(0xF9C440);

    /// <summary>
    /// A type number is FirstPart plus the row's place in Looks(): the top hat gets +0, the eyes of
    /// coal +3, the arms of twigs +12. Inserting or moving a row therefore renumbers those after
    /// it. Arms are drawn 400 wide, so the tray gets a narrowed picture while the snowman wears the
    /// full one.
    /// </summary>
    public static PartLook[] All { get; } = [.. Looks().Select(static (part, i) => new PartLook((int)EMM404_ObjectType.FirstPart + i, (int)part.Kind, part.Picture, part.At) { InTray = part.Kind == Arm ? PartLook.Narrow(part.Picture, 210) : part.Picture })];

    public static IEnumerable<PartLook> Of(EPartType kind) => All.Where(look => look.Kind == (int)kind);

    /// <summary>
    /// True for the numbers of the Hat rows, at present FirstPart to FirstPart + 2; it follows the
    /// kind, not a fixed range.
    /// </summary>
    public static bool IsHat(int type) => Of(Hat).Any(look => look.Type == type);

    private static IEnumerable<(EPartType Kind, Picture Picture, Vector2 At)> Looks() =>
    [
        (Hat, Draw("top hat", 170, 120, TopHat), new(0, 42)),
        (Hat, Draw("woolly hat", 160, 130, WoollyHat), new(0, 36)),
        (Hat, Draw("bucket", 140, 116, Bucket), new(0, 44)),
        (Eyes, Draw("eyes of coal", 96, 34, static p => Twice(p, 32, static (p, _) => Dot(p, 13, s_coal))), default),
        (Eyes, Draw("eyes of buttons", 104, 42, static p => Twice(p, 32, Button)), default),
        (Eyes, Draw("laughing eyes", 104, 36, static p => Twice(p, 32, static (p, _) => p.Stroke(Shape.Draw(static o => o.Move(-15, -6).Curve(0, 20, 15, -6)), s_coal, 8))), default),
        (Nose, Draw("carrot nose", 120, 44, Carrot), new(38, 0)),
        (Nose, Draw("red nose", 50, 50, static p => Dot(p, 21, Colors.Red)), default),
        (Nose, Draw("star nose", 56, 56, static p => p.Solid(Shape.Star(5, 25, 13), s_gold, 4)), default),
        (Mouth, Draw("mouth of pebbles", 96, 40, Pebbles), default),
        (Mouth, Draw("red mouth", 92, 42, static p => p.Stroke(Shape.Draw(static o => o.Move(-34, 12).Curve(0, -28, 34, 12)), Colors.Red, 10)), default),
        (Mouth, Draw("laughing mouth", 76, 44, Laugh), new(0, -2)),
        (Arm, Draw("arms of twigs", 400, 150, static p => Arms(p, static _ => { })), default),
        (Arm, Draw("arms with mittens", 400, 150, static p => Arms(p, static p => Mitten(p, Colors.Red))), default),
        (Arm, Draw("arms with flags", 400, 170, static p => Arms(p, Flag)), default),
        (Muffler, Draw("red scarf", 180, 110, static p => Scarf(p, Colors.Red, Colors.Cream)), default),
        (Muffler, Draw("green scarf", 180, 110, static p => Scarf(p, Colors.Green, Colors.Yellow)), default),
        (Muffler, Draw("purple scarf", 180, 110, static p => Scarf(p, Colors.Purple, Colors.Pink)), default),
    ];

    private static Picture Draw(string name, float width, float height, Action<Painter> draw) => Picture.Draw(name, width, height, draw);

    /// <summary>
    /// Draws at -x and then at x without mirroring, so the highlight in a coal eye stays on the
    /// same side in both. The side is passed on for painters that differ, as Button does with its
    /// colours.
    /// </summary>
    private static void Twice(Painter p, float x, Action<Painter, int> draw)
    {
        foreach (var side in new[] { -1, 1 })
            p.At(side * x, 0, p => draw(p, side));
    }

    private static void Dot(Painter p, float radius, Color color)
    {
        p.Fill(Shape.Circle(radius), color);
        // The shine scales with the radius: for 13 it sits at (-3.9, 4.55), up and to the left,
        // with radius 3.64.
        p.Fill(Shape.Circle(new(-radius * 0.3f, radius * 0.35f), radius * 0.28f), Color.White.WithAlpha(0.7f));
    }

    private static void Button(Painter p, int side)
    {
        p.Solid(Shape.Circle(17), side < 0 ? Colors.Blue : Colors.Green, 4);
        foreach (var (x, y) in new[] { (-5f, 5f), (5, 5), (-5, -4), (5, -4) })
            p.Fill(Shape.Circle(new(x, y), 2.6f), s_coal);
    }

    private static void Carrot(Painter p)
    {
        // The thick end is at x = -52 and the tip at 54. With the row's offset of 38 they come to
        // -14 and 92, so the carrot sticks out to one side of the face.
        var carrot = Shape.Soft(new(-52, 0), new(-44, 17), new(-8, 13), new(54, -2), new(-8, -13), new(-44, -17));
        p.Solid(carrot, Colors.Orange, 5);
        foreach (var x in new[] { -28, -6, 16 })
            p.Fill(Craft.Box(x, 5, 4, 12, 2), Colors.Orange.Darker(0.2f));
    }

    private static void Pebbles(Painter p)
    {
        // The square lifts the outer pebbles into a smile: i = 0 gives y = -10, i = ±1 gives -5.5
        // and i = ±2 gives 8.
        for (var i = -2; i <= 2; i++)
            p.Fill(Shape.Circle(new(i * 17, -10 + (i * i * 4.5f)), 6.5f), s_coal);
    }

    private static void Laugh(Painter p)
    {
        var mouth = Shape.Draw(static o => o.Move(-32, 16).Line(32, 16).Curve(28, -20, 0, -20).Curve(-28, -20, -32, 16).Close());
        p.Fill(mouth, s_coal);
        // Clipping is needed for the tongue: its circle reaches down to y = -37, but the mouth
        // ends at -20.
        p.Within(mouth, static p =>
        {
            p.Fill(Craft.Box(0, 14, 34, 12, 3), Color.White);
            p.Fill(Shape.Circle(new(0, -22), 15), Colors.Red.Lighter(0.2f));
        });
    }

    /// <summary>They reach out from behind the body.</summary>
    private static void Arms(Painter p, Action<Painter> hand)
    {
        // Only the right arm is described; a scale of -1 mirrors it for the left. The hand is
        // painted inside the same transform, so Mitten and Flag also give right-hand coordinates,
        // near the arm's end at (166, 32).
        foreach (var side in new[] { -1, 1 })
            p.At(Matrix3x2.CreateScale(side, 1), p =>
            {
                p.Stroke(Shape.Draw(static o => o.Move(30, -34).Curve(110, -20, 166, 32)), s_twig, 13);
                p.Stroke(Shape.Draw(static o => o.Move(140, 6).Line(180, 8)), s_twig, 9);
                p.Stroke(Shape.Draw(static o => o.Move(150, 16).Line(148, 52)), s_twig, 9);
                hand(p);
            });
    }

    private static void Mitten(Painter p, Color color)
    {
        p.Solid(Shape.Ellipse(Rect.Around(new(166, 38), new(46, 56))), color, 6);
        p.Solid(Shape.Ellipse(Rect.Around(new(140, 40), new(20, 34))), color, 4);
        p.Fill(Craft.Box(158, 10, 44, 14, 7), Colors.Cream);
    }

    private static void Flag(Painter p)
    {
        // The pole reaches y = 82, which is why this row's picture is 170 high: at 150 it would
        // end at 75.
        p.Fill(Craft.Box(166, 34, 8, 96, 4), Colors.Wood);
        p.Solid(Shape.Rounded(4, new(162, 80), new(162, 40), new(110, 60)), Colors.Yellow, 5);
    }

    private static void Scarf(Painter p, Color color, Color stripes)
    {
        // The hanging end comes first so that the wound part, painted later, covers its top like a
        // knot.
        var end = Craft.Box(40, -18, 38, 66, 8);
        p.Solid(end, color.Darker(0.12f), 6);
        foreach (var y in new[] { -34, -14 })
            p.Fill(Craft.Box(40, y, 38, 9), stripes);
        var wound = Shape.Draw(static o => o.Move(-76, 34).Curve(0, -4, 76, 34).Curve(88, 14, 72, 4).Curve(0, -34, -72, 4).Curve(-88, 14, -76, 34).Close());
        p.Solid(wound, color, 7);
        // These stripes are 60 high, taller than the band, and take its curved edge from the
        // clipping.
        foreach (var x in new[] { -48, -16, 16, 48 })
            p.Within(wound, p => p.Fill(Craft.Box(x, 6, 9, 60), stripes));
    }

    private static void TopHat(Painter p)
    {
        p.Solid(Shape.Rounded(8, new(-44, -42), new(-50, 54), new(50, 54), new(44, -42)), s_coal, 8);
        p.Fill(Craft.Box(0, -26, 92, 20), Colors.Red);
        p.Solid(Craft.Box(0, -45, 152, 20, 10), s_coal.Lighter(0.12f), 7);
    }

    private static void WoollyHat(Painter p)
    {
        var cap = Shape.Draw(static o => o.Move(-66, -40).Curve(-70, 44, 0, 44).Curve(70, 44, 66, -40).Close());
        p.Fill(cap, Colors.Blue);
        p.Within(cap, static p =>
        {
            // Four stripes, at -48, -16, 16 and 48. The brim and the bobble come after them and
            // cover the cap's edges.
            for (var x = -48; x <= 48; x += 32)
                p.Fill(Craft.Box(x, 0, 10, 110), Colors.Blue.Lighter(0.25f));
        });
        p.Solid(Craft.Box(0, -40, 148, 34, 16), Colors.Yellow, 6);
        p.Solid(Shape.Circle(new(0, 42), 20), Colors.Yellow, 6);
    }

    private static void Bucket(Painter p)
    {
        p.Solid(Shape.Rounded(8, new(-64, -50), new(-44, 50), new(44, 50), new(64, -50)), Colors.Green, 8);
        // The band narrows with the wall: half widths of 60 at y = -26 and 57 at -10, where the
        // wall has about 59 and 56. Change both shapes together.
        p.Fill(Shape.Polygon(new(-60, -26), new(-57, -10), new(57, -10), new(60, -26)), Colors.Green.Lighter(0.3f));
        p.Solid(Craft.Box(0, -46, 134, 16, 8), Colors.Green.Darker(0.14f), 5);
    }
}
