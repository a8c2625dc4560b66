namespace Tovana.Contents.Exp.E1362;

/// <summary>A car, and what one sees of it through an X-ray frame.</summary>
internal sealed class CarInside(string name, Action<Painter> drawParts)
{
    private const float Size = 1.2f;

    private static readonly Color s_metal = Color.Rgb(0xA9C4E6), s_fire = Color.Rgb(0xFF8A2B);

    /// <summary>Burns petrol, and blows smoke out at its back.</summary>
    public static CarInside Petrol { get; } = new("car", static p =>
    {
        p.Stroke(Shape.Draw(static o => o.Move(90, 62).Line(20, 50).Line(-190, 50)), s_metal, 14);
        p.Solid(Craft.Box(126, 92, 84, 66, 12), s_metal, 8);
        p.Fill(Shape.Draw(static o => o.Move(106, 74).Curve(96, 104, 126, 122).Curve(156, 104, 146, 74).Close()), s_fire);
        p.Fill(Shape.Draw(static o => o.Move(116, 74).Curve(112, 92, 126, 104).Curve(140, 92, 136, 74).Close()), Colors.Yellow);
        p.Solid(Craft.Box(-96, 92, 76, 44, 12), Color.Rgb(0x8F6AD0), 7);
        foreach (var (x, y, size) in new[] { (-214f, 56f, 22f), (-250, 74, 30), (-292, 100, 36) })
            p.Fill(Shape.Circle(new(x, y), size), Color.Rgb(0x8A8FA0));
    });

    /// <summary>Goes with a battery, without any smoke.</summary>
    public static CarInside Electric { get; } = new("electric car", static p =>
    {
        p.Stroke(Shape.Draw(static o => o.Move(60, 56).Line(120, 74)), Colors.Yellow, 10);
        p.Solid(Craft.Box(-10, 54, 190, 40, 10), Color.Rgb(0x4BC46A), 8);
        for (var i = 0; i < 4; i++)
            p.Fill(Craft.Box(-76 + (i * 44), 58, 32, 20, 5), Color.Rgb(0xD9FFE0));
        p.Solid(Shape.Circle(new(132, 88), 34), s_metal, 8);
        p.Fill(Shape.Polygon(new(136, 112), new(118, 86), new(130, 86), new(124, 64), new(146, 92), new(134, 92)), Colors.Yellow);
    });

    /// <summary>Stands on its wheels, and drives. Its inside shows where a mask is.</summary>
    public void AddTo(Node parent, Vector2 at, int order)
    {
        var car = Vehicles.Get(name);
        var figure = parent.Figure(car, at, Size, order);
        figure.State.Set(0, "move", loop: true);
        var whole = car.ToSprite();
        var shadow = Show(new Sprite(whole.Picture!.Silhouette(Color.Rgb(0x1F3B63))) { Pivot = whole.Pivot, PixelsPerUnit = 1 / Size }, at);
        shadow.SortingOrder = order + 1;
        var parts = Picture.Draw($"inside of a {name}", 800, 500, p => p.At(0, -130, drawParts));
        Show(new Sprite(parts) { PixelsPerUnit = 1 / Size }, at + new Vector2(0, 130 * Size)).SortingOrder = order + 2;

        SpriteRenderer Show(Sprite sprite, Vector2 place) => new Node(name, parent) { LocalPosition = new(place, 0) }.Add<SpriteRenderer>(renderer =>
            (renderer.Sprite, renderer.SortingLayer, renderer.Masking) = (sprite, SortingLayers.Object, Masking.Inside));
    }
}
