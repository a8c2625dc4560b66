using SkiaSharp;

namespace Tovana.Engine;

/// <summary>What a shape is filled with: one colour, or a run of colours. A colour can stand wherever a paint is asked for.</summary>
public sealed class Paint
{
    private Paint(Color color, SKShader? shader = null) => (Color, Shader) = (color, shader);

    internal Color Color { get; }
    internal SKShader? Shader { get; }

    public static implicit operator Paint(Color color) => new(color);

    /// <summary>Colours that change evenly from one point to another.</summary>
    public static Paint Linear(Vector2 from, Vector2 to, params Color[] colors) => new(Color.White, SKShader.CreateLinearGradient(
        from.ToSkia(), to.ToSkia(), Array.ConvertAll(colors, color => color.ToSkia()), SKColorSpace.CreateSrgb(), null, SKShaderTileMode.Clamp));

    /// <summary>Colours that change evenly from a point outwards.</summary>
    public static Paint Radial(Vector2 center, float radius, params Color[] colors) => new(Color.White, SKShader.CreateRadialGradient(
        center.ToSkia(), radius, Array.ConvertAll(colors, color => color.ToSkia()), SKColorSpace.CreateSrgb(), null, SKShaderTileMode.Clamp));
}
