namespace Tovana.Engine;

/// <summary>How places in the world become places on a picture.</summary>
/// <param name="IsDeep">Whether far things look smaller; the matrix then leaves their distance in its last column.</param>
internal readonly record struct View(Matrix4x4 Matrix, bool IsDeep = false)
{
    /// <summary>Where something in the world is drawn; false when it lies behind the eye.</summary>
    public bool TryPlace(in Matrix4x4 world, out Matrix4x4 place)
    {
        place = world * Matrix;
        return !IsDeep || Flatten(ref place);
    }

    public Vector2 Place(Vector3 point)
    {
        var placed = Vector4.Transform(new Vector4(point, 1), Matrix);
        return new Vector2(placed.X, placed.Y) / (IsDeep ? placed.W : 1);
    }

    /// <summary>Each thing has one distance, that of its node: a tilted one gets narrower, but not towards its far end.</summary>
    private static bool Flatten(ref Matrix4x4 place)
    {
        if (place.M44 <= 0)
            return false;
        place *= 1 / place.M44;
        place.M11 -= place.M41 * place.M14;
        place.M12 -= place.M42 * place.M14;
        place.M21 -= place.M41 * place.M24;
        place.M22 -= place.M42 * place.M24;
        return true;
    }
}
