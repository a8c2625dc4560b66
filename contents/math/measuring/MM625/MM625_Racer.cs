namespace Tovana.Contents.Math.MM625.Scripts;

/// <summary>An animal in the race.</summary>
/// <param name="Figure">As one sees it.</param>
/// <param name="Distance">Up to which mark it gets.</param>
/// <param name="Result">The key of what tells that.</param>
public sealed record MM625_Racer(SkeletonRenderer Figure, int Distance, string Result);
