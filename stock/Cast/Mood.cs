namespace Tovana.Stock;

/// <summary>How somebody feels, as far as a face can tell.</summary>
public enum Mood
{
    /// <summary>The face is left to what the figure does.</summary>
    Calm,
    Glad,
    Sad,
    Crying,
    Angry,
    Afraid,
    Surprised,
    Disgusted,
    Shy,
    Proud,
    Tired,

    /// <summary>Takes something to heart, and doesn't smile: beside somebody who cries, or in trouble of its own.</summary>
    Concerned,
}
