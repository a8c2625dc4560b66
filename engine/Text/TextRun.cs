using SkiaSharp;

namespace Tovana.Engine;

/// <summary>Glyphs that stand together in a line.</summary>
internal sealed record TextRun(SKTextBlob Glyphs, float Width, Color? Color, int Link)
{
    public int Line { get; set; }
    public float X { get; set; }
    public float LineWidth { get; set; }
}
