using SkiaSharp;
using SkiaSharp.HarfBuzz;

namespace Tovana.Engine;

/// <summary>A font file, read when a text first needs it.</summary>
internal sealed class FontFace(string name, Func<SKTypeface?> load) : IDisposable
{
    private readonly Dictionary<int, bool> _letters = [];
    private SKTypeface? _typeface;
    private SKFont? _probe;
    private SKShaper? _shaper;

    public string Name { get; } = name;
    public SKTypeface Typeface => _typeface ??= load() ?? throw new FileNotFoundException($"The font \"{Name}\" cannot be read.");
    public SKShaper Shaper => _shaper ??= new SKShaper(Typeface);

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
}
