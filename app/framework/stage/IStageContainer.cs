namespace Tovana.Common.Script.BaseFramework.Lecture.Stage;

/// <summary>The stages of a group in their order.</summary>
public interface IStageContainer<T> where T : StageBase
{
    /// <summary>Told of each new stage with its place.</summary>
    event Action<int, T>? OnStageAdd;

    IList<T> Stages { get; }
    int StageCount { get; }
    T? CurrentStage { get; set; }

    T? NextStage();
    T? GetStage(int index);
    void AddStage(T stage);
    void InsertStage(int index, T stage);
    bool HasNextStage();
    int GetStageIndexInContainer(T? stage);
}
