/*
 * Draws coats, scarves, hats and bags from a size and a colour, both as they hang on a rail and as
 * somebody wears or holds them. Hanging things go through Hanging, which moves the origin to the
 * middle of the canvas's upper edge, so their drawings run down into negative y. Hats and bags
 * have one painter each, with its origin at the bottom of the thing, and the hanging and the worn
 * picture only place it differently. That keeps the shape on the girl the same as the one on the
 * rail.
 */
namespace Tovana.Contents.Math.MM516;

/// <summary>What hangs on the rail, each in any size. All are held by the middle of their upper edge.</summary>
internal static class Clothes
{
    /// <summary>
    /// One canvas serves all hanging things, so the largest must fit: a coat of 340 has its hem at
    /// 70 + 340 = 410 below the edge.
    /// </summary>
    private const float Width = 230, Height = 440, Neck = 70;

    public static Picture Coat(float length, Color color) => Hanging("coat", length, color, p =>
    {
        p.Draw(Things.Hanger(), Rect.Around(new(0, -48), new(200, 120)));
        // Only the hem moves with the length. The sleeves end 156 below the neck, so a shorter
        // coat than that would end above its own cuffs.
        p.Solid(Shape.Rounded(16, new(-28, -Neck), new(-92, -Neck - 34), new(-108, -Neck - 150), new(-76, -Neck - 156), new(-70, -Neck - 70), new(-88, -Neck - length), new(88, -Neck - length),
            new(70, -Neck - 70), new(76, -Neck - 156), new(108, -Neck - 150), new(92, -Neck - 34), new(28, -Neck)), color, 10);
        p.Fill(Craft.Box(0, -Neck - (length / 2), 6, length - 24, 3), color.Darker(0.2f));
        // Longer coats get more buttons, not wider gaps: a length of 190 gives three, 340 gives
        // six. The last stays more than 20 above the hem.
        for (var y = 36; y < length - 20; y += 48)
            p.Fill(Shape.Circle(new(16, -Neck - y), 7), Colors.Cream);
    });

    /// <summary>The front of a coat that somebody wears.</summary>
    public static Picture Buttons(Color color) => Picture.Draw($"buttons {color}", 40, 150, p =>
    {
        p.Fill(Craft.Box(-8, 0, 5, 150, 2), color.Darker(0.25f));
        // Three buttons, at -52, -17 and 18; the next would be at 53, just past the limit.
        for (var y = -52; y <= 52; y += 35)
            p.Fill(Shape.Circle(new(6, y), 7), Colors.Cream);
    });

    /// <summary>It hangs over a hook, with both ends down.</summary>
    public static Picture Scarf(float thickness, Color color) => Hanging("scarf", thickness, color, p =>
    {
        const float top = -34, shortEnd = -300, longEnd = -330;
        Hook(p, 26);
        // The longer, darker end is painted first, so it seems to hang behind. Each end lies 0.54
        // of the thickness from the middle, which makes both together 2.08 wide, just as wide as
        // the fold that is painted over their tops.
        End(p, thickness * 0.54f, longEnd, thickness, color.Darker(0.14f));
        End(p, -thickness * 0.54f, shortEnd, thickness, color);
        p.Solid(Craft.Box(0, top - (thickness * 0.4f), thickness * 2.08f, thickness * 0.8f, thickness * 0.4f), color, 6);

        static void End(Painter p, float x, float end, float width, Color color)
        {
            // The fringe comes before the cloth, which hides its upper part and leaves 18 to be
            // seen.
            for (var i = -2; i <= 2; i++)
                p.Fill(Craft.Box(x + (i * width * 0.2f), end - 6, width * 0.1f, 34, 3), color.Darker(0.2f));
            // The cloth begins at -49. The fold over it reaches down to -50 at a thickness of 20,
            // so a thinner scarf would show a gap.
            p.Fill(Craft.Box(x, (end + top) / 2 - 10, width, top - end - 10, 5), color);
            foreach (var up in new[] { 26, 52 })
                p.Fill(Craft.Box(x, end + up, width, 12), Colors.Cream);
        }
    });

    /// <summary>The thickest scarf around a neck, whose middle is that of the picture.</summary>
    public static Picture Wound(Color color) => Picture.Draw($"wound scarf {color}", 220, 240, p =>
    {
        p.Fill(Craft.Box(-44, -46, 56, 130, 10), color.Darker(0.14f));
        foreach (var y in new[] { -70, -92 })
            p.Fill(Craft.Box(-44, y, 56, 10), Colors.Cream);
        // The loop is painted after the loose end, whose top it covers.
        p.Solid(Craft.Box(0, 22, 186, 62, 30), color, 10);
        p.Stroke(Shape.Draw(static o => o.Move(-72, 24).Curve(0, 2, 72, 24)), color.Darker(0.16f), 6);
    });

    public static Picture Hat(float height, Color color) => Hanging("hat", height, color, p =>
    {
        Hook(p, 30);
        // The painter's origin is the brim, so going down by the height as well keeps the top of
        // each hat at -40, close under the hook.
        p.At(0, -40 - height, p => Hat(p, height, color));
    });

    /// <summary>The same hat, to be worn.</summary>
    public static Picture Worn(float height, Color color) => Picture.Draw($"worn hat {height} {color}", 220, height + 40, p => p.At(0, -(height / 2) - 4, p => Hat(p, height, color)));

    public static Picture Bag(float size, Color color) => Hanging("bag", size, color, p =>
    {
        Hook(p, 30);
        p.At(0, -36 - (size * 1.1f), p => Bag(p, size, color));
    });

    /// <summary>The same bag, to be held.</summary>
    public static Picture Held(float size, Color color) => Picture.Draw($"held bag {size} {color}", size * 1.2f, size * 1.2f, p => p.At(0, -size * 0.55f, p => Bag(p, size, color)));

    /// <summary>
    /// Only the crown grows with the height; band and brim stay the same. The band reaches up to
    /// 42, so a hat has to be taller than that.
    /// </summary>
    private static void Hat(Painter p, float height, Color color)
    {
        p.Solid(Shape.Rounded(20, new(-62, 8), new(-48, height), new(48, height), new(62, 8)), color, 8);
        p.Fill(Shape.Rounded(4, new(-62, 14), new(-60, 42), new(60, 42), new(62, 14)), Colors.Cream);
        p.Solid(Craft.Box(0, 6, 196, 24, 12), color.Darker(0.12f), 6);
    }

    private static void Bag(Painter p, float size, Color color)
    {
        // The handle comes first, as its ends at 0.6 of the size are hidden by the body, which
        // reaches up to 0.68.
        p.Stroke(Shape.Draw(o => o.Move(-size * 0.28f, size * 0.6f).Curve(-size * 0.24f, size * 1.14f, size * 0.24f, size * 1.14f, size * 0.28f, size * 0.6f)), color.Darker(0.3f), size * 0.08f);
        p.Solid(Shape.Rounded(size * 0.12f, new(-size * 0.5f, 0), new(-size * 0.4f, size * 0.68f), new(size * 0.4f, size * 0.68f), new(size * 0.5f, 0)), color, size * 0.07f);
        p.Fill(Shape.Circle(new(0, size * 0.42f), size * 0.08f), Colors.Yellow);
    }

    /// <summary>
    /// It goes 15 deeper than the length, so that what is painted over it afterwards hides its end.
    /// </summary>
    private static void Hook(Painter p, float length) => p.Fill(Craft.Box(0, -length / 2, 9, length + 30, 4), Colors.Steel);

    private static Picture Hanging(string name, float size, Color color, Action<Painter> draw) =>
        Picture.Draw($"{name} {size} {color}", Width, Height, p => p.At(0, Height / 2, draw));
}
