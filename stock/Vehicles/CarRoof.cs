namespace Tovana.Stock;

/// <summary>What one sees of a car from above.</summary>
public enum CarRoof
{
    Plain,
    Stripes,
    TaxiSign,
    Siren,

    /// <summary>No roof: the seats are seen.</summary>
    Open,
}
