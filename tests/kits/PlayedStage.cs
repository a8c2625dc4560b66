/*
 * Builds one stage with its share data, takes it through the calls that start it and returns it
 * running, as both first and last stage.
 */
namespace Tovana.Kits.Tests;

/// <summary>A single stage of a kit, played in the running app.</summary>
public abstract class PlayedStage : RunningApp
{
    protected T Begin<T>(Action<T> build) where T : StageBase, new() => Begin<T, ShareData>(build);

    protected T Begin<T, TShare>(Action<T> build) where T : StageBase, new() where TShare : ShareData, new()
    {
        var share = new Node("lecture").Add<TShare>();
        share.Initialize();
        // Inactive until ActivateStage, so that build can fill in the stage first.
        var stage = new Node("stage", share.Node, active: false).Add<T>();
        build(stage);
        stage.Initialize("", share);
        stage.SetUpIndex(0, isFirstStage: true, isLastStage: true);
        share.currentStageData = stage;
        stage.ActivateStage();
        stage.StartStage(null);
        Step(0.1f);
        return stage;
    }
}
