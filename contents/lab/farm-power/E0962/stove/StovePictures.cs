namespace Tovana.Contents.Exp.E0962;

/// <summary>A stove of green tiles, and the cart that brings its fuel.</summary>
internal static class StovePictures
{
    /// <summary>Where something can stand on it, seen from its foot.</summary>
    public const float Top = 470;

    private const float Width = 480, Height = 900;

    private static readonly Color s_tile = Color.Rgb(0x4E9C8C), s_iron = Color.Rgb(0x514B5C);

    /// <summary>From its foot to the middle of its pictures.</summary>
    public static Vector2 Middle { get; } = new(0, Height / 2);

    private static Shape Mouth => Shape.Draw(static o => o.Move(-172, At(56)).Line(-172, At(170)).Curve(-160, At(278), 160, At(278), 172, At(170)).Line(172, At(56)).Close());

    public static Picture Inside { get; } = Picture.Draw("inside of a stove", Width, Height, static p =>
    {
        p.Fill(Mouth, Paint.Linear(new(0, At(270)), new(0, At(56)), Color.Rgb(0x2E2530), Color.Rgb(0x6B3A2C)));
        p.Fill(Craft.Box(0, At(62), 340, 14, 6), s_iron);
    });

    public static Picture Front { get; } = Picture.Draw("stove", Width, Height, static p =>
    {
        p.Fill(Craft.Box(150, At(700), 74, 480), s_iron);
        p.Fill(Craft.Box(150, At(620), 92, 20, 6), s_iron.Lighter(0.2f));
        foreach (var side in new[] { -1, 1 })
            p.Fill(Craft.Box(side * 170, At(14), 60, 30, 8), s_iron);
        p.Solid(Craft.Box(0, At(235), 440, 420, 26).Cut(Mouth), s_tile, 12);
        foreach (var (x, y) in Tiles())
            p.Stroke(Craft.Box(x, At(y), 92, 60, 10), s_tile.Lighter(0.28f), 6);
        p.Stroke(Mouth, s_iron, 16);
        p.Solid(Craft.Box(0, At(Top - 16), 476, 36, 12), s_tile.Lighter(0.2f), 8);
    });

    /// <summary>Lies over the stove when it is hot: the tiles shine around the fire, and so does the floor before it.</summary>
    public static Picture Glow { get; } = Picture.Draw("hot stove", Width, Height, static p =>
    {
        var (middle, light) = (new Vector2(0, At(150)), Color.Rgb(0xFF8A3C));
        p.Fill(Craft.Box(0, At(235), 440, 420, 26).Cut(Mouth), Paint.Radial(middle, 330, light.WithAlpha(0.95f), light.WithAlpha(0.5f), light.WithAlpha(0.12f)));
        p.Fill(Shape.Ellipse(Rect.Around(new(0, At(6)), new(430, 44))), light.WithAlpha(0.35f));
    });

    public static Picture Cart { get; } = Picture.Draw("cart for fuel", 470, 190, static p =>
    {
        p.Stroke(Shape.Draw(static o => o.Move(190, 4).Line(226, 70)), Colors.Wood.Darker(0.2f), 16);
        p.Solid(Craft.Box(0, 4, 420, 44, 10), Colors.Wood, 10);
        foreach (var side in new[] { -1, 1 })
        {
            p.Fill(Shape.Circle(new(side * 130, -42), 46), Colors.Wood.Darker(0.4f));
            p.Fill(Shape.Circle(new(side * 130, -42), 32), Colors.Wood.Lighter(0.2f));
            p.Fill(Shape.Circle(new(side * 130, -42), 10), s_iron);
        }
    });

    /// <summary>Two rows above the mouth.</summary>
    private static IEnumerable<(float X, float Y)> Tiles() => from row in new[] { 322, 394 } from column in new[] { -153, -51, 51, 153 } select ((float)column, (float)row);

    /// <summary>So high above the foot, in the pictures.</summary>
    private static float At(float height) => height - (Height / 2);
}
