namespace Tovana.Contents.Math.MN401;

/// <summary>Counting to two: the child knocks at a window as often as there are friends behind it.</summary>
public sealed class MN401Entry : EntryBase<StageBase>;
