namespace Tovana.Contents.Math.JoiningAndSplitting;

/// <summary>Groups that make a whole: how the child gets there differs, how it is told does not.</summary>
public abstract class GroupsStage : ToldStage
{
    private const float EndSeconds = 1, LookSeconds = 0.5f, FirstSeconds = 0.5f, TotalSeconds = 2;

    /// <summary>The numbers of the groups, and of all.</summary>
    public CountTag[] tags = [];
    public CountTag total = null!;

    public int whole;

    /// <summary>So long after the first word of the story the number of all comes, and then with a sound, where the stage <see cref="tellsFirst"/>.</summary>
    public float totalAfter;

    /// <summary>The keys: what there is, and what to do.</summary>
    public string story = "", task = "";

    /// <summary>The key of how it is told what the groups make, in step with <see cref="ToldStage.beats"/>; none where their sum is told.</summary>
    public string result = "";

    /// <summary>The key of what is said after the numbers, if anything.</summary>
    public string last = "";

    /// <summary>Whether the hand shows at once what to do.</summary>
    public bool isNew;

    /// <summary>Whether the number of all comes with the story, and the child's turn only with the task, when the one has been told and the other looked at.</summary>
    public bool tellsFirst;

    /// <summary>Who comes only with the task then, if anybody.</summary>
    public Node? helper;

    protected override bool CountsSlips => true;

    public override void OpenTurn(string task)
    {
        base.OpenTurn(task);
        if (isNew && StageResult is { tryCount.Value: 0 })
            ShowStep();
    }

    protected override async Task Run()
    {
        if (!tellsFirst)
        {
            TellAndAsk(Begin(), () => Explain(story, total.Node), task, Asked);
            return;
        }
        await Pause(IsFirstStage ? FirstSeconds : 0);
        await Task.WhenAll(Say(story), BringTotal());
        await (helper?.PopUp().Finished(Visit) ?? Task.CompletedTask);
        GiveTask(task, Asked);
    }

    protected override void OnCreate()
    {
        total.Show(whole);
        total.Node.IsSwitchedOn = !tellsFirst;
        helper?.IsSwitchedOn = false;
    }

    private async Task BringTotal()
    {
        await Pause(totalAfter);
        if (totalAfter > 0)
            SoundLoader.PlayFromKey(Joining_SoundKey.MM413_pluck_4);
        total.Node.PopUp(1, from: 0.7f);
        await Pause(TotalSeconds);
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
        Ring();
        await End();
        CompleteStage();
    }

    /// <summary>Says what numbers make together, while each is shown.</summary>
    protected Task Tell(int[] numbers)
    {
        ShowParts(numbers);
        var (sum, shown) = (numbers.Sum(), tags.Select(static tag => tag.Node));
        if (result.Length > 0)
            return Tell(result, [.. shown, total.Node]);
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
