namespace Tovana.Stock;

/// <summary>
/// The colours of drawn things: flat and warm, like those of the pictures. Red is darker than green, purple than blue, and brown is more yellow than red: some children see no other difference.
/// </summary>
public static class Colors
{
    public static Color Red { get; } = Color.Rgb(0xE54642);
    public static Color Orange { get; } = Color.Rgb(0xFF9233);
    public static Color Yellow { get; } = Color.Rgb(0xFFCB3D);
    public static Color Green { get; } = Color.Rgb(0x56C370);
    public static Color Blue { get; } = Color.Rgb(0x3F9BF0);
    public static Color Purple { get; } = Color.Rgb(0x815ECD);
    public static Color Pink { get; } = Color.Rgb(0xFF8FB6);
    public static Color Brown { get; } = Color.Rgb(0x905B25);

    /// <summary>The eight colours whose names children learn.</summary>
    public static IReadOnlyList<Color> Eight { get; } = [Red, Orange, Yellow, Green, Blue, Purple, Pink, Brown];

    private static readonly Dictionary<string, Color> s_named = new(StringComparer.OrdinalIgnoreCase)
    {
        ["red"] = Red,
        ["orange"] = Orange,
        ["yellow"] = Yellow,
        ["green"] = Green,
        ["blue"] = Blue,
        ["purple"] = Purple,
        ["violet"] = Purple,
        ["pink"] = Pink,
        ["brown"] = Brown,
        ["mint"] = Color.Rgb(0x86DFC0),
        ["sky"] = Color.Rgb(0x8FD3F7),
        ["navy"] = Color.Rgb(0x35549E),
        ["lime"] = Color.Rgb(0xA8DB4F),
        ["gold"] = Color.Rgb(0xFFC53D),
        ["white"] = Color.Rgb(0xFDFBF6),
        ["black"] = Color.Rgb(0x4A4452),
        ["grey"] = Color.Rgb(0xA9ADB9),
        ["gray"] = Color.Rgb(0xA9ADB9),
        ["silver"] = Color.Rgb(0xC9D1DC),
    };

    /// <summary>The colour of an English name, or null.</summary>
    public static Color? Named(string name) => s_named.TryGetValue(name, out var color) ? color : null;

    /// <summary>Letters and digits on light ground.</summary>
    public static Color Ink { get; } = Color.Rgb(0x3B2F63);

    public static Color Cream { get; } = Color.Rgb(0xFFF6E4);
    public static Color Wood { get; } = Color.Rgb(0xC98F5B);
    public static Color Steel { get; } = Color.Rgb(0xB9C4D2);
    public static Color Shadow { get; } = Color.Rgb(0x5A3A1E, 0.22f);
}
