namespace Tovana.Stock;

public static partial class Things
{
    /// <summary>A persimmon: orange like a little sun when it is ripe, and green before.</summary>
    public static Picture Persimmon(bool isRipe = true) => Make(200, 190, p =>
    {
        var (skin, leaf) = isRipe ? (Color.Rgb(0xF9852B), Color.Rgb(0x5C8F3A)) : (Color.Rgb(0xA9C94B), Color.Rgb(0x4F8A3C));
        var fruit = Shape.Soft(new(0, -88), new(-66, -74), new(-92, -16), new(-74, 42), new(0, 58), new(74, 42), new(92, -16), new(66, -74));
        p.Fill(fruit, skin.Darker(0.13f));
        p.Fill(fruit.Common(fruit.Move(8, 13)), skin);
        p.Fill(Shape.Ellipse(Rect.Around(new(42, 4), new(40, 26))), Color.White.WithAlpha(0.35f));
        // Four broad leaves lie on it like a cap.
        foreach (var turn in new[] { -68f, 68, -24, 24 })
            p.At(Craft.Turned(0, 52, turn), p => p.Fill(Shape.Draw(static o => o.Move(0, 12).Curve(-42, -6, 0, -58).Curve(42, -6, 0, 12).Close()), MathF.Abs(turn) > 30 ? leaf.Darker(0.14f) : leaf));
        p.Fill(Craft.Box(0, 70, 15, 32, 6), Colors.Wood.Darker(0.3f));
    }, $"{isRipe}");
}
