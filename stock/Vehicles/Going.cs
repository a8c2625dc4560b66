namespace Tovana.Stock;

/// <summary>How a vehicle goes.</summary>
internal enum Going
{
    Rolls,
    Floats,
    Flies,

    /// <summary>Straight up, on fire.</summary>
    Rises,
}
