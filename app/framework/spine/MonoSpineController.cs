using Tovana.Common.Extensions;

namespace Tovana.Common.Script.BaseFramework.Spine;

/// <summary>A component that moves the figure on its own node. Characters and props of lectures derive from it.</summary>
public class MonoSpineController : Component, ISpineController
{
    private SpineController? _controller;

    public virtual SkeletonRenderer? SkeletonAnimation => Controller.SkeletonAnimation;
    public virtual SkeletonGraphic? SkeletonGraphic => Controller.SkeletonGraphic;
    public virtual ISkeletonView ISkeletonAnimation => Controller.ISkeletonAnimation;
    public bool IsSkeletonGraphic => Controller.IsSkeletonGraphic;
    public virtual AnimationState AnimationState => Controller.AnimationState;
    public virtual SkeletonData? SkeletonDataAsset => Controller.SkeletonDataAsset;
    public virtual Skeleton Skeleton => Controller.Skeleton;

    private SpineController Controller => _controller ??=
        SpineController.Create(Node) ?? throw new InvalidOperationException($"\"{Node.ExGetHierarchyPath()}\" has no figure to move.");
}
