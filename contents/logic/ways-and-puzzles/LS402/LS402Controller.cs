namespace Tovana.Contents.Logic.LS402;

/// <summary>Tracing lines that bend and close: each one gives an animal of the sea its colours back.</summary>
public sealed class LS402Controller : EntryBase<StageBase>;
