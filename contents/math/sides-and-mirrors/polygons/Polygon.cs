namespace Tovana.Contents.Math.Polygons;

/// <summary>A shape with straight sides around its middle; without any it is a circle. Its sides or its radius are about 1 long, or so many units.</summary>
public sealed record Polygon(params Vector2[] Corners)
{
    private const float Rounding = 8;

    /// <summary>Of a circle.</summary>
    public float Radius { get; init; } = 1;

    public int Sides => Corners.Length;

    /// <summary>All sides and corners are the same, and it lies on a side.</summary>
    public static Polygon Regular(int sides, float radius = 1) => new([.. Enumerable.Range(0, sides).Select(i =>
    {
        var (sin, cos) = MathF.SinCos(MathF.Tau * (i + (sides % 2 == 0 ? 0.5f : 0)) / sides);
        return new Vector2(sin, cos) * radius;
    })]);

    /// <summary>Its outline at a size, with corners that don't hurt.</summary>
    public Shape Outline(float size = 1) => Sides == 0 ? Shape.Circle(Radius * size) : Shape.Rounded(Rounding, [.. Corners.Select(corner => corner * size)]);
}
