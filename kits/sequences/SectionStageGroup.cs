using Tovana.Common.Script.BaseFramework.Etc;

namespace Tovana.Modules.Common.Sequences;

/// <summary>Of moments that belong together, one becomes the next before one's eyes. Behind the last of them a cover comes.</summary>
public sealed class SectionStageGroup : FadeStageGroupBase<StageBase>
{
    protected override IStageTransition<StageBase> CreateStageTransition() => new Transition(fader, ChangeSeconds);

    private sealed class Transition(IFader fader, float seconds) : FadeStageTransition<StageBase>(fader, seconds, Ease.Linear)
    {
        private const float DissolveSeconds = 1;
        private const int InFront = 1000;

        protected override Task Switch(StageBase beforeStage, StageBase afterStage, CancellationToken token)
        {
            if (beforeStage is ISectionStage { IsLastOfSection: true })
                return base.Switch(beforeStage, afterStage, token);
            var picture = beforeStage.Node.Add<SortingGroup>(static group => (group.SortingLayer, group.SortingOrder) = (SortingLayers.Object, InFront));
            afterStage.ActivateStage();
            return Tween.Between(1, 0, DissolveSeconds, alpha => picture.Alpha = alpha).On(beforeStage.Node).Finished(token);
        }
    }
}
