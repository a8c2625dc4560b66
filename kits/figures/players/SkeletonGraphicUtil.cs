namespace Tovana.Modules.Common.Ruskel.Utils;

/// <summary>Dresses figures.</summary>
public static class SkeletonGraphicUtil
{
    /// <summary>Dresses the figure for good: it keeps the skin whatever it plays.</summary>
    public static void SetContinuouslySkin(ISkeletonView graphic, string skinName) => graphic.Skeleton.SetSkin(skinName);
}
