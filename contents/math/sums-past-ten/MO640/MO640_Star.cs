namespace Tovana.Contents.Math.MO640;

/// <summary>A star with a number. The more it has, the larger it is.</summary>
public sealed class MO640_Star : LoosePiece
{
    private const float Smallest = 150, Growth = 9;

    /// <summary>Its shape, 200 high.</summary>
    public static Shape Outline { get; } = Shape.Rounded(16, [.. Enumerable.Range(0, 10).Select(static i =>
    {
        var (sin, cos) = MathF.SinCos((i * MathF.PI / 5) + (MathF.PI / 2));
        return new Vector2(cos, sin) * (i % 2 == 0 ? 95 : 56);
    })]);

    public int Number { get; private set; }

    public static MO640_Star Add(Node stage, int number, Vector2 at)
    {
        var node = Draw(stage, number, at, order: 30);
        node.Area(new(SizeOf(number)));
        return node.Add<MO640_Star>(star => star.Number = number);
    }

    public static float SizeOf(int number) => Smallest + (number * Growth);

    /// <summary>Only its look.</summary>
    public static Node Draw(Node parent, int number, Vector2 at, int order)
    {
        var node = new Node($"star {number}", parent) { LocalPosition = new(at, 0) };
        node.Picture(Look(Colors.Eight[(number + 1) % Colors.Eight.Count]), default, SizeOf(number), order);
        node.Words($"{number}", new(0, -4), 78, Colors.Ink, order + 1);
        return node;
    }

    private static Picture Look(Color color) => Picture.Draw($"star with a number {color}", 200, 200, p =>
    {
        p.Solid(Outline, color.Lighter(0.12f), 9);
        p.Fill(Shape.Circle(new(0, -4), 46), Color.White.WithAlpha(0.85f));
    });
}
