/*
 * Offers pairs of wings as pictures, each drawn when its property is first read and then kept, so
 * later readers share the same Picture. A property describes only the right wing, from the
 * shoulder outwards with y upwards, and Draw adds its mirror image. Within a wing, what is drawn
 * later lies on top, so the parts at the back come first. Pieces are drawn upright from the origin
 * and then turned, and around -90 degrees they point straight out to the right.
 */
namespace Tovana.Stock;

/// <summary>Wings for whoever has some from the start: <c>new Attachment("tail", new Sprite(FairyWings.Butterfly))</c>. Their middle is between the shoulders.</summary>
public static class FairyWings
{
    private static readonly Color s_edge = Color.Rgb(0x5F5570);

    /// <summary>Orange with dark tips.</summary>
    public static Picture Butterfly => field ??= Draw("butterfly wings", static p =>
    {
        var (upper, lower) = (Shape.Soft(new(6, 0), new(60, 92), new(150, 140), new(204, 112), new(186, 30), new(110, -10)), Shape.Soft(new(6, -4), new(96, -10), new(150, -48), new(128, -120), new(76, -122), new(34, -60)));
        // The lower wing comes first, so that the upper one overlaps it at the shoulder.
        foreach (var (wing, color) in new[] { (lower, Color.Rgb(0xFFC23C)), (upper, Color.Rgb(0xF58A2E)) })
        {
            p.Fill(wing, color);
            // One list of blots serves both wings: clipping drops those that fall outside the wing
            // at hand and cuts the rest along its edge, which makes the dark tips. The blot at
            // (124, -118) shows only on the lower wing, the other two only on the upper.
            p.Within(wing, static p =>
            {
                foreach (var (x, y, size) in new[] { (196f, 112f, 44f), (196, 40, 30), (124, -118, 34) })
                    p.Fill(Shape.Circle(new(x, y), size), s_edge);
                foreach (var (x, y) in new[] { (178f, 120f), (188, 92), (184, 46), (116, -106) })
                    p.Fill(Shape.Circle(new(x, y), 8), Color.White);
            });
            // Comes after the blots, so that the outline stays whole where they meet the edge.
            p.Stroke(wing, s_edge, 6);
        }
    });

    public static Picture Leaf => field ??= Draw("wings of leaves", static p =>
    {
        // From the lowest leaf to the highest, each over the one before: -118 points 28 degrees
        // below level, -48 points 42 above.
        foreach (var (turn, length, color) in new[] { (-118f, 150f, 0x5DA84A), (-82, 186, 0x6FBF55), (-48, 200, 0x86D066) })
            p.At(Craft.Turned(4, 0, turn), p =>
            {
                var leaf = Shape.Draw(o => o.Move(0, 0).Curve(52, length * 0.3f, 44, length * 0.7f, 0, length).Curve(-44, length * 0.7f, -52, length * 0.3f, 0, 0).Close());
                p.Solid(leaf, Color.Rgb((uint)color), 6);
                p.Stroke(Shape.Draw(o => o.Move(0, 12).Line(0, length - 18)), Color.Rgb(0x3F7F38), 5);
                // The side veins rise 16 towards the tip. Their places are shares of the length,
                // so they fit all three leaves.
                foreach (var y in new[] { 0.3f, 0.5f, 0.7f })
                    p.Stroke(Shape.Draw(o => o.Move(-20, (length * y) + 16).Line(0, length * y).Line(20, (length * y) + 16)), Color.Rgb(0x3F7F38), 4);
            });
    });

    /// <summary>White, like those of a swan.</summary>
    public static Picture Feathers => field ??= Draw("feathered wings", static p =>
    {
        // Three rows of six feathers, the longest at the back and shorter, lighter ones over it.
        // Along a row each feather starts 6 further out and 5 higher and turns 16 degrees more, so
        // the first row goes from -128 to -48. The growing length spreads to both ends, as the
        // middle stays at length / 2: the last feather of that row reaches from -12.5 to 190.5.
        foreach (var (first, length, color) in new[] { (-128f, 178f, 0xB9C9E6), (-116, 136, 0xD6E1F3), (-104, 92, 0xF4F8FF) })
            for (var i = 0; i < 6; i++)
                p.At(Craft.Turned(8 + (i * 6), i * 5, first + (i * 16)), p => p.Solid(Craft.Box(0, length / 2, 38, length + (i * 5), 19), Color.Rgb((uint)color), 5));
    });

    /// <summary>Two hard red ones with dots, and clear ones below.</summary>
    public static Picture Ladybird => field ??= Draw("ladybird wings", static p =>
    {
        // The clear wing goes first and lower, so that the hard one, turned to -66, covers its
        // root.
        p.At(Craft.Turned(6, 0, -112), static p => p.Fill(Shape.Ellipse(new(-34, 0, 68, 168)), Color.Rgb(0xBFD9EA, 0.9f)));
        p.At(Craft.Turned(6, 0, -66), static p =>
        {
            var wing = Shape.Draw(static o => o.Move(0, -4).Curve(74, 30, 72, 150, 6, 186).Curve(-62, 160, -62, 40, 0, -4).Close());
            p.Solid(wing, Color.Rgb(0xE23B3B), 8);
            // The dots use the coordinates of the wing before it is turned, so they keep their
            // places on it if the angle changes.
            foreach (var (x, y, size) in new[] { (8f, 54f, 15f), (-24, 96, 16), (28, 108, 17), (2, 152, 13) })
                p.Fill(Shape.Circle(new(x, y), size), s_edge);
        });
    });

    /// <summary>Sharp and blue, like frost on a window.</summary>
    public static Picture Ice => field ??= Draw("wings of ice", static p =>
    {
        foreach (var (turn, length) in new[] { (-124f, 136f), (-96, 170), (-66, 206), (-38, 176) })
            p.At(Craft.Turned(4, 0, turn), p =>
            {
                p.Solid(Shape.Polygon(new(0, 0), new(26, length * 0.55f), new(0, length), new(-26, length * 0.55f)), Color.Rgb(0x9ADCF7), 6);
                // A light face on one half only, 8 short of the outer edge, makes the flat shard
                // look cut. Draw mirrors it too, so both sides match.
                p.Fill(Shape.Polygon(new(0, 10), new(0, length - 14), new(-18, length * 0.55f)), Color.Rgb(0xDDF5FF));
            });
    });

    /// <summary>Two long clear ones on each side.</summary>
    public static Picture Dragonfly => field ??= Draw("dragonfly wings", static p =>
    {
        foreach (var (turn, length) in new[] { (-104f, 176f), (-62, 204) })
            p.At(Craft.Turned(4, 0, turn), p =>
            {
                var wing = Shape.Ellipse(new(-32, 0, 64, length));
                p.Fill(wing, Color.Rgb(0xC9B8F2));
                // The lighter middle leaves a border of 13 at the sides, 16 at the root and 18 at
                // the tip, whatever the length.
                p.Fill(Shape.Ellipse(new(-19, 16, 38, length - 34)), Color.Rgb(0xEDE6FF));
                p.Stroke(Shape.Draw(o => o.Move(0, 4).Line(0, length - 20)), Color.Rgb(0x9C86D6), 4);
            });
    });

    /// <summary>Both sides of what is drawn for the right one.</summary>
    private static Picture Draw(string name, Action<Painter> wing) => Picture.Draw(name, 440, 330, p =>
    {
        // A scale of -1 flips x for the left wing. From the middle the picture reaches 220 to each
        // side and 165 up and down, which is the room a new wing has.
        foreach (var side in new[] { -1, 1 })
            p.At(Matrix3x2.CreateScale(side, 1), wing);
    });
}
