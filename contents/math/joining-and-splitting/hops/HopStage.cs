namespace Tovana.Contents.Math.JoiningAndSplitting;

/// <summary>Two groups that make a whole: how the child gets there differs, how it is told does not.</summary>
public abstract class HopStage : StageBase
{
    private const float EndSeconds = 1;

    /// <summary>The numbers of both groups, and of all.</summary>
    public CountTag[] tags = [];
    public CountTag total = null!;

    public int whole;

    /// <summary>The keys: what there is, and what to do.</summary>
    public string story = "", task = "";

    public override void StartStage(Action<StageBase>? completeCallback)
    {
        base.StartStage(completeCallback);
        Run().Forget();
    }

    protected override void OnCreate() => total.Show(whole);

    /// <summary>The lecture has the word, and says which numbers make the whole.</summary>
    protected async Task Finish(int first, int second)
    {
        Interact!.CanInteract = false;
        NoReactionGuide?.StopDelayGuide();
        await Pause(EndSeconds);
        foreach (var (tag, number) in tags.Zip([first, second]))
        {
            tag.Node.IsSwitchedOn = true;
            tag.Show(number);
        }
        await Explain($"{first} + {second} = {whole}", tags[0].Node, tags[1].Node, total.Node);
        SoundLoader.PlayFromKey(Joining_SoundKey.mn509_01_clear_repair);
        await Pause(EndSeconds);
        CompleteStage();
    }

    private async Task Run()
    {
        await Explain(story, total.Node);
        await Say(task);
        OpenTurn();
        // The hand shows once, at once, what to do.
        if (Index < 2 || Index == 5)
            ShowNextMove(Visit).Forget();
    }
}
