namespace Tovana.Contents.Logic.LR607;

/// <summary>What clothes hang on and lie in.</summary>
internal static class Wardrobe
{
    public const float BasketWidth = 380, BasketHeight = 130;

    private static readonly Color s_steel = Color.Rgb(0x8FA3B8);

    /// <summary>A rail on two feet.</summary>
    public static Picture Rail(float width, float height) => Picture.Draw($"rail {width}x{height}", width + 80, height, p =>
    {
        foreach (var side in new[] { -1, 1 })
        {
            var x = side * width / 2;
            p.Solid(Craft.Box(x, 0, 18, height - 20, 9), s_steel, 4);
            p.Solid(Craft.Box(x, (-height / 2) + 10, 96, 18, 9), s_steel, 4);
        }
        p.Solid(Craft.Box(0, (height / 2) - 14, width + 40, 20, 10), s_steel.Lighter(0.2f), 5);
    });

    /// <summary>Held by its hook.</summary>
    public static Picture Hanger { get; } = Picture.Draw("hanger", 150, 120, static p =>
    {
        p.Stroke(Shape.Draw(static o => o.Move(0, 0).Line(0, 24).Curve(0, 34, 18, 34, 18, 46).Curve(18, 62, -10, 62, -12, 46)), s_steel.Darker(0.2f), 6);
        p.Stroke(Shape.Draw(static o => o.Move(0, 2).Line(64, -40).Line(-64, -40).Close()), Color.Rgb(0xC98A52), 10);
    });

    /// <summary>The front of a washing basket, over what lies in it.</summary>
    public static Picture Basket(Color color) => Picture.Draw($"washing basket {color}", BasketWidth, BasketHeight, p =>
    {
        var basket = Shape.Rounded(20, new(-178, 44), new(178, 44), new(152, -60), new(-152, -60));
        p.Solid(basket, color, 10);
        p.Within(basket, p =>
        {
            for (var x = -150; x <= 150; x += 50)
                p.Fill(Craft.Box(x, -14, 22, 58, 11), color.Darker(0.2f));
        });
        p.Solid(Craft.Box(0, 44, BasketWidth, 28, 14), color.Lighter(0.25f), 6);
    });
}
