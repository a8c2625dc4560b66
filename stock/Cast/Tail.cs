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

    /// <summary>Two clear wings instead of a tail.</summary>
    Wings,
}
