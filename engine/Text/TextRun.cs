using SkiaSharp;

namespace Tovana.Engine;

/// <summary>Glyphs of one font and look that stand together in a line.</summary>
internal sealed record TextRun(FontFace Face, float Size, TextSpan Look, ushort[] Glyphs, SKPoint[] Places, int[] Letters, float Width)
{
    public int Line { get; init; }

    /// <summary>The distance from the line's start.</summary>
    public float X { get; init; }
}
