namespace Tovana.Modules.Common.Trovik;

/// <summary>Angles in degrees: 0 looks to the right, 90 up.</summary>
public static class TrovikMathUtility
{
    /// <summary>The direction from one place to another.</summary>
    public static float LookToDegree(Vector3 vStart, Vector3 vEnd) => DirectionToDegree(vEnd - vStart);

    public static float DirectionToDegree(Vector3 direction) => float.RadiansToDegrees(MathF.Atan2(direction.Y, direction.X));

    public static Vector3 DegreeToVector(float degree) => new(Angles.Towards(degree), 0);
}
