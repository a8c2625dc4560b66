namespace Tovana.Common.Script.BaseFramework.Lecture.Stage;

/// <summary>Runs the stages of a group.</summary>
public interface IStageController<T> where T : StageBase
{
    event Action<T>? StageStartEvent;
    event Action<T>? StageCompleteEvent;

    IStageTransition<T> StageTransition { get; }
    IStageContainer<T> StageContainer { get; }

    void StartStage(int stageIndex);
    void StartNextStage();
    Task InitializeAndLoadStage(T stage);
    Task LoadStage(T stage, Action<float>? onProgressChange = null);
    void UnloadStage(T stage);
    void UnloadAllLoadedStage();
    void Release();
}
