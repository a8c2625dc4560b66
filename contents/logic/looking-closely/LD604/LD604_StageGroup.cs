namespace Tovana.Contents.Logic.LD604;

/// <summary>The wall with the finished photo slides down, and behind it is the next picture already.</summary>
public sealed class LD604_StageGroup : StageGroupBase<StageBase>
{
    private const float Seconds = 1;

    public override float ChangeSeconds => Seconds;

    protected override IStageTransition<StageBase> CreateStageTransition() => new Transition();

    private sealed class Transition : AnimatedStageTransition<StageBase>
    {
        private const int InFront = 1000;

        /// <summary>The wall is higher than the screen.</summary>
        private const float Way = 1300;

        protected override async Task Switch(StageBase beforeStage, StageBase afterStage, CancellationToken token)
        {
            beforeStage.Node.Add<SortingGroup>(static group => (group.SortingLayer, group.SortingOrder) = (SortingLayers.Object, InFront));
            afterStage.ActivateStage();
            await beforeStage.Node.MoveLocalTo(new Vector2(0, -Way), Seconds).Ease(Ease.InQuad).Finished(token);
            if (beforeStage.Alive())
                beforeStage.Node.IsSwitchedOn = false;
        }
    }
}
