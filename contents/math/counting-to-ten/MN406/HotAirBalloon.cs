/*
 * Paints a balloon in layers, so that passengers can be placed between them. Back holds skin,
 * ropes and the far wall of the basket and is drawn for a given colour; Front and Shadow are made
 * once and shared. Coordinates run from the middle of each picture, and MN406Scene sets Front 365
 * below the middle of Back to make them fit.
 */
namespace Tovana.Contents.Math.MN406;

/// <summary>A striped balloon with a basket in which friends can stand. Its origin is the middle of the basket's floor.</summary>
internal static class HotAirBalloon
{
    private const float Width = 560, Height = 860, BasketWidth = 540, BasketHeight = 150;

    public static Vector2 Size { get; } = new(Width, Height);

    public static Picture Back(Color color) => Picture.Draw($"balloon {color}", Width, Height, p =>
    {
        var skin = Shape.Draw(static o => o.Move(-70, -80).Curve(-150, 40, -270, 100, -270, 220).Curve(-270, 350, -150, 425, 0, 425).Curve(150, 425, 270, 350, 270, 220).Curve(270, 100, 150, 40, 70, -80).Close());
        // Painted first, because the collar and the far wall later cover the ends of the ropes;
        // the lower ones lie at 270 - 20 = 250 to either side.
        foreach (var side in new[] { -1, 1 })
            p.Stroke(Shape.Draw(o => o.Move(side * 60, -80).Line(side * ((BasketWidth / 2) - 20), -300)), Color.Rgb(0x9A6A44), 8);
        p.Fill(skin, color);
        // The stripes reach from -120 to 500, beyond the skin at both ends, and are cut off at its
        // outline.
        p.Within(skin, p =>
        {
            foreach (var side in new[] { -1, 1 })
                p.Fill(Shape.Ellipse(Rect.Around(new(side * 165, 190), new(110, 620))), Color.White.WithAlpha(0.75f));
            p.Fill(Shape.Ellipse(Rect.Around(new(0, 190), new(120, 620))), Color.White.WithAlpha(0.75f));
            p.Fill(Shape.Ellipse(Rect.Around(new(-120, 330), new(160, 70))), Color.White.WithAlpha(0.35f));
        });
        p.Fill(Shape.Box(Rect.Around(new(0, -86), new(150, 26)), 12), color.Darker(0.2f));
        // Its far side is high enough for those in the second row.
        p.Fill(Shape.Box(Rect.Around(new(0, -310), new(BasketWidth - 40, 180)), 24), Color.Rgb(0x7A4F31));
        // The rim covers the wall's upper edge at -220. With Front in place, about 70 of the far
        // side stays visible above the near one.
        p.Fill(Shape.Box(Rect.Around(new(0, -230), new(BasketWidth - 24, 24)), 12), Color.Rgb(0x95602F));
    });

    /// <summary>On the ground below it.</summary>
    public static Picture Shadow { get; } = Picture.Draw("shadow of a balloon", BasketWidth + 60, 80, static p => p.Fill(Shape.Ellipse(Rect.Around(default, new(BasketWidth + 50, 70))), Color.Rgb(0x2E3A2B, 0.28f)));

    /// <summary>The near side of the basket, over whoever stands in it.</summary>
    public static Picture Front { get; } = Picture.Draw("basket", BasketWidth, BasketHeight, static p =>
    {
        var basket = Shape.Box(Rect.Around(new(0, -6), new(BasketWidth - 8, BasketHeight - 16)), 34);
        p.Fill(basket, Color.Rgb(0xD39A5C));
        p.Within(basket, static p =>
        {
            // Columns start at -250 and step by 35, so the sixteenth, at 275, lies partly outside
            // and is cut by the basket's outline. Colours alternate with the sum of column and
            // row.
            for (var i = 0; i < 16; i++)
                for (var row = 0; row < 3; row++)
                    p.Fill(Shape.Box(Rect.Around(new(20 - (BasketWidth / 2) + (i * 35), -50 + (row * 42)), new(28, 16)), 8), Color.Rgb((i + row) % 2 == 0 ? 0xB97D42u : 0xE8B478u));
        });
        // Painted after the weave, to close it off at the top.
        p.Fill(Shape.Box(Rect.Around(new(0, 58), new(BasketWidth, 28)), 14), Color.Rgb(0xA86C38));
    });
}
