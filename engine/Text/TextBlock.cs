namespace Tovana.Engine;

/// <summary>A text with its look, laid out once for as long as neither changes.</summary>
internal sealed class TextBlock : IDisposable
{
    private TextLayout? _layout;
    private (string Text, TextStyle Style, Vector2 Area) _made;

    public string Text { get; set; } = "";
    public TextStyle Style { get; set; } = new();

    public TextLayout In(Vector2 area)
    {
        if (_layout is not null && ReferenceEquals(_made.Text, Text) && ReferenceEquals(_made.Style, Style) && _made.Area == area)
            return _layout;
        _layout?.Dispose();
        _made = (Text, Style, area);
        return _layout = TextLayout.Of(Text, Style, area, Game.Current.Fonts);
    }

    public void Dispose() => _layout?.Dispose();
}
