namespace Tovana.Contents.Coding.C0464;

/// <summary>The field: its soil, what one sees of the crops, and where they are carried.</summary>
internal static class FieldPictures
{
    private static readonly Color s_soil = Color.Rgb(0x9A6744), s_green = Color.Rgb(0x4E9E4A);

    /// <summary>A raised bed for one plant.</summary>
    public static Picture Soil { get; } = Picture.Draw("soil for a step", 150, 150, static p =>
    {
        var bed = Craft.Box(0, 0, 142, 142, 34);
        p.Solid(bed, s_soil, 12);
        p.Within(bed, static p =>
        {
            for (var row = -1; row <= 1; row++)
                p.Fill(Craft.Box(0, (row * 40) + 6, 112, 12, 6), s_soil.Lighter(0.12f));
            foreach (var (x, y) in new[] { (-48f, 24f), (36, -20), (-20, -46), (52, 44) })
                p.Fill(Shape.Ellipse(Rect.Around(new(x, y), new(14, 8))), s_soil.Darker(0.2f));
        });
    });

    /// <summary>Where something was pulled up.</summary>
    public static Picture Hole { get; } = Picture.Draw("hole in the soil", 120, 120, static p =>
    {
        p.Fill(Shape.Ellipse(Rect.Around(new(0, -34), new(88, 40))), s_soil.Lighter(0.18f));
        p.Fill(Shape.Ellipse(Rect.Around(new(0, -32), new(62, 26))), s_soil.Darker(0.42f));
    });

    public static ParticleSettings Crumbs { get; } = Particles.Splash with { Colors = [s_soil, s_soil.Darker(0.2f)], Bursts = [new(0, 9)], Size = (12, 24), Speed = (260, 480), Also = [] };

    /// <summary>A heap of soil with leaves: the crop is below.</summary>
    public static Picture Plant(Leaves leaves) => Picture.Draw($"plant with {leaves}", 120, 120, p =>
    {
        p.Fill(Shape.Ellipse(Rect.Around(new(0, -36), new(84, 36))), s_soil.Darker(0.16f));
        p.Fill(Shape.Ellipse(Rect.Around(new(0, -32), new(72, 28))), s_soil.Lighter(0.16f));
        foreach (var (i, lean) in new[] { -44f, 44, -22, 22, 0 }.Index())
            p.At(Craft.Turned(0, -32, -lean), p => Leaf(p, leaves, s_green.Lighter(i * 0.06f)));
        if (leaves is Leaves.Round or Leaves.Peanut)
            foreach (var (x, y) in new[] { (-26f, 30f), (24, 36), (0, 52) })
            {
                p.Fill(Shape.Star(5, 11, 7).Move(x, y), leaves == Leaves.Peanut ? Colors.Yellow : Color.White);
                p.Fill(Shape.Circle(new(x, y), 4), leaves == Leaves.Peanut ? Colors.Orange : Colors.Yellow);
            }
    });

    /// <summary>Up to five pieces, bound together with a cord.</summary>
    public static Picture Stack(Picture crop, int pieces) => Picture.Draw($"{pieces} on the back: {crop}", 200, 230, p =>
    {
        foreach (var (x, y) in new[] { (-44f, -62f), (44, -62), (-40, 6), (42, 8), (0, 66) }.Take(pieces))
            p.Draw(crop, Rect.Around(new(x, y), new(98)));
        p.Stroke(Shape.Draw(static o => o.Move(-86, -52).Curve(-40, -84, 40, -84, 86, -52)), Color.Rgb(0xE9D3A6), 9);
    });

    /// <summary>A basket, and what is in it so far.</summary>
    public static Picture Basket(Picture crop, int pieces) => Picture.Draw($"basket with {pieces}: {crop}", 270, 300, p =>
    {
        p.Draw(Things.Basket(depth: Depth.Back), Rect.Around(default, new(270, 280)));
        foreach (var (x, y) in new[] { (-58f, 40f), (58, 40), (0, 34), (-32, 84), (34, 84) }.Take(pieces))
            p.Draw(crop, Rect.Around(new(x, y), new(104)));
        p.Draw(Things.Basket(depth: Depth.Front), Rect.Around(default, new(270, 280)));
    });

    private static void Leaf(Painter p, Leaves leaves, Color color)
    {
        switch (leaves)
        {
            case Leaves.Feathers:
                p.Stroke(Shape.Draw(static o => o.Move(0, 0).Line(0, 78)), color, 7);
                for (var y = 26; y < 80; y += 16)
                    p.Stroke(Shape.Draw(o => o.Move(-14, y + 12).Line(0, y).Line(14, y + 12)), color, 7);
                break;
            case Leaves.Round or Leaves.Peanut:
                p.Stroke(Shape.Draw(static o => o.Move(0, 0).Line(0, 44)), color, 6);
                p.Fill(Shape.Ellipse(Rect.Around(new(0, 54), new(36, 46))), color);
                break;
            default:
                p.Fill(Shape.Draw(static o => o.Move(-8, 0).Curve(-10, 40, -4, 70, 2, 88).Curve(8, 70, 10, 40, 8, 0).Close()), color);
                break;
        }
    }
}
