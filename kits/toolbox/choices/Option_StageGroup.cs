namespace Tovana.Modules.Common.Plavo.Lecture;

/// <summary>Stages in their order, unless one of them is an <see cref="INextStageData"/> and names another one. Behind the last it is over.</summary>
public sealed class Option_StageGroup : StageGroup
{
    protected override IStageController<StageBase> CreateStageController() =>
        new StageController<StageBase>(ResourceCode, shareData, CreateStageTransition(), new Container(Played));

    private sealed class Container(IList<StageBase> stages) : StageContainer<StageBase>(stages)
    {
        public override bool HasNextStage() => NextStage() is not null;

        public override StageBase? NextStage() => CurrentStage is INextStageData { SelectIndex: >= 0 and var chosen } ? GetStage(chosen) : base.NextStage();
    }
}
