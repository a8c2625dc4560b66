namespace Tovana.Contents.Logic.LM404;

/// <summary>Who goes for a walk, and the basket for all that is found.</summary>
public sealed class LM404_ShareData : ShareData
{
    public SkeletonRenderer chaObj = null!;
    public Container basket = null!;
}
