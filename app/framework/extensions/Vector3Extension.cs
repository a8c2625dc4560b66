/*
 * Replaces, adds to, scales or flips single parts of a vector. The ExSet methods take the vector
 * by ref and write into the caller's variable. The others work on a copy, so nothing happens
 * unless their result is used, as in v = v.ExAddX(1), and they can be chained.
 */
namespace Tovana.Common.Extensions;

/// <summary>Changes one part of a vector: in place with ExSet, else as a new vector.</summary>
public static class Vector3Extension
{
    /// <summary>
    /// A property can't be passed by ref; for one, assign the result of ExNewX to it instead.
    /// </summary>
    public static void ExSetX(this ref Vector3 v, float x) => v.X = x;
    public static void ExSetY(this ref Vector3 v, float y) => v.Y = y;
    public static void ExSetZ(this ref Vector3 v, float z) => v.Z = z;
    public static Vector3 ExNewX(this Vector3 v, float x) => v with { X = x };
    public static Vector3 ExNewY(this Vector3 v, float y) => v with { Y = y };
    public static Vector3 ExNewZ(this Vector3 v, float z) => v with { Z = z };
    /// <summary>
    /// One number fills both parts: (1, 2, 3) with 5 becomes (5, 5, 3).
    /// </summary>
    public static Vector3 ExNewXY(this Vector3 v, float xy) => v with { X = xy, Y = xy };
    public static Vector3 ExNewXY(this Vector3 v, float x, float y) => v with { X = x, Y = y };
    public static Vector3 ExNewXY(this Vector3 v, Vector2 xy) => new(xy, v.Z);
    public static Vector3 ExAbs(this Vector3 v) => Vector3.Abs(v);
    public static Vector3 ExAbsX(this Vector3 v) => v with { X = MathF.Abs(v.X) };
    public static Vector3 ExAbsY(this Vector3 v) => v with { Y = MathF.Abs(v.Y) };
    public static Vector3 ExAbsZ(this Vector3 v) => v with { Z = MathF.Abs(v.Z) };
    public static Vector3 ExAddX(this Vector3 v, float x) => v with { X = v.X + x };
    public static Vector3 ExAddY(this Vector3 v, float y) => v with { Y = v.Y + y };
    public static Vector3 ExAddZ(this Vector3 v, float z) => v with { Z = v.Z + z };
    public static Vector3 ExAddXY(this Vector3 v, float x, float y) => v + new Vector3(x, y, 0);
    public static Vector3 ExAddXY(this Vector3 v, float xy) => v.ExAddXY(xy, xy);

    /// <summary>Below zero, whichever side it was on.</summary>
    public static Vector3 ExNegativeY(this Vector3 v) => v with { Y = v.Y.ExNegative() };

    /// <summary>
    /// Flips the sign whichever it was, so 2 becomes -2 and -2 becomes 2, whereas ExNegativeY
    /// leaves -2 as it is.
    /// </summary>
    public static Vector3 ExReverseX(this Vector3 v) => v with { X = -v.X };
    public static Vector3 ExMultiplyX(this Vector3 v, float factor) => v with { X = v.X * factor };
    public static Vector3 ExMultiplyY(this Vector3 v, float factor) => v with { Y = v.Y * factor };
    /// <summary>
    /// A divisor of 0 doesn't throw: Y becomes infinite, or NaN if it was 0 as well.
    /// </summary>
    public static Vector3 ExDivideY(this Vector3 v, float divisor) => v with { Y = v.Y / divisor };
}
