namespace Tovana.Engine;

/// <summary>One figure made from a <see cref="SkeletonData"/>: the present pose of its bones and slots.</summary>
public sealed class Skeleton(SkeletonData data)
{
    public SkeletonData Data { get; } = data;
}
