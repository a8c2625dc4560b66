namespace Tovana.Modules.Common.Trovik;

/// <summary>
/// Stages that may come again: after each comes the one behind its last place in the list, so whoever adds stages to <see cref="StageGroupBase{T}.stages"/>
/// while the lecture runs decides what follows. A stage that is kept stays in sight behind the next one.
/// </summary>
public sealed class Trovik_SelectionStageGroup : StageGroup
{
    protected override IStageController<StageBase> CreateStageController() =>
        new StageController<StageBase>(ResourceCode, shareData, CreateStageTransition(), new Container(stages));

    protected override IStageTransition<StageBase> CreateStageTransition() => new Transition();

    private sealed class Container(IList<StageBase> stages) : StageContainer<StageBase>(stages)
    {
        public override bool HasNextStage() => NextStage() is not null;

        public override StageBase? NextStage() => CurrentStage is { } stage ? GetStage(stage.Index + 1) : null;
    }

    private sealed class Transition : StageTransition<StageBase>
    {
        public override async Task StartTransition(StageBase? beforeStage, StageBase afterStage, CancellationToken token)
        {
            await base.StartTransition(beforeStage, afterStage, token);
            if (beforeStage.Alive())
                beforeStage.Node.IsSwitchedOn = true;
        }
    }
}
