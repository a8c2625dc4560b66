namespace Tovana.Engine;

/// <summary>A text on show, in the world or on a canvas.</summary>
public interface IText : IColored
{
    Node Node { get; }
    string Text { get; set; }
    TextStyle Style { get; set; }

    /// <summary>The size that the text needs when no line is broken.</summary>
    Vector2 PreferredSize { get; }

    /// <summary>The name of the link at a point of the screen, or null.</summary>
    string? LinkAt(Vector2 screenPoint);
}
