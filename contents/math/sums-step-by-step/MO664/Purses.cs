namespace Tovana.Contents.Math.MO664.Scripts;

/// <summary>Where coins are kept: a purse to pay from, and a piggy bank.</summary>
internal static class Purses
{
    /// <summary>A wide purse that stands open.</summary>
    public static Func<Vector2, Picture> Purse(Color color) => size => Picture.Draw($"purse {size} {color}", size.X + 70, size.Y + 120, p =>
    {
        var (leather, gold) = (color.Darker(0.1f), Color.Rgb(0xFFC53D));
        var purse = Craft.Box(0, 0, size.X + 34, size.Y + 34, 70);
        p.Lift(purse);
        p.Solid(purse, leather, 12);
        p.Solid(Craft.Box(0, (size.Y / 2) + 14, size.X * 0.86f, 24, 12), gold, 6);
        foreach (var side in new[] { -1, 1 })
            p.Solid(Shape.Circle(new(side * 22, (size.Y / 2) + 30), 20), gold, 6);
        p.Stroke(Craft.Box(0, 0, size.X + 14, size.Y + 14, 60), Color.White.WithAlpha(0.35f), 3);
        p.Fill(Craft.Box(0, 0, size.X - 4, size.Y - 4, 48), leather.Darker(0.42f));
        p.Fill(Craft.Box(0, -5, size.X - 4, size.Y - 14, 44), leather.Darker(0.3f));
    });

    /// <summary>A round piggy bank that laughs.</summary>
    public static Picture Piggy(Vector2 size) => Picture.Draw($"piggy bank {size}", size.X + 480, size.Y + 150, p =>
    {
        var pink = Color.Rgb(0xFFA6C1);
        foreach (var x in new[] { -0.34f, -0.14f, 0.14f, 0.34f })
            p.Solid(Craft.Box(x * size.X, -(size.Y / 2) - 34, 70, 56, 18), pink.Darker(0.14f), 8);
        p.Stroke(Shape.Draw(o => o.Move(-(size.X / 2) - 66, 30).Curve(-(size.X / 2) - 126, 80, -(size.X / 2) - 112, 24).Curve(-(size.X / 2) - 100, -14, -(size.X / 2) - 140, -4)), pink.Darker(0.14f), 13);
        var body = Shape.Ellipse(Rect.Around(new(0, 6), new(size.X + 170, size.Y + 90))).Add(Craft.Box(0, 0, size.X + 40, size.Y + 30, 96));
        p.Lift(body);
        p.Solid(body, pink, 12);
        p.Fill(Craft.Box(0, 0, size.X - 4, size.Y - 10, 60), pink.Darker(0.4f));
        p.Fill(Craft.Box(0, -5, size.X - 4, size.Y - 20, 56), pink.Darker(0.3f));
        p.Draw(Pictures.Get("pig face"), Rect.Around(new((size.X / 2) + 96, 20), new(260)));
    });
}
