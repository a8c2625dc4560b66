using SkiaSharp;

namespace Tovana.Engine;

/// <summary>From the engine's types to Skia's.</summary>
internal static class SkiaExtensions
{
    public static SKRect ToSkia(this Rect rect) => new(rect.Left, rect.Bottom, rect.Right, rect.Top);

    public static SKPoint ToSkia(this Vector2 point) => new(point.X, point.Y);

    public static SKColorF ToSkia(this Color color) => new(
        Math.Clamp(color.R, 0, 1), Math.Clamp(color.G, 0, 1), Math.Clamp(color.B, 0, 1), Math.Clamp(color.A, 0, 1));

    public static SKMatrix ToSkia(this in Matrix3x2 m) => new(m.M11, m.M21, m.M31, m.M12, m.M22, m.M32, 0, 0, 1);

    /// <summary>What remains of a place in space when it is seen straight from the front.</summary>
    public static SKMatrix ToSkia(this in Matrix4x4 m) => new(m.M11, m.M21, m.M41, m.M12, m.M22, m.M42, 0, 0, 1);
}
