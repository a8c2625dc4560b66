/*
 * Draws the grill and its two kinds of slices from plain shapes, layer by layer, so that what is
 * drawn later covers what came before. Both slices share one outline, Slice, and differ just in
 * the topping.
 */
namespace Tovana.Contents.Math.MO414;

/// <summary>What is drawn for the toast grill.</summary>
internal static class MO414_Pictures
{
    /// <summary>A slice with ham, or with cheese.</summary>
    public static Picture Toast(bool isHam) => Picture.Draw(isHam ? "ham toast" : "cheese toast", 280, 290, p =>
    {
        p.Solid(Slice(1), Color.Rgb(0xC98242), 12);
        // The same outline at 0.88 leaves the crust showing as a rim: its far end is at 136 above
        // and at about 120 here.
        p.Fill(Slice(0.88f), Color.Rgb(0xF8DDA6));
        if (isHam)
        {
            p.Fill(Shape.Ellipse(Rect.Around(new(0, -10), new(236, 224))), Color.Rgb(0xFFD9D6));
            p.Fill(Shape.Ellipse(Rect.Around(new(0, -10), new(208, 196))), Color.Rgb(0xF2808A));
            return;
        }
        var cheese = Craft.Box(0, -12, 204, 200, 20);
        p.Solid(cheese, Color.Rgb(0xFFC73D), 8);
        foreach (var (x, y, size) in new[] { (-80, 66, 15), (74, 70, 20), (-78, -86, 19), (84, -82, 13), (-2, 78, 9) })
            p.Fill(Shape.Circle(new(x, y), size), Color.Rgb(0xE8A21F));
    });

    /// <summary>It has cooled down: a child takes the slices off.</summary>
    public static Picture Grill { get; } = Picture.Draw("grill", 660, 550, static p =>
    {
        var (iron, bars) = (Color.Rgb(0x4A4F5E), Color.Rgb(0x8B92A3));
        // Drawn before the body, which reaches to 305 and so covers the inner end of each handle,
        // from 291 on.
        foreach (var side in new[] { -1, 1 })
            p.Fill(Craft.Box(side * 308, 0, 34, 170, 17), Colors.Wood);
        p.Solid(Craft.Box(0, 0, 610, 540, 60), iron, 14);
        p.Fill(Craft.Box(0, 4, 560, 486, 42), Color.Rgb(0x687082));
        for (var x = -240; x <= 240; x += 60)
            p.Fill(Craft.Box(x, 4, 22, 486, 11), bars);
        p.Fill(Craft.Box(0, 4, 560, 18, 9), bars);
    });

    /// <summary>
    /// Each coordinate is multiplied by size, so the shape shrinks towards the origin. The left
    /// half mirrors the right one; a changed point needs its twin changed too.
    /// </summary>
    private static Shape Slice(float size) => Shape.Draw(o => o
        .Move(-112 * size, -134 * size).Line(112 * size, -134 * size)
        .Curve(128 * size, -134 * size, 126 * size, -112 * size).Line(118 * size, 24 * size)
        .Curve(150 * size, 60 * size, 124 * size, 108 * size).Curve(96 * size, 138 * size, 0, 136 * size)
        .Curve(-96 * size, 138 * size, -124 * size, 108 * size).Curve(-150 * size, 60 * size, -118 * size, 24 * size)
        .Line(-126 * size, -112 * size).Curve(-128 * size, -134 * size, -112 * size, -134 * size).Close());
}
