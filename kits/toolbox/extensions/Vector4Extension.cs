namespace Tovana.Common.Extensions;

/// <summary>Changes one part of a vector of four.</summary>
public static class Vector4Extension
{
    public static Vector4 ExNewW(this Vector4 v, float w) => v with { W = w };
}
