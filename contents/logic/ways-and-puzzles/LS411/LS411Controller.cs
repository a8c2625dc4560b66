namespace Tovana.Contents.Logic.LS411;

/// <summary>Five thirsty friends, each with a juice machine.</summary>
public sealed class LS411Controller : EntryBase<StageBase>;
