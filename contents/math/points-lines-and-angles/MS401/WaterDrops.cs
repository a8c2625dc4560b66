/*
 * Draws a raindrop, the dot that it leaves and a ring, each centred on zero and just small enough
 * for its canvas.
 */
namespace Tovana.Contents.Math.MS401;

/// <summary>Raindrops in all colours, and what they leave on the ground.</summary>
internal static class WaterDrops
{
    public static Picture Drop(Color color) => Picture.Draw($"raindrop {color}", 90, 124, p =>
    {
        // From the tip at 58 round the belly at -58 and back; with the white edge it fills 121 of
        // 124.
        var drop = Shape.Draw(static o => o.Move(0, 58).Curve(12, 24, 41, 4, 41, -20).Curve(41, -44, 22, -58, 0, -58).Curve(-22, -58, -41, -44, -41, -20).Curve(-41, 4, -12, 24, 0, 58).Close());
        p.Fill(drop, color);
        p.Stroke(drop, Color.White, 5);
        p.Fill(Shape.Ellipse(new(-26, -30, 14, 28)), Color.White.WithAlpha(0.6f));
    });

    public static Picture Dot(Color color) => Picture.Draw($"dot {color}", 70, 70, p =>
    {
        // The white disc goes first, so that 7 of it stay as a rim.
        p.Fill(Shape.Circle(34), Color.White);
        p.Fill(Shape.Circle(27), color);
    });

    /// <summary>It spreads where a drop has fallen.</summary>
    public static Picture Ring { get; } = Picture.Draw("ring of a drop", 120, 120, static p => p.Stroke(Shape.Circle(54), Color.White.WithAlpha(0.8f), 8));
}
