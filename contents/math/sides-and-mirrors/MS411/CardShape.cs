namespace Tovana.Contents.Math.MS411;

/// <summary>A shape with straight sides, and the cards that show it.</summary>
internal sealed record CardShape(params Vector2[] Corners)
{
    public const float CardSize = 180;

    private const float Rounding = 6;

    private static readonly Color s_paper = Color.Rgb(0xFFFDF6), s_edge = Color.Rgb(0xD9CDB8), s_back = Color.Rgb(0x7B62C9);

    /// <summary>What hides a card.</summary>
    public static Picture Back { get; } = Picture.Draw("hidden card", CardSize, CardSize, static p =>
    {
        p.Solid(Sheet(CardSize), s_back, 6);
        p.Stroke(Sheet(CardSize - 32), s_back.Lighter(0.45f), 5);
        p.Fill(Shape.Star(5, 48, 24), Color.Rgb(0xFFD75E));
    });

    public static CardShape Regular(int corners) => new([.. Enumerable.Range(0, corners).Select(i =>
    {
        var (sin, cos) = MathF.SinCos(MathF.Tau * (i + (corners % 2 == 0 ? 0.5f : 0)) / corners);
        return new Vector2(sin, cos) * 62;
    })]);

    /// <summary>The same shape larger, smaller, slimmer, flatter or, with a size below 0, turned over.</summary>
    public CardShape Sized(float width, float height) => new([.. Corners.Select(corner => corner * new Vector2(width, height))]);

    /// <summary>A card of paper.</summary>
    public Picture ToCard(Color color) => Picture.Draw("card", CardSize, CardSize, p =>
    {
        p.Solid(Sheet(CardSize), s_edge, 6);
        p.Fill(Sheet(CardSize - 10), s_paper);
        p.Fill(Outline, color);
        p.Stroke(Outline, color.Darker(0.25f), 5);
    });

    /// <summary>A see-through card: what sticks out below it can be seen.</summary>
    public Picture ToFoil(Color color) => Picture.Draw("see-through card", CardSize, CardSize, p =>
    {
        p.Fill(Sheet(CardSize), Color.White.WithAlpha(0.5f));
        p.Stroke(Sheet(CardSize - 8), Color.White.WithAlpha(0.9f), 6);
        p.Fill(Outline, color.WithAlpha(0.7f));
        p.Stroke(Outline, color.Darker(0.3f), 6);
    });

    private Shape Outline => Shape.Rounded(Rounding, Corners);

    private static Shape Sheet(float size) => Craft.Box(0, 0, size, size, 22);
}
