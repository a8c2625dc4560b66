using SkiaSharp;

namespace Tovana.Engine;

/// <summary>What a shape is filled with: one colour, or a run of colours. A colour can stand wherever a paint is asked for.</summary>
public sealed class Paint
{
    private const int Steps = 1024;

    private Paint(Color color, SKShader? shader = null) => (Color, Shader) = (color, shader);

    internal Color Color { get; }
    internal SKShader? Shader { get; }

    public static implicit operator Paint(Color color) => new(color);

    /// <summary>Colours that change evenly from one point to another.</summary>
    public static Paint Linear(Vector2 from, Vector2 to, params Color[] colors)
    {
        if (from.X == to.X && from.Y != to.Y)
            return new(Color.White, Upright(from.Y, to.Y, colors));
        return new(Color.White, SKShader.CreateLinearGradient(
            from.ToSkia(), to.ToSkia(), Array.ConvertAll(colors, color => color.ToSkia()), SKColorSpace.CreateSrgb(), null, SKShaderTileMode.Clamp));
    }

    /// <summary>Colours that change evenly from a point outwards.</summary>
    public static Paint Radial(Vector2 center, float radius, params Color[] colors) => new(Color.White, SKShader.CreateRadialGradient(
        center.ToSkia(), radius, Array.ConvertAll(colors, color => color.ToSkia()), SKColorSpace.CreateSrgb(), null, SKShaderTileMode.Clamp));

    /// <summary>Skies and walls are large: stretching a column of colours takes a tenth of the time that working out each pixel takes.</summary>
    private static SKShader Upright(float from, float to, Color[] colors)
    {
        if (from < to)
            return Upright(to, from, [.. colors.Reverse()]);
        using var surface = SKSurface.Create(new SKImageInfo(1, Steps, SKColorType.Bgra8888, colors.All(static color => color.A >= 1) ? SKAlphaType.Opaque : SKAlphaType.Premul));
        using var gradient = SKShader.CreateLinearGradient(
            new SKPoint(0, 0), new SKPoint(0, Steps), Array.ConvertAll(colors, color => color.ToSkia()), SKColorSpace.CreateSrgb(), null, SKShaderTileMode.Clamp);
        using var paint = new SKPaint { Shader = gradient };
        surface.Canvas.DrawPaint(paint);
        using var column = surface.Snapshot();
        return column.ToShader(SKShaderTileMode.Clamp, SKShaderTileMode.Clamp, new SKSamplingOptions(SKFilterMode.Nearest), new SKMatrix(1, 0, 0, 0, (to - from) / Steps, from, 0, 0, 1));
    }
}
