/*
 * Draws the crane's parts and the small cranes on the blocks, with the middle of each picture as
 * its origin. CraneArm poses the jib, trolley, rope and hook, so their origins and sizes must suit
 * its sums. Mast and light are made for a given height, because they reach from the jib to the
 * ground. Truss draws the lattice of both mast and jib.
 */
namespace Tovana.Contents.Coding.C0662;

/// <summary>The parts of the tower crane.</summary>
internal static class CranePictures
{
    /// <summary>From the mast to the tip of the jib, and to its other end.</summary>
    public const float JibLength = 590, TailLength = 190;

    private const float MastWidth = 50;

    /// <summary>
    /// Keep this above the pictures: static initialisers run from top to bottom, and a picture
    /// drawn at once would read the colour before it is set.
    /// </summary>
    private static readonly Color s_paint = Color.Rgb(0xF8B62D);

    public static Picture Hook { get; } = Picture.Draw("hook", 44, 40, static p =>
    {
        p.Solid(Craft.Box(0, 8, 30, 18, 6), Colors.Red, 4);
        p.Stroke(Shape.Draw(static o => o.Move(0, 0).Line(0, -7).Curve(12, -9, 10, -15)), Colors.Ink, 5);
    });

    public static Picture Trolley { get; } = Picture.Draw("trolley", 70, 26, static p => p.Solid(Craft.Box(0, 0, 62, 18, 6), Colors.Red, 5));

    /// <summary>
    /// One unit high, so that CraneArm can use the rope's length as its scale: a rope of 56 is
    /// scaled by 56.
    /// </summary>
    public static Picture Rope { get; } = Picture.Draw("rope", 6, 1, static p => p.Fill(Craft.Box(0, 0, 5, 1.02f), Colors.Ink));

    /// <summary>The jib points to the right. The middle of the picture is where it turns.</summary>
    public static Picture Jib { get; } = Picture.Draw("jib", JibLength * 2, 260, static p =>
    {
        // The stays end at 16, by the upper rail at 15, and are drawn first so that the truss
        // covers their ends.
        foreach (var x in new[] { 400f, 220, -150 })
            p.Stroke(Shape.Draw(o => o.Move(0, 104).Line(x, 16)), Colors.Ink.Lighter(0.2f), 4);
        p.Fill(Shape.Rounded(5, new(-24, 10), new(-5, 112), new(5, 112), new(24, 10)), s_paint.Darker(0.1f));
        Truss(p, new(-TailLength + 10, 0), new(JibLength - 14, 0), 30);
        p.Solid(Craft.Box(-TailLength + 40, -20, 62, 64, 8), Things.Cement, 7);
        // The driver's cabin hangs beside the mast.
        p.Solid(Craft.Box(46, -44, 58, 66, 12), Colors.Red, 7);
        p.Fill(Craft.Box(52, -38, 38, 36, 7), Color.Rgb(0xC4E9FA));
        p.Fill(Shape.Rounded(2, new(40, -54), new(50, -54), new(62, -22), new(52, -22)), Color.White.WithAlpha(0.6f));
    });

    /// <summary>Lamps along the jib, which points to the left, and the light that they throw onto the site.</summary>
    public static Picture Light(float height) => Picture.Draw("light of the crane", 1500, height * 2, p =>
    {
        // Lamp, middle of its spot on the ground, and half the spot's width. With the mast at 25
        // the spots fall at -475, -190, 240 and 535, close to bricks, wood, hut and house. The
        // lamp at 150 sits on the tail, which points right while the jib points left.
        foreach (var (x, foot, width) in new[] { (-500f, -500f, 180f), (-215, -215, 130), (-50, 215, 160), (150, 510, 190) })
        {
            p.Fill(Shape.Polygon(new(x - 16, -6), new(x + 16, -6), new(foot + width, -height), new(foot - width, -height)), Color.Rgb(0xFFF1A8, 0.34f));
            p.Fill(Shape.Circle(new(x, -8), 26), Color.Rgb(0xFFF1A8, 0.5f));
            p.Fill(Shape.Circle(new(x, -8), 14), Color.White);
        }
    });

    public static Picture Mast(float height) => Picture.Draw("mast", 150, height, p =>
    {
        Truss(p, new(0, -height / 2), new(0, (height / 2) - 4), MastWidth);
        p.Solid(Craft.Box(0, (-height / 2) + 15, 140, 30, 7), Things.Cement, 7);
    });

    /// <summary>A small crane, and what a block lets it do.</summary>
    public static Picture Doing(float lift, params IReadOnlyList<Symbol> symbols) => Picture.Draw($"crane {lift} {string.Join(' ', symbols)}", 300, 300, p =>
    {
        p.Solid(Craft.Box(-70, -134, 110, 26, 8), Things.Cement, 6);
        p.Solid(Craft.Box(-70, -22, 34, 210, 6), s_paint, 7);
        // The boxes inside are measured from this pivot near the mast's top, so only jib and cabin
        // tilt.
        p.At(Craft.Turned(-70, 78, lift), static p =>
        {
            p.Solid(Craft.Box(58, 0, 300, 32, 8), s_paint, 7);
            p.Solid(Craft.Box(-72, -8, 44, 52, 8), Colors.Red, 6);
        });
        // One symbol is large at 50. Two are smaller, at 4 and 108; a third would be at 212,
        // beyond the edge at 150.
        foreach (var (i, symbol) in symbols.Index())
            p.Draw(Things.Button(symbol, Colors.Blue, 120), Rect.Around(new(symbols.Count == 1 ? 50 : 4 + (i * 104), -62), new(symbols.Count == 1 ? 160 : 104)));
    });

    /// <summary>Two rails with struts between them.</summary>
    private static void Truss(Painter p, Vector2 from, Vector2 to, float width)
    {
        // Both ends must differ, as a vector of no length has no direction.
        var along = Vector2.Normalize(to - from);
        var side = new Vector2(-along.Y, along.X) * width / 2;
        // Rounded down, so a step is never shorter than the width: the jib's 756 / 30 = 25.2 gives
        // 25 steps of 30.24. Below one width there are no struts.
        var steps = (int)(Vector2.Distance(from, to) / width);
        for (var i = 0; i < steps; i++)
        {
            var (a, b) = (Vector2.Lerp(from, to, (float)i / steps), Vector2.Lerp(from, to, (i + 1f) / steps));
            // Changing sides makes a zigzag: each strut begins where the last one ended.
            var turn = i % 2 == 0 ? side : -side;
            p.Stroke(Shape.Draw(o => o.Move(a.X - turn.X, a.Y - turn.Y).Line(b.X + turn.X, b.Y + turn.Y)), s_paint.Darker(0.12f), 6);
        }
        foreach (var edge in new[] { side, -side })
            p.Stroke(Shape.Draw(o => o.Move(from.X + edge.X, from.Y + edge.Y).Line(to.X + edge.X, to.Y + edge.Y)), s_paint, 9);
    }
}
