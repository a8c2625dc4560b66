namespace Tovana.Contents.Logic.Looking;

/// <summary>Somebody is looked for. Several pop up here and there, and the child taps the right one while it is up.</summary>
public abstract class PopUpStage : VaskStageBase<ShareData>
{
    private const float Apart = 0.2f;

    private readonly Dictionary<Node, string> _reasons = [];

    /// <summary>What is said at first, as the task, and at the end.</summary>
    public string hi = "", question = "", smile = "";

    /// <summary>What the right one looks like, or has.</summary>
    protected abstract Node Example { get; }

    /// <summary>The effects of who comes and who ducks, and of a wrong and a right answer.</summary>
    protected abstract (string Up, string Down, string Wrong, string Right) Sounds { get; }

    /// <summary>Adds somebody who pops up.</summary>
    /// <param name="popUp">Who it is.</param>
    /// <param name="reason">Why it is the wrong one; the right one has no reason.</param>
    public void Add(PopUp popUp, string? reason)
    {
        choices.Add(popUp.Node);
        if (reason is null)
            answers.Add(popUp.Node);
        else
            _reasons[popUp.Node] = reason;
    }

    protected override void OnCreate()
    {
        base.OnCreate();
        foreach (var popUp in choices.Select(static choice => choice.Get<PopUp>()!))
        {
            popUp.Rises += () => SoundLoader.PlaySfxFromKey(Sounds.Up);
            popUp.Ducks += () => SoundLoader.PlaySfxFromKey(Sounds.Down);
        }
    }

    /// <summary>All of them, also while they hide: else the only one that is up would be given away.</summary>
    protected override IEnumerable<Node> Choices => choices;

    /// <summary>The hand can only show somebody who is there.</summary>
    protected override async Task OnNoReactionGuideStart(CancellationToken token)
    {
        await RepeatTask(token);
        if (NeedsAnswer)
            await answers[0].Get<PopUp>()!.Come();
        await Hint(token);
    }

    protected sealed override async Task Appear()
    {
        await Show();
        var asked = AskWhenQuiet(question);
        foreach (var (i, choice) in choices.OrderBy(static choice => choice.Position.X).Index())
        {
            choice.IsSwitchedOn = true;
            choice.Get<PopUp>()!.Begin(FirstPause(i));
        }
        await asked;
    }

    protected override async Task Wrong(Node choice)
    {
        SoundLoader.PlaySfxFromKey(Sounds.Wrong);
        choice.Get<PopUp>()!.Startle().Forget();
        await Say(_reasons[choice]);
        // The hand can only show somebody who is there.
        if (MindSet.NeedsHelp(shareData?.MindSet?.FailCnt ?? 0))
            await answers[0].Get<PopUp>()!.Come();
    }

    protected sealed override async Task StageClear(Node choice)
    {
        SoundLoader.PlaySfxFromKey(Sounds.Right);
        foreach (var other in choices.Where(other => other != choice))
            Dismiss(other.Get<PopUp>()!);
        choice.Get<PopUp>()!.Stay();
        await Celebrate(choice);
    }

    /// <summary>Shows who is looked for. What is said of it may last until the question, while the first ones come already.</summary>
    protected abstract Task Show();

    /// <summary>How long each of them, counted from the left, hides at first.</summary>
    protected virtual float FirstPause(int place) => place * Apart;

    /// <summary>The right one is found, and this is another one.</summary>
    protected virtual void Dismiss(PopUp other) => other.Hide();

    /// <summary>The right one is found.</summary>
    protected abstract Task Celebrate(Node choice);
}
