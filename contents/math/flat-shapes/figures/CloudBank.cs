/*
 * Draws two rows of overlapping circles as a floor of cloud, and Add sets it at the foot of the
 * backdrop, 20 below its lower edge.
 */
namespace Tovana.Contents.Math.FlatShapes;

/// <summary>Clouds as firm as a platform, high up in the sky.</summary>
internal static class CloudBank
{
    /// <summary>Where feet are.</summary>
    public const float Ground = -470;

    private const float Height = 330, Puff = 150;

    public static Node Add(Node stage) => stage.Picture(s_picture, new(0, -Backdrop.Height / 2 + (Height / 2) - 20), Height, order: 20).Node;

    private static readonly Picture s_picture = Picture.Draw("cloud bank", Backdrop.Width, Height, static p =>
    {
        // The white row comes second and 26 lower, so the blue one shows only above it. Puffs of
        // radius 150 stand 135 apart and leave no gaps.
        foreach (var (color, drop) in new[] { (Color.Rgb(0xD5E8F8), 0), (Color.White, 26) })
            for (var i = -9; i <= 9; i++)
                p.Fill(Shape.Circle(new(i * 135, -60 - drop + (i % 2 == 0 ? 18 : -8)), Puff), color);
    });
}
