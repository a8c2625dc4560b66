namespace Tovana.Contents.Math.MM627.Scripts;

/// <summary>A friend's blanket, on which paper squares find room side by side.</summary>
public sealed class MM627_Figure : Component
{
    /// <summary>Whose it is.</summary>
    public SkeletonRenderer character = null!;

    /// <summary>Each takes one square.</summary>
    public DropPlace[] papers = [];

    /// <summary>Tells at last how many there are.</summary>
    public Node number = null!;

    public int Covered => papers.Count(static paper => !paper.IsFree);

    public bool IsCovered => Covered == papers.Length;
}
