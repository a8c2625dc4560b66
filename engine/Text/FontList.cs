using SkiaSharp;

namespace Tovana.Engine;

/// <summary>The fonts of the app by name. What one of them lacks is taken from the next that has it, and in the end from the computer's own.</summary>
public sealed class FontList : IDisposable
{
    private readonly List<FontFace> _fonts = [], _installed = [];
    private readonly HashSet<int> _unknown = [];

    /// <summary>The font of all texts that name none.</summary>
    public string Standard => _fonts.Count > 0 ? _fonts[0].Name : "";

    /// <summary>The chosen language, like "ko-KR": its own font steps in before the others.</summary>
    internal string Language { get; set; } = "";

    /// <summary>Adds a font file; it is read when a text first needs it. One made for a language is that language's first choice.</summary>
    public void Add(string name, string file, string language = "") => _fonts.Add(new FontFace(name, () => SKTypeface.FromFile(file), language));

    public void Dispose()
    {
        foreach (var font in _fonts.Concat(_installed))
            font.Dispose();
    }

    /// <summary>The face that has this letter: the named font's, else the last one, so that a foreign word is written in one hand, else that of the language, else the first other one's.</summary>
    internal FontFace For(string name, int letter, FontFace? last = null)
    {
        if (_fonts.Count == 0)
            _fonts.Add(new FontFace("", static () => SKTypeface.Default));
        var wanted = _fonts.Find(font => font.Name == name) ?? _fonts[0];
        if (wanted.Has(letter))
            return wanted;
        if (last?.Has(letter) == true)
            return last;
        return _fonts.Find(font => font.Language == Language && font.Has(letter)) ?? _fonts.Find(font => font.Has(letter)) ?? Installed(letter) ?? wanted;
    }

    /// <summary>A child's name may be written in letters of which no language of the app makes use.</summary>
    private FontFace? Installed(int letter)
    {
        if (_installed.Find(font => font.Has(letter)) is { } known)
            return known;
        if (!_unknown.Add(letter))
            return null;
        var all = SKFontManager.Default;
        // Not every system finds it by itself.
        var found = all.MatchCharacter(letter) is { } match ? [match] : all.FontFamilies.Select(all.MatchFamily);
        if (found.Select(static typeface => new FontFace(typeface.FamilyName, () => typeface)).FirstOrDefault(font => font.Has(letter)) is { } installed)
            _installed.Add(installed);
        return _installed.Find(font => font.Has(letter));
    }
}
