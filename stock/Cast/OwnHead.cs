namespace Tovana.Stock;

/// <summary>A head drawn for someone who has no face among the pictures.</summary>
internal sealed class OwnHead(Action<Painter> skull, Action<Painter> muzzle) : IHead
{
    private const float Width = 420, Height = 440;

    public Attachment Skull { get; } = Draw("head", skull);

    /// <summary>From behind; the same unless it is set.</summary>
    public Attachment Back { get => field ?? Skull; init; }

    public Attachment Muzzle { get; } = Draw("muzzle", muzzle);
    public required Face Face { get; init; }
    public float Top { get; init; } = HeadParts.Top;
    public IReadOnlyList<LoosePart> Loose { get; init; } = [];

    /// <summary>An ear on each side; it is drawn for the right one, with its joint as the origin.</summary>
    public static IReadOnlyList<LoosePart> Pair(string name, Vector2 joint, Vector2 tip, Action<Painter> draw, bool isInFront = false) =>
        [.. new[] { -1, 1 }.Select(side => new LoosePart($"{name}{(side < 0 ? 'L' : 'R')}", joint with { X = joint.X * side }, tip with { X = tip.X * side }, BodyParts.Part(name, 320, 320, new(0.5f, 0.5f), p =>
            p.At(Matrix3x2.CreateScale(side, 1), draw))) { IsInFront = isInFront })];

    public static Attachment Draw(string name, Action<Painter> draw) => BodyParts.Part(name, Width, Height, new(0.5f, 0.2f), draw);
}
