/*
 * Draws the plants, the carp, the islet and the shore for the lake stages. Pad and Lily depend on
 * a colour and are methods that put their arguments into the picture's name, while the rest are
 * made once as static properties. Leaf and Bloom are the shared parts: a lily is one on the other,
 * a raft is a leaf alone, and a pad carries a small bloom as its bud. Shapes are laid from back to
 * front, mostly with a shadow or a rim first.
 */
namespace Tovana.Contents.Coding.C0564;

/// <summary>What swims on a lake of fairies, seen from above.</summary>
internal static class LakePictures
{
    /// <summary>
    /// Has to stay above the static pictures, since fields are set from top to bottom and the
    /// drawings read these colours. The last one is half transparent, so the water shows through a
    /// shadow.
    /// </summary>
    private static readonly Color s_leaf = Color.Rgb(0x4FAE5B), s_reed = Color.Rgb(0x4C9A4A), s_deep = Color.Rgb(0x3F93B8, 0.5f);

    /// <summary>A leaf to land on.</summary>
    /// <param name="turn">Where it is split.</param>
    public static Picture Pad(float turn, Color bud) => Picture.Draw($"lily pad {turn} {bud}", 150, 150, p =>
    {
        // The pie covers 328 degrees, which leaves a split of 32. All four layers need the same
        // turn and sweep, or the split would be partly covered.
        p.Fill(Shape.Pie(new(0, -8), 68, turn, 328), s_deep);
        p.Fill(Shape.Pie(default, 68, turn, 328), s_leaf.Darker(0.12f));
        p.Fill(Shape.Pie(new(0, 3), 63, turn, 328), s_leaf.Lighter(0.12f));
        p.Fill(Shape.Pie(new(0, 3), 46, turn, 328), s_leaf.Lighter(0.24f));
        // 328 / 8 = 41, so seven veins divide the leaf evenly, from 41 to 287 degrees after the
        // split, and none falls into it.
        for (var vein = 1; vein < 8; vein++)
        {
            var (sin, cos) = MathF.SinCos(float.DegreesToRadians(turn + (vein * 41)));
            p.Stroke(Shape.Draw(o => o.Move(cos * 10, (sin * 10) + 3).Line(cos * 50, (sin * 50) + 3)), s_leaf, 4);
        }
        p.At(46, -40, p => Bloom(p, bud, 17));
    });

    /// <summary>A large flower on its leaf.</summary>
    public static Picture Lily(Color color) => Picture.Draw($"water lily {color}", 210, 170, p =>
    {
        Leaf(p, new(0, -26), new(200, 96));
        p.At(0, 8, p => Bloom(p, color, 48));
    });

    /// <summary>Reeds that grow out of the water.</summary>
    public static Picture Reeds { get; } = Picture.Draw("reeds in a lake", 170, 260, static p =>
    {
        p.Fill(Shape.Ellipse(Rect.Around(new(0, -112), new(150, 30))), Color.White.WithAlpha(0.35f));
        p.Fill(Shape.Ellipse(Rect.Around(new(0, -112), new(112, 20))), s_deep);
        foreach (var (x, height, lean) in new[] { (-40f, 150f, -22f), (-10, 214, -6), (22, 180, 14), (46, 130, 26) })
        {
            // The stem ends at -112 + height. For the tallest that is 102, and its head, 54 high,
            // reaches 129, just inside the upper edge at 130. A higher reed needs a higher
            // picture.
            p.Stroke(Shape.Draw(o => o.Move(x, -112).Curve(x, -50, x + lean, -112 + height)), s_reed, 8);
            p.Stroke(Shape.Draw(o => o.Move(x + 8, -112).Curve(x + 12, -70, x + 12 + lean, -120 + (height * 0.6f))), s_reed.Lighter(0.18f), 8);
            p.Fill(Shape.Box(Rect.Around(new(x + lean, -112 + height), new(20, 54)), 10), Color.Rgb(0x8A5A33));
        }
    });

    /// <summary>Land for a house and those who meet before it.</summary>
    public static Picture Islet { get; } = Picture.Draw("islet", 420, 220, static p =>
    {
        // Foam, sand and grass get smaller and move up in turn, so the rim is wider in front: 20
        // of sand show at the bottom and none at the top.
        p.Fill(Shape.Ellipse(Rect.Around(new(0, -12), new(410, 190))), Color.White.WithAlpha(0.35f));
        p.Fill(Shape.Ellipse(Rect.Around(new(0, -6), new(384, 176))), Color.Rgb(0xE9C98D));
        p.Fill(Shape.Ellipse(Rect.Around(new(0, 4), new(356, 156))), Color.Rgb(0x8CCF72));
        foreach (var (x, y) in new[] { (-120f, -30f), (-60, -52), (30, -58), (110, -34), (140, 10), (-146, 14) })
            p.Stroke(Shape.Draw(o => o.Move(x - 9, y + 10).Line(x, y).Line(x + 3, y + 14)), Color.Rgb(0x63AE55), 4);
    });

    /// <summary>A leaf seen from the side, under somebody's feet.</summary>
    public static Picture Raft { get; } = Picture.Draw("lily pad to stand on", 200, 90, static p => Leaf(p, default, new(190, 76)));

    /// <summary>A red and white carp, with its nose to the right.</summary>
    public static Picture Carp { get; } = Picture.Draw("carp from above", 190, 90, static p =>
    {
        var (white, red) = (Color.Rgb(0xFFF4EA), Color.Rgb(0xF2734A));
        // Mirrors one fin to both sides. Fins and tail come before the body, which then hides
        // where they begin.
        foreach (var side in new[] { -1, 1 })
            p.Fill(Shape.Soft(new(34, side * 14), new(14, side * 42), new(-6, side * 36), new(10, side * 12)), white.WithAlpha(0.8f));
        p.Fill(Shape.Soft(new(-52, 0), new(-92, 26), new(-78, 0), new(-92, -26)), red.Lighter(0.2f));
        var body = Shape.Soft(new(86, 0), new(54, 22), new(0, 22), new(-64, 4), new(-64, -4), new(0, -22), new(54, -22));
        p.Fill(body, white);
        // Keeps the red patches inside the outline: the one at y = -8 is 30 high and would reach
        // to -23, past the belly.
        p.Within(body, p =>
        {
            foreach (var (x, y, width, height) in new[] { (60f, 4f, 34f, 26f), (4, -8, 52, 30), (-44, 6, 30, 26) })
                p.Fill(Shape.Ellipse(Rect.Around(new(x, y), new(width, height))), red);
        });
        foreach (var side in new[] { -1, 1 })
            p.Fill(Shape.Circle(new(70, side * 11), 4), Stock.Colors.Ink);
    });

    /// <summary>The same lake from its shore.</summary>
    public static Picture Shore { get; } = Picture.Draw("lake from its shore", 2400, 420, static p =>
    {
        var water = Shape.Ellipse(new(-1180, -190, 2360, 360));
        // The sand is the water's own shape, 10 lower and painted first, so it shows only as a
        // strip along the near shore.
        p.Fill(water.Move(0, -10), Color.Rgb(0xE9C98D));
        p.Fill(water, Color.Rgb(0x6CC3E8));
        foreach (var (x, y, width) in new[] { (-760f, 40f, 130f), (-300, 110, 110), (220, 120, 120), (700, 60, 150), (-90, -120, 190), (-900, -60, 100), (880, -50, 120), (420, -130, 130), (-520, -110, 110) })
            p.Fill(Shape.Box(Rect.Around(new(x, y), new(width, 8)), 4), Color.White.WithAlpha(0.5f));
    });

    private static void Leaf(Painter p, Vector2 at, Vector2 size)
    {
        // The shadow lies 6 lower and goes first. The lighter middle has 0.8 of the size and sits
        // 2 higher, which leaves a broader dark rim below.
        p.Fill(Shape.Ellipse(Rect.Around(at - new Vector2(0, 6), size)), s_deep);
        p.Fill(Shape.Ellipse(Rect.Around(at, size)), s_leaf);
        p.Fill(Shape.Ellipse(Rect.Around(at + new Vector2(0, 2), size * 0.8f)), s_leaf.Lighter(0.18f));
    }

    private static void Bloom(Painter p, Color color, float size)
    {
        // Eight long petals at steps of 45 degrees, then six shorter and lighter ones at 60 on
        // top. A long petal goes from 0.1 to 1.1 of the size: 4.8 to 52.8 for a lily of 48.
        foreach (var (petals, length, shade) in new[] { (8, 1f, color.Lighter(0.1f)), (6, 0.7f, color.Lighter(0.35f)) })
            for (var i = 0; i < petals; i++)
                p.At(Craft.Turned(0, 0, i * 360f / petals), p => p.Fill(Shape.Ellipse(new(-size * 0.24f, size * 0.1f, size * 0.48f, size * length)), shade));
        // Comes last, as its radius of 0.26 covers the gap that the petals leave around the
        // middle.
        p.Fill(Shape.Circle(size * 0.26f), Color.Rgb(0xFFD34D));
    }
}
