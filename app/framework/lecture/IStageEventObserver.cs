namespace Tovana.Common.Script.BaseFramework.Lecture;

/// <summary>A part of a lecture that follows its course.</summary>
public interface IStageEventObserver
{
    void OnInitializeEntry(AbstractEntry entry);
    void OnStageTransitionStart(StageBase? beforeStage, StageBase afterStage);
    void OnStartStage(ISharedStageData stageData);
}
