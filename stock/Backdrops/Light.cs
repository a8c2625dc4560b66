namespace Tovana.Stock;

/// <summary>The colours of a time of day or year.</summary>
public sealed record Light(Color SkyTop, Color SkyBottom, Color Far, Color Middle, Color Near, Color Leaf, Color Cloud)
{
    public static Light Day { get; } = new(
        Color.Rgb(0x8ED1FF), Color.Rgb(0xE3F5FF), Color.Rgb(0xB5E48C), Color.Rgb(0x95D46B), Color.Rgb(0x76C150), Color.Rgb(0x4F9D2F), Color.White);

    public static Light Evening { get; } = new(
        Color.Rgb(0xFF9E7A), Color.Rgb(0xFFE0B0), Color.Rgb(0xC9B26B), Color.Rgb(0xA79B58), Color.Rgb(0x87884C), Color.Rgb(0x5C7038), Color.Rgb(0xFFEFE0));

    public static Light Night { get; } = new(
        Color.Rgb(0x1D2B64), Color.Rgb(0x5561A8), Color.Rgb(0x3E5C76), Color.Rgb(0x334E68), Color.Rgb(0x2A4158), Color.Rgb(0x24424A), Color.Rgb(0x8C97CF));

    public static Light Autumn { get; } = Day with
    {
        SkyTop = Color.Rgb(0xA6D5EE),
        Far = Color.Rgb(0xE3CB7A),
        Middle = Color.Rgb(0xD8B45C),
        Near = Color.Rgb(0xC79B48),
        Leaf = Color.Rgb(0xE07A2F),
    };

    public static Light Winter { get; } = Day with
    {
        SkyTop = Color.Rgb(0xB9DBF2),
        SkyBottom = Color.Rgb(0xF3FAFF),
        Far = Color.Rgb(0xE4F0F8),
        Middle = Color.Rgb(0xF0F7FC),
        Near = Color.White,
        Leaf = Color.Rgb(0x5E9C8B),
    };

    /// <summary>Whether lamps and stars shine.</summary>
    public bool IsDark => SkyTop.R + SkyTop.G + SkyTop.B < 1.1f;
}
