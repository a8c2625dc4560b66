namespace Tovana.Contents.Logic.LD411;

/// <summary>A bowl of soup, seen a little from above.</summary>
/// <param name="Soup">What is in it.</param>
/// <param name="China">The bowl itself.</param>
/// <param name="Toppings">Up to three pictures that lie in the soup.</param>
internal sealed record Dish(uint Soup, uint China, params string[] Toppings)
{
    public const float Height = 270;

    private const float Width = 270;

    public Picture Draw() => Picture.Draw($"dish {Color.Rgb(Soup)} {Color.Rgb(China)} {string.Join(' ', Toppings)}", Width, Height, p =>
    {
        var (soup, china) = (Color.Rgb(Soup), Color.Rgb(China));
        p.Fill(Craft.Box(0, -122, 110, 20, 8), china.Darker(0.22f));
        p.Solid(Shape.Draw(static o => o.Move(-130, 8).Curve(-122, -118, -60, -118, 0, -118).Curve(60, -118, 122, -118, 130, 8).Close()), china, 14);
        p.Fill(Shape.Draw(static o => o.Move(-118, -40).Curve(-60, -66, 60, -66, 118, -40)).Common(Shape.Circle(200)), china.Lighter(0.3f));
        p.Fill(Shape.Ellipse(new(-132, -46, 264, 108)), china.Lighter(0.45f));
        var inside = Shape.Ellipse(new(-116, -38, 232, 90));
        p.Fill(inside, soup.Darker(0.2f));
        p.Fill(Shape.Ellipse(new(-112, -38, 224, 82)), soup);
        p.Fill(Shape.Ellipse(new(-92, -28, 120, 26)), soup.Lighter(0.2f));
        var spots = Arrange.Row(Toppings.Length, 66);
        foreach (var (topping, spot) in Toppings.Zip(spots))
            p.Draw(Pictures.Get(topping), Rect.Around(new(spot.X, 14), new(Toppings.Length > 1 ? 78 : 96)));
    });
}
