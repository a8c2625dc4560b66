namespace Tovana.SchoolDebug;

/// <summary>Plain buttons for people who read.</summary>
internal static class ToolButtons
{
    private const float Height = 46, TextSize = 24, Edge = 20;

    /// <summary>As wide as its text; in a column that fills across, as wide as that.</summary>
    public static Image ToolButton(this Component parent, string text, Action clicked, float size = 1)
    {
        var style = new TextStyle { Size = TextSize * size, Color = Color.White, Wraps = false, Shrinks = true };
        var button = parent.Panel(Palette.Violet, 10, text);
        button.Rect.Size = new((style.Measure(text).X + (2 * Edge)), Height * size);
        button.Text(text, name: "Label").Fill(8, 0, 8, 0).Style = style;
        button.Button(clicked);
        return button;
    }
}
