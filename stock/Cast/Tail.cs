namespace Tovana.Stock;

/// <summary>What a character has behind it.</summary>
public enum Tail
{
    None,
    Bushy,
    Thick,
    Short,
    Long,
    Puff,

    /// <summary>Thin, with hair at its end.</summary>
    Tuft,
    Curl,

    /// <summary>All hair.</summary>
    Flowing,

    /// <summary>Two clear wings instead of a tail.</summary>
    Wings,
}
