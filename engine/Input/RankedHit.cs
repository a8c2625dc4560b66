namespace Tovana.Engine;

/// <summary>A hit with its place among the others.</summary>
internal readonly record struct RankedHit(HitRank Rank, PointerHit Hit);
