namespace Tovana.Contents.Coding.C0865.Scripts;

/// <summary>What the puppy needs, one thing after the other. Whoever has had enough comes to the farewell at once.</summary>
public sealed class C0865_StageGroup : StageGroup
{
    public bool HasHadEnough { get; private set; }

    protected override void OnStageComplete(StageBase stage)
    {
        if (stage is C0865_Stage { IsConfirmButtonClicked: true })
            End().Forget();
        else
            base.OnStageComplete(stage);
    }

    private async Task End()
    {
        HasHadEnough = true;
        // Whoever records the stage's end does so before the next one begins.
        await Wait.EndOfFrame(Lifetime.Token);
        CompleteStage();
    }
}
