namespace Tovana.Contents.Math.MM404;

/// <summary>A snowman without anything on it. All have the same head, so that every part fits.</summary>
/// <param name="Name">What it looks like.</param>
/// <param name="Belly">Half of its width and half of its height.</param>
/// <param name="Chest">The radius of a ball in the middle; 0 for none.</param>
/// <param name="Ears">Those of a bear, a rabbit or a cat, if any.</param>
/// <param name="Inside">The pink in the ears.</param>
internal sealed record SnowBody(string Name, Vector2 Belly, float Chest = 0, Shape? Ears = null, Shape? Inside = null)
{
    private const float Head = 72, Overlap = 0.74f, Margin = 14, Foot = 12;

    private static readonly Color s_shade = Color.Rgb(0xA3C1DE), s_snow = Color.Rgb(0xE2EDF8), s_light = Color.Rgb(0xFDFEFF), s_inside = Color.Rgb(0xF7C9D4);

    private static readonly Func<float, Shape>
        s_bear = static size => Both(Shape.Circle(new(54, 52), 28 * size)),
        s_rabbit = static size => Both(Shape.Ellipse(Rect.Around(Vector2.Zero, new(42 * size, 130 * MathF.Sqrt(size)))).Transform(Craft.Turned(34, 108, -12))),
        s_cat = static size => Both(Shape.Rounded(8 * size, [.. new Vector2[] { new(-22, -14), new(24, -28), new(18, 36) }.Select(corner => new Vector2(46, 62) + (corner * size))]));

    /// <summary>Six of them, no two alike.</summary>
    public static SnowBody[] All { get; } =
    [
        new("snowman", new(104, 92)),
        new("snowman of three balls", new(100, 82), Chest: 78),
        new("snow rabbit", new(98, 90), Ears: s_rabbit(1), Inside: s_rabbit(0.5f)),
        new("snow bear", new(116, 96), Ears: s_bear(1), Inside: s_bear(0.5f)),
        new("tall snowman", new(88, 118)),
        new("snow cat", new(94, 80), Ears: s_cat(1), Inside: s_cat(0.5f)),
    ];

    private float ChestHeight => (Belly.Y * 2 * 0.92f) + (Chest * Overlap);

    private float HeadHeight => (Chest > 0 ? ChestHeight + (Chest * 0.86f) : Belly.Y * 2 * 0.94f) + (Head * Overlap);

    private float Height => HeadHeight + MathF.Max(Head, Ears?.Bounds.Top ?? 0) + Margin;

    /// <summary>Where a part belongs, seen from its feet.</summary>
    public Vector2 PlaceOf(EPartType part) => new(0, part switch
    {
        EPartType.Arm => Chest > 0 ? ChestHeight : Belly.Y * 1.45f,
        EPartType.Hat => HeadHeight + 48,
        EPartType.Eyes => HeadHeight + 20,
        EPartType.Nose => HeadHeight - 4,
        EPartType.Mouth => HeadHeight - 32,
        _ => HeadHeight - 64,
    });

    public Picture Picture => field ??= Tovana.Engine.Picture.Draw(Name, (Belly.X + Margin) * 2, Height, p => p.At(0, -Height / 2, p =>
    {
        p.Fill(Shape.Ellipse(Rect.Around(new(0, Foot), new((Belly.X + Margin) * 2, Foot * 2))), Color.Rgb(0x6F93B8, 0.35f));
        Ball(p, Shape.Ellipse(new(-Belly.X, Foot * 0.6f, Belly.X * 2, Belly.Y * 2)));
        if (Chest > 0)
            Ball(p, Shape.Circle(new(0, ChestHeight), Chest));
        if (Ears is not null)
            Ball(p, Ears.Move(0, HeadHeight));
        if (Inside is not null)
            p.Fill(Inside.Move(0, HeadHeight), s_inside);
        Ball(p, Shape.Circle(new(0, HeadHeight), Head));
    }));

    /// <summary>A whole snowman, as one picture.</summary>
    public Picture With(params PartLook[] parts) => Tovana.Engine.Picture.Draw($"{Name} with {string.Join(", ", parts.Select(static part => part.Picture))}", (Belly.X + Margin) * 2.6f, Height + 60, p =>
        p.At(0, -(Height + 60) / 2, p =>
        {
            p.At(0, Picture.Size.Y / 2, Picture.Draw);
            foreach (var part in parts)
                p.At(Matrix3x2.CreateTranslation(PlaceOf((EPartType)part.Kind) + part.At), part.Picture.Draw);
        }));

    /// <summary>Snow is white on white: its shade makes it round.</summary>
    private static void Ball(Painter p, Shape ball)
    {
        p.Fill(ball, s_shade);
        p.Fill(ball.Common(ball.Move(7, 9)), s_snow);
        p.Fill(ball.Common(ball.Move(22, 26)), s_light);
    }

    private static Shape Both(Shape right) => right.Add(right.Transform(Matrix3x2.CreateScale(-1, 1)));
}
