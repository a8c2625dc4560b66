namespace Tovana.Modules.Common.Selk;

/// <summary>Short ways between vectors.</summary>
public static class VectorUtility
{
    public static Vector3 To3F(this Vector2 vector) => new(vector, 0);

    /// <summary>The side of each axis: -1, 0 or 1.</summary>
    public static Vector3 SignedUnit(Vector3 vector) => new(MathF.Sign(vector.X), MathF.Sign(vector.Y), MathF.Sign(vector.Z));
}
