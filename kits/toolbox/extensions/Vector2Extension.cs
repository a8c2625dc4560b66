/*
 * Vectors are values, so the ExSet methods take theirs by reference and need a variable to write
 * to, while the others work on a copy whose result must be used.
 */
namespace Tovana.Common.Extensions;

/// <summary>Changes one part of a flat vector: in place with ExSet, else as a new vector.</summary>
public static class Vector2Extension
{
    public static void ExSetX(this ref Vector2 v, float x) => v.X = x;
    public static void ExSetY(this ref Vector2 v, float y) => v.Y = y;
    public static Vector2 ExNewX(this Vector2 v, float x) => v with { X = x };
    public static Vector2 ExNewY(this Vector2 v, float y) => v with { Y = y };
    public static Vector2 ExAbs(this Vector2 v) => Vector2.Abs(v);
    /// <summary>
    /// Only X loses its sign: (-3, -4) becomes (3, -4).
    /// </summary>
    public static Vector2 ExAbsX(this Vector2 v) => v with { X = MathF.Abs(v.X) };
    public static Vector2 ExAbsY(this Vector2 v) => v with { Y = MathF.Abs(v.Y) };
    public static Vector2 ExAddX(this Vector2 v, float x) => v with { X = v.X + x };
    public static Vector2 ExAddY(this Vector2 v, float y) => v with { Y = v.Y + y };
    public static Vector2 ExAddXY(this Vector2 v, float x, float y) => v + new Vector2(x, y);
}
