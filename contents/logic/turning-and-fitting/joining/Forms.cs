namespace Tovana.Contents.Logic.Joining;

/// <summary>Shapes to be cut in two, around their middle.</summary>
public static class Forms
{
    public static Shape Heart { get; } = Shape.Draw(static o => o.Move(0, 82).Curve(34, 164, 168, 152, 160, 42).Curve(152, -46, 40, -102, 0, -146).Curve(-40, -102, -152, -46, -160, 42).Curve(-168, 152, -34, 164, 0, 82).Close());

    public static Shape Star { get; } = Shape.Rounded(16, [.. Rays(5, 172, 82)]);

    public static Shape Moon { get; } = Shape.Circle(150).Cut(Shape.Circle(new(96, 26), 122)).Move(46, 0);

    public static Shape Leaf { get; } = Shape.Draw(static o => o.Move(0, 166).Curve(96, 92, 120, -40, 12, -112).Line(12, -158).Line(-12, -158).Line(-12, -112).Curve(-120, -40, -96, 92, 0, 166).Close());

    public static Shape Butterfly { get; } = Shape.Soft([.. Wings, .. Wings.Skip(1).SkipLast(1).Reverse().Select(static point => point with { X = -point.X })]).Add(Feeler(1)).Add(Feeler(-1));

    public static Shape Flower { get; } = Enumerable.Range(0, 5).Select(static i => MathF.SinCos(i * MathF.Tau / 5)).Aggregate(Shape.Circle(70), static (all, way) => all.Add(Shape.Circle(new(way.Sin * 92, way.Cos * 92), 62)));

    public static Shape Drop { get; } = Shape.Draw(static o => o.Move(0, 168).Curve(30, 70, 112, 30, 112, -46).Curve(112, -186, -112, -186, -112, -46).Curve(-112, 30, -30, 70, 0, 168).Close());

    public static Shape Ball { get; } = Shape.Circle(144);

    public static Shape Diamond { get; } = Shape.Rounded(16, new(0, 168), new(122, 0), new(0, -168), new(-122, 0));

    public static Shape Bow { get; } = Shape.Rounded(20, new(-165, 108), new(0, 26), new(165, 108), new(165, -108), new(0, -26), new(-165, -108));

    /// <summary>The corners of a star, the first one at its top.</summary>
    private static IEnumerable<Vector2> Rays(int count, float outer, float inner) => Enumerable.Range(0, 2 * count).Select(i =>
    {
        var (x, y) = MathF.SinCos(i * MathF.PI / count);
        return new Vector2(x, y) * (i % 2 == 0 ? outer : inner);
    });

    /// <summary>The edge of a butterfly's right wings, from top to bottom.</summary>
    private static Vector2[] Wings => [new(0, 78), new(56, 124), new(136, 140), new(182, 84), new(156, 14), new(92, -18), new(132, -66), new(112, -134), new(46, -142), new(0, -104)];

    private static Shape Feeler(int side) => Shape.Rounded(4, new(side * 4, 60), new(side * 22, 160), new(side * 34, 158), new(side * 20, 60)).Add(Shape.Circle(new(side * 28, 160), 14));
}
