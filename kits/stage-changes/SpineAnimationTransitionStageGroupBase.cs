namespace Tovana.Modules.Common.Ruskel.BaseFramework;

/// <summary>A group whose stages change while a figure plays an animation.</summary>
public class SpineAnimationTransitionStageGroupBase<T> : StageGroupBase<T> where T : StageBase
{
    public SpineAnimationInfo spineAnimationInfo;

    protected override IStageTransition<T> CreateStageTransition() => new SpineAnimationStageTransition<T>(spineAnimationInfo);
}

/// <summary>The same for any stages.</summary>
public sealed class SpineAnimationTransitionStageGroup : SpineAnimationTransitionStageGroupBase<StageBase>;
