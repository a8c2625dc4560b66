namespace Tovana.Contents.Math.JoiningAndSplitting;

/// <summary>Groups that make a whole: how the child gets there differs, how it is told does not.</summary>
public abstract class GroupsStage : StageBase
{
    private const float EndSeconds = 1, LookSeconds = 0.5f;

    /// <summary>The numbers of the groups, and of all.</summary>
    public CountTag[] tags = [];
    public CountTag total = null!;

    public int whole;

    /// <summary>So long after the first word of the story the number of all comes, with a sound; 0 where it is there already.</summary>
    public float totalAfter;

    /// <summary>The keys: what there is, and what to do.</summary>
    public string story = "", task = "";

    /// <summary>The key of what is said after the numbers, if anything.</summary>
    public string last = "";

    /// <summary>Whether the hand shows at once what to do.</summary>
    public bool isNew;

    protected override bool CountsSlips => true;

    public override void OpenTurn(string task)
    {
        base.OpenTurn(task);
        if (isNew && StageResult is { tryCount.Value: 0 })
            ShowStep();
    }

    protected override Task Run()
    {
        if (totalAfter > 0)
            BringTotal().Forget();
        TellAndAsk(Begin(), () => Explain(story, total.Node), task, Asked);
        return Task.CompletedTask;
    }

    protected override void OnCreate()
    {
        total.Show(whole);
        total.Node.IsSwitchedOn = totalAfter == 0;
    }

    private async Task BringTotal()
    {
        await Pause(totalAfter);
        SoundLoader.PlayFromKey(Joining_SoundKey.MM413_pluck_4);
        total.Node.PopUp();
    }

    /// <summary>What swells while the task is said, if anything.</summary>
    protected virtual Node[] Asked => [];

    /// <summary>Whether the whole is told before its parts.</summary>
    protected virtual bool IsSplit => false;

    /// <summary>What still comes, or is shown, while the story is told: the child can act after it.</summary>
    protected virtual Task Begin() => Task.CompletedTask;

    /// <summary>What is seen before the numbers are told.</summary>
    protected virtual Task Cheer() => Pause(EndSeconds);

    /// <summary>What comes after the whole is told.</summary>
    protected virtual Task End() => Pause(EndSeconds);

    /// <summary>The lecture has the word, and says which numbers make the whole.</summary>
    protected async Task Finish(params int[] numbers)
    {
        CloseTurn();
        Burst(total.Node);
        await Cheer();
        await Tell(numbers);
        await Say(last);
        await Pause(LookSeconds);
        SoundLoader.PlayFromKey(Joining_SoundKey.mn509_01_clear_repair);
        await End();
        CompleteStage();
    }

    /// <summary>Says what numbers make together, while each is shown.</summary>
    protected Task Tell(int[] numbers)
    {
        ShowParts(numbers);
        var (sum, shown) = (numbers.Sum(), tags.Select(static tag => tag.Node));
        if (IsSplit)
            return Explain($"{sum} = {string.Join(" + ", numbers)}", [total.Node, .. shown]);
        return Explain($"{string.Join(" + ", numbers)} = {sum}", [.. sum == whole ? shown.Append(total.Node) : shown]);
    }

    protected void ShowParts(int[] numbers)
    {
        foreach (var (tag, number) in tags.Zip(numbers))
        {
            tag.Node.IsSwitchedOn = true;
            tag.Show(number);
        }
    }
}
