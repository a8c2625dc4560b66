namespace Tovana.Contents.Logic.Railways;

/// <summary>A group that travels to wherever its next stage lies: to the side, up or down.</summary>
public sealed class JourneyStageGroup : StageGroup
{
    protected override IStageTransition<StageBase> CreateStageTransition() => new Journey(Node);

    private sealed class Journey(Node world) : AnimatedStageTransition<StageBase>
    {
        private const float Pace = 1300;

        protected override async Task Switch(StageBase beforeStage, StageBase afterStage, CancellationToken token)
        {
            var goal = -afterStage.Node.LocalPosition;
            afterStage.ActivateStage();
            await world.MoveLocalTo(goal, Vector3.Distance(goal, world.LocalPosition) / Pace).Ease(Ease.InOutSine).Finished(token);
            if (beforeStage.Alive())
                beforeStage.Node.IsSwitchedOn = false;
        }
    }
}
