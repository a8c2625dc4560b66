namespace Tovana.Common.Script.BaseFramework.Lecture.Stage;

/// <summary>How one stage gives way to the next.</summary>
public interface IStageTransition<T> where T : StageBase
{
    /// <summary>Told before anything changes, with the stage before (none for the first) and the one after.</summary>
    event Action<T?, T>? OnStageTransitionStart;

    /// <summary>Told when the new stage is in place.</summary>
    event Action<T?, T>? OnStageTransitionEnd;

    Task StartTransition(T? beforeStage, T afterStage, CancellationToken token);
}
