namespace Tovana.Contents.Exp.E1863;

/// <summary>What there is in the orchard beside trees: the robot's cart, and sunshine. And the orchard as the drone sees it.</summary>
internal static class OrchardPictures
{
    private const float MapWidth = 700, MapHeight = 470;

    /// <summary>Falls on an apple.</summary>
    public static Picture Sunshine { get; } = Picture.Draw("sunshine", 220, 220, static p =>
    {
        for (var i = 0; i < 12; i++)
            p.Fill(Shape.Pie(default, 106, i * 30, 15), Color.Rgb(0xFFE36E).WithAlpha(0.8f));
        p.Fill(Shape.Circle(66), Color.Rgb(0xFFF3B0));
    });

    /// <summary>The cart for apples: what lies in it is seen behind its front.</summary>
    public static Picture Cart { get; } = Picture.Draw("cart for apples", 190, 130, static p =>
    {
        p.Solid(Craft.Box(0, 18, 170, 76, 12), Colors.Wood, 8);
        foreach (var y in new[] { 4f, 32 })
            p.Stroke(Shape.Draw(o => o.Move(-76, y).Line(76, y)), Colors.Wood.Darker(0.18f), 5);
        p.Draw(Pictures.Get("red apple"), Rect.Around(new(0, 18), new(50)));
        foreach (var x in new[] { -52f, 52 })
        {
            p.Solid(Shape.Circle(new(x, -36), 26), Color.Rgb(0x5B6477), 6);
            p.Fill(Shape.Circle(new(x, -34), 10), Color.Rgb(0xF2C14E));
        }
    });

    /// <summary>The orchard from above: apple trees at the left, persimmon trees at the right, a path and a pond between them.</summary>
    public static Picture Map { get; } = Picture.Draw("map of the orchard", MapWidth, MapHeight, static p =>
    {
        var land = Craft.Box(0, 0, MapWidth - 16, MapHeight - 16, 40);
        p.Solid(land, Color.Rgb(0xB9DE8C), 8);
        p.Within(land, static p =>
        {
            p.Stroke(Shape.Draw(static o => o.Move(-20, -260).Curve(40, -120, -40, 60, 10, 260)), Color.Rgb(0xEBCF9E), 46);
            p.Solid(Shape.Soft(new(-20, 150), new(60, 196), new(130, 160), new(120, 96), new(40, 84)), Color.Rgb(0x7CC4EC), 6);
            foreach (var (fruit, x) in new[] { (Fruit.Apple, -196f), (Fruit.Persimmon, 206) })
                for (var i = 0; i < 9; i++)
                    Tree(p, fruit, new(x + ((i % 3) * 94) - 94, ((i / 3) * 124) - 124));
        });
    });

    /// <summary>How much ripe fruit a photo shows.</summary>
    public static Picture Pin(Fruit fruit, float size) => Picture.Draw($"pin for {fruit.Name} {size}", size, size, p =>
    {
        p.Solid(Shape.Circle((size / 2) - 4), fruit.Basket, 6);
        p.Fill(Shape.Circle(new(0, 2), (size / 2) - 16), Color.White);
        p.Draw(fruit.Ripe, Rect.Around(new(0, 2), new(size * 0.56f, size * 0.56f * fruit.Ripe.Size.Y / fruit.Ripe.Size.X)));
    });

    private static void Tree(Painter p, Fruit fruit, Vector2 at)
    {
        var crown = Trees.Fruit.Leaves.Darker(0.1f);
        for (var i = 0; i < 6; i++)
            p.Fill(Shape.Circle(at + (Vector2.Transform(new Vector2(26, 0), Matrix3x2.CreateRotation(i * MathF.Tau / 6))), 24), crown);
        p.Fill(Shape.Circle(at, 34), crown.Lighter(0.18f));
        foreach (var (x, y) in new[] { (-16f, 12f), (14, 18), (2, -16) })
            p.Fill(Shape.Circle(at + new Vector2(x, y), 8), fruit.Basket);
    }
}
