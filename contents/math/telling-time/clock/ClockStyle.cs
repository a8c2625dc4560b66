namespace Tovana.Contents.Math.Clocks;

/// <summary>How the parts of one animal look: its colours, its ears, its face, and what its numbers and hands end in.</summary>
/// <param name="Badge">What a number stands on; it is about two units large.</param>
/// <param name="Tip">What a hand ends in, just as large.</param>
/// <param name="Ears">All that stands out behind the frame.</param>
/// <param name="Features">The face around the nose, which is the cap in the middle.</param>
internal sealed record ClockStyle(string Name, uint Fur, uint Dark, uint Pale, uint Bright, Shape Badge, Shape Tip, Action<Painter, ClockStyle> Ears, Action<Painter, ClockStyle> Features)
{
    private static readonly Dictionary<ClockAnimal, ClockStyle> s_all = new()
    {
        [ClockAnimal.Cat] = new("cat", 0xF58B45, 0xB4501E, 0xFFF1E0, 0x2FA7C4, Shape.Circle(1),
            Shape.Ellipse(new(-0.66f, -0.5f, 1.32f, 1.6f)).Add(Shape.Rounded(0.1f, new(0, -0.1f), new(-0.85f, -1.15f), new(0, -0.92f), new(0.85f, -1.15f))), ClockEars.Cat, ClockFaces.Cat),
        [ClockAnimal.Bear] = new("bear", 0xA4673F, 0x6B3F24, 0xFBEBD9, 0xF2524B, Craft.Box(0, 0, 1.86f, 1.86f, 0.56f),
            Shape.Draw(static o => o.Move(0, -0.95f).Curve(-0.5f, -0.5f, -0.95f, -0.1f, -0.95f, 0.34f).Curve(-0.95f, 0.95f, -0.2f, 1.05f, 0, 0.5f).Curve(0.2f, 1.05f, 0.95f, 0.95f, 0.95f, 0.34f).Curve(0.95f, -0.1f, 0.5f, -0.5f, 0, -0.95f).Close()),
            ClockEars.Bear, ClockFaces.Bear),
        [ClockAnimal.Lion] = new("lion", 0xF8BC3A, 0x8F430A, 0xFFF6D8, 0xE8603C, Petals(8, 1.08f, 0.84f), Shape.Star(5, 1.12f, 0.56f), ClockEars.Lion, ClockFaces.Lion),
        [ClockAnimal.Frog] = new("frog", 0x6CBF4B, 0x2F7D3A, 0xEAF8DD, 0xF0609A, Shape.Circle(1).Cut(Shape.Polygon(new(0, 0.72f), new(-0.24f, 1.2f), new(0.24f, 1.2f))),
            Shape.Draw(static o => o.Move(0, 1.15f).Curve(0.95f, 0.2f, 0.9f, -0.95f, 0, -0.95f).Curve(-0.9f, -0.95f, -0.95f, 0.2f, 0, 1.15f).Close()), ClockEars.Frog, ClockFaces.Frog),
        [ClockAnimal.Owl] = new("owl", 0x8F6BDB, 0x553A9E, 0xF0EAFF, 0xFF9F2E, Shape.Rounded(0.24f, [.. Shape.Regular(6, 1.08f).Edge(6)]),
            Shape.Draw(static o => o.Move(0, 1.15f).Curve(0.85f, 0.5f, 0.75f, -0.3f, 0, -1.05f).Curve(-0.75f, -0.3f, -0.85f, 0.5f, 0, 1.15f).Close()), ClockEars.Owl, ClockFaces.Owl),
    };

    /// <summary>What nobody has chosen yet: grey, and without a face.</summary>
    private static readonly ClockStyle s_missing =
        new("nobody", 0xD9DCE4, 0xB9BECB, 0xF6F7FA, 0xC7CBD6, Shape.Circle(1), Shape.Circle(0.8f), static (_, _) => { }, static (_, _) => { });

    public bool IsMissing => this == s_missing;

    /// <summary>Whether white letters would be lost on it.</summary>
    public bool IsLight => FurColor is { R: > 0.9f, G: > 0.6f };

    public Color FurColor => Color.Rgb(Fur);
    public Color DarkColor => Color.Rgb(Dark);
    public Color PaleColor => Color.Rgb(Pale);
    public Color BrightColor => Color.Rgb(Bright);

    public static ClockStyle Of(ClockAnimal? animal) => animal is { } one ? s_all[one] : s_missing;

    /// <summary>A flower, a mane.</summary>
    public static Shape Petals(int count, float outer, float inner) => Shape.Soft([.. Enumerable.Range(0, count * 2).Select(i =>
    {
        var (sin, cos) = MathF.SinCos(i * MathF.PI / count);
        return new Vector2(sin, cos) * (i % 2 == 0 ? outer : inner);
    })]);
}
