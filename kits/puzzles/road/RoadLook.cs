namespace Tovana.Modules.Ulvi.Contents;

/// <summary>What a road is made of.</summary>
/// <param name="Stone">Its stones.</param>
/// <param name="Soil">What lies below them.</param>
/// <param name="Top">What grows or lies on it.</param>
public sealed record RoadLook(Color Stone, Color Soil, Color Top)
{
    public static RoadLook Country { get; } = new(Color.Rgb(0xE3C79B), Color.Rgb(0xA8734B), Color.Rgb(0x7CC35A));

    /// <summary>Blocks of ice.</summary>
    public static RoadLook Snow { get; } = new(Color.Rgb(0xBFDDF0), Color.Rgb(0x7FA6C9), Color.White) { Size = new(240, 94), Rounding = 22 };

    /// <summary>Upright planks.</summary>
    public static RoadLook Wood { get; } = new(Color.Rgb(0xC99263), Color.Rgb(0x8A6A4C), Color.Rgb(0x8DBB55)) { Size = new(80, 188), Rounding = 10 };

    public static RoadLook Street { get; } = new(Color.Rgb(0xC6C7D6), Color.Rgb(0x8B6F5E), Color.Rgb(0x5D5C73));

    /// <summary>How large one stone is, with its joints. Rows as high as that lie on each other.</summary>
    public Vector2 Size { get; init; } = new(120, 62);

    /// <summary>How round its corners are.</summary>
    public float Rounding { get; init; } = 16;

    /// <summary>The colours of the blocks that mend it. Equal blocks have the same.</summary>
    public IReadOnlyList<Color> Blocks { get; init; } = [Colors.Red, Colors.Yellow, Colors.Blue, Colors.Purple, Colors.Green];

    /// <summary>All of it that a stage shows, without a gap.</summary>
    internal Picture Draw(float width, float depth, float thickness) => Picture.Draw($"road {Stone} {Soil} {Top} {Size} {Rounding}", width, depth, p =>
    {
        var (left, stones) = (-width / 2, (depth / 2) - thickness);
        p.Fill(Shape.Box(new(left, -depth / 2, width, depth)), Soil);
        for (var i = 0; i < width / 40; i++)
            p.Fill(Shape.Ellipse(new(left + 10 + (i * 40), (-depth / 2) + 20 + (i * 97 % 250), 34, 18)), Soil.Darker(0.1f));
        p.Fill(Shape.Box(new(left, stones, width, thickness)), Stone.Darker(0.18f));
        for (var row = 0; (row + 1) * Size.Y < thickness; row++)
            for (var x = left - (row % 2 * Size.X / 2); x < -left; x += Size.X)
                p.Fill(Shape.Box(new(x + 4, stones + 4 + (row * Size.Y), Size.X - 8, Size.Y - 8), Rounding), Stone);
        p.Fill(Shape.Box(new(left, (depth / 2) - 14, width, 14)), Top);
    });
}
