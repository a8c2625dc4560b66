/*
 * Paints single fruits as still pictures, layer by layer from back to front. Each gets its
 * roundness the same way: the whole shape is filled with a darker skin, then the part it has in
 * common with a shifted copy of itself is filled with the plain skin. What stays dark is a
 * crescent at the lower left, opposite the pale gleam at the right.
 */
namespace Tovana.Stock;

public static partial class Things
{
    /// <summary>A persimmon: orange like a little sun when it is ripe, and green before.</summary>
    public static Picture Persimmon(bool isRipe = true) => Make(200, 190, p =>
    {
        var (skin, leaf) = isRipe ? (Color.Rgb(0xF9852B), Color.Rgb(0x5C8F3A)) : (Color.Rgb(0xA9C94B), Color.Rgb(0x4F8A3C));
        var fruit = Shape.Soft(new(0, -88), new(-66, -74), new(-92, -16), new(-74, 42), new(0, 58), new(74, 42), new(92, -16), new(66, -74));
        p.Fill(fruit, skin.Darker(0.13f));
        // The copy is moved right and up by 8 and 13, so the shade is broader at the bottom than
        // at the left. A larger shift widens it.
        p.Fill(fruit.Common(fruit.Move(8, 13)), skin);
        p.Fill(Shape.Ellipse(Rect.Around(new(42, 4), new(40, 26))), Color.White.WithAlpha(0.35f));
        // Four broad leaves lie on it like a cap.
        foreach (var turn in new[] { -68f, 68, -24, 24 })
            p.At(Craft.Turned(0, 52, turn), p => p.Fill(Shape.Draw(static o => o.Move(0, 12).Curve(-42, -6, 0, -58).Curve(42, -6, 0, 12).Close()), MathF.Abs(turn) > 30 ? leaf.Darker(0.14f) : leaf));
        // The stalk goes on last, over the place where the four leaves meet.
        p.Fill(Craft.Box(0, 70, 15, 32, 6), Colors.Wood.Darker(0.3f));
    }, $"{isRipe}");

    /// <summary>A single cherry, to be counted; those of the pictures hang in pairs.</summary>
    public static Picture Cherry() => Make(150, 200, static p =>
    {
        p.Stroke(Shape.Draw(static o => o.Move(0, 4).Curve(-4, 50, 34, 84)), Color.Rgb(0x6E8F3A), 10);
        p.Fill(Shape.Draw(static o => o.Move(30, 82).Curve(-8, 98, -52, 92, -58, 58).Curve(-24, 42, 16, 52, 30, 82).Close()), Color.Rgb(0x5FAE45));
        // The point at (0, 0) lies lower than its neighbours at 6, which gives the cherry the dent
        // its stalk stands in.
        var (fruit, skin) = (Shape.Soft(new(0, -94), new(-48, -80), new(-66, -36), new(-44, 6), new(0, 0), new(44, 6), new(66, -36), new(48, -80)), Color.Rgb(0xE23A44));
        p.Fill(fruit, skin.Darker(0.16f));
        p.Fill(fruit.Common(fruit.Move(7, 11)), skin);
        p.Fill(Shape.Ellipse(Rect.Around(new(28, -26), new(24, 18))), Color.White.WithAlpha(0.5f));
    }, "");

    /// <summary>A single blueberry, to be counted.</summary>
    public static Picture Blueberry() => Make(150, 150, static p =>
    {
        var (fruit, skin) = (Shape.Circle(new(0, -4), 66), Color.Rgb(0x5470D6));
        p.Fill(fruit, skin.Darker(0.18f));
        p.Fill(fruit.Common(fruit.Move(7, 11)), skin);
        // The star is the blueberry's little crown. It needs the skin beneath it, so it can't move
        // further up.
        p.Fill(Shape.Star(5, 30, 15).Move(-6, 22), skin.Darker(0.42f));
        p.Fill(Shape.Ellipse(Rect.Around(new(38, 2), new(18, 26))), Color.White.WithAlpha(0.4f));
    }, "");
}
