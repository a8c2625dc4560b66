namespace Tovana.Modules.Common.Plavo.Lecture.Coding.XDPaint;

/// <summary>Paints in one colour.</summary>
public sealed class PlavoBrushTool : PlavoPaintTool
{
    private const float Width = 60;

    public Color color = Colors.Red;

    public override PaintBrush Brush => new(color, Width);
}
