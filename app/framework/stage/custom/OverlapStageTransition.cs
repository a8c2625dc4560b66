namespace Tovana.Common.Script.BaseFramework.Lecture.Stage.Custom;

/// <summary>Fades from one stage into the next.</summary>
public sealed class OverlapStageTransition<T>(float overlapDuration) : AnimatedStageTransition<T> where T : StageBase
{
    protected override async Task<bool> Switch(T beforeStage, T afterStage, CancellationToken token)
    {
        afterStage.ActivateStage();
        foreach (var renderer in beforeStage.Node.FindAll<Renderer>())
            renderer.FadeTo(0, overlapDuration);
        foreach (var renderer in afterStage.Node.FindAll<Renderer>())
        {
            var alpha = renderer.Color.A;
            renderer.Color = renderer.Color.WithAlpha(0);
            renderer.FadeTo(alpha, overlapDuration);
        }
        await Wait.Seconds(overlapDuration, token);
        return false;
    }
}
