using Tovana.Common.Script.BaseFramework.Etc;

namespace Tovana.Common.Script.BaseFramework.Lecture.Stage.Custom;

/// <summary>Changes the stage behind a cover.</summary>
public class FadeStageTransition<T>(IFader fader, float totalDuration, Ease ease) : AnimatedStageTransition<T> where T : StageBase
{
    protected override Task Switch(T beforeStage, T afterStage, CancellationToken token) =>
        fader.FadeInOut(totalDuration, () => FadeCallback(beforeStage, afterStage), ease).Finished(token);

    protected virtual void FadeCallback(T beforeStage, T afterStage)
    {
        if (beforeStage.Alive())
            beforeStage.Node.IsSwitchedOn = false;
        afterStage.ActivateStage();
    }
}
