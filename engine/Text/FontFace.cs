using SkiaSharp;
using SkiaSharp.HarfBuzz;

namespace Tovana.Engine;

/// <summary>A font file, read when a text first needs it.</summary>
internal sealed class FontFace(string name, Func<SKTypeface?> load, string language = "") : IDisposable
{
    private const float UsualCapHeight = 0.7f;

    private readonly Dictionary<int, bool> _letters = [];
    private SKTypeface? _typeface;
    private SKFont? _probe;
    private SKShaper? _shaper;

    public string Name { get; } = name;

    /// <summary>The language for which it is the first choice.</summary>
    public string Language { get; } = language;

    public SKTypeface Typeface => _typeface ??= load() ?? throw new FileNotFoundException($"The font \"{Name}\" cannot be read.");
    public SKShaper Shaper => _shaper ??= new SKShaper(Typeface);

    /// <summary>The height of capitals as a share of the size.</summary>
    public float CapHeight => field > 0 ? field : field = MeasureCapHeight();

    public bool Has(int letter)
    {
        _probe ??= new SKFont(Typeface);
        if (!_letters.TryGetValue(letter, out var has))
            _letters[letter] = has = _probe.ContainsGlyph(letter);
        return has;
    }

    public SKFont At(float size) => new(Typeface, size) { Subpixel = true, Edging = SKFontEdging.Antialias, Hinting = SKFontHinting.None };

    public void Dispose()
    {
        _shaper?.Dispose();
        _probe?.Dispose();
        _typeface?.Dispose();
    }

    private float MeasureCapHeight()
    {
        using var font = At(1000);
        return font.Metrics.CapHeight > 0 ? font.Metrics.CapHeight / 1000 : UsualCapHeight;
    }
}
