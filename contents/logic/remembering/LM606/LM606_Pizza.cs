namespace Tovana.Contents.Logic.LM606;

/// <summary>What is drawn for the pizzas, seen from above.</summary>
internal static class LM606_Pizza
{
    public const float Size = 800, ToppingSize = 138;

    /// <summary>Places around the middle, so far apart that nobody mixes them up.</summary>
    public static Vector2[] Places(int count) => count switch
    {
        2 => [new(-165, 60), new(165, -60)],
        3 => [new(0, 185), new(-175, -110), new(175, -110)],
        4 => [new(-160, 160), new(160, 160), new(-160, -160), new(160, -160)],
        _ => [new(0, 215), new(-215, 50), new(215, 50), new(-135, -195), new(135, -195)],
    };

    public static Picture Base { get; } = Picture.Draw("pizza base", Size, Size, static p =>
    {
        var (crust, sauce, cheese) = (Color.Rgb(0xE0A257), Color.Rgb(0xD9522E), Color.Rgb(0xFFD66B));
        p.Fill(Shape.Circle(new(0, -12), 388), Colors.Shadow);
        p.Solid(Shape.Circle(default, 384), crust, 16);
        for (var i = 0; i < 28; i++)
            p.Fill(Shape.Circle(Around(350 + (i % 3 * 9), i / 28f), 9), crust.Darker(0.12f));
        p.Fill(Shape.Circle(default, 332), sauce);
        p.Fill(Shape.Draw(static o =>
        {
            // The cheese has run unevenly.
            o.Move(316, 0);
            for (var i = 1; i <= 18; i++)
            {
                var (bulge, end) = (Around(i % 2 == 0 ? 340 : 296, (i - 0.5f) / 18), Around(316, i / 18f));
                o.Curve(bulge.X, bulge.Y, end.X, end.Y);
            }
            o.Close();
        }), cheese);
        for (var i = 1; i < 26; i++)
            p.Fill(Shape.Ellipse(Rect.Around(Around(54 * MathF.Sqrt(i), i * 0.382f), new(46, 30))), cheese.Lighter(0.3f));
    });

    /// <summary>Tells that something lay here, but not what.</summary>
    public static Picture Ring { get; } = Picture.Draw("empty place on a pizza", 180, 180, static p =>
    {
        p.Fill(Shape.Circle(default, 84), Color.White.WithAlpha(0.45f));
        p.Stroke(Shape.Circle(default, 80), Color.White.WithAlpha(0.95f), 8);
    });

    public static Picture Draw(ToppingEnum topping) => topping switch
    {
        ToppingEnum.Pepperoni => s_pepperoni,
        ToppingEnum.Mushroom => Pictures.Get("brown mushroom"),
        ToppingEnum.Tomato => Pictures.Get("tomato"),
        ToppingEnum.Olive => Pictures.Get("olive"),
        _ => Pictures.Get("shrimp"),
    };

    /// <summary>A table with a checked cloth, from above.</summary>
    public static Picture Cloth(Color color) => Picture.Draw($"checked cloth {color}", 2400, 1080, p =>
    {
        const float Check = 120;
        p.Fill(Craft.Box(0, 0, 2400, 1080), color.Lighter(0.8f));
        for (var x = -1200 + (Check / 2); x < 1200; x += Check * 2)
            p.Fill(Craft.Box(x, 0, Check, 1080), color.Lighter(0.3f).WithAlpha(0.4f));
        for (var y = -540 + (Check / 2); y < 540; y += Check * 2)
            p.Fill(Craft.Box(0, y, 2400, Check), color.Lighter(0.3f).WithAlpha(0.4f));
    });

    /// <param name="turn">1 is once around.</param>
    private static Vector2 Around(float radius, float turn) => radius * new Vector2(MathF.Cos(turn * MathF.Tau), MathF.Sin(turn * MathF.Tau));

    private static readonly Picture s_pepperoni = Picture.Draw("pepperoni", 200, 200, static p =>
    {
        p.Solid(Shape.Circle(default, 92), Color.Rgb(0xC0392B), 10);
        p.Fill(Shape.Circle(new(0, 3), 76), Color.Rgb(0xE05A4A));
        foreach (var (x, y, size) in new[] { (-34, 28, 13), (26, 40, 9), (38, -12, 14), (-8, -6, 8), (-40, -28, 10), (6, -46, 12) })
            p.Fill(Shape.Circle(new(x, y), size), Color.Rgb(0xF7B6A8));
    });
}
