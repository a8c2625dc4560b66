namespace Tovana.Contents.Logic.LD411;

/// <summary>A hamburger on a plate, with its layers from below.</summary>
internal static class Burger
{
    private const float LayerHeight = 27;

    public static Picture Draw(params Layer[] layers) => Picture.Draw($"burger {string.Join(' ', layers)}", Dish.Height, Dish.Height, p =>
    {
        var bun = Color.Rgb(0xE9A456);
        p.Solid(Shape.Ellipse(new(-132, -134, 264, 66)), Color.Rgb(0xFDFBF6), 10);
        p.Solid(Craft.Box(0, -86, 190, 44, 18), bun, 10);
        var y = -64 + (LayerHeight / 2);
        foreach (var layer in layers)
        {
            Draw(p, layer, y);
            y += LayerHeight;
        }
        p.At(0, y - 16, p =>
        {
            p.Solid(Shape.Draw(static o => o.Move(-100, 4).Curve(-104, 90, -50, 100, 0, 100).Curve(50, 100, 104, 90, 100, 4).Curve(60, -4, -60, -4, -100, 4).Close()), bun, 12);
            for (var i = 0; i < 7; i++)
                p.At(Craft.Turned((i - 3) * 24, i % 2 == 0 ? 58 : 78, i * 40), static p => p.Fill(Craft.Box(0, 0, 13, 7, 3.5f), Color.Rgb(0xFFF1CC)));
        });
    });

    private static void Draw(Painter p, Layer layer, float y)
    {
        switch (layer)
        {
            case Layer.Meat:
                p.Solid(Craft.Box(0, y, 204, LayerHeight + 4, 14), Color.Rgb(0x7A4A32), 8);
                break;
            case Layer.Cheese:
                p.Fill(Shape.Polygon(new(-104, y + 10), new(104, y + 10), new(104, y - 6), new(52, y - 28), new(10, y - 8), new(-50, y - 26), new(-104, y - 6)), Color.Rgb(0xFFC93C));
                break;
            case Layer.Tomato:
                foreach (var x in new[] { -50, 50 })
                    p.Solid(Craft.Box(x, y, 98, LayerHeight - 5, 10), Color.Rgb(0xE8503A), 6);
                break;
            default:
                for (var x = -90; x <= 90; x += 30)
                    p.Fill(Shape.Circle(new(x, y), 19), Color.Rgb(x / 30 % 2 == 0 ? 0xA5DC74u : 0x8CCB52u));
                break;
        }
    }
}
