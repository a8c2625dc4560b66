namespace Tovana.Engine;

/// <summary>A bone at rest: where it is joined to its parent, how it is turned there, and its size.</summary>
public sealed record BoneData(string Name, int Parent, BonePose Rest);
