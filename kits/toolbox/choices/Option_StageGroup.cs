/*
 * Plays a group's stages with a container that decides which comes next and a controller that
 * loads ahead and clears up. Both go by the current stage's INextStageData, and fall back to the
 * base behaviour when it names nothing.
 */
namespace Tovana.Modules.Common.Plavo.Lecture;

/// <summary>Stages in their order, unless one of them is an <see cref="INextStageData"/> and names another one. Behind the last it is over.</summary>
public sealed class Option_StageGroup : StageGroup
{
    protected override IStageController<StageBase> CreateStageController() =>
        new Controller(ResourceCode, shareData, CreateStageTransition(), new Container(Played));

    private sealed class Container(IList<StageBase> stages) : StageContainer<StageBase>(stages)
    {
        /// <summary>
        /// Follows the choice too, so that the last stage in order still has a next one when it
        /// names stage 0.
        /// </summary>
        public override bool HasNextStage() => NextStage() is not null;

        public override StageBase? NextStage() => CurrentStage is INextStageData { SelectIndex: >= 0 and var chosen } ? GetStage(chosen) : base.NextStage();
    }

    private sealed class Controller(string resourceCode, ShareData? shareData, IStageTransition<StageBase> transition, IStageContainer<StageBase> container)
        : StageController<StageBase>(resourceCode, shareData, transition, container)
    {
        /// <summary>
        /// Stages already loaded or loading are left out, so that none is begun twice.
        /// </summary>
        protected override Task PreLoadNextStage() => StageContainer.CurrentStage is INextStageData { NextLoadStageIndex: { Count: > 0 } ahead }
            ? Task.WhenAll(ahead.Select(StageContainer.GetStage).OfType<StageBase>().Where(static stage => !IsLoaded(stage)).Select(InitializeAndLoadStage))
            : base.PreLoadNextStage();

        /// <summary>What was loaded for the other choices isn't needed any more.</summary>
        protected override void OnStageComplete(StageBase stage)
        {
            // Spares the stage that ends and the one that follows, so the choice must be set
            // before the stage completes.
            foreach (var other in StageContainer.Stages)
                if (other.Alive() && other != stage && other != StageContainer.NextStage() && IsLoaded(other))
                    UnloadStage(other);
            base.OnStageComplete(stage);
        }

        /// <summary>
        /// Loading counts as well, so a preload still under way is also unloaded when its stage
        /// isn't chosen.
        /// </summary>
        private static bool IsLoaded(StageBase stage) => stage.LoadState is ResourceLoadState.Loading or ResourceLoadState.Loaded;
    }
}
