namespace Tovana.Contents.Coding.C0765;

/// <summary>What one wears at the funny face party, drawn for a face that is 400 wide.</summary>
internal static class Finery
{
    private static readonly Color s_edge = Color.Rgb(0x4A4063);

    public static IReadOnlyList<MirrorItem> Glasses { get; } =
    [
        Spectacles("round glasses", Shape.Circle(80), Shape.Circle(42), EPatternType.Repeat),
        Spectacles("star glasses", Shape.Star(5, 112, 62), Shape.Circle(38), EPatternType.Repeat),
        Spectacles("square glasses", Craft.Box(0, 0, 160, 136, 30), Craft.Box(0, 0, 86, 64, 18), EPatternType.Rotate),
    ];

    public static IReadOnlyList<MirrorItem> Moustaches { get; } =
    [
        Moustache("curled moustache", EPatternType.Repeat, new(0, 26), new(50, 44), new(100, 12), new(146, 66), new(146, -26), new(64, -46), new(0, -14)),
        Moustache("thick moustache", EPatternType.Center, new(0, 44), new(60, 50), new(120, 10), new(136, -62), new(60, -56), new(0, -22)),
        Moustache("pointed moustache", EPatternType.Repeat, new(0, 24), new(60, 30), new(158, 62), new(70, -34), new(0, -16)),
    ];

    public static IReadOnlyList<MirrorItem> Earrings { get; } =
    [
        Earring("star earring", Shape.Star(5, 62, 32)),
        Earring("ball earring", Shape.Circle(52)),
        Earring("drop earring", Shape.Soft(new(0, 62), new(14, 20), new(46, -20), new(34, -56), new(0, -64), new(-34, -56), new(-46, -20), new(-14, 20))),
    ];

    private static MirrorItem Spectacles(string name, Shape rim, Shape glass, EPatternType pattern)
    {
        const float Apart = 88;
        Shape Both(Shape one) => one.Move(-Apart, 0).Add(one.Move(Apart, 0));
        return Thing(name, new(400, 230), Both(rim).Add(Craft.Box(0, 10, 60, 30, 10)).Cut(Both(glass)), pattern, default, p => p.Fill(Both(glass), Color.Rgb(0x2B2540, 0.55f)));
    }

    /// <summary>The points of its right half, from above; the left one is the same.</summary>
    private static MirrorItem Moustache(string name, EPatternType pattern, params Vector2[] right) => Thing(
        name, new(320, 150), Shape.Soft([.. right, .. right.Reverse().Where(static point => point.X > 0).Select(static point => new Vector2(-point.X, point.Y))]), pattern, default);

    /// <summary>Hangs below the ear by a little ring.</summary>
    private static MirrorItem Earring(string name, Shape shape) =>
        Thing(name, new(130, 170), shape.Move(0, -16), EPatternType.Center, new(0, -58), static p => p.Stroke(Shape.Circle(new(0, 62), 14), Things.Gold, 8));

    private static MirrorItem Thing(string name, Vector2 size, Shape shape, EPatternType pattern, Vector2 place, Action<Painter>? more = null) => new(
        Picture.Draw(name, size.X, size.Y, p => p.Fill(shape, Color.White)),
        Picture.Draw($"{name}, its edge", size.X, size.Y, p =>
        {
            more?.Invoke(p);
            p.Stroke(shape, s_edge, 6);
        }),
        pattern,
        place);
}
