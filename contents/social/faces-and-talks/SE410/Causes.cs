/*
 * Makes two pictures out of ready ones by clipping: a car split along a jagged crack, and a cake
 * with a bite cut out of its corner.
 */
namespace Tovana.Contents.Social.SE410;

/// <summary>What lies in the boxes and is in no picture book.</summary>
internal static class Causes
{
    private const float Size = 240;

    /// <summary>A toy car in two halves.</summary>
    public static Picture BrokenCar { get; } = Picture.Draw("broken car", 280, 190, static p =>
    {
        // Both halves share this edge, listed from top to bottom; each polygon closes it around
        // its own outer corners, so the halves match.
        Vector2[] crack = [new(0, 120), new(-22, 70), new(20, 36), new(-20, 0), new(22, -36), new(-10, -120)];
        Half(p, Shape.Polygon([new(-120, 120), .. crack, new(-120, -120)]), new(-27, 6), 0.18f);
        Half(p, Shape.Polygon([new(120, 120), .. crack, new(120, -120)]), new(27, 6), -0.18f);
    });

    /// <summary>A birthday cake from which somebody has taken a large bite.</summary>
    public static Picture BittenCake { get; } = Picture.Draw("bitten cake", Size, Size, static p =>
    {
        var bite = Shape.Polygon(new(14, 120), new(26, 60), new(50, 14), new(92, -20), new(120, -20), new(120, 120));
        // The circles widen the cut along its edge, which gives it round tooth marks.
        foreach (var tooth in new Vector2[] { new(26, 66), new(44, 22), new(84, -6) })
            bite = bite.Add(Shape.Circle(tooth, 27));
        p.Within(Craft.Box(0, 0, Size, Size, 0).Cut(bite), static p => p.Draw(Pictures.Get("unlit birthday cake"), Rect.Around(Vector2.Zero, new(Size))));
    });

    /// <summary>
    /// Shrinks and turns the half about the middle first, then moves it aside; in another order the
    /// shift would be scaled and turned too.
    /// </summary>
    private static void Half(Painter p, Shape half, Vector2 at, float turn) =>
        p.At(Matrix3x2.CreateScale(0.92f) * Matrix3x2.CreateRotation(turn) * Matrix3x2.CreateTranslation(at), p => p.Within(half, static p => p.Draw(Pictures.Get("automobile"), Rect.Around(Vector2.Zero, new(Size)))));
}
