namespace Tovana.Contents.Logic.LS401;

/// <summary>Tracing lines of all kinds: each one cuts a fruit open.</summary>
public sealed class UlviLS401Controller : EntryBase<StageBase>;
