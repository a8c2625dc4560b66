namespace Tovana.Modules.Common.Trovik;

/// <summary>A stage that is one script: what is seen, what is said, and what the child is asked, one after the other.</summary>
public abstract class Trovik_Stage : StageBase
{
    /// <summary>Whatever doesn't come to its own slot is wrong.</summary>
    protected override bool CountsSlips => true;

    /// <summary>Directs the actors, and judges what the child does.</summary>
    protected Trovik_StageSequence sequence { get; private set; } = null!;

    protected override Task Run()
    {
        sequence.ResetMindset();
        return StartStageAsync();
    }

    /// <summary>The script. It ends with <see cref="StageBase.CompleteStage()"/>.</summary>
    protected abstract Task StartStageAsync();

    protected override void OnCreate() => sequence = Node.GetOrAdd<Trovik_StageSequence>();

    protected override async Task OnNoReactionGuideStart(CancellationToken token)
    {
        await RepeatTask(token);
        await (NeedsAnswer ? ShowNextMove(token) : sequence.Help(token) ?? Hint(token));
    }
}
