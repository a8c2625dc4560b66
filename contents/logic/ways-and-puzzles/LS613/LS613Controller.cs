namespace Tovana.Contents.Logic.LS613;

/// <summary>A flight to five planets.</summary>
public sealed class LS613Controller : EntryBase<StageBase>;
