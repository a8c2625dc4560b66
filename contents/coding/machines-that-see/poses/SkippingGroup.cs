namespace Tovana.Contents.Coding.Poses;

/// <summary>A group whose opening may leave out what can't be played.</summary>
public class SkippingGroup : FadeStageGroupBase<StageBase>
{
    private StageBase? _next;

    /// <summary>Whether all up to this stage was left out.</summary>
    public bool HasSkippedTo(StageBase stage) => _next == stage;

    /// <summary>Leaves out all between the first stage and this one.</summary>
    public void SkipTo(StageBase stage) => _next = stage;

    protected override void OnStageComplete(StageBase stage)
    {
        if (stage == stages[0] && _next is not null)
            StartStage(_next).Forget();
        else
            base.OnStageComplete(stage);
    }

    private async Task StartStage(StageBase target)
    {
        // They keep their numbers in the record, whatever was left out.
        foreach (var later in stages.Skip(stages.IndexOf(target)))
            later.StartIndex = later.Index;
        // Whoever records the stage's end does so before the next one begins.
        await Wait.EndOfFrame(Lifetime.Token);
        StageController.StartStage(stages.IndexOf(target));
    }
}
