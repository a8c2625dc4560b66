namespace Tovana.Engine;

/// <summary>Turns given as degrees about each axis: first about z, then x, then y.</summary>
public static class Angles
{
    private const float Degree = MathF.PI / 180;

    public static Quaternion ToRotation(Vector3 degrees) =>
        Quaternion.CreateFromYawPitchRoll(degrees.Y * Degree, degrees.X * Degree, degrees.Z * Degree);

    /// <summary>One unit in this direction: 0 is to the right, 90 is up.</summary>
    public static Vector2 Towards(float degrees)
    {
        var (y, x) = MathF.SinCos(degrees * Degree);
        return new Vector2(x, y);
    }

    /// <summary>The degrees about each axis, from 0 to 360.</summary>
    public static Vector3 From(Quaternion q)
    {
        var sine = 2 * ((q.W * q.X) - (q.Y * q.Z));
        if (MathF.Abs(sine) > 0.99999f)
        {
            var yaw = 2 * MathF.Atan2(q.Y, q.W);
            return new Vector3(Positive(MathF.CopySign(MathF.PI / 2, sine)), Positive(yaw), 0);
        }
        return new Vector3(
            Positive(MathF.Asin(sine)),
            Positive(MathF.Atan2(2 * ((q.W * q.Y) + (q.X * q.Z)), 1 - (2 * ((q.X * q.X) + (q.Y * q.Y))))),
            Positive(MathF.Atan2(2 * ((q.W * q.Z) + (q.X * q.Y)), 1 - (2 * ((q.X * q.X) + (q.Z * q.Z))))));
    }

    private static float Positive(float radians)
    {
        var degrees = radians / Degree;
        return degrees < -0.0001f ? degrees + 360 : MathF.Max(0, degrees);
    }
}
