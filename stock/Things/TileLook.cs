namespace Tovana.Stock;

/// <summary>What a tile with a number tells.</summary>
public enum TileLook
{
    Plain,

    /// <summary>This one is meant now.</summary>
    Marked,

    /// <summary>Nobody has asked for it yet.</summary>
    Empty,

    /// <summary>What is it?</summary>
    Asked,
}
