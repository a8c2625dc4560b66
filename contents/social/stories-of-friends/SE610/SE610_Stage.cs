namespace Tovana.Contents.Social.SE610.Scripts;

/// <summary>Somebody is sad, and two friends say something. The child finds the one whose words comfort, and sees that they do.</summary>
public sealed class SE610_Stage : FriendQuiz
{
    public const float GiftHeight = 140;

    private const float FadeSeconds = 0.4f, FlightSeconds = 8, Outside = -1250, ComeSeconds = 0.9f, Away = 1500, LeaveSeconds = 1, SecondsOfGrief = 1;

    private static readonly Vector3 s_away = new(110, 290, 0);

    /// <summary>What the comforter brings; without it there is a hug, or a hand for whoever sits on the ground.</summary>
    public Picture? gift;

    /// <summary>The gift, where it has to be found first.</summary>
    public Node? hidden;

    /// <summary>What is broken, and is well again in the end.</summary>
    public Node? broken, mended;

    /// <summary>Whether the friend comes running with its trouble; else it is there already.</summary>
    public bool comes;

    /// <summary>What flies away while its friend looks on.</summary>
    public Node? balloon;

    /// <summary>What is broken or gone. Whoever wants to bring it back hears why that doesn't help, and is asked again who could.</summary>
    public IReadOnlyList<Node> lost = [];

    /// <summary>The key of that reason.</summary>
    public string vain = "";

    private Vector3 _home;

    // The friends are there from the beginning.
    public SE610_Stage() => notQuizItemFadeOn = true;

    protected override bool KeepsMistakes => false;

    protected override IEnumerable<Node> Choices => quizItemObjList.Select(static item => item.Node);

    protected override string TopicEffect => SE610_SoundKey.ld405_01_pop;

    protected override void Init()
    {
        base.Init();
        if (mended is not null)
            mended.IsSwitchedOn = false;
        _home = friend.Node.Position;
        if (comes)
            friend.Node.Position = _home with { X = Outside };
        LetOthersFeel(Mood.Concerned);
        // Whoever is touched tells again what has happened.
        var area = friend.LocalBounds;
        friend.Node.Area(area.Size, area.Center);
        // But whoever is sad is nobody to choose: a comforter or an ice cream that is carried there has been chosen itself.
        disposer.Add(friend.Node.Add<PointerClickTrigger>().Events.Subscribe(_ =>
        {
            if (Interact is not { CanInteractAndNotInteracting: true } gate)
                return;
            gate.ClickInteraction();
            AskAgain(friend.Node, story);
        }));
        foreach (var thing in lost)
            WhenTapped(thing, () => AskAgain(thing, vain));
        WhenTapped(bubble!, () => AskAgain(bubble!, story));
    }

    protected override bool SaysAnswer => true;

    protected override bool AsksAgainAfter(string reply) => true;

    protected override async Task Tell()
    {
        balloon?.MoveTo(balloon.Position + s_away, FlightSeconds).Ease(Ease.OutQuad);
        if (comes)
            // Who has slipped comes sliding.
            await (rest == "sit" ? friend.Node.MoveTo(_home, ComeSeconds).Ease(Ease.OutQuad).Finished(Visit) : friend.Go(_home, Gait.Run, Visit, ComeSeconds));
        await base.Tell();
    }

    /// <summary>One hears that somebody is sad, and then sees why.</summary>
    protected override Task ShowTopic()
    {
        ShowLater().Forget();
        return Task.CompletedTask;

        async Task ShowLater()
        {
            await Pause(SecondsOfGrief);
            await base.ShowTopic();
        }
    }

    /// <summary>Whoever speaks looks as its words sound.</summary>
    protected override void Bring(BaseClickItem picture)
    {
        base.Bring(picture);
        picture.Node.Get<SkeletonRenderer>()!.Feel(((ToldAnswer)picture).reply.Length > 0 ? Mood.Proud : Mood.Concerned);
    }

    protected override Task FailOnCoroution()
    {
        // Who sits on the ground says no from there.
        if (rest == "sit")
            friend.Node.SayNo();
        return base.FailOnCoroution();
    }

    protected override async Task Help(Node answer)
    {
        var comforter = answer.Get<SkeletonRenderer>()!;
        var words = SayAnswer();
        bubble?.ExFadeActive(false, FadeSeconds);
        if (hidden is not null)
        {
            await comforter.Go(comforter.Node.Position with { X = hidden.Position.X }, Gait.Run, Visit);
            hidden.IsSwitchedOn = false;
        }
        if (gift is not null)
            await comforter.Give(friend, gift, GiftHeight, Visit);
        else if (rest == "sit")
            await comforter.HelpUp(friend, Visit);
        else
            await comforter.Hug(friend, Visit);
        await words;
        LetOthersFeel(Mood.Calm);
        broken?.ExFadeActive(false, FadeSeconds);
        mended?.ExFadeActive(true, FadeSeconds);
    }

    /// <summary>Off they go together.</summary>
    protected override async Task GoOn()
    {
        if (!IsLastStage)
        {
            var comforter = currentClickItem!.Node.Get<SkeletonRenderer>()!;
            var way = MathF.CopySign(Away, comforter.Node.Position.X - friend.Node.Position.X);
            foreach (var one in new[] { comforter, friend })
                one.GoBy(way, Gait.Run, Visit, LeaveSeconds).Forget();
            await Pause(LeaveSeconds);
        }
        await base.GoOn();
    }

    private void LetOthersFeel(Mood mood) => quizItemObjList.ForEach(other => other.Node.Get<SkeletonRenderer>()!.Feel(mood));
}
