/*
 * Makes figures out of simple shapes: each method gives ShapeFriend a name, a body colour, one of
 * the outlines below and a Marks function that paints the details. Coordinates run from the middle
 * of the body with y upwards. Details repeat numbers of their outline, so the two have to be
 * changed together.
 */
namespace Tovana.Contents.Math.MN404;

/// <summary>Sweets with a face, arms and legs, who like to travel.</summary>
internal static class Sweets
{
    /// <summary>A round candy in striped paper, twisted together above its head.</summary>
    public static SkeletonData Candy(Color paper) => new ShapeFriend($"candy {paper}", paper, s_wrapped)
    {
        Marks = static p =>
        {
            // The stripes start and end near the rim and bulge towards the sides. The curve does
            // not reach its control points at 96: halfway it is at (24 + 3 * 96 + 3 * 96 + 24) / 8
            // = 78.
            foreach (var x in new[] { -96, 96 })
                p.Stroke(Shape.Draw(o => o.Move(x / 4f, 116).Curve(x, 70, x, -70, x / 4f, -116)), Color.White.WithAlpha(0.75f), 26);
            // These folds fan out with the twist, from about 9 to 45 on either side, while the
            // middle one stays upright.
            foreach (var x in new[] { -28, 0, 28 })
                p.Stroke(Shape.Draw(o => o.Move(x / 3f, 124).Line(x * 1.6f, 190)), Color.White.WithAlpha(0.6f), 8);
        },
    }.Make();

    /// <summary>An ice lolly that has been dipped into a second flavour.</summary>
    public static SkeletonData IceLolly(Color flavour, Color dip) => new ShapeFriend($"ice lolly {flavour}", flavour, s_lolly)
    {
        Marks = p =>
        {
            // Goes 6 past the sides and 20 past the top of the lolly, so no rim of the first
            // flavour is left; only the wavy lower edge shows.
            p.Fill(Shape.Draw(static o => o.Move(-100, 170).Line(100, 170).Line(100, 66).Curve(70, 96, 40, 36, 0, 66).Curve(-40, 96, -70, 36, -100, 66).Close()), dip);
            foreach (var x in new[] { -58, 58 })
                p.Stroke(Shape.Draw(o => o.Move(x, -104).Line(x, -40)), Color.White.WithAlpha(0.4f), 14);
        },
    }.Make();

    /// <summary>A pudding with sauce, and a cherry or a berry on it.</summary>
    public static SkeletonData Pudding(Color sauce, Color berry) => new ShapeFriend($"pudding {sauce}", Color.Rgb(0xFFE2A0), s_pudding)
    {
        Marks = p =>
        {
            // Sauce first, then the berry that lies on it, and its gleam last.
            p.Fill(s_sauce, sauce);
            p.Fill(Shape.Circle(new(0, 122), 34), berry);
            p.Fill(Shape.Circle(new(-11, 134), 9), Color.White.WithAlpha(0.7f));
        },
    }.Make();

    /// <summary>A bear of jelly.</summary>
    public static SkeletonData JellyBear(Color color) => new ShapeFriend($"jelly bear {color}", color, s_bear)
    {
        Marks = static p =>
        {
            // Same middles as the ears in s_bear, with radius 20 inside their 36.
            foreach (var side in new[] { -1, 1 })
                p.Fill(Shape.Circle(new(side * 84, 122), 20), Color.White.WithAlpha(0.35f));
            p.Fill(Shape.Ellipse(Rect.Around(new(0, -84), new(120, 92))), Color.White.WithAlpha(0.3f));
        },
    }.Make();

    /// <summary>
    /// The twist begins at height 96, inside the circle of radius 118, so both join without a gap.
    /// </summary>
    private static readonly Shape s_wrapped = Shape.Circle(118).Add(Shape.Rounded(10, new(-20, 96), new(-66, 186), new(-22, 172), new(0, 196), new(22, 172), new(66, 186), new(20, 96)));

    private static readonly Shape s_pudding = Shape.Rounded(26, new(-108, -112), new(108, -112), new(99, 108), new(-99, 108)).Add(Shape.Circle(new(0, 122), 34));

    /// <summary>It runs down the sides in drops.</summary>
    private static readonly Shape s_sauce = Shape.Draw(static o => o.Move(-110, 130).Line(110, 130).Line(110, 56).Curve(92, 30, 78, 52, 62, 74).Curve(40, 84, 30, 72, 16, 72).Curve(0, 72, -12, 86, -36, 76).Curve(-52, 66, -62, 34, -82, 50).Curve(-92, 60, -98, 60, -110, 60).Close());

    /// <summary>
    /// Head and belly overlap between -36 and 8, which makes a neck without a seam.
    /// </summary>
    private static readonly Shape s_bear = Shape.Ellipse(Rect.Around(new(0, 52), new(212, 176)))
        .Add(Shape.Ellipse(Rect.Around(new(0, -72), new(176, 160))))
        .Add(Shape.Circle(new(-84, 122), 36))
        .Add(Shape.Circle(new(84, 122), 36));

    /// <summary>
    /// A radius of 84 on a width of 188 makes the ends almost round.
    /// </summary>
    private static readonly Shape s_lolly = Shape.Box(Rect.FromEdges(-94, -130, 94, 150), 84);
}
