namespace Tovana.Contents.Logic.LS412;

/// <summary>Five vehicles that have to be mended before somebody can leave in them.</summary>
public sealed class LS412Controller : EntryBase<StageBase>;
