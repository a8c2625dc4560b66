/*
 * Draws a polygon as a picture of some stuff, by painting the same outline several times at
 * shrinking shares of its size. Piece measures the polygon, makes the picture around it and hands
 * Draw a function that answers the outline for a share. The materials below differ in the layers
 * they paint, and the suitcase also in its margin.
 */
namespace Tovana.Contents.Math.Polygons;

/// <summary>What shapes are made of that are carried.</summary>
/// <param name="Draw">Draws one; asked for a share of its size, the function answers its outline.</param>
/// <param name="Margin">How far it reaches beyond its outline.</param>
internal sealed record Material(Action<Painter, Func<float, Shape>, Color> Draw, float Margin = 4)
{
    private static readonly Color s_chocolate = Color.Rgb(0x7B4A2E), s_dough = Color.Rgb(0xE0A458);

    public static Material Gem { get; } = new(static (p, outline, color) =>
    {
        p.Solid(outline(1), color, 9);
        p.Fill(outline(0.78f), color.Lighter(0.22f));
        p.Fill(outline(0.5f), color.Lighter(0.48f));
    });

    public static Material Chocolate { get; } = new(static (p, outline, color) =>
    {
        p.Solid(outline(1), s_chocolate, 12);
        p.Fill(outline(0.82f), color.Lighter(0.1f));
        p.Within(outline(0.76f), static p =>
        {
            // Seventeen stripes, 36 apart from -288 to 288 before the turn; Within cuts them at
            // 0.76, a little inside the icing at 0.82. They don't grow with the piece, so a much
            // larger one needs more of them.
            for (var i = -8; i <= 8; i++)
                p.At(Craft.Turned(i * 36, 0, 30), static p => p.Fill(Craft.Box(0, 0, 9, 700, 4), Color.White.WithAlpha(0.6f)));
        });
    });

    /// <summary>Painted wood.</summary>
    public static Material Block { get; } = new(static (p, outline, color) =>
    {
        p.Solid(outline(1), color, 12);
        p.Stroke(outline(0.8f), color.Lighter(0.45f), 7);
    });

    /// <summary>A biscuit with icing and sprinkles.</summary>
    public static Material Biscuit { get; } = new(static (p, outline, color) =>
    {
        p.Solid(outline(1), s_dough, 10);
        p.Fill(outline(0.78f), color.Lighter(0.35f));
        foreach (var (x, y, turn) in new[] { (-26, 12, 20), (8, 26, 80), (28, -6, 140), (-8, -22, 50), (0, 2, 110) })
            p.At(Craft.Turned(x, y, turn), p => p.Fill(Craft.Box(0, 0, 16, 7, 3), color.Darker(0.2f)));
    });

    /// <summary>A suitcase, with its handle on top.</summary>
    public static Material Suitcase { get; } = new(static (p, outline, color) =>
    {
        var top = outline(1).Bounds.Top;
        // The handle comes first, so that the body covers its ends, 12 below the top. Its bow
        // rises above the outline, hence the margin of 34.
        p.Stroke(Shape.Draw(o => o.Move(-24, top - 12).Curve(-24, top + 26, 24, top + 26, 24, top - 12)), color.Darker(0.45f), 11);
        p.Solid(outline(1), color.Darker(0.12f), 12);
        p.Fill(outline(0.84f), color.Lighter(0.12f));
        p.Within(outline(1), p =>
        {
            foreach (var side in new[] { -1, 1 })
            {
                p.Fill(Craft.Box(side * 30, 0, 13, 400), color.Darker(0.35f));
                p.Fill(Craft.Box(side * 30, -6, 21, 17, 4), Color.Rgb(0xFFD75E));
            }
        });
    }, 34);

    /// <summary>A loose shape, held by its middle.</summary>
    public Picture Piece(Polygon shape, float side, Color color)
    {
        var area = shape.Outline(side).Bounds;
        // The longer reach counts for both directions, so that the polygon's own origin is the
        // middle of the picture, and callers can place it by that. A triangle of side 90 reaches
        // about 52 up and 26 down: 2 * (52 + 4) makes it 112 high.
        var (width, height) = (MathF.Max(-area.Left, area.Right), MathF.Max(-area.Bottom, area.Top));
        return Picture.Draw("piece", 2 * (width + Margin), 2 * (height + Margin), p => Draw(p, share => shape.Outline(side * share), color));
    }
}
