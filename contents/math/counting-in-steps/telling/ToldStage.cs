namespace Tovana.Contents.Math.Telling;

/// <summary>A stage that says what there is to do, and says it once more to a child who waits.</summary>
public abstract class ToldStage : StageBase
{
    /// <summary>The keys of what is said before the child's turn; the last of them is the task.</summary>
    public string[] opening = [];

    /// <summary>The key of what is said at the end.</summary>
    public string closing = "";

    /// <summary>What the child can take comes while the last line before the task is said, where it isn't there yet.</summary>
    protected virtual IReadOnlyList<Node> Coming => [];

    /// <summary>The key of what a child hears who waits.</summary>
    protected virtual string Reminder => opening[^1];

    /// <summary>First it speaks, after whoever is speaking; then it shows.</summary>
    protected override async Task OnNoReactionGuideStart(CancellationToken token)
    {
        await SoundLoader.Quiet(token);
        SoundLoader.SayInFull(RestOf(Reminder, IsBegun) ?? Reminder);
        await Hint(token);
    }

    /// <summary>Says the opening, and opens the child's turn.</summary>
    /// <param name="isNew">Whether the child doesn't know yet how it is done: then it is shown at once.</param>
    /// <param name="happening">What is seen while the story is told.</param>
    protected async Task Tell(bool isNew, Task? happening = null)
    {
        foreach (var line in opening.SkipLast(2))
            await Say(line);
        if (opening.Length > 2)
        {
            // After a longer story nobody has to hear how many there are in each before the first touch.
            GiveTask(opening[^2]);
            await GoOn(async () =>
            {
                await Pause(SoundLoader.GetAudioClipLengthFromKey(opening[^2]));
                await GiveTask(isNew);
            });
            return;
        }
        await BringIn(opening.Length > 1 ? opening[^2] : "", Coming);
        await (happening ?? Task.CompletedTask);
        await GiveTask(isNew);
    }

    protected virtual Task GiveTask(bool isNew)
    {
        GiveTask(opening[^1]);
        return isNew ? ShowNextMove(Visit) : Task.CompletedTask;
    }
}
