namespace Tovana.Contents.Math.Pairs;

/// <summary>What keeps things where they are until they have found a partner.</summary>
public enum Hold
{
    /// <summary>Nothing: they fly.</summary>
    Air,

    /// <summary>They stand or sit on boards.</summary>
    Boards,

    /// <summary>They hang on lines.</summary>
    Lines,
}
