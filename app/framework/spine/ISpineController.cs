namespace Tovana.Common.Script.BaseFramework.Spine;

/// <summary>Reaches a figure without asking whether it stands in the world or on a canvas.</summary>
public interface ISpineController
{
    /// <summary>The figure in the world, or null.</summary>
    SkeletonRenderer? SkeletonAnimation { get; }

    /// <summary>The figure on a canvas, or null.</summary>
    SkeletonGraphic? SkeletonGraphic { get; }

    /// <summary>Whichever of the two there is.</summary>
    ISkeletonView ISkeletonAnimation { get; }

    bool IsSkeletonGraphic { get; }
    AnimationState AnimationState { get; }
    SkeletonData? SkeletonDataAsset { get; }
    Skeleton Skeleton { get; }
}
