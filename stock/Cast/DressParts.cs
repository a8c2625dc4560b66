/*
 * Paints what surrounds the hips as one attachment, chosen by the look's Dress and sized by its
 * belly width and hip height. Skirt, gown, coat and sheet share Hem for their outline; the tutu
 * and snowball are built from ellipses and circles.
 */
namespace Tovana.Stock;

/// <summary>Draws skirts, and what some have in place of legs. The origin is the hip.</summary>
internal static class DressParts
{
    private const int Folds = 5;

    /// <param name="isBack">From behind, where a coat has no buckle.</param>
    public static Attachment Draw(Look look, bool isBack = false)
    {
        // Seen from the hip at zero, the ground lies at -ground, so longer legs lengthen the
        // skirts.
        var (waist, ground, color) = (look.Build.BellyWidth, look.Build.HipHeight, look.DressColor);
        return BodyParts.Part(isBack ? "back" : "dress", (waist * 2) + 200, 400, new(0.5f, 0.5f), p =>
        {
            // None and SpaceSuit have no case and give an empty picture.
            switch (look.Dress)
            {
                case Dress.Skirt:
                    Hem(p, waist, waist + 22, -ground * 0.5f, 9, color);
                    break;
                case Dress.Gown:
                    Hem(p, waist, waist + 34, 6 - ground, 9, color);
                    p.Fill(Craft.Box(0, 20 - ground, (waist + 26) * 2, 9, 4), color.Lighter(0.35f));
                    break;
                case Dress.Coat:
                    Hem(p, waist, waist + 14, -ground * 0.34f, 3, color);
                    // Covers the folds of the hem, which hang only 3 below its edge.
                    p.Fill(Craft.Box(0, -ground * 0.34f, (waist + 20) * 2, 24, 12), Color.White);
                    p.Fill(Craft.Box(0, 24, (waist + 3) * 2, 22, 6), Color.Rgb(0x4A4260));
                    if (isBack)
                        break;
                    p.Fill(Craft.Box(0, 24, 36, 32, 7), Color.Rgb(0xFFC93C));
                    p.Fill(Craft.Box(0, 24, 18, 14, 3), Color.Rgb(0x4A4260));
                    break;
                case Dress.Sheet:
                    Hem(p, waist, waist + 16, 20 - ground, 20, color);
                    break;
                case Dress.Tutu:
                    // The widest, lightest layer comes first and the narrower ones cover it. The
                    // outermost ellipse is centered 20 short of waist + room, so its edge lands
                    // there: 74 + 46 = 120.
                    foreach (var (room, drop, shade) in new[] { (46f, -16f, 0.45f), (30, -6, 0.25f), (12, 4, 0) })
                        for (var i = -4; i <= 4; i++)
                            p.Fill(Shape.Ellipse(Rect.Around(new(i * (waist + room - 20) / 4, drop - (MathF.Abs(i) * 1.5f)), new(40, 38))), color.Lighter(shade));
                    break;
                case Dress.Snowball:
                    // The center sits one radius above the ground, so the ball rests on it at any
                    // size.
                    var size = waist * 1.22f;
                    p.Fill(Shape.Circle(new(0, size - ground), size), color);
                    // A larger, shifted circle clipped to the ball leaves a darker crescent at the
                    // lower left.
                    p.Within(Shape.Circle(new(0, size - ground), size), p => p.Fill(Shape.Circle(new(size * 0.24f, size - ground + (size * 0.3f)), size * 1.06f), color.Lighter(0.7f)));
                    break;
            }
        });
    }

    /// <summary>Falls from the waist to a lower edge in soft folds.</summary>
    private static void Hem(Painter p, float waist, float width, float bottom, float depth, Color color) => p.Fill(Shape.Draw(o =>
    {
        o.Move(-waist * 0.96f, 34).Curve(-waist - 6, 0, -width, bottom);
        var fold = width * 2 / Folds;
        // A curve reaches only half way to its control point, so twice the depth makes each fold
        // hang by depth. The sheet's edge at 20 - ground thus dips to -ground.
        for (var i = 0; i < Folds; i++)
            o.Curve(-width + ((i + 0.5f) * fold), bottom - (depth * 2), -width + ((i + 1) * fold), bottom);
        o.Curve(waist + 6, 0, waist * 0.96f, 34).Curve(0, 20, -waist * 0.96f, 34).Close();
    }), color);
}
