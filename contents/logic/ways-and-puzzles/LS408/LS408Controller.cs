namespace Tovana.Contents.Logic.LS408;

/// <summary>A magician whose spells break pictures: the child puts them together again.</summary>
public sealed class LS408Controller : EntryBase<StageBase>;
