namespace Tovana.Stock;

/// <summary>Where the sides of a piece lead.</summary>
public static class SideSteps
{
    /// <summary>The next cell on this side.</summary>
    public static Vector2 Step(this Sides side) => side switch
    {
        Sides.Left => new(-1, 0),
        Sides.Right => new(1, 0),
        Sides.Up => new(0, 1),
        Sides.Down => new(0, -1),
        _ => throw new ArgumentOutOfRangeException(nameof(side), side, "One side leads to the next cell."),
    };

    /// <summary>The side by which one comes in there.</summary>
    public static Sides Opposite(this Sides side) => side switch
    {
        Sides.Left => Sides.Right,
        Sides.Right => Sides.Left,
        Sides.Up => Sides.Down,
        _ => Sides.Up,
    };
}
