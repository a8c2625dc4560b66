namespace Tovana.Engine;

/// <summary>A straight line from a point in one direction.</summary>
public readonly record struct Ray(Vector3 Origin, Vector3 Direction)
{
    /// <summary>Where it meets the plane at a depth; null when it never does.</summary>
    public Vector3? AtDepth(float z)
    {
        var distance = (z - Origin.Z) / Direction.Z;
        return float.IsFinite(distance) && distance >= 0 ? (Origin + (Direction * distance)) with { Z = z } : null;
    }
}
