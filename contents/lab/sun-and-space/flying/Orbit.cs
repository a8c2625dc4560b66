/*
 * Sets the scene in orbit: AddTo puts the open-space backdrop on a stage, then the shared Earth
 * picture, where a circle far larger than the picture shows just its top as a curved horizon.
 */
namespace Tovana.Contents.Exp;

/// <summary>Space as one sees it from near the earth, which lies below like a large blue ball.</summary>
internal static class Orbit
{
    public const float EarthHeight = 300;

    private const float Width = 2400, Radius = 2600;

    /// <summary>Where its middle lies on the screen.</summary>
    public static readonly Vector2 EarthAt = new(0, -420);

    private static readonly Shape[] s_lands =
    [
        Shape.Soft(new(-1180, -60), new(-960, -10), new(-760, 20), new(-700, -50), new(-820, -130), new(-1100, -170)),
        Shape.Soft(new(-220, 40), new(40, 62), new(260, 50), new(300, 0), new(160, -60), new(120, -150), new(-60, -150), new(-90, -50)),
        Shape.Soft(new(640, -30), new(820, 10), new(1020, -50), new(1100, -150), new(760, -150)),
    ];

    public static void AddTo(Node stage)
    {
        Backdrops.OpenSpace.AddTo(stage);
        stage.Picture(Earth, EarthAt, order: 1);
    }

    public static Picture Earth { get; } = Picture.Draw("earth from orbit", Width, EarthHeight, static p =>
    {
        // Leaves 60 above the ball for its glow: the middle is at 150 - 60 - 2600 = -2510, so the
        // ball ends at 90 and the widest glow at 136, below the edge at 150.
        var middle = new Vector2(0, (EarthHeight / 2) - 60 - Radius);
        // Overlapping circles add up, so the glow grows stronger towards the ball, which then
        // covers their insides.
        foreach (var (more, strength) in new[] { (46f, 0.12f), (28, 0.2f), (12, 0.35f) })
            p.Fill(Shape.Circle(middle, Radius + more), Color.Rgb(0x8FD8FF, strength));
        var ball = Shape.Circle(middle, Radius);
        p.Fill(ball, Color.Rgb(0x3E8FE0));
        // Land must be cut to the ball: at x = -1180 it reaches y = -60, but the ball ends near
        // -193.
        p.Within(ball, static p =>
        {
            foreach (var land in s_lands)
                p.Fill(land, Color.Rgb(0x63C07A));
            foreach (var (x, y, width) in new[] { (-900f, 10f, 420f), (-260, 46, 300), (330, -20, 460), (880, -34, 360), (-560, -70, 380), (40, -90, 300) })
                p.Fill(Craft.Box(x, y, width, 26, 13), Color.White.WithAlpha(0.75f));
        });
    });
}
