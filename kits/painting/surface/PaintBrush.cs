namespace Tovana.Modules.Painting;

/// <summary>What a finger leaves on a sheet: a line of this width, or, without a colour, a clean way.</summary>
public sealed record PaintBrush(Color? Color, float Width)
{
    /// <summary>Takes paint away.</summary>
    public static PaintBrush Eraser(float width) => new(null, width);
}
