namespace Tovana.Stock;

/// <summary>How a vehicle goes.</summary>
internal enum Going
{
    Rolls,
    Floats,
    Flies,

    /// <summary>In the air at one place, its rotors always turning.</summary>
    Hovers,

    /// <summary>Below something that lets it swing.</summary>
    Hangs,

    /// <summary>Straight up, on fire.</summary>
    Rises,
}
