using SkiaSharp;

namespace Tovana.Engine;

/// <summary>A text broken into lines and shaped into glyphs, ready to be drawn many times.</summary>
internal sealed class TextLayout : IDisposable
{
    private const float SmallestShare = 0.5f, ShrinkStep = 0.92f;

    private readonly TextStyle _style;
    private readonly TextFlow _flow;
    private readonly List<(SKTextBlob Glyphs, Color Color)> _blobs = [];
    private readonly List<string> _links = [];
    private readonly float _capHeight;
    private int _shownLetters = -1;

    private TextLayout(string text, TextStyle style, float width, FontList fonts)
    {
        _style = style;
        var spans = TextTags.Read(text, _links);
        var plain = string.Concat(spans.Select(static span => span.Text));
        LetterCount = plain.Length;
        _flow = new TextFlow(plain, spans, style, width, fonts);
        _flow.Fill();
        Size = new Vector2(_flow.Widths.Max(), _flow.Widths.Count * LineHeight);
        _capHeight = fonts.For(style.Font, 'H').CapHeight * style.Size;
    }

    /// <summary>The width of the widest line and the height of all.</summary>
    public Vector2 Size { get; }

    /// <summary>How many letters it has; tags are none.</summary>
    public int LetterCount { get; }

    private float LineHeight => _style.Size * _style.LineHeight;

    /// <summary>Lays a text out for an area, smaller if it may shrink and must.</summary>
    public static TextLayout Of(string text, TextStyle style, Vector2 area, FontList fonts)
    {
        for (var scale = 1f; ; scale *= ShrinkStep)
        {
            var layout = new TextLayout(text, style with { Size = style.Size * scale }, style.Wraps ? area.X : float.MaxValue, fonts);
            if (!style.Shrinks || scale < SmallestShare || (layout.Size.X <= area.X && layout.Size.Y <= area.Y))
                return layout;
        }
    }

    /// <summary>The size of a text whose lines may be this wide.</summary>
    public static Vector2 Measure(string text, TextStyle style, float width, FontList fonts)
    {
        using var layout = new TextLayout(text, style, style.Wraps ? width : float.MaxValue, fonts);
        return layout.Size;
    }

    public void Draw(Painter painter, Rect area, int shownLetters = int.MaxValue)
    {
        shownLetters = Math.Min(shownLetters, LetterCount);
        if (_shownLetters != shownLetters)
            Show(shownLetters);
        var canvas = painter.Canvas;
        var at = Anchor(area);
        canvas.Save();
        canvas.Translate(at.X, at.Y);
        canvas.Scale(1, -1);
        foreach (var (glyphs, color) in _blobs)
            painter.Tracer?.Draw(glyphs, glyphs.Bounds, color * painter.Tint);
        if (painter.Tracer is null)
            foreach (var (glyphs, color) in _blobs)
                canvas.DrawText(glyphs, 0, 0, painter.PaintFor(color));
        canvas.Restore();
    }

    /// <summary>What the lines cover of the area for which they were laid out.</summary>
    public Rect AreaIn(Rect area)
    {
        var corner = new Vector2(area.Left, area.Bottom) + ((area.Size - Size) * _style.Align);
        return new(corner.X, corner.Y, Size.X, Size.Y);
    }

    /// <summary>The name of the link at a point, or null.</summary>
    public string? LinkAt(Vector2 point, Rect area)
    {
        var at = point - Anchor(area);
        foreach (var run in _flow.Runs)
        {
            var start = StartOf(run);
            if (run.Look.Link >= 0 && new Rect(start.X, start.Y - (run.Size * 0.25f), run.Width, run.Size).Contains(at))
                return _links[run.Look.Link];
        }
        return null;
    }

    public void Dispose()
    {
        foreach (var (glyphs, _) in _blobs)
            glyphs.Dispose();
        _blobs.Clear();
    }

    private Vector2 Anchor(Rect area) => new Vector2(area.Left, area.Bottom) + (area.Size * _style.Align);

    /// <summary>
    /// Where a run starts, seen from the point of the area to which the text is aligned.
    /// Letters look centred when their capitals are: the first line's top and the last one's foot count.
    /// </summary>
    private Vector2 StartOf(TextRun run)
    {
        var below = _flow.Widths.Count - 1 - run.Line;
        var height = _capHeight + ((_flow.Widths.Count - 1) * LineHeight);
        return new Vector2(run.X - (_flow.Widths[run.Line] * _style.Align.X), (below * LineHeight) - (height * _style.Align.Y));
    }

    /// <summary>Gathers the glyphs of these first letters, one blob for each colour.</summary>
    private void Show(int letters)
    {
        Dispose();
        _shownLetters = letters;
        foreach (var runs in _flow.Runs.GroupBy(run => run.Look.Color ?? _style.Color))
        {
            using var builder = new SKTextBlobBuilder();
            foreach (var run in runs)
            {
                var count = run.Letters.TakeWhile(letter => letter < letters).Count();
                if (count == 0)
                    continue;
                var start = StartOf(run);
                using var font = run.Face.At(run.Size);
                builder.AddPositionedRun(run.Glyphs.AsSpan(0, count), font, [.. run.Places.Take(count).Select(place => new SKPoint(start.X + place.X, place.Y - start.Y))]);
            }
            if (builder.Build() is { } blob)
                _blobs.Add((blob, runs.Key));
        }
    }
}
