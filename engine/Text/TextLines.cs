/*
 * Sets spans of text into lines, giving each run its line, its distance from the line's start and
 * the line's width. A span is cut into words, a word into runs of one font, and the runs go where
 * the pen _x stands, which returns to 0 at each break. The pen carries on from one added span to
 * the next; Finish comes once, after the last, because it closes the open line.
 */
using SkiaSharp;

namespace Tovana.Engine;

/// <summary>Fills lines word by word, or letter by letter in scripts that have no spaces.</summary>
internal sealed class TextLines(TextStyle style, float width, FontList fonts)
{
    private readonly List<TextRun> _runs = [];
    /// <summary>
    /// One width per line, the last for the line still open; it starts with one entry, so even an
    /// empty text counts as one line.
    /// </summary>
    private readonly List<float> _widths = [0];
    private float _x;
    /// <summary>
    /// Trailing spaces move the pen but are taken off the line's width, so "ab " ends up as wide as
    /// "ab".
    /// </summary>
    private float _spaceAtEnd;

    public int Count => _widths.Count;

    public float CapHeight
    {
        get
        {
            using var font = fonts.For(style.Font, 'H').At(style.Size);
            return font.Metrics.CapHeight > 0 ? font.Metrics.CapHeight : style.Size * 0.7f;
        }
    }

    public void Add(TextSpan span)
    {
        foreach (var word in Words(span.Text))
        {
            if (word == "\n")
            {
                Break();
                continue;
            }
            Add(word, span);
        }
    }

    public Vector2 Finish(List<TextRun> runs)
    {
        _widths[^1] = _x - _spaceAtEnd;
        foreach (var run in _runs)
            run.LineWidth = _widths[run.Line];
        runs.AddRange(_runs);
        return new Vector2(_widths.Max(), Count * style.Size * style.LineHeight);
    }

    private void Add(string word, TextSpan span)
    {
        var trimmed = word.TrimEnd(' ');
        // Kept as an array because it is walked twice: walking Parts again would shape the word
        // anew and yield other runs than those measured.
        var parts = Parts(trimmed, span).ToArray();
        var wordWidth = parts.Sum(static part => part.Width);
        // Trailing spaces don't count here. With a width of 100 and the pen at 70, a word of 30
        // stays and one of 31 breaks; at the line's start even a word that is too wide stays
        // whole.
        if (_x > 0 && _x + wordWidth > width)
            Break();
        foreach (var part in parts)
        {
            (part.Line, part.X) = (Count - 1, _x);
            _runs.Add(part);
            _x += part.Width;
        }
        _spaceAtEnd = (word.Length - trimmed.Length) * SpaceWidth(span);
        _x += _spaceAtEnd;
    }

    private void Break()
    {
        _widths[^1] = _x - _spaceAtEnd;
        _widths.Add(0);
        (_x, _spaceAtEnd) = (0, 0);
    }

    /// <summary>A word cut where another font must step in.</summary>
    private IEnumerable<TextRun> Parts(string word, TextSpan span)
    {
        var start = 0;
        FontFace? face = null;
        for (var i = 0; i < word.Length; i += char.IsSurrogatePair(word, i) ? 2 : 1)
        {
            var next = fonts.For(style.Font, char.ConvertToUtf32(word, i));
            if (face is not null && next != face)
            {
                yield return Shape(word[start..i], face, span);
                start = i;
            }
            face = next;
        }
        // No face means an empty word, one of spaces only, which moves the pen without a run.
        if (face is not null)
            yield return Shape(word[start..], face, span);
    }

    private TextRun Shape(string text, FontFace face, TextSpan span)
    {
        using var font = face.At(style.Size * span.Scale);
        var shaped = face.Shaper.Shape(text, font);
        using var builder = new SKTextBlobBuilder();
        // After shaping, the codepoints are glyph numbers in this font, no longer characters.
        builder.AddPositionedRun(Array.ConvertAll(shaped.Codepoints, static glyph => (ushort)glyph), font, shaped.Points);
        return new TextRun(builder.Build()!, shaped.Width, span.Color, span.Link);
    }

    private float SpaceWidth(TextSpan span)
    {
        using var font = fonts.For(style.Font, ' ').At(style.Size * span.Scale);
        return font.MeasureText(" ");
    }

    /// <summary>
    /// Spaces stay with the word before them and a line break stands alone: "a  b\nc" gives "a  ",
    /// "b", "\n", "c".
    /// </summary>
    private static IEnumerable<string> Words(string text)
    {
        var start = 0;
        for (var i = 0; i < text.Length; i++)
        {
            if (text[i] == '\n')
            {
                if (i > start)
                    yield return text[start..i];
                yield return "\n";
                start = i + 1;
            }
            else if ((text[i] == ' ' && (i + 1 == text.Length || text[i + 1] != ' ')) || IsIdeograph(text[i]))
            {
                yield return text[start..(i + 1)];
                start = i + 1;
            }
        }
        if (start < text.Length)
            yield return text[start..];
    }

    /// <summary>Chinese and Japanese break anywhere; Korean has spaces.</summary>
    private static bool IsIdeograph(char letter) => letter is (>= '\u3040' and <= '\u30ff') or (>= '\u4e00' and <= '\u9fff');
}
