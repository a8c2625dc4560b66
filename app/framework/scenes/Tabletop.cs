using Tovana.Stock;

namespace Tovana.Common.Script.BaseFramework.Lecture.Scenes;

/// <summary>The top of a table or a counter before the child, with its far edge at <see cref="Edge"/> unless another one is given.</summary>
public static class Tabletop
{
    public const float Edge = -80;

    private const float Depth = 480, BelowTheScreen = 560;

    /// <param name="edge">How high its far edge is.</param>
    /// <param name="color">Wood has boards; all else is a cloth.</param>
    /// <param name="cloth">The pattern of the cloth.</param>
    public static void AddTabletop(this Node parent, Color color, int order, float edge = Edge, ShapePattern cloth = ShapePattern.Plain)
    {
        var depth = MathF.Max(Depth, edge + BelowTheScreen);
        parent.Picture(Draw(color, depth, cloth), new(0, edge - (depth / 2)), order: order);
    }

    private static Picture Draw(Color color, float depth, ShapePattern cloth) => Picture.Draw($"tabletop {color} {depth} {cloth}", Backdrop.Width, depth, p =>
    {
        p.Fill(Craft.Box(0, 0, Backdrop.Width, depth), color, cloth, size: 2.4f);
        p.Fill(Craft.Box(0, (depth / 2) - 14, Backdrop.Width, 28), color.Lighter(0.35f));
        p.Fill(Craft.Box(0, (depth / 2) - 34, Backdrop.Width, 12), color.Darker(0.12f));
        // Only wood has boards. On a cloth nothing lies between lines.
        if (cloth != ShapePattern.Plain || color != Colors.Wood)
            return;
        for (var (i, y) = (0, (depth / 2) - 130); y > -depth / 2; (i, y) = (i + 1, y - 96))
            p.Fill(Craft.Box((i % 2 * 260) - 130, y, Backdrop.Width, 5), color.Darker(0.07f));
    });
}
