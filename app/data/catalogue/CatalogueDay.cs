namespace Tovana.Common.Script.Manager.GameData;

/// <summary>What a child does on one day, counted from 1.</summary>
public sealed record CatalogueDay(int Day, Words Title, IReadOnlyList<CatalogueLecture> Lectures);
