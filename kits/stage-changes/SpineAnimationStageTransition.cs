namespace Tovana.Modules.Common.Ruskel.BaseFramework;

/// <summary>Lets a figure's animation play over the change: the new stage is there at once, and the old one goes when the animation has ended.</summary>
public sealed class SpineAnimationStageTransition<T>(SpineAnimationInfo spineAnimationInfo) : AnimatedStageTransition<T> where T : StageBase
{
    protected override async Task Switch(T beforeStage, T afterStage, CancellationToken token)
    {
        afterStage.ActivateStage();
        var (figure, animation, loop) = spineAnimationInfo;
        await Wait.Seconds(figure.State.Set(0, animation, loop).Duration, token);
        if (beforeStage.IsAlive)
            beforeStage.Node.IsSwitchedOn = false;
    }
}
