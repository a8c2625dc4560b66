namespace Tovana.Contents.Math.Polygons;

/// <summary>The living shapes of these lectures, each with the voice that is in its name.</summary>
internal static class Heroes
{
    /// <summary>Where all of them end below, seen from their origin.</summary>
    public const float Bottom = -150;

    private const float Radius = 178;

    public static readonly ShapeFriend
        Triangle = Make("triangle girl", Colors.Pink, new(0, 310), new(185, 0), new(-185, 0)),
        Quadrilateral = Make("quadrilateral boy", Colors.Blue, new(-170, 230), new(170, 230), new(170, 0), new(-170, 0)),
        Pentagon = Make("pentagon man", Colors.Green, Polygon.Regular(5, Radius + 7).Corners),
        Hexagon = Make("hexagon woman", Colors.Purple, Polygon.Regular(6, Radius).Corners),
        Circle = new("circle vezez", Colors.Orange, Shape.Circle(-Bottom));

    /// <summary>The number of sides grows from one to the next, and at last there are none.</summary>
    public static ShapeFriend[] All { get; } = [Triangle, Quadrilateral, Pentagon, Hexagon, Circle];

    /// <summary>A shape from its lowest point on.</summary>
    public static ShapeFriend Make(string name, Color color, params Vector2[] corners)
    {
        var drop = new Vector2(0, Bottom - corners.Min(static corner => corner.Y));
        return ShapeFriend.WithCorners(name, color, [.. corners.Select(corner => corner + drop)]);
    }

    /// <summary>Lets one sit with its lowest point here.</summary>
    public static LivingShape Sit(this Node stage, ShapeFriend hero, Vector2 foot, float size, int order) =>
        LivingShape.Add(stage, hero, foot - new Vector2(0, Bottom * size), size, order);
}
