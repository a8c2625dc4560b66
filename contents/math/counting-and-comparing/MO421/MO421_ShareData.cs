namespace Tovana.Contents.Math.MO421;

/// <summary>The cart that rolls on from animal to animal, and who pushes it.</summary>
public sealed class MO421_ShareData : ShareData
{
    public Node cart = null!;
    public SkeletonRenderer hero = null!;
}
