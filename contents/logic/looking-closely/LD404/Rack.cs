namespace Tovana.Contents.Logic.LD404;

/// <summary>A wooden rail on two feet, with hooks for bags.</summary>
internal static class Rack
{
    /// <summary>How far it reaches over the height that was asked for.</summary>
    public const float Over = 40;

    public static Picture Draw(float width, float height) => Picture.Draw($"rack {width}x{height}", width + 60, height + Over, p =>
    {
        var (wood, top) = (Color.Rgb(0xB9794A), height / 2);
        foreach (var side in new[] { -1, 1 })
        {
            p.Solid(Craft.Box(side * width / 2, -10, 26, height - 10, 10), wood, 6);
            p.Solid(Craft.Box(side * width / 2, -top + 2, 60, 30, 14), wood.Darker(0.15f), 6);
        }
        p.Solid(Craft.Box(0, top, width + 50, 34, 17), wood.Sunny(0.25f), 8);
        for (var x = (-width / 2) + (width / MathF.Round(width / 225) / 2); x < width / 2; x += width / MathF.Round(width / 225))
            p.Stroke(Shape.Draw(o => o.Move(x, top - 10).Line(x, top - 24).Curve(x, top - 44, x + 22, top - 44, x + 22, top - 28)), Color.Rgb(0x6B4226), 8);
    });
}
