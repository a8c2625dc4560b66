/*
 * Draws the towel and the water sprayer that the child chooses between, once each, and shares them
 * with the films and the spraying game. Since the drops fly to the left, ToTheRight makes a
 * mirrored copy under a name of its own.
 */
namespace Tovana.Contents.Exp.E1561;

/// <summary>What the child chooses from. The bottle sprays to the left.</summary>
internal static class E1561Pictures
{
    /// <summary>
    /// Has to stay above Sprayer: static fields are set from top to bottom, and the drawing of the
    /// bottle reads this colour.
    /// </summary>
    private static readonly Color s_water = Color.Rgb(0x4FB6F0);

    public static Picture Towel { get; } = Things.Towel(Colors.Pink, ShapePattern.Stripes);

    /// <summary>A bottle full of water that sprays it.</summary>
    public static Picture Sprayer { get; } = Picture.Draw("water sprayer", 280, 290, static p =>
    {
        var bottle = Shape.Rounded(26, new(-30, -138), new(104, -138), new(104, -16), new(66, 40), new(10, 40), new(-30, -16));
        p.Fill(bottle, Color.Rgb(0xDDF3FF));
        p.Within(bottle, static p =>
        {
            // The water spans x -40 to 114, wider than the bottle's -30 to 104, so it relies on
            // Within to keep it inside the outline.
            p.Fill(Shape.Draw(static o => o.Move(-40, -2).Curve(0, 14, 38, -2).Curve(76, -18, 114, -2).Line(114, -150).Line(-40, -150).Close()), s_water);
            p.Fill(Craft.Box(-8, -66, 14, 96, 7), Color.White.WithAlpha(0.45f));
        });
        p.Stroke(bottle, s_water.Darker(0.16f), 7);
        p.Fill(Craft.Box(38, 52, 50, 34, 6), Color.Rgb(0x9AA3B5));
        p.Stroke(Shape.Draw(static o => o.Move(-2, 66).Curve(-8, 40, -22, 26)), Colors.Green.Darker(0.12f), 15);
        p.Solid(Shape.Rounded(10, new(-42, 72), new(84, 62), new(84, 112), new(-42, 104)), Colors.Green, 9);
        foreach (var (x, y, size) in new[] { (-70f, 92f, 12f), (-100, 114, 14), (-102, 74, 13), (-126, 94, 11) })
            p.Fill(Shape.Draw(o => o.Move(x - (size * 1.3f), y).Curve(x, y + size, x + size, y + (size * 0.5f)).Curve(x + size, y - (size * 0.9f), x - (size * 1.3f), y).Close()), s_water);
    });

    /// <summary>The same for somebody who stands on the left.</summary>
    public static Picture ToTheRight(this Picture picture) => Picture.Draw($"{picture.Name} to the right", picture.Size.X, picture.Size.Y, p => p.At(Matrix3x2.CreateScale(-1, 1), picture.Draw));
}
