namespace Tovana.Contents.Math.MS416;

/// <summary>What a door does when a shape has come to its hole.</summary>
public enum Opening
{
    Fades,
    Slides,

    /// <summary>The shape doesn't fit.</summary>
    StaysShut,
}
