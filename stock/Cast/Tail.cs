namespace Tovana.Stock;

/// <summary>What a character has behind it.</summary>
public enum Tail
{
    None,
    Bushy,
    Thick,

    /// <summary>Thick, with a heavy knob at its end.</summary>
    Club,

    /// <summary>Thick, with four long spikes at its end.</summary>
    Spiked,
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
