/*
 * Gives fixed points as fractions of a rectangle's width and height, counted from its bottom left,
 * so they hold for a rectangle of any size.
 */
namespace Tovana.Engine;

/// <summary>The points of a rectangle by name.</summary>
public static class Corner
{
    public static Vector2 BottomLeft { get; } = new(0, 0);
    public static Vector2 Bottom { get; } = new(0.5f, 0);
    public static Vector2 BottomRight { get; } = new(1, 0);
    public static Vector2 Left { get; } = new(0, 0.5f);
    public static Vector2 Middle { get; } = new(0.5f, 0.5f);
    public static Vector2 Right { get; } = new(1, 0.5f);
    /// <summary>
    /// Y grows upwards, so the top edge is 1, not 0.
    /// </summary>
    public static Vector2 TopLeft { get; } = new(0, 1);
    public static Vector2 Top { get; } = new(0.5f, 1);
    public static Vector2 TopRight { get; } = new(1, 1);
}
