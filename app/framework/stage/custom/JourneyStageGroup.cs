namespace Tovana.Common.Script.BaseFramework.Lecture.Stage.Custom;

/// <summary>
/// A group that travels to wherever its next stage lies: to the side, up or down. A land that lies in the group itself, and follows the camera,
/// passes by meanwhile.
/// </summary>
public sealed class JourneyStageGroup : StageGroupBase<StageBase>
{
    protected override IStageTransition<StageBase> CreateStageTransition() => new Journey(Node);

    private sealed class Journey(Node world) : AnimatedStageTransition<StageBase>
    {
        private const float Seconds = 1.8f;

        protected override async Task Switch(StageBase beforeStage, StageBase afterStage, CancellationToken token)
        {
            afterStage.ActivateStage();
            await world.MoveLocalTo(-afterStage.Node.LocalPosition, Seconds).Ease(Ease.InOutSine).Finished(token);
            if (beforeStage.Alive())
                beforeStage.Node.IsSwitchedOn = false;
        }
    }
}
