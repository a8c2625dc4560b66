namespace Tovana.Contents.Social.SE420.Scripts;

/// <summary>Somebody has an idea, and sees it before it. Is it a good one? Yes or no.</summary>
public sealed class SE420_Stage : FriendQuiz, IShowsOnCard
{
    private const float SecondsToSee = 1, SecondsToChange = 1, SecondsToThrob = 0.5f, ThrobSeconds = 0.7f, LeaveSeconds = 0.5f, BreathSeconds = 0.5f;
    private const int Throbs = 5;

    /// <summary>The idea; a second picture takes the place of the first one while it is told.</summary>
    public List<Node> bubbleImageList = [];

    /// <summary>What throbs in the idea, if anything does.</summary>
    public Node? bubbleEffectObj;

    /// <summary>Where the right answer comes to lie, and how long it slides there.</summary>
    public float middle, slideSeconds;

    /// <summary>The key of what is said about the two answers to whoever doesn't know them yet.</summary>
    public string explains = "";

    /// <summary>Whether that is said at once, too. A touch ends it.</summary>
    public bool explainsAtOnce;

    /// <summary>The keys of what comes before the idea and after the thanks, if anything does.</summary>
    public string opening = "", closing = "";

    protected override bool OthersGoAtOnce => false;

    protected override string TopicEffect => SE420_SoundKey.bubble_pop;

    // Yes is always at the same side: a child that can't read finds it there.
    public SE420_Stage() => shuffles = false;

    Node IShowsOnCard.OnCard => Node;

    public override void OpenTurn(string task)
    {
        base.OpenTurn(task);
        if (explainsAtOnce)
            Explain().Forget();
    }

    protected override void Init()
    {
        base.Init();
        foreach (var picture in bubbleImageList.Append(bubbleEffectObj))
            picture?.IsSwitchedOn = false;
        friend.State.PlayOnce("think");
        // Whoever touches the idea hears it again.
        OnlyShown.Add(bubble!, story);
    }

    protected override Task RepeatTask(CancellationToken token) => Remind(story, token);

    protected override async Task ShowTopic()
    {
        await Say(opening);
        await base.ShowTopic();
        bubbleImageList[0].PopUp();
        Throb().Forget();
        await Pause(SecondsToSee);
        Change().Forget();
    }

    protected override void Bring(BaseClickItem picture)
    {
        base.Bring(picture);
        friend.State.PlayOnce(picture.index == 0 ? "nod" : "refusal");
    }

    protected override async Task NoActionNarrPlay(CancellationToken token)
    {
        quizItemObjList.ForEach(static answer => answer.NoReactionGuideOn(true));
        await Remind(story, token);
        await Remind(explains, token);
    }

    protected override async Task Help(Node answer)
    {
        await Pause(BreathSeconds);
        HideOthers();
        SoundLoader.PlaySfxFromKey(SE420_SoundKey.quiz_centerMove);
        await answer.MoveXTo(middle, slideSeconds).Finished(Visit);
        await Pause(slideSeconds + BreathSeconds);
        friend.State.PlayOnce(answerIndex == 0 ? "nod" : "refusal");
    }

    protected override async Task GoOn()
    {
        await Say(closing);
        SoundLoader.PlaySfxFromKey(SE420_SoundKey.quiz_fade);
        foreach (var seen in new[] { bubble!, currentClickItem!.Node })
            seen.ExFadeActive(false, LeaveSeconds);
        await base.GoOn();
    }

    /// <summary>Both answers are heard first. Whoever has chosen meanwhile knows them.</summary>
    private async Task Explain()
    {
        await Wait.NextFrame(Visit);
        await SoundLoader.Quiet(Visit);
        if (StageResult is { tryCount.Value: 0 } && Interact is { CanInteract: true })
            SoundLoader.PlayFromKey(explains);
    }

    private async Task Throb()
    {
        if (bubbleEffectObj is null)
            return;
        await Pause(SecondsToThrob);
        SoundLoader.PlaySfxFromKey(SE420_SoundKey.throb);
        bubbleEffectObj.IsSwitchedOn = true;
        bubbleEffectObj.Pulse(1.3f, ThrobSeconds, Throbs);
    }

    private async Task Change()
    {
        await Pause(SecondsToChange);
        foreach (var (first, next) in bubbleImageList.Zip(bubbleImageList.Skip(1)))
        {
            first.ExFadeActive(false, LeaveSeconds);
            next.ExFadeActive(true, LeaveSeconds);
        }
    }
}
