namespace Tovana.Stock;

/// <summary>
/// The small shapes that fly about. They are white and light grey, so that a particle's colour makes them bright
/// with a darker part.
/// </summary>
internal static class ParticleLooks
{
    private const float Side = 64;

    private static readonly Color s_shade = Color.Rgb(0xDDDDE6);

    public static Picture Dot { get; } = Draw("dot", painter => painter.Fill(Shape.Circle(30), Color.White));

    public static Picture Ring { get; } = Picture.Draw("ring", 256, 256, painter => painter.Stroke(Shape.Circle(118), Color.White, 14));

    /// <summary>A star with soft corners.</summary>
    public static Picture Star { get; } = Draw("star", painter =>
    {
        var star = Shape.Star(5, 25, 13);
        painter.Fill(star, Color.White);
        painter.Stroke(star, Color.White, 11);
    });

    /// <summary>A flash of light with four points.</summary>
    public static Picture Glint { get; } = Draw("glint", painter => painter.Fill(
        Shape.Draw(outline => outline.Move(0, 31).Curve(3, 3, 31, 0).Curve(3, -3, 0, -31).Curve(-3, -3, -31, 0).Curve(-3, 3, 0, 31).Close()),
        Color.White));

    public static Picture Heart { get; } = Draw("heart", painter =>
    {
        painter.Fill(
            Shape.Draw(outline => outline.Move(0, -27).Curve(-12, -17, -30, -4, -30, 11).Curve(-30, 30, -6, 32, 0, 15)
                .Curve(6, 32, 30, 30, 30, 11).Curve(30, -4, 12, -17, 0, -27).Close()),
            Color.White.Darker(0.06f));
        painter.Fill(Shape.Ellipse(Rect.Around(new Vector2(-15, 13), new Vector2(12, 10))), Color.White);
    });

    /// <summary>Bits of coloured paper.</summary>
    public static IReadOnlyList<Picture> Papers { get; } =
    [
        Draw("square paper", painter => painter.Fill(Shape.Box(Rect.Around(Vector2.Zero, new Vector2(40)), 6), Color.White)),
        Draw("long paper", painter => painter.Fill(Shape.Box(Rect.Around(Vector2.Zero, new Vector2(60, 24)), 6), Color.White)),
        Draw("round paper", painter => painter.Fill(Shape.Circle(19), Color.White)),
        Draw("curled paper", painter => painter.Stroke(
            Shape.Draw(outline => outline.Move(-26, -4).Curve(-18, 16, -8, 16, 0, 0).Curve(8, -16, 18, -16, 26, 4)), Color.White, 10)),
    ];

    public static Picture Bubble { get; } = Draw("bubble", painter =>
    {
        painter.Fill(Shape.Circle(29), Color.White.WithAlpha(0.28f));
        painter.Stroke(Shape.Circle(28), Color.White.WithAlpha(0.9f), 3);
        painter.Stroke(Shape.Draw(outline => outline.Arc(Rect.Around(Vector2.Zero, new Vector2(38)), 115, 50)), Color.White, 6);
        painter.Fill(Shape.Circle(new Vector2(13, -13), 3.5f), Color.White.WithAlpha(0.8f));
    });

    public static IReadOnlyList<Picture> Notes { get; } =
    [
        Draw("note", painter =>
        {
            painter.Fill(Shape.Ellipse(Rect.Around(new Vector2(-8, -18), new Vector2(26, 20))), Color.White);
            painter.Stroke(Shape.Draw(outline => outline.Move(3, -18).Line(3, 27).Curve(6, 14, 22, 14, 17, -2)), Color.White, 6);
        }),
        Draw("two notes", painter =>
        {
            painter.Fill(Shape.Ellipse(Rect.Around(new Vector2(-18, -18), new Vector2(24, 18))), Color.White);
            painter.Fill(Shape.Ellipse(Rect.Around(new Vector2(15, -13), new Vector2(24, 18))), Color.White);
            painter.Stroke(Shape.Draw(outline => outline.Move(-8, -18).Line(-8, 18).Move(25, -13).Line(25, 23)), Color.White, 6);
            painter.Stroke(Shape.Draw(outline => outline.Move(-8, 17).Line(25, 22)), Color.White, 11);
        }),
    ];

    /// <summary>A ball of smoke.</summary>
    public static IReadOnlyList<Picture> Puffs { get; } =
    [
        Puff("puff", new(-10, -8), 20, new(12, -8), 18, new(2, 10), 19),
        Puff("turned puff", new(10, 8), 20, new(-12, 6), 18, new(0, -10), 19),
    ];

    /// <summary>A drop that flies to the right.</summary>
    public static Picture Drop { get; } = Draw("drop", painter =>
    {
        painter.Fill(
            Shape.Draw(outline => outline.Move(-30, 0).Curve(-10, 3, -4, 17, 12, 17).Curve(35, 17, 35, -17, 12, -17).Curve(-4, -17, -10, -3, -30, 0).Close()),
            Color.White.Darker(0.06f));
        painter.Fill(Shape.Ellipse(Rect.Around(new Vector2(15, 7), new Vector2(13, 8))), Color.White);
    });

    /// <summary>A spark with a long tail that flies to the right.</summary>
    public static Picture Spark { get; } = Picture.Draw("spark", 128, 24, painter =>
    {
        painter.Fill(Shape.Draw(outline => outline.Move(-62, 0).Line(52, 9).Line(52, -9).Close()), Color.White.WithAlpha(0.8f));
        painter.Fill(Shape.Circle(new Vector2(52, 0), 10), Color.White);
    });

    public static IReadOnlyList<Picture> Flakes { get; } =
    [
        Draw("flake", painter =>
        {
            for (var arm = 0; arm < 6; arm++)
                painter.At(Matrix3x2.CreateRotation(arm * MathF.PI / 3), each => each.Stroke(
                    Shape.Draw(outline => outline.Move(0, 0).Line(0, 28).Move(-8, 24).Line(0, 16).Line(8, 24)), Color.White, 4.5f));
        }),
        Draw("small flake", painter => painter.Fill(Shape.Circle(14), Color.White)),
        Draw("smaller flake", painter => painter.Fill(Shape.Circle(9), Color.White.WithAlpha(0.85f))),
    ];

    public static IReadOnlyList<Picture> Leaves { get; } =
    [
        Leaf("slim leaf", 13),
        Leaf("broad leaf", 21),
    ];

    private static Picture Leaf(string name, float width) => Draw(name, painter =>
    {
        var half = Shape.Draw(outline => outline.Move(0, 30).Curve(width * 1.5f, 12, width * 1.1f, -14, 0, -22).Close());
        painter.Fill(half, Color.White);
        painter.Fill(half.Transform(Matrix3x2.CreateScale(-1, 1)), s_shade);
        painter.Stroke(Shape.Draw(outline => outline.Move(0, 14).Line(0, -30)), Color.White.Darker(0.3f), 3);
    });

    private static Picture Puff(string name, Vector2 a, float radiusA, Vector2 b, float radiusB, Vector2 c, float radiusC) => Draw(name, painter =>
    {
        var puff = Shape.Circle(a, radiusA).Add(Shape.Circle(b, radiusB)).Add(Shape.Circle(c, radiusC));
        painter.Fill(puff, s_shade);
        painter.Within(puff, inside => inside.Fill(puff.Move(3, 6), Color.White));
    });

    private static Picture Draw(string name, Action<Painter> draw) => Picture.Draw(name, Side, Side, draw);
}
