/*
 * Passes each call straight to the wrapped container, so a subclass overrides only what it
 * changes. Members don't call one another here: overriding NextStage leaves GetStage as it was,
 * and a subclass that exchanges stages has to treat both.
 */
namespace Tovana.Common.Script.BaseFramework.Lecture.Stage;

/// <summary>Wraps another container, to change how its stages come about.</summary>
public class StageContainerDecorator<T>(IStageContainer<T> stageContainer) : IStageContainer<T> where T : StageBase
{
    public virtual event Action<int, T>? OnStageAdd
    {
        // Handlers are attached to the wrapped container itself, so they receive the stages that
        // it reports, not those a subclass makes of them.
        add => stageContainer.OnStageAdd += value;
        remove => stageContainer.OnStageAdd -= value;
    }

    public virtual IList<T> Stages => stageContainer.Stages;
    public virtual int StageCount => stageContainer.StageCount;
    public virtual T? CurrentStage { get => stageContainer.CurrentStage; set => stageContainer.CurrentStage = value; }

    protected IStageContainer<T> Inner => stageContainer;

    public virtual T? NextStage() => stageContainer.NextStage();

    public virtual T? GetStage(int index) => stageContainer.GetStage(index);

    public virtual void AddStage(T stage) => stageContainer.AddStage(stage);

    public virtual void InsertStage(int index, T stage) => stageContainer.InsertStage(index, stage);

    public virtual bool HasNextStage() => stageContainer.HasNextStage();

    public virtual int GetStageIndexInContainer(T? stage) => stageContainer.GetStageIndexInContainer(stage);
}
