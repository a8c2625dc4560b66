namespace Tovana.Contents.Math.Polygons;

/// <summary>A shape that others fill without a gap. All of them have sides of one unit.</summary>
internal sealed record LidPlan(Polygon Outline, params LidSpot[] Spots)
{
    /// <summary>The height of a triangle whose sides are 1.</summary>
    private const float High = 0.8660254f;

    public static readonly Polygon
        Triangle = new(new(0, High * 2 / 3), new(0.5f, -High / 3), new(-0.5f, -High / 3)),
        Square = new(new(-0.5f, 0.5f), new(0.5f, 0.5f), new(0.5f, -0.5f), new(-0.5f, -0.5f)),
        Diamond = new(new(0, 0.5f), new(High, 0), new(0, -0.5f), new(-High, 0)),
        Trapezium = new(new(-0.5f, High / 2), new(0.5f, High / 2), new(1, -High / 2), new(-1, -High / 2)),
        Hexagon = new(new(-0.5f, High), new(0.5f, High), new(1, 0), new(0.5f, -High), new(-0.5f, -High), new(-1, 0));

    /// <summary>Three triangles, the middle one upside down.</summary>
    public static LidPlan ThreeTriangles { get; } = new(Trapezium, new(Triangle, new(-0.5f, -High / 6)), new(Triangle, new(0, High / 6), 60), new(Triangle, new(0.5f, -High / 6)));

    /// <summary>A square and its roof.</summary>
    public static LidPlan House { get; } = new(
        new(new(0, (1 + High) / 2), new(0.5f, (1 - High) / 2), new(0.5f, -(1 + High) / 2), new(-0.5f, -(1 + High) / 2), new(-0.5f, (1 - High) / 2)),
        new(Square, new(0, -High / 2)), new(Triangle, new(0, 0.5f - (High / 6))));

    /// <summary>A hexagon of a trapezium and three triangles.</summary>
    public static LidPlan HalfHexagon { get; } = new(Hexagon, new(Trapezium, new(0, High / 2)),
        new(Triangle, new(-0.5f, -High / 3), 60), new(Triangle, new(0, -High * 2 / 3)), new(Triangle, new(0.5f, -High / 3), 60));

    /// <summary>A hexagon of three diamonds that meet in its middle.</summary>
    public static LidPlan ThreeDiamonds { get; } = new(Hexagon, new(Diamond, new(-0.5f, 0), 90), new(Diamond, new(0.25f, High / 2), -30), new(Diamond, new(0.25f, -High / 2), 30));
}
