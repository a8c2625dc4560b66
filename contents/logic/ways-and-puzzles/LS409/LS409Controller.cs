namespace Tovana.Contents.Logic.LS409;

/// <summary>A walk through the country, from one picture to the next.</summary>
public sealed class LS409Controller : EntryBase<StageBase>;
