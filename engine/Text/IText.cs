namespace Tovana.Engine;

/// <summary>A text on show, in the world or on a canvas.</summary>
public interface IText : IColored
{
    Node Node { get; }
    string Text { get; set; }
    TextStyle Style { get; set; }

    /// <summary>How many letters it has; tags are none.</summary>
    int LetterCount { get; }

    /// <summary>How many of its letters show, from the first on. A new text shows whole.</summary>
    int ShownLetters { get; set; }

    /// <summary>The size that the text needs when no line is broken.</summary>
    Vector2 PreferredSize { get; }

    /// <summary>The name of the link at a point of the screen, or null.</summary>
    string? LinkAt(Vector2 screenPoint);
}
