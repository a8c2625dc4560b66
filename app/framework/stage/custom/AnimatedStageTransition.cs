namespace Tovana.Common.Script.BaseFramework.Lecture.Stage.Custom;

/// <summary>What all animated transitions share: the first stage comes at once, and a transition that is cancelled does not end.</summary>
public abstract class AnimatedStageTransition<T> : IStageTransition<T> where T : StageBase
{
    public virtual event Action<T?, T>? OnStageTransitionStart;
    public virtual event Action<T?, T>? OnStageTransitionEnd;

    public virtual async Task StartTransition(T? beforeStage, T afterStage, CancellationToken token)
    {
        OnStageTransitionStart?.Invoke(beforeStage, afterStage);
        if (!beforeStage.Alive())
            afterStage.ActivateStage();
        else if (beforeStage != afterStage)
            await Switch(beforeStage, afterStage, token);
        OnStageTransitionEnd?.Invoke(beforeStage, afterStage);
    }

    /// <summary>Brings the new stage in and the old one out.</summary>
    protected abstract Task Switch(T beforeStage, T afterStage, CancellationToken token);
}
