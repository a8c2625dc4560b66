namespace Tovana.Engine;

/// <summary>From where an image fills.</summary>
public enum FillFrom
{
    Left,
    Right,
    Bottom,
    Top,
    /// <summary>From the top round with the clock.</summary>
    Clock,
}
