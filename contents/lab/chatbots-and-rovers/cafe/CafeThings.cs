/*
 * Supplies the café's furniture and machines, as fixed pictures or as methods where the look
 * depends on a state, a colour or a count. Methods that draw here put that value into the
 * picture's name, so different looks have different names. Two lists tell which food belongs in
 * the fridge and the oven, and where. Parts overlap on purpose, and the order of drawing decides
 * which edges are hidden.
 */
namespace Tovana.Contents.Exp;

/// <summary>What stands and hangs in the café.</summary>
internal static class CafeThings
{
    /// <summary>Where a cup stands in the coffee machine, seen from its middle.</summary>
    public static readonly Vector2 CupPlace = new(0, -68);

    /// <summary>
    /// Stands above the coffee machine because static initializers run in the order of the text,
    /// and its drawing reads both colours.
    /// </summary>
    private static readonly Color s_enamel = Color.Rgb(0x3FA7A0), s_metal = Color.Rgb(0xB9C4D6);

    /// <summary>Beans above, a cup below.</summary>
    public static Picture CoffeeMachine { get; } = Picture.Draw("coffee machine", 290, 350, static p =>
    {
        // The glass ends at 104 and the body, drawn later, reaches up to 108, so the body hides
        // the seam.
        p.Fill(Shape.Rounded(12, new(-84, 168), new(84, 168), new(56, 104), new(-56, 104)), Color.Rgb(0xD3ECF8, 0.85f));
        foreach (var (x, y) in new[] { (-46, 122), (-16, 118), (16, 122), (46, 124), (-30, 138), (4, 138), (34, 140) })
            p.Fill(Shape.Ellipse(Rect.Around(new(x, y), new(28, 20))), Color.Rgb(0x6B3B26));
        p.Fill(Craft.Box(0, -20, 210, 200, 16), s_enamel.Darker(0.35f));
        p.Solid(Craft.Box(0, 60, 280, 96, 30), s_enamel, 12);
        foreach (var (x, color) in new[] { (-92, Colors.Red), (-48, Colors.Yellow) })
            p.Solid(Shape.Circle(new(x, 64), 17), color, 5);
        p.Fill(Craft.Box(60, 64, 100, 44, 14), Colors.Cream);
        // Two dots and the curve below them make a face on the cream display, so all three must
        // move along with it.
        p.Fill(Shape.Circle(new(38, 68), 7).Add(Shape.Circle(new(82, 68), 7)), Colors.Ink);
        p.Stroke(Shape.Draw(static o => o.Move(50, 58).Curve(55, 50, 65, 50, 70, 58)), Colors.Ink, 5);
        p.Solid(Craft.Box(0, 4, 74, 26, 8), s_metal, 6);
        // The spouts end at -27 and the tray begins at -120, which leaves 93 units of free height
        // for a cup at CupPlace.
        foreach (var x in new[] { -18, 18 })
            p.Fill(Craft.Box(x, -16, 14, 22, 5), s_metal.Darker(0.15f));
        p.Solid(Craft.Box(0, -146, 280, 52, 18), s_enamel, 10);
        p.Fill(Craft.Box(0, -126, 190, 12, 6), s_metal);
    });

    public static Picture Cup => Pictures.Get("hot beverage");

    /// <summary>A lamp that hangs from the ceiling on a long cord.</summary>
    public static Picture Lamp(bool isOn) => Picture.Draw($"lamp of a café {isOn}", 300, 420, p =>
    {
        // Runs from 5 to 215: the upper end passes the picture's edge at 210, so no gap shows at
        // the top, and the shade covers the lower end.
        p.Fill(Craft.Box(0, 110, 7, 210), Colors.Ink);
        // Three discs lie on one another, so the light grows towards the middle: 0.22, 0.3 and 0.5
        // together cover about 0.73 there. They come first, to shine behind bulb and shade.
        if (isOn)
            foreach (var (size, strength) in new[] { (145f, 0.22f), (105, 0.3f), (66, 0.5f) })
                p.Fill(Shape.Circle(new(0, -66), size), Color.Rgb(0xFFE58A).WithAlpha(strength));
        // The bulb reaches down to -102 while the rim ends at -75, so its lower part peeks out
        // even when the lamp is off.
        p.Fill(Shape.Circle(new(0, -72), 30), isOn ? Color.Rgb(0xFFF3B0) : Color.Rgb(0xC9CCD6));
        p.Solid(Shape.Draw(static o => o.Move(-96, -68).Curve(-90, 26, 0, 30).Curve(90, 26, 96, -68).Close()), Color.Rgb(0xF37A63), 9);
        p.Fill(Craft.Box(0, -68, 204, 14, 7), Color.Rgb(0xC95B48));
    });

    /// <summary>A till that prints what was bought.</summary>
    /// <param name="lines">How much of it has come out.</param>
    public static Picture Till(int lines) => Picture.Draw($"till with {lines} lines", 190, 320, p =>
    {
        var till = Things.Till();
        if (lines > 0)
        {
            // The paper grows by 36 a line from a fixed lower edge at -16. Three lines give 134,
            // so its top is at 118; four lines reach 154, still below the picture's edge at 160.
            // With zero lines no paper is drawn.
            var height = 26 + (lines * 36);
            p.Fill(Craft.Box(0, -16 + (height / 2), 74, height, 5), Color.White);
            // Lines go downwards, 32 apart, and the last one is red: for three they lie at 98, 66
            // and 34. Odd ones are 14 shorter and moved by 7, which keeps every left end at -25.
            for (var i = 0; i < lines; i++)
                p.Fill(Craft.Box(i % 2 * -7, -10 + height - 26 - (i * 32), 50 - (i % 2 * 14), 9, 4), i == lines - 1 ? Colors.Red : Color.Rgb(0x9AA4BC));
        }
        // Drawn after the paper, so that the paper seems to come out from behind it.
        p.Draw(till, Rect.Around(new(0, -75), till.Size));
    });

    /// <summary>What is in the fridge, and where, seen from its middle.</summary>
    public static IReadOnlyList<(string Food, Vector2 At, float Height)> InFridge { get; } =
        [("glass of milk", new(-52, -74), 78), ("cheese wedge", new(48, -80), 64), ("grapes", new(-50, 36), 76), ("beverage box", new(50, 36), 78), ("red apple", new(0, 134), 54), ("watermelon", new(0, -196), 76)];

    /// <summary>What is in the oven.</summary>
    public static IReadOnlyList<(string Food, Vector2 At, float Height)> InOven { get; } = [("croissant", new(-62, -36), 78), ("croissant", new(58, -36), 78), ("bread", new(0, 60), 78)];

    public static Picture Fridge(bool isOpen) => Things.Fridge(Color.Rgb(0x8FD3C8), isOpen);

    /// <summary>
    /// Takes the state before the colour, the other way round than the fridge.
    /// </summary>
    public static Picture Oven(bool isOpen) => Things.Oven(isOpen, Color.Rgb(0xF08A5D));

    /// <summary>A long table with a cloth. Whoever sits at it is seen from the chest up.</summary>
    public static Picture Table { get; } = Picture.Draw("café table with a cloth", 660, 250, static p =>
    {
        p.Fill(Craft.Box(0, -20, 600, 200), Color.Rgb(0xFFF6E6));
        p.Within(Craft.Box(0, -20, 600, 200), static p =>
        {
            // Ten stripes from -270 to 270, crossed by three bands. Both are partly see-through,
            // so the checks are darkest where they meet.
            for (var x = -270; x <= 270; x += 60)
                p.Fill(Craft.Box(x, -20, 28, 200), Color.Rgb(0xF6A79A).WithAlpha(0.7f));
            foreach (var y in new[] { 20, -40, -100 })
                p.Fill(Craft.Box(0, y, 600, 26), Color.Rgb(0xF6A79A).WithAlpha(0.55f));
        });
        // The top covers the upper 10 units of the cloth and sticks out 25 on either side.
        p.Solid(Craft.Box(0, 92, 650, 44, 20), Color.Rgb(0xFFF6E6), 9);
    });

    /// <summary>What one sees of a chair behind a table.</summary>
    public static Picture ChairBack(Color color) => Picture.Draw($"back of a chair {color}", 220, 240, p =>
    {
        // The posts reach up to 60, behind the cushion that begins at -21, so only their lower
        // part is seen.
        foreach (var x in new[] { -76, 76 })
            p.Fill(Craft.Box(x, -30, 20, 180, 8), Color.Rgb(0xAB7345));
        p.Solid(Craft.Box(0, 44, 204, 130, 44), color, 10);
        p.Fill(Craft.Box(0, 46, 150, 80, 30), color.Lighter(0.3f));
    });
}
