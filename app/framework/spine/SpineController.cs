namespace Tovana.Common.Script.BaseFramework.Spine;

/// <summary>The controller of a figure that has no component of its own for it.</summary>
public class SpineController : ISpineController
{
    protected SpineController(ISkeletonView view) => ISkeletonAnimation = view;

    public SkeletonRenderer? SkeletonAnimation => ISkeletonAnimation as SkeletonRenderer;
    public SkeletonGraphic? SkeletonGraphic => ISkeletonAnimation as SkeletonGraphic;
    public ISkeletonView ISkeletonAnimation { get; }
    public bool IsSkeletonGraphic => SkeletonGraphic is not null;
    public AnimationState AnimationState => ISkeletonAnimation.State;
    public SkeletonData SkeletonDataAsset => ISkeletonAnimation.Skeleton.Data;
    public Skeleton Skeleton => ISkeletonAnimation.Skeleton;

    /// <summary>The controller of the figure on a node; null where there is none.</summary>
    public static SpineController? Create(Node node) => node.Get<ISkeletonView>() is { } view ? new SpineController(view) : null;
}
