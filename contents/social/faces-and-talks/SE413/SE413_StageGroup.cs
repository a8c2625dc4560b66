using Tovana.Common.Script.BaseFramework.Etc;

namespace Tovana.Contents.Social.SE413.Scripts;

/// <summary>As long as the same friend stays, one moment becomes the next before one's eyes. A cover hides the way to another friend.</summary>
public sealed class SE413_StageGroup : FadeStageGroupBase<StageBase>
{
    protected override IStageTransition<StageBase> CreateStageTransition() => new Transition(fader, ChangeSeconds);

    private sealed class Transition(IFader fader, float seconds) : FadeStageTransition<StageBase>(fader, seconds, Ease.Linear)
    {
        private const float DissolveSeconds = 1;
        private const int InFront = 1000;

        protected override Task Switch(StageBase beforeStage, StageBase afterStage, CancellationToken token)
        {
            if (beforeStage is SE413_Stage { isLastSection: true })
                return base.Switch(beforeStage, afterStage, token);
            var picture = beforeStage.Node.Add<SortingGroup>(static group => (group.SortingLayer, group.SortingOrder) = (SortingLayers.Object, InFront));
            afterStage.ActivateStage();
            return Tween.Between(1, 0, DissolveSeconds, alpha => picture.Alpha = alpha).On(beforeStage.Node).Finished(token);
        }
    }
}
