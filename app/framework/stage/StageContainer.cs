namespace Tovana.Common.Script.BaseFramework.Lecture.Stage;

/// <summary>The stages of a group in their order; more may come while the lecture runs.</summary>
public class StageContainer<T> : IStageContainer<T> where T : StageBase
{
    public StageContainer(IList<T> stages)
    {
        Stages = stages;
        SetUpStageIndexes();
    }

    public virtual event Action<int, T>? OnStageAdd;

    public virtual IList<T> Stages { get; }
    public virtual int StageCount => Stages.Count;
    public virtual T? CurrentStage { get; set; }

    public virtual void AddStage(T stage) => InsertStage(StageCount, stage);

    public virtual void InsertStage(int index, T stage)
    {
        Stages.Insert(index, stage);
        SetUpStageIndexes();
        OnStageAdd?.Invoke(index, stage);
    }

    public virtual int GetStageIndexInContainer(T? stage) => stage.Alive() ? Stages.IndexOf(stage) : -1;

    public virtual T? NextStage() => GetStage(GetStageIndexInContainer(CurrentStage) + 1);

    public virtual T? GetStage(int index) => index >= 0 && index < StageCount ? Stages[index] : null;

    public virtual bool HasNextStage() => GetStageIndexInContainer(CurrentStage) + 1 < StageCount;

    private void SetUpStageIndexes()
    {
        for (var i = 0; i < Stages.Count; i++)
            if (Stages[i].Alive())
                Stages[i].SetUpIndex(i, i == 0, i == Stages.Count - 1);
    }
}
