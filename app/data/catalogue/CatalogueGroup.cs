namespace Tovana.Common.Script.Manager.GameData;

/// <summary>Lectures that belong together, under one title.</summary>
public sealed record CatalogueGroup(Words Title);
