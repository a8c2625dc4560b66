namespace Tovana.Contents.Math.MO664.Scripts;

/// <summary>Where coins are kept: a purse to pay from, and a piggy bank.</summary>
internal static class Purses
{
    /// <summary>A wide purse that stands open.</summary>
    public static Func<Vector2, Picture> Purse(Color color) => size => Picture.Draw($"purse {size} {color}", size.X + 70, size.Y + 90, p =>
    {
        var (leather, gold) = (color.Darker(0.1f), Color.Rgb(0xFFC53D));
        var purse = Craft.Box(0, 0, size.X + 34, size.Y + 34, 70);
        p.Lift(purse);
        foreach (var side in new[] { -1, 1 })
            p.Solid(Shape.Circle(new(side * 16, (size.Y / 2) + 24), 16), gold, 6);
        p.Solid(purse, leather, 12);
        p.Stroke(Craft.Box(0, 0, size.X + 14, size.Y + 14, 60), Color.White.WithAlpha(0.35f), 3);
        p.Fill(Craft.Box(0, 0, size.X - 4, size.Y - 4, 48), leather.Darker(0.42f));
        p.Fill(Craft.Box(0, -5, size.X - 4, size.Y - 14, 44), leather.Darker(0.3f));
    });

    /// <summary>A piggy bank that lies there and laughs.</summary>
    public static Picture Piggy(Vector2 size) => Picture.Draw($"piggy bank {size}", size.X + 330, size.Y + 90, p =>
    {
        var pink = Color.Rgb(0xFFA6C1);
        foreach (var x in new[] { -0.36f, -0.16f, 0.16f, 0.36f })
            p.Solid(Craft.Box(x * size.X, -(size.Y / 2) - 20, 64, 50, 18), pink.Darker(0.14f), 8);
        p.Stroke(Shape.Draw(o => o.Move(-(size.X / 2) - 22, 20).Curve(-(size.X / 2) - 74, 60, -(size.X / 2) - 64, 10).Curve(-(size.X / 2) - 54, -24, -(size.X / 2) - 88, -14)), pink.Darker(0.14f), 12);
        var body = Craft.Box(0, 0, size.X + 50, size.Y + 34, 96);
        p.Lift(body);
        p.Solid(body, pink, 12);
        p.Fill(Craft.Box(0, 0, size.X - 4, size.Y - 10, 60), pink.Darker(0.4f));
        p.Fill(Craft.Box(0, -5, size.X - 4, size.Y - 20, 56), pink.Darker(0.3f));
        p.Draw(Pictures.Get("pig face"), Rect.Around(new((size.X / 2) + 62, 24), new(180)));
    });
}
