namespace Tovana.Stock;

/// <summary>What a bird has in place of a mouth.</summary>
internal enum Beak
{
    None,
    Pointed,

    /// <summary>Broad and flat, as a duck's.</summary>
    Bill,
}
