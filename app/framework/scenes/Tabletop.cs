using Tovana.Stock;

namespace Tovana.Common.Script.BaseFramework.Lecture.Scenes;

/// <summary>The top of a table or a counter before the child, with its far edge at <see cref="Edge"/> unless another one is given.</summary>
public static class Tabletop
{
    public const float Edge = -80;

    private const float Depth = 480;

    public static void AddTabletop(this Node parent, Color color, int order, float edge = Edge) => parent.Picture(Draw(color), new(0, edge - (Depth / 2)), Depth, order);

    private static Picture Draw(Color color) => Picture.Draw($"tabletop {color}", Backdrop.Width, Depth, p =>
    {
        p.Fill(Craft.Box(0, 0, Backdrop.Width, Depth), color);
        p.Fill(Craft.Box(0, 226, Backdrop.Width, 28), color.Lighter(0.35f));
        p.Fill(Craft.Box(0, 206, Backdrop.Width, 12), color.Darker(0.12f));
        for (var i = 0; i < 4; i++)
            p.Fill(Craft.Box((i % 2 * 260) - 130, 110 - (i * 96), Backdrop.Width, 5), color.Darker(0.07f));
    });
}
