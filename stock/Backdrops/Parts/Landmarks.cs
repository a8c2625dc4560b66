namespace Tovana.Stock;

/// <summary>What a place tells of itself: lectures put things there that have to match it.</summary>
internal sealed class Landmarks
{
    /// <summary>All that one can stand on.</summary>
    public List<Shape> Grounds { get; } = [];

    /// <summary>The middle of the sun, where one is seen.</summary>
    public Vector2? Sun { get; set; }
}
