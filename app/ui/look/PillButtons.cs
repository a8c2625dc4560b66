using Tovana.Stock;

namespace Tovana.Common.Script.Manager.Look;

/// <summary>Long buttons with a word on them, for what grown-ups decide.</summary>
public static class PillButtons
{
    private const float Height = 112, TextSize = 46, Padding = 56;

    /// <summary>At least as wide as asked for, and wide enough for its word.</summary>
    public static Image PillButton(this Component parent, string text, Color color, float minWidth, Action clicked)
    {
        var style = new TextStyle { Font = Fonts.Bold, Size = TextSize, Color = Color.White, Wraps = false };
        var pill = parent.Panel(color, Height / 2, text);
        pill.HasShadow = true;
        pill.Rect.Size = new(MathF.Max(minWidth, style.Measure(text).X + (2 * Padding)), Height);
        pill.Text(text).Fill().Style = style;
        pill.TouchButton(clicked);
        return pill;
    }
}
