namespace Tovana.Common.Script.BaseFramework.Lecture.Stage;

/// <summary>Switches at once.</summary>
public class StageTransition<T> : IStageTransition<T> where T : StageBase
{
    public virtual event Action<T?, T>? OnStageTransitionStart;
    public virtual event Action<T?, T>? OnStageTransitionEnd;

    public virtual Task StartTransition(T? beforeStage, T afterStage, CancellationToken token)
    {
        OnStageTransitionStart?.Invoke(beforeStage, afterStage);
        if (beforeStage != afterStage)
        {
            if (beforeStage.Alive())
                beforeStage.Node.IsSwitchedOn = false;
            afterStage.ActivateStage();
        }
        OnStageTransitionEnd?.Invoke(beforeStage, afterStage);
        return Task.CompletedTask;
    }
}
