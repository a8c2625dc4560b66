using Tovana.Stock;

namespace Tovana.Common.Script.BaseFramework.Lecture.Stage.Custom;

/// <summary>Slides to the next stage: moves what holds the stages, or the camera.</summary>
public sealed class MoveStageTransition<T>(MoveInfo moveInfo) : AnimatedStageTransition<T> where T : StageBase
{
    protected override async Task Switch(T beforeStage, T afterStage, CancellationToken token)
    {
        var way = beforeStage.Node.LocalPosition - afterStage.Node.LocalPosition;
        if (way.X < 0 && afterStage.Node.Find<Panorama>() is { } place && place.Backdrop != beforeStage.Node.Find<Panorama>()?.Backdrop)
            place.LeadIn();
        afterStage.ActivateStage();
        await moveInfo.target.MoveLocalTo(moveInfo.delta ?? way, moveInfo.duration).Relative().Ease(moveInfo.ease).Finished(token);
        if (beforeStage.Alive())
            beforeStage.Node.IsSwitchedOn = false;
    }
}
