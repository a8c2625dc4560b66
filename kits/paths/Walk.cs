namespace Tovana.Modules.MakePath;

/// <summary>Where the laid pieces lead.</summary>
/// <param name="Way">From the start on.</param>
/// <param name="Cells">How many pieces one gets over.</param>
/// <param name="IsWhole">Whether it leads to the goal.</param>
public sealed record Walk(Track Way, int Cells, bool IsWhole);
