namespace Tovana.Contents.Math.Polygons;

/// <summary>How boxes look whose lids are filled, what is in them, and what the pieces are made of.</summary>
internal sealed record LidLook(Color Box, Color Lining, Material Pieces, params string[] Content)
{
    /// <summary>The height of the box without its lid.</summary>
    public const float FrontHeight = 96;

    /// <summary>What is seen of the lid around its pieces.</summary>
    private const float Rim = 22;

    /// <summary>Boxes of gold for cut gems.</summary>
    public static LidLook Jewels { get; } = new(Color.Rgb(0xF2B632), Color.Rgb(0x6A3B8F), Material.Gem, "ring", "gem stone", "crown", "gem stone", "ring");

    /// <summary>Boxes of cardboard for chocolates.</summary>
    public static LidLook Sweets { get; } = new(Color.Rgb(0xF58FB4), Color.Rgb(0xFFF0DC), Material.Chocolate, "candy", "lollipop", "cupcake", "candy", "doughnut");

    /// <summary>Boxes of wood for painted blocks.</summary>
    public static LidLook Toys { get; } = new(Color.Rgb(0x3FA7B8), Color.Rgb(0x2C5F73), Material.Block, "yo-yo", "teddy bear", "racing car", "teddy bear", "yo-yo");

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
                p.Stroke(spot.Piece.Outline(side).Transform(Craft.Turned(spot.At.X * side, spot.At.Y * side, spot.Turn)), Color.Lerp(Lining, Box, 0.5f), 4);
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
