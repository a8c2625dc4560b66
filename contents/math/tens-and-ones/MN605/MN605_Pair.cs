namespace Tovana.Contents.Math.MN605.Scripts;

/// <summary>Blocks, and the friend who shows their number.</summary>
public sealed record MN605_Pair(int Number, Node Start, Node Goal, SkeletonRenderer Friend)
{
    public bool IsCompleted { get; set; }
}
