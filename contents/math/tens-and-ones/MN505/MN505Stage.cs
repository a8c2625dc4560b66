namespace Tovana.Contents.Math.MN505;

/// <summary>The child finds a house on the map, sees who comes out there, and taps the sign with their number.</summary>
public sealed class MN505Stage : AskingStage, IShowsOnCard
{
    private const float SignsApart = 330, BetweenPeople = 0.22f, SecondsToLook = 7, OpenSeconds = 3, LeaveSeconds = 0.5f, Stirred = 1.1f;

    /// <summary>The village from above, and the place that is visited.</summary>
    public Node map = null!, place = null!;

    /// <summary>All that may be tapped on the map, and the one that leads to the place.</summary>
    public MN505House2[] houses = [];
    public MN505House2 house2 = null!;

    public MN505House bigHouse = null!, smallHouse = null!;

    /// <summary>Who lives in the big house, and who in the small one.</summary>
    public MN505People[] tens = [], ones = [];

    public AnswerRow answers = null!;
    public Node[] signs = [];

    /// <summary>The sign that is right, and the one of whoever counts only at one of the houses.</summary>
    public Node correct = null!, ofOneHouse = null!;

    /// <summary>What helps whoever doesn't find the house again.</summary>
    public string hint = "";

    /// <summary>The key of the sum.</summary>
    public string sum = "";

    Node IShowsOnCard.OnCard => bigHouse.Node;

    IEnumerable<Node> IShowsOnCard.WithIt => [smallHouse.Node];

    private int Number => tens.Length + ones.Length;

    protected override async Task Run()
    {
        // The parade before it has only its drum.
        if (Index == 1)
            SoundLoader.PlayBgm();
        await Pause(0.4f);
        GiveTask(task);
        Stir().Forget();
        SoundLoader.LearnReasons(houses.Where(house => house != house2).Select(house => (house.Reason, hint))).Forget();
        await Find([.. houses.Select(static house => house.Node)], house => house == house2.Node, static house => house.Get<MN505House2>()!.Reason, react: _ => Refuse(MN505_SoundKey.mn505_house_wrong, house2.Node));
        await VisitHouse();
        await Find(answers, sign => sign == ofOneHouse ? MN505_SoundKey.BothHouses : "", react: _ => Refuse(MN505_SoundKey.mn505_wrong, correct));
        SoundLoader.PlaySfxFromKey(MN505_SoundKey.mn505_correct);
        await Clear();
    }

    protected override void OnCreate()
    {
        place.IsSwitchedOn = false;
        answers.Set(signs, SignsApart, sign => sign == correct);
    }

    /// <summary>After many mistakes the right house or sign swells.</summary>
    private void Refuse(string soundKey, Node right)
    {
        SoundLoader.PlaySfxFromKey(soundKey);
        SwellForHelp(right);
    }

    /// <summary>Whoever still looks at the map after a while sees where one can go.</summary>
    private async Task Stir()
    {
        await Pause(SecondsToLook);
        if (!map.IsSwitchedOn || Interact is not { CanInteractAndNotInteracting: true })
            return;
        foreach (var house in houses)
            house.Node.Pulse(Stirred);
    }

    private async Task VisitHouse()
    {
        shareData?.MindSet?.Reset();
        SoundLoader.PlaySfxFromKey(MN505_SoundKey.mn417_stepclear_2);
        house2.Node.Pulse(1.3f, 0.8f, 2);
        await Pause(1.8f);
        Show(isMap: false);
        await ComeOut();
        task = MN505_SoundKey.HowMany;
        BeginTask(task);
        await answers.Rise();
    }

    private async Task ComeOut()
    {
        var all = Task.WhenAll(tens.Select((person, i) => person.WalkFrom(bigHouse.Doorstep, OpenSeconds + 0.4f + (i * BetweenPeople)))
            .Concat(ones.Select((person, i) => person.WalkFrom(smallHouse.Doorstep, OpenSeconds + 1.9f + (i * BetweenPeople)))));
        await Pause(0.6f);
        // It stirs behind the doors.
        foreach (var house in new[] { bigHouse, smallHouse })
            house.Node.Pulse(1.04f, 0.5f, 3);
        await Pause(OpenSeconds - 0.6f);
        SoundLoader.PlaySfxFromKey(MN505_SoundKey.open);
        bigHouse.Open();
        smallHouse.Open();
        SoundLoader.PlaySfxFromKey(MN505_SoundKey.mn505_Indian_foot);
        await Task.WhenAll(all, Say(MN505_SoundKey.TenAndMore));
    }

    private async Task Clear()
    {
        await Pause(1);
        foreach (var person in tens.Concat(ones))
            person.Play("clear");
        await Explain(sum, bigHouse.Node, smallHouse.Node, correct);
        await Pause(1);
        await Say(MN505_SoundKey.mn401_02_stageclear);
        foreach (var thing in tens.Concat(ones).Select(static person => person.Node).Append(answers.Node))
            thing.ScaleTo(0, LeaveSeconds);
        await Pause(LeaveSeconds);
        Show(isMap: true);
        await Pause(1);
        SoundLoader.PlaySfxFromKey(MN505_SoundKey.open);
        house2.Open(Number);
        await Pause(SpokenNumber.Say(Number));
        await Pause(0.5f);
        CompleteStage();
    }

    /// <summary>One fades into the other.</summary>
    private void Show(bool isMap) => VaskScreenshotFadeout.From(Node).StartFade(() => (map.IsSwitchedOn, place.IsSwitchedOn) = (isMap, !isMap), fadeDuration: 0.6f);
}
