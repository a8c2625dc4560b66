namespace Tovana.Contents.Math.MM528.Scripts;

/// <summary>The child leafs through the calendar to a month, and finds a day of the week there.</summary>
public class MM528_Stage : AskingStage, IKnowsNextMoves, IShowsOnCard
{
    private const float CheckHeight = 80, BeforeNextPage = 0.1f, BlinkSeconds = 0.3f, Breath = 0.5f, PraiseSeconds = 1.5f, CheckSeconds = 0.8f;

    public SkeletonRenderer friend = null!;
    public MM528_Calendar calendar = null!;

    /// <summary>Shows the picture of the month that is looked for.</summary>
    public Node speechBubble = null!;

    /// <summary>The month to be found: 0 for January.</summary>
    public int month;

    /// <summary>Days of that month to choose from; the first one is right, and of the others it is told why they aren't.</summary>
    public (DaySpot Day, string Why)[] quizItemObjList = [];

    /// <summary>The pictures of the days of the week, above the dates.</summary>
    public Node[] heads = [];

    /// <summary>What is said.</summary>
    public MM528_Lines lines = null!;

    private bool _isFound, _isChosen;
    private Node? _check;

    private DaySpot Right => quizItemObjList[0].Day;

    Node IShowsOnCard.OnCard => calendar.Node;

    IEnumerable<Move> IKnowsNextMoves.NextMoves() => Interact is not { CanInteractAndNotInteracting: true } || _isChosen ? []
        : [new Move.Tap(_isFound ? Right.Node : calendar.monthIndex < month ? calendar.afterBtn : calendar.beforeBtn)];

    protected override async Task Run()
    {
        Interact!.CanInteract = false;
        foreach (var line in lines.Opening)
        {
            await Say(line);
            await Pause(Breath);
        }
        SoundLoader.PlaySfxFromKey(MM528_SoundKey.bubblepop);
        PopUp(speechBubble);
        await Say(lines.Wish);
        await Pause(Breath);
        calendar.BtnActiveSet(true);
        Ask(lines.FindMonth);
        ShowStep();
        await Wait.Until(() => _isFound, Visit);
        await Praise();
        calendar.ShowTitle();
        await Say(lines.MonthFound);
        foreach (var (day, _) in quizItemObjList)
            day.Node.IsSwitchedOn = day.Shines = true;
        ShowHeads(true);
        Ask(lines.FindDay);
        await Wait.Until(() => _isChosen, Visit);
        await Pause(CheckSeconds);
        calendar.ShowTitle();
        await Task.WhenAll(Say(MM528_SoundKey.Name(month)), Pause(PraiseSeconds));
        Blink(_check!).Forget();
        await Say(lines.DayFound);
        speechBubble.ExFadeActive(false, 0.5f);
        await Praise();
        await Say(lines.Outlook);
        await GoOn();
        friend.State.Set(0, "clear", loop: true);
        // After the last month the whole lecture is cheered.
        if (!IsLastStage)
            ((MM528_ShareData)shareData!).stageClearParticle.PlayOnce(friend.Node.Position + new Vector3(0, 300, 0));
        await CompleteStage(MM528_SoundKey.stageClear);
    }

    protected override void OnCreate()
    {
        speechBubble.IsSwitchedOn = false;
        WhenTapped(calendar.afterBtn, () => Leaf(1).Forget());
        WhenTapped(calendar.beforeBtn, () => Leaf(-1).Forget());
        ShowHeads(false);
        foreach (var head in heads)
            WhenTapped(head, () => LookBelow(head));
        foreach (var (day, why) in quizItemObjList)
        {
            day.Node.IsSwitchedOn = false;
            WhenTapped(day.Node, () => Judge(day, why)).ClickPredicate += (_, _) => !_isChosen;
        }
    }

    /// <summary>The friend smiles at whoever waits, and the hand turns the page, or hangs something up. Only which day is right is for the child to find.</summary>
    protected override Task OnNoReactionGuideStart(CancellationToken token)
    {
        friend.State.PlayOnce("smile");
        return _isFound && !_isChosen ? base.OnNoReactionGuideStart(token) : Task.WhenAll(RepeatTask(token), ShowNextMove(token));
    }

    /// <summary>What comes after the day was found.</summary>
    protected virtual Task GoOn() => Task.CompletedTask;

    protected void Ask(string question) => GiveTask(task = question);

    /// <summary>Another month lies open, and is named. Leafing the wrong way is no mistake, but one hears where to go.</summary>
    private async Task Leaf(int step)
    {
        CloseTurn();
        SoundLoader.PlaySfxFromKey(MM528_SoundKey.touch);
        await calendar.Turn(step, Visit);
        if (calendar.monthIndex != month)
        {
            await GoOn(async () =>
            {
                await Say(MM528_SoundKey.Name(calendar.monthIndex));
                if (System.Math.Sign(month - calendar.monthIndex) != step)
                    await Say(lines.OtherWay);
            }, BeforeNextPage);
            return;
        }
        Hit();
        calendar.BtnActiveSet(false);
        SoundLoader.PlaySfxFromKey(MM528_SoundKey.success);
        ((MM528_ShareData)shareData!).successParticle.PlayOnce(calendar.ShowTitle().Position);
        await Say(MM528_SoundKey.Name(month));
        _isFound = true;
    }

    private void ShowHeads(bool areThere) => Array.ForEach(heads, head => head.IsSwitchedOn = areThere);

    /// <summary>The picture was named, but the day is meant.</summary>
    private void LookBelow(Node head)
    {
        CloseTurn();
        SoundLoader.PlaySfxFromKey(MM528_SoundKey.touch);
        head.Pulse();
        Reply(() => Say(lines.LookBelow)).Forget();
    }

    private void Judge(DaySpot day, string why)
    {
        if (day != Right)
        {
            SoundLoader.PlaySfxFromKey(MM528_SoundKey.fail);
            friend.State.PlayOnce("wrong");
            day.Node.SayNo();
            MissAndReply(why).Forget();
            return;
        }
        CloseTurn();
        Hit();
        SoundLoader.PlaySfxFromKey(MM528_SoundKey.success);
        ((MM528_ShareData)shareData!).successParticle.PlayOnce(day.Node.Position);
        foreach (var (other, _) in quizItemObjList)
            other.Shines = other.Node.IsSwitchedOn = other == day;
        ShowHeads(false);
        _check = day.Put(Pictures.Get("check mark button"), CheckHeight, order: 62);
        _isChosen = true;
    }

    private Task Praise()
    {
        friend.State.PlayOnce("correct");
        return Task.WhenAll(Say(lines.Praise), Pause(PraiseSeconds));
    }

    private async Task Blink(Node mark)
    {
        foreach (var isOn in new[] { false, true, false, true })
        {
            mark.IsSwitchedOn = isOn;
            await Pause(BlinkSeconds);
        }
    }
}
