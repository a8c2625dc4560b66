namespace Tovana.Modules.MakePath;

/// <summary>Where the laid pieces lead.</summary>
/// <param name="Way">From the start on.</param>
/// <param name="Exits">The side by which one leaves the start, and then each piece.</param>
/// <param name="IsWhole">Whether it leads to the goal.</param>
/// <param name="Closed">The cell whose piece lets nobody in from there; null where it leads to the goal, or off all cells.</param>
public sealed record Walk(Track Way, IReadOnlyList<Sides> Exits, bool IsWhole, MakePathTileObject? Closed)
{
    /// <summary>How many pieces one gets over.</summary>
    public int Cells => Exits.Count - 1;
}
