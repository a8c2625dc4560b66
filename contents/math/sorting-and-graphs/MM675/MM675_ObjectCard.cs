namespace Tovana.Contents.Math.MM675;

/// <summary>An animal behind a sign on which its number is missing.</summary>
public sealed class MM675_ObjectCard : Component
{
    public SkeletonRenderer animal = null!;

    /// <summary>Takes the number.</summary>
    public DropPlace sign = null!;

    /// <summary>Its bar in the graph.</summary>
    public GraphBar bar = null!;
}
