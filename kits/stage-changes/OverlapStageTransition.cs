/*
 * Cross-fades two stages by running tweens on their renderers side by side, then waits once for
 * the shared duration. The old stage is switched off, not destroyed, and gets its alphas back for
 * a later showing.
 */
namespace Tovana.Common.Script.BaseFramework.Lecture.Stage.Custom;

/// <summary>Fades from one stage into the next.</summary>
public sealed class OverlapStageTransition<T>(float overlapDuration) : AnimatedStageTransition<T> where T : StageBase
{
    protected override async Task Switch(T beforeStage, T afterStage, CancellationToken token)
    {
        afterStage.ActivateStage();
        // ToArray reads the alphas now, before the fades begin; a lazy query would find the faded
        // values later.
        var gone = beforeStage.Node.FindAll<Renderer>().Select(static renderer => (Renderer: renderer, renderer.Color.A)).ToArray();
        foreach (var (renderer, _) in gone)
            renderer.FadeTo(0, overlapDuration);
        foreach (var renderer in afterStage.Node.FindAll<Renderer>())
        {
            var alpha = renderer.Color.A;
            renderer.Color = renderer.Color.WithAlpha(0);
            renderer.FadeTo(alpha, overlapDuration);
        }
        await Wait.Seconds(overlapDuration, token);
        // It may come back.
        beforeStage.Node.IsSwitchedOn = false;
        foreach (var (renderer, alpha) in gone)
            if (renderer.IsAlive)
            {
                // Ends the fade before the alpha is put back, so that no tween can overwrite it.
                Game.Current.Tweens.Kill(renderer);
                renderer.Color = renderer.Color.WithAlpha(alpha);
            }
    }
}
