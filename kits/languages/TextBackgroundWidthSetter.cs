namespace Tovana.Common.Script.Common;

/// <summary>Keeps a background as wide as a text.</summary>
public sealed class TextBackgroundWidthSetter : Component
{
    /// <summary>How much wider it is than the text.</summary>
    public float padding;

    public void SetWidthUsingText(TextGraphic text)
    {
        if (Node.Rect is { } rect)
            rect.Size = rect.Size with { X = text.PreferredSize.X + padding };
    }
}
