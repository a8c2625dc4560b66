namespace Tovana.Common.Script.Manager.GameData;

/// <summary>Lectures that belong together, under one title. In mathematics and the lab, several groups make a chapter.</summary>
public sealed record CatalogueGroup(Words Title, Words? Chapter);
