namespace Tovana.Stock;

/// <summary>What plants are drawn of.</summary>
public static class PlantParts
{
    /// <summary>A wreath of petals around the middle, for blossoms of all kinds.</summary>
    public static void Petals(this Painter painter, int count, float width, Color color)
    {
        for (var i = 0; i < count; i++)
            painter.At(Matrix3x2.CreateRotation(i * MathF.Tau / count), p =>
            {
                p.Fill(Shape.Ellipse(Rect.Around(new(0, 54), new(width, 70))), color.Darker(i % 2 * 0.06f));
                p.Fill(Shape.Ellipse(Rect.Around(new(0, 42), new(width * 0.3f, 40))), color.Darker(0.14f));
            });
        painter.Fill(Shape.Circle(24), color.Darker(0.2f));
    }

    /// <summary>A climbing plant with leaves on both sides, open enough that its fruits can be counted, and with a twig for each of them.</summary>
    internal static Action<Painter, float, float> Vine(uint green, uint blossom, float wide) => (p, height, share) =>
    {
        var (color, top, thick) = (Color.Rgb(green), height - 34, 8 + (8 * share));
        p.Stroke(Shape.Draw(o => o.Move(0, 0).Curve(-16 * share, top * 0.35f, 16 * share, top * 0.65f, 0, top)), color.Darker(0.2f), thick);
        var pairs = Math.Max(1, (int)(share * 6.1f) - 1);
        for (var i = 0; i < pairs; i++)
            foreach (var side in new[] { -1, 1 })
                Leaf(p, new(0, top * (0.1f + (0.74f * (i + (side > 0 ? 0.3f : 0)) / pairs))), side * 62, 44 + (34 * share), color.Darker(side > 0 ? 0.07f : 0));
        foreach (var side in new[] { -1, 1 })
            Leaf(p, new(0, top - 8), side * 34, 40, color.Lighter(0.12f));
        for (var fruit = 0; fruit < PlantKind.MostFruits && share > 0.4f; fruit++)
        {
            var at = PlantKind.FruitAt(fruit, wide, height, share);
            p.Stroke(Shape.Draw(o => o.Move(0, at.Y - 18).Curve(at.X * 0.5f, at.Y - 4, at.X * 0.8f, at.Y + 8, at.X, at.Y - 8)), color.Darker(0.2f), 6);
        }
        if (share > 0.6f)
            p.At(Craft.Turned(0, top, 0, 0.2f), p => p.Petals(5, 62, Color.Rgb(blossom)));
    };

    /// <summary>A round bush.</summary>
    internal static Action<Painter, float, float> Bush(uint green) => (p, height, share) =>
    {
        var (color, leaves) = (Color.Rgb(green), 5 + (int)(share * 17));
        p.Stroke(Shape.Draw(o => o.Move(0, 0).Line(0, height * 0.5f)), Color.Rgb(0x8A5F45), 14 * share);
        var crown = Rect.Around(new(0, height * 0.54f), new(height * 0.74f, height * 0.7f));
        p.Fill(Shape.Ellipse(crown), color.Darker(0.2f));
        for (var i = 0; i < leaves; i++)
        {
            // Leaves turn around the middle as they do around any twig, so that no two lie on each other.
            var (sin, cos) = MathF.SinCos(i * 2.4f);
            var far = MathF.Sqrt((i + 0.5f) / leaves);
            Leaf(p, crown.Center + new Vector2(cos * far * crown.Width * 0.42f, (sin * far * crown.Height * 0.42f) - (14 * share)), cos * far * 70, height * 0.24f, color.Darker(i % 3 * 0.07f));
        }
    };

    /// <summary>Leaves that come out of the ground, and later the top of the root below them.</summary>
    internal static Action<Painter, float, float> Root(uint green, uint root, float leafWidth) => (p, height, share) =>
    {
        var (color, leaves) = (Color.Rgb(green), 3 + (2 * (int)(share * 2.1f)));
        for (var i = 0; i < leaves; i++)
        {
            var side = (i - ((leaves - 1) / 2f)) / leaves;
            p.At(Craft.Turned(side * 20, 6, side * -110), p =>
            {
                var length = height * (1 - (0.5f * MathF.Abs(side))) - 8;
                p.Stroke(Shape.Draw(o => o.Move(0, 0).Line(0, length * 0.6f)), color.Darker(0.16f), 7);
                p.Fill(Shape.Ellipse(Rect.FromEdges(-leafWidth * length, length * 0.25f, leafWidth * length, length)), color.Darker(i % 2 * 0.09f));
                p.Stroke(Shape.Draw(o => o.Move(0, length * 0.3f).Line(0, length * 0.84f)), color.Lighter(0.2f), 4);
            });
        }
        if (share > 0.6f)
            p.Within(Shape.Box(new(-80, 0, 160, 90)), p => p.Solid(Shape.Ellipse(Rect.Around(new(0, -6), new(96 * share, 76 * share))), Color.Rgb(root), 8));
    };

    /// <summary>A stem with two leaves, then a bud, then a blossom that opens.</summary>
    internal static Action<Painter, float, float> Flower(uint green, int petals, float width, uint color, uint heart) => (p, height, share) =>
    {
        var (leaf, open) = (Color.Rgb(green), Math.Clamp((share * 3) - 2, 0, 1));
        var bloom = 0.35f + (0.65f * open);
        var bud = 60 * (0.5f + share);
        var top = height - (open > 0 ? 90 * bloom : share > 0.4f ? (bud / 2) + 6 : 8);
        p.Stroke(Shape.Draw(o => o.Move(0, 0).Line(0, top)), leaf, 8 + (8 * share));
        foreach (var side in new[] { -1, 1 })
            Leaf(p, new(0, height * 0.1f), side * 48, height * (share > 0.4f ? 0.42f : 0.85f), side < 0 ? leaf : leaf.Darker(0.08f));
        if (share < 0.4f)
            return;
        p.At(Craft.Turned(0, top, 0, open > 0 ? bloom : 1), p =>
        {
            if (open > 0)
            {
                p.Petals(petals, width, Color.Rgb(color));
                p.Fill(Shape.Circle(34), Color.Rgb(heart));
                p.Fill(Shape.Circle(new(-9, 10), 10), Color.White.WithAlpha(0.3f));
                return;
            }
            p.Fill(Shape.Ellipse(Rect.Around(new(0, 4), new(bud * 0.7f, bud))), Color.Rgb(color));
            p.Fill(Shape.Ellipse(Rect.Around(new(0, -bud * 0.2f), new(bud * 0.74f, bud * 0.6f))), leaf);
        });
    };

    /// <summary>A leaf that grows out of this place, turned to the right by so many degrees.</summary>
    private static void Leaf(Painter p, Vector2 from, float turn, float length, Color color) => p.At(Craft.Turned(from.X, from.Y, -turn), p =>
    {
        p.Fill(Shape.Draw(o => o.Move(0, 0).Curve(-length * 0.44f, length * 0.3f, -length * 0.3f, length * 0.75f, 0, length).Curve(length * 0.3f, length * 0.75f, length * 0.44f, length * 0.3f, 0, 0).Close()), color);
        p.Stroke(Shape.Draw(o => o.Move(0, length * 0.12f).Line(0, length * 0.78f)), color.Lighter(0.2f), 4);
    });
}
