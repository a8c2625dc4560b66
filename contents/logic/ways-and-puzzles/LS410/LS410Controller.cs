namespace Tovana.Contents.Logic.LS410;

/// <summary>Five friends get a toy that has to be put together first.</summary>
public sealed class LS410Controller : EntryBase<StageBase>;
