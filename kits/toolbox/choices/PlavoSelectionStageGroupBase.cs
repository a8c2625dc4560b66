namespace Tovana.Modules.Common.Plavo.Lecture;

/// <summary>
/// A choice and what may come of it: the first stage is an <see cref="ISelectionStage"/>, each of the others belongs to one choice.
/// Only the chosen one plays; all of them are loaded while the child chooses, so that it comes at once.
/// </summary>
public class PlavoSelectionStageGroupBase<T> : StageGroupBase<T> where T : StageBase
{
    protected override IStageController<T> CreateStageController() =>
        new Controller(ResourceCode, shareData, CreateStageTransition(), new Container(stages));

    protected override void OnStageComplete(T stage)
    {
        if (stage is ISelectionStage)
            foreach (var other in stages)
                if (other != stage && other != StageController.StageContainer.NextStage())
                    StageController.UnloadStage(other);
        base.OnStageComplete(stage);
    }

    private sealed class Container(IList<T> stages) : StageContainer<T>(stages)
    {
        public override bool HasNextStage() => NextStage() is not null;

        public override T? NextStage() => CurrentStage is ISelectionStage choice ? GetStage(choice.SelectIndex + 1) : null;
    }

    private sealed class Controller(string resourceCode, ShareData? shareData, IStageTransition<T> transition, IStageContainer<T> container)
        : StageController<T>(resourceCode, shareData, transition, container)
    {
        protected override Task PreLoadNextStage() =>
            StageContainer.CurrentStage is ISelectionStage ? Task.WhenAll(StageContainer.Stages.Skip(1).Select(InitializeAndLoadStage)) : Task.CompletedTask;
    }
}
