namespace Tovana.Engine;

/// <summary>A text with its look, laid out once for as long as nothing of it changes.</summary>
internal sealed class TextBlock(FontList fonts) : IDisposable
{
    private TextLayout? _layout;
    private Vector2 _area;
    private Vector2? _preferredSize;
    private string _language = "";

    public string Text
    {
        get;
        set
        {
            ShownLetters = int.MaxValue;
            if (field == value)
                return;
            field = value;
            Forget();
        }
    } = "";

    public TextStyle Style
    {
        get;
        set
        {
            if (field == value)
                return;
            field = value;
            Forget();
        }
    } = new();

    public int ShownLetters { get; set; } = int.MaxValue;

    public Vector2 PreferredSize
    {
        get
        {
            Follow();
            return _preferredSize ??= TextLayout.Measure(Text, Style, float.MaxValue, fonts);
        }
    }

    /// <summary>How many letters it has; tags are none.</summary>
    public int LetterCount => _layout?.LetterCount ?? TextTags.Read(Text, []).Sum(static span => span.Text.Length);

    public TextLayout In(Vector2 area)
    {
        Follow();
        if (_layout is not null && _area == area)
            return _layout;
        _layout?.Dispose();
        _area = area;
        return _layout = TextLayout.Of(Text, Style, area, fonts);
    }

    public void Draw(Painter painter, Rect area)
    {
        if (Text.Length > 0)
            In(area.Size).Draw(painter, area, ShownLetters);
    }

    public void Dispose() => Forget();

    /// <summary>Another language may bring other fonts.</summary>
    private void Follow()
    {
        if (_language == fonts.Language)
            return;
        _language = fonts.Language;
        Forget();
    }

    private void Forget()
    {
        _layout?.Dispose();
        (_layout, _preferredSize) = (null, null);
    }
}
