/*
 * Defines two planets as static pictures and a fixed spot in the sky for a red dot. Each planet is
 * a plain disc, then details clipped to it, then a shadow over everything, so the order of the
 * fills matters. Coordinates count from the middle of the picture.
 */
namespace Tovana.Contents.Exp;

/// <summary>What one sees from a spaceship.</summary>
internal static class FromSpace
{
    /// <summary>
    /// The disc has a radius of 96 in a box that reaches 100 from its middle, so 4 units stay free
    /// around it.
    /// </summary>
    private const float Ball = 192, Box = 200;

    /// <summary>Where the red dot is seen at night over the hill: no cloud is there, from whichever side one looks.</summary>
    public static readonly Vector2 MarsOverTheHill = new(560, 360);

    /// <summary>Ice lies at both its ends.</summary>
    public static Picture Mars { get; } = Picture.Draw("Mars", Box, Box, static p =>
    {
        var (ball, sand) = (Shape.Circle(Ball / 2), Color.Rgb(0xD9653F));
        p.Fill(ball, sand);
        p.Within(ball, p =>
        {
            foreach (var (x, y, width, height) in new[] { (-40f, 34f, 90f, 26f), (46, 4, 100, 34), (-34, -38, 80, 22) })
                p.Fill(Shape.Ellipse(Rect.Around(new(x, y), new(width, height))), sand.Darker(0.14f));
            foreach (var (x, y, radius) in new[] { (-56f, 2f, 9f), (20, 46, 7), (12, -34, 10), (60, -40, 6) })
                p.Fill(Shape.Circle(new(x, y), radius), sand.Lighter(0.2f));
            // One outline is mirrored for both ends. Its outer point at 120 lies beyond the radius
            // of 96, so the clip gives the ice the planet's round edge.
            foreach (var side in new[] { -1, 1 })
                p.Fill(Shape.Soft(new(-44, side * 84), new(-18, side * 74), new(4, side * 80), new(28, side * 73), new(46, side * 86), new(0, side * 120)), Color.Rgb(0xFAFCFF));
            // Cutting away the disc moved left and up leaves a thin crescent at the lower right.
            // Drawn last, it darkens spots and ice too.
            p.Fill(ball.Cut(ball.Move(-12, 10)), Colors.Ink.WithAlpha(0.16f));
        });
    });

    public static Picture Earth { get; } = Picture.Draw("blue planet", Box, Box, static p =>
    {
        var (ball, land) = (Shape.Circle(Ball / 2), Color.Rgb(0x74C35A));
        p.Fill(ball, Color.Rgb(0x3F9BE0));
        p.Within(ball, p =>
        {
            p.Fill(Shape.Soft(new(-86, 62), new(-30, 70), new(-8, 34), new(-44, 8), new(-40, -30), new(-76, -14), new(-100, 20)), land);
            p.Fill(Shape.Soft(new(14, 50), new(70, 60), new(100, 10), new(66, -56), new(30, -46), new(40, 2)), land);
            // Clouds come after the land to cover it, and let a little of it through.
            foreach (var (x, y, width) in new[] { (-24f, 52f, 76f), (34, -6, 84), (-40, -56, 70) })
                p.Fill(Craft.Box(x, y, width, 11, 5), Color.White.WithAlpha(0.85f));
            p.Fill(ball.Cut(ball.Move(-12, 10)), Colors.Ink.WithAlpha(0.16f));
        });
    });
}
