namespace Tovana.Engine;

/// <summary>What one place has to offer.</summary>
public sealed record AssetCatalogue(string Name, IReadOnlyList<AssetLocation> Locations);
