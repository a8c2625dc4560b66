namespace Tovana.Engine;

/// <summary>A text broken into lines and shaped into glyphs, ready to be drawn many times.</summary>
internal sealed class TextLayout : IDisposable
{
    private const float Widest = 1_000_000, SmallestShare = 0.5f, ShrinkStep = 0.92f;

    private readonly List<TextRun> _runs = [];

    private TextLayout(string text, TextStyle style, float width, FontList fonts, float scale)
    {
        Style = style with { Size = style.Size * scale };
        var spans = TextTags.Read(text, Links);
        var lines = new TextLines(Style, style.Wraps ? width : Widest, fonts);
        foreach (var span in spans)
            lines.Add(span);
        Size = lines.Finish(_runs);
        CapHeight = lines.CapHeight;
        LineCount = lines.Count;
    }

    public TextStyle Style { get; }

    /// <summary>The width of the widest line and the height of all.</summary>
    public Vector2 Size { get; }

    public List<string> Links { get; } = [];

    private float CapHeight { get; }
    private int LineCount { get; }

    public static TextLayout Of(string text, TextStyle style, Vector2 area, FontList fonts)
    {
        for (var scale = 1f; ; scale *= ShrinkStep)
        {
            var layout = new TextLayout(text, style, area.X, fonts, scale);
            if (!style.Shrinks || scale < SmallestShare || (layout.Size.X <= area.X && layout.Size.Y <= area.Y))
                return layout;
            layout.Dispose();
        }
    }

    public void Draw(Painter painter, Rect area)
    {
        var canvas = painter.Canvas;
        foreach (var run in _runs)
        {
            var at = PlaceOf(run, area);
            canvas.Save();
            canvas.Translate(at.X, at.Y);
            canvas.Scale(1, -1);
            canvas.DrawText(run.Glyphs, 0, 0, painter.PaintFor(run.Color ?? Style.Color));
            canvas.Restore();
        }
    }

    /// <summary>The number of the link at a point, or -1.</summary>
    public int LinkAt(Vector2 point, Rect area)
    {
        foreach (var run in _runs)
        {
            var at = PlaceOf(run, area);
            if (run.Link >= 0 && new Rect(at.X, at.Y - (Style.Size * 0.25f), run.Width, Style.Size).Contains(point))
                return run.Link;
        }
        return -1;
    }

    public void Dispose()
    {
        foreach (var run in _runs)
            run.Glyphs.Dispose();
        _runs.Clear();
    }

    /// <summary>Letters look centred when their capitals are: the first line's top and the last one's foot count.</summary>
    private Vector2 PlaceOf(TextRun run, Rect area)
    {
        var lineHeight = Style.Size * Style.LineHeight;
        var height = CapHeight + ((LineCount - 1) * lineHeight);
        var foot = area.Bottom + ((area.Height - height) * Style.Align.Y);
        return new Vector2(
            area.Left + ((area.Width - run.LineWidth) * Style.Align.X) + run.X,
            foot + ((LineCount - 1 - run.Line) * lineHeight));
    }
}
