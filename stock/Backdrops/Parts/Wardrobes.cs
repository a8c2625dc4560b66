/*
 * Draws the furnishings of a dressing room. ClothesRail and HatBoxes work around an origin at the
 * middle of their foot, whereas LongMirror uses scene coordinates, with x as its middle and y as
 * its foot. Sizes passed in decide how many garments hang on the rail and how far apart the
 * mirror's lamps are; only the lamps depend on the time of day.
 */
namespace Tovana.Stock;

internal static class Wardrobes
{
    /// <summary>Clothes on a rail with wheels.</summary>
    public static void ClothesRail(this Scenery s, float x, float y, float width) => s.At(x, y, 1, s =>
    {
        var half = width / 2;
        s.Shadow(0, 0, width + 40);
        foreach (var side in new[] { -1, 1 })
        {
            s.Box((side * half) - 6, 10, 12, 400, 6, Palette.Honey);
            s.Box((side * half) - 44, 12, 88, 12, 6, Palette.Honey);
            s.Circle((side * half) - 36, 10, 10, Palette.Coal);
            s.Circle((side * half) + 36, 10, 10, Palette.Coal);
        }
        s.Box(-half, 398, width, 12, 6, Palette.Honey);
        Color[] colors = [Palette.Coral, Palette.Teal, Palette.Sun, Palette.Lilac, Palette.Blue, Palette.Rose];
        // Rounds down, then the garments share the whole width: 400 gives four, each with 100.
        // Below 84 the rail stays empty, and the division by count is never reached.
        var count = (int)(width / 84);
        for (var i = 0; i < count; i++)
        {
            // The remainder varies the lengths without chance, so each drawing is the same: 176,
            // 223, 180, 227. None can exceed 265, which keeps the hem at 87 or higher, clear of
            // the wheels.
            var (left, color, length) = (-half + ((i + 0.5f) * width / count), colors[i % colors.Length], 176f + (i * 47 % 90));
            // The hanger goes first, so the shoulders of the garment hide its lower part.
            s.Line(Palette.Slate, 5, Shape.Draw(o => o.Move(left, 404).Line(left, 380).Line(left - 34, 356).Move(left, 380).Line(left + 34, 356)));
            s.Fill(Shape.Rounded(11, new(left - 46, 352 - length), new(left - 30, 300), new(left - 42, 362), new(left - 12, 374), new(left + 12, 374), new(left + 42, 362), new(left + 30, 300), new(left + 46, 352 - length)), color);
            s.Box(left - 36, 376 - length, 72, 9, 4, color.Lighter(0.35f));
        }
    });

    /// <summary>A tall mirror between lamps.</summary>
    public static void LongMirror(this Scenery s, float x, float y, float width, float height)
    {
        s.Box(x - (width / 2) - 28, y - 8, width + 56, height + 40, width * 0.4f, Palette.Navy.WithAlpha(0.08f));
        s.Box(x - (width / 2) - 28, y, width + 56, height + 38, width * 0.4f, Palette.Butter);
        var glass = Shape.Box(new(x - (width / 2), y + 20, width, height - 10), width * 0.34f);
        s.Fill(glass, Palette.Ice, Palette.Mist);
        // The slanting gleams have fixed offsets whatever the width, so the clip keeps them on the
        // glass.
        s.Within(glass, s =>
        {
            s.Fill(Shape.Polygon(new(x, y + height + 20), new(x + 90, y + height + 20), new(x - 60, y), new(x - 150, y)), Palette.White.WithAlpha(0.55f));
            s.Fill(Shape.Polygon(new(x + 120, y + height + 20), new(x + 146, y + height + 20), new(x - 4, y), new(x - 30, y)), Palette.White.WithAlpha(0.55f));
        });
        for (var i = 0; i < 5; i++)
            foreach (var side in new[] { -1, 1 })
            {
                // Lamps sit in the middle of the frame's 28 wide border. They run from y + 110 to
                // y + height - 80, so the height has to exceed 190; 590 puts them 100 apart.
                var (left, top) = (x + (side * ((width / 2) + 14)), y + 110 + (i * (height - 190) / 4));
                // By day only the bulb is drawn, without a glow round it.
                if (s.Light.Daytime != Daytime.Day)
                    s.Halo(left, top, 60, Palette.Lamplight.WithAlpha(0.7f));
                s.Glow(Shape.Circle(new(left, top), 12), Color.Rgb(0xFFFBE6));
            }
    }

    public static void HatBoxes(this Scenery s, float x, float y) => s.At(x, y, 1, s =>
    {
        s.Shadow(0, 0, 250);
        foreach (var (width, bottom, color) in new[] { (210f, 0f, Palette.Rose), (170, 106, Palette.Mint), (126, 198, Palette.Butter) })
        {
            s.Box(-width / 2, bottom, width, 92, 10, color);
            // Starts 20 from the left and stops before the last 12: a width of 210 gets six
            // stripes, from -85 to 75. The lid, painted next, hides their upper ends.
            for (var stripe = (-width / 2) + 20; stripe < (width / 2) - 12; stripe += 32)
                s.Box(stripe, bottom, 12, 80, 0, Palette.White.WithAlpha(0.5f));
            s.Box((-width / 2) - 8, bottom + 70, width + 16, 30, 10, color.Darker(0.1f));
        }
    });
}
