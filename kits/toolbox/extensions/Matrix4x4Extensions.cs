namespace Tovana.Common.Extensions;

/// <summary>The place that a matrix moves to.</summary>
public static class Matrix4x4Extensions
{
    public static Vector3 ExGetPosition(this Matrix4x4 matrix) => matrix.Translation;

    /// <summary>The same turn and size at another place.</summary>
    public static Matrix4x4 ExNewPosition(this Matrix4x4 matrix, Vector3 position) => matrix with { Translation = position };
}
