using SkiaSharp;

namespace Tovana.Engine;

/// <summary>The fonts of the app by name. What one of them lacks is taken from the next that has it.</summary>
public sealed class FontList : IDisposable
{
    private readonly List<FontFace> _fonts = [];

    /// <summary>The font of all texts that name none.</summary>
    public string Standard => _fonts.Count > 0 ? _fonts[0].Name : "";

    /// <summary>Adds a font file; it is read when a text first needs it.</summary>
    public void Add(string name, string file) => _fonts.Add(new FontFace(name, () => SKTypeface.FromFile(file)));

    public void Dispose()
    {
        foreach (var font in _fonts)
            font.Dispose();
    }

    /// <summary>The face that has this letter: the named font's, else the first other one's.</summary>
    internal FontFace For(string? name, int letter)
    {
        var wanted = _fonts.Find(font => font.Name == name) ?? _fonts.FirstOrDefault();
        if (wanted is null)
        {
            _fonts.Add(wanted = new FontFace("", static () => SKTypeface.Default));
            return wanted;
        }
        return wanted.Has(letter) ? wanted : _fonts.Find(font => font.Has(letter)) ?? wanted;
    }
}
