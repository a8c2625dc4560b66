using System.Text;
using HarfBuzzSharp;
using Buffer = HarfBuzzSharp.Buffer;

namespace Tovana.Engine;

/// <summary>Shapes a text and fills lines with it, word by word.</summary>
internal sealed class TextFlow(string text, List<TextSpan> spans, TextStyle style, float width, FontList fonts)
{
    private readonly List<float> _widths = [];
    private float _x;
    private FontFace? _face;
    private float _spaceAtEnd;

    public List<TextRun> Runs { get; } = [];

    /// <summary>The width of each line without the spaces at its end.</summary>
    public IReadOnlyList<float> Widths => _widths;

    public void Fill()
    {
        for (int start = 0, end; start < text.Length; start = end)
        {
            end = LineBreaks.EndOfWord(text, start);
            if (text[start] == '\n')
                EndLine();
            else
                Add(start, end);
        }
        EndLine();
    }

    private void Add(int start, int end)
    {
        var foot = end;
        while (foot > start && text[foot - 1] == ' ')
            foot--;
        var word = Shape(start, foot);
        if (_x > 0 && _x + word.Sum(static run => run.Width) > width)
            EndLine();
        foreach (var run in word)
        {
            Runs.Add(run with { Line = _widths.Count, X = _x });
            _x += run.Width;
        }
        _spaceAtEnd = Shape(foot, end).Sum(static run => run.Width);
        _x += _spaceAtEnd;
    }

    private void EndLine()
    {
        _widths.Add(_x - _spaceAtEnd);
        (_x, _spaceAtEnd) = (0, 0);
    }

    /// <summary>A part of the text, cut where its look changes or another font must step in.</summary>
    private List<TextRun> Shape(int start, int end)
    {
        var runs = new List<TextRun>();
        var (span, spanStart) = (0, 0);
        for (int from = start, to; from < end; from = to)
        {
            while (spanStart + spans[span].Text.Length <= from)
                spanStart += spans[span++].Text.Length;
            var stop = Math.Min(end, spanStart + spans[span].Text.Length);
            var face = FaceAt(from);
            for (to = Next(from); to < stop && (char.IsControl(text[to]) || FaceAt(to) == face);)
                to = Next(to);
            runs.Add(Shape(from, to, face, spans[span]));
        }
        return runs;
    }

    private TextRun Shape(int start, int end, FontFace face, TextSpan look)
    {
        var size = style.Size * look.Scale;
        using var font = face.At(size);
        using var buffer = new Buffer();
        buffer.AddUtf16(text.AsSpan(start, end - start));
        buffer.GuessSegmentProperties();
        // A Turkish i keeps its dot wherever letters melt into one another.
        buffer.Language = new Language(fonts.Language);
        var shaped = face.Shaper.Shape(buffer, font);
        return new TextRun(
            face,
            size,
            look,
            Array.ConvertAll(shaped.Codepoints, static glyph => (ushort)glyph),
            shaped.Points,
            Array.ConvertAll(shaped.Clusters, letter => start + (int)letter),
            shaped.Width);
    }

    private FontFace FaceAt(int index) => _face = fonts.For(style.Font, LetterAt(index), _face);

    /// <summary>Half a letter, left over where somebody cut a text, shows as a mark.</summary>
    private int LetterAt(int index) => Rune.TryGetRuneAt(text, index, out var letter) ? letter.Value : Rune.ReplacementChar.Value;

    private int Next(int letter) => letter + (char.IsSurrogatePair(text, letter) ? 2 : 1);
}
