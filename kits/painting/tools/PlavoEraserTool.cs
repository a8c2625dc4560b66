namespace Tovana.Modules.Common.Plavo.Lecture.Coding.XDPaint;

/// <summary>Takes paint away, on a wide way.</summary>
public sealed class PlavoEraserTool : PlavoPaintTool
{
    private const float Width = 130;

    public override PaintBrush Brush { get; } = PaintBrush.Eraser(Width);
}
