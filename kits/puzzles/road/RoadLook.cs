namespace Tovana.Modules.Ulvi.Contents;

/// <summary>What a road is made of.</summary>
/// <param name="Stone">Its stones.</param>
/// <param name="Soil">What lies below them.</param>
/// <param name="Top">What grows or lies on it.</param>
public sealed record RoadLook(Color Stone, Color Soil, Color Top)
{
    public static RoadLook Country { get; } = new(Color.Rgb(0xE3C79B), Color.Rgb(0xA8734B), Color.Rgb(0x7CC35A));

    public static RoadLook Snow { get; } = new(Color.Rgb(0xBFDDF0), Color.Rgb(0x7FA6C9), Color.White);

    public static RoadLook Street { get; } = new(Color.Rgb(0x9A9BB0), Color.Rgb(0x8B6F5E), Color.Rgb(0x5D5C73));

    /// <summary>The colours of the blocks that mend it. Equal blocks have the same.</summary>
    public IReadOnlyList<Color> Blocks { get; init; } = [Colors.Red, Colors.Yellow, Colors.Blue, Colors.Purple, Colors.Green];

    /// <summary>All of it that a stage shows, without a gap.</summary>
    internal Picture Draw(float width, float depth, float thickness) => Picture.Draw($"road {Stone} {Soil} {Top}", width, depth, p =>
    {
        var (left, stones) = (-width / 2, (depth / 2) - thickness);
        p.Fill(Shape.Box(new(left, -depth / 2, width, depth)), Soil);
        for (var i = 0; i < width / 40; i++)
            p.Fill(Shape.Ellipse(new(left + 10 + (i * 40), (-depth / 2) + 20 + (i * 97 % 250), 34, 18)), Soil.Darker(0.1f));
        p.Fill(Shape.Box(new(left, stones, width, thickness)), Stone.Darker(0.18f));
        for (var row = 0; row < 3; row++)
            for (var x = left - (row % 2 * 60); x < -left; x += 120)
                p.Fill(Shape.Box(new(x + 4, stones + 4 + (row * 62), 112, 54), 16), Stone);
        p.Fill(Shape.Box(new(left, (depth / 2) - 14, width, 14)), Top);
    });
}
