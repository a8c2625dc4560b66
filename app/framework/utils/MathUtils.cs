namespace Tovana.Common.Utils;

/// <summary>Angles and directions.</summary>
public static class MathUtils
{
    /// <summary>The direction from one point to another: degrees from the right, against the clock.</summary>
    public static float GetAngle360(Vector2 from, Vector2 to)
    {
        var way = to - from;
        var degrees = MathF.Atan2(way.Y, way.X) * 180 / MathF.PI;
        return degrees < 0 ? degrees + 360 : degrees;
    }

    /// <summary>The nearest of up, right, down and left; nothing exactly between two.</summary>
    public static Vector2 GetDirectionVector(Vector2 input) =>
        MathF.Abs(input.X) == MathF.Abs(input.Y) ? Vector2.Zero
        : MathF.Abs(input.X) > MathF.Abs(input.Y) ? new Vector2(MathF.Sign(input.X), 0)
        : new Vector2(0, MathF.Sign(input.Y));
}
