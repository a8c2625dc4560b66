namespace Tovana.Contents.Math.Polygons;

/// <summary>How boxes look whose lids are filled, what is in them, and what the pieces are made of.</summary>
/// <param name="Draw">Draws a piece; asked for a share of its size, the function answers its outline.</param>
internal sealed record LidLook(Color Box, Color Lining, string[] Content, Action<Painter, Func<float, Shape>, Color> Draw)
{
    /// <summary>The height of the box without its lid.</summary>
    public const float FrontHeight = 96;

    /// <summary>What is seen of the lid around its pieces.</summary>
    public const float Rim = 22;

    /// <summary>Boxes of gold for cut gems.</summary>
    public static LidLook Jewels { get; } = new(Color.Rgb(0xF2B632), Color.Rgb(0x6A3B8F), ["ring", "gem stone", "crown", "gem stone", "ring"], static (p, outline, color) =>
    {
        p.Solid(outline(1), color, 9);
        p.Fill(outline(0.78f), color.Lighter(0.22f));
        p.Fill(outline(0.5f), color.Lighter(0.48f));
    });

    /// <summary>Boxes of cardboard for chocolates with icing.</summary>
    public static LidLook Sweets { get; } = new(Color.Rgb(0xF58FB4), Color.Rgb(0xFFF0DC), ["candy", "lollipop", "cupcake", "candy", "doughnut"], static (p, outline, color) =>
    {
        p.Solid(outline(1), Color.Rgb(0x7B4A2E), 12);
        p.Fill(outline(0.82f), color.Lighter(0.1f));
        p.Within(outline(0.76f), static p =>
        {
            for (var i = -8; i <= 8; i++)
                p.At(Craft.Turned(i * 36, 0, 30), static p => p.Fill(Craft.Box(0, 0, 9, 700, 4), Color.White.WithAlpha(0.6f)));
        });
    });

    /// <summary>Boxes of wood for painted blocks.</summary>
    public static LidLook Toys { get; } = new(Color.Rgb(0x3FA7B8), Color.Rgb(0x2C5F73), ["yo-yo", "teddy bear", "racing car", "teddy bear", "yo-yo"], static (p, outline, color) =>
    {
        p.Solid(outline(1), color, 12);
        p.Stroke(outline(0.8f), color.Lighter(0.45f), 7);
    });

    /// <summary>A loose piece.</summary>
    public Picture Piece(Polygon shape, float side, Color color)
    {
        var area = shape.Outline(side).Bounds;
        var (width, height) = (MathF.Max(-area.Left, area.Right), MathF.Max(-area.Bottom, area.Top));
        return Picture.Draw("piece", (2 * width) + 8, (2 * height) + 8, p => Draw(p, share => shape.Outline(side * share), color));
    }

    /// <summary>The lid, with lines where its pieces meet.</summary>
    public Picture Lid(LidPlan plan, float side)
    {
        var outline = plan.Outline.Outline(side);
        var area = outline.Bounds.Grow(2 * Rim);
        return Picture.Draw("lid", area.Width, area.Height, p =>
        {
            p.Stroke(outline, Box.Darker(0.2f), (2 * Rim) + 6);
            p.Stroke(outline, Box, (2 * Rim) - 6);
            p.Fill(outline, Lining);
            foreach (var spot in plan.Spots)
                p.Stroke(spot.Piece.Outline(side).Transform(Craft.Turned(spot.At.X * side, spot.At.Y * side, spot.Turn)), Color.White.WithAlpha(0.4f), 4);
        });
    }

    /// <summary>The front of the box.</summary>
    public Picture Front(float width) => Picture.Draw("box", width, FrontHeight, p =>
    {
        p.Solid(Craft.Box(0, 0, width, FrontHeight, 18), Box, 12);
        p.Fill(Craft.Box(0, (FrontHeight / 2) - 11, width, 22, 11), Box.Lighter(0.35f));
        p.Solid(Craft.Box(0, -4, 58, 50, 12), Box.Darker(0.25f), 6);
        p.Fill(Shape.Circle(new(0, -2), 9), Box.Lighter(0.5f));
    });
}
