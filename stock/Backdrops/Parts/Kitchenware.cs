namespace Tovana.Stock;

internal static class Kitchenware
{
    /// <param name="isOpen">Its door stands open to the right, and its shelves are seen.</param>
    public static void Fridge(this Scenery s, float x, float y, Color color, bool isOpen = false) => s.At(x, y, 1, s =>
    {
        s.Shadow(0, 0, 300, 0.16f);
        s.Box(-104, 0, 24, 20, 4, Palette.Coal);
        s.Box(80, 0, 24, 20, 4, Palette.Coal);
        s.Box(-124, 12, 248, 500, 40, color.Darker(0.08f));
        if (isOpen)
        {
            s.Box(-106, 28, 212, 468, 22, Palette.Ice);
            s.Box(-106, 440, 212, 56, 22, Palette.White);
            foreach (var shelf in new[] { 140, 250, 360 })
                s.Box(-106, shelf, 212, 10, 0, Palette.Slate.Lighter(0.5f));
            s.Fill(Shape.Rounded(12, new(124, 504), new(246, 530), new(246, -8), new(124, 20)), color.Darker(0.08f));
            s.Fill(Shape.Rounded(12, new(138, 484), new(232, 504), new(232, 18), new(138, 38)), color.Lighter(0.4f));
            return;
        }
        s.Box(-116, 12, 232, 490, 36, color.Lighter(0.12f));
        s.Box(-116, 318, 232, 8, 0, color.Darker(0.1f));
        s.Box(-92, 212, 14, 86, 7, Palette.White);
        s.Box(-92, 346, 14, 62, 7, Palette.White);
        s.Box(20, 380, 62, 54, 5, Palette.Cream);
        s.Circle(51, 406, 14, Palette.Sun);
        s.Circle(51, 436, 6, Palette.Teal);
    });

    /// <summary>A stove with its hood above.</summary>
    public static void Stove(this Scenery s, float x, float y) => s.At(x, y, 1, s =>
    {
        s.Box(-122, 0, 244, 186, 10, Palette.Cream);
        s.Box(-130, 174, 260, 20, 8, Palette.Coal);
        s.Box(-96, 18, 192, 104, 16, Palette.Coal);
        s.Box(-84, 30, 168, 74, 10, s.Light.Daytime == Daytime.Day ? Palette.Slate : Palette.Honey);
        s.Box(-84, 112, 168, 10, 5, Palette.White);
        for (var i = 0; i < 4; i++)
            s.Circle(-72 + (i * 48), 148, 12, i == 1 ? Palette.Coral : Palette.Slate);
        s.Box(-52, 486, 104, 300, 0, Palette.Cream.Darker(0.05f));
        s.Fill(Shape.Rounded(16, new(-140, 410), new(-52, 510), new(52, 510), new(140, 410)), Palette.Cream);
        s.Box(-144, 392, 288, 28, 10, Palette.Coral);
    });

    public static void Pot(this Scenery s, float x, float y, Color color) => s.At(x, y, 1, s =>
    {
        s.Box(-70, 40, 140, 14, 7, color.Darker(0.16f));
        s.Box(-52, 0, 104, 72, 18, color);
        s.Box(-58, 64, 116, 14, 7, color.Lighter(0.24f));
        s.Circle(0, 84, 9, Palette.Coal);
    });

    public static void Jars(this Scenery s, float x, float y, int count)
    {
        Color[] fillings = [Palette.Honey, Palette.Brick, Palette.Leaf, Palette.Bark, Palette.Sand];
        for (var i = 0; i < count; i++)
        {
            var (left, height) = (x + (i * 76), 84 + (i % 2 * 22));
            s.Box(left, y, 62, height, 14, Palette.White.WithAlpha(0.75f));
            s.Box(left + 6, y + 6, 50, height * 0.6f, 9, fillings[i % fillings.Length]);
            s.Box(left + 4, y + height - 8, 54, 18, 6, Palette.Oak);
        }
    }
}
