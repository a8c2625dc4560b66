namespace Tovana.Contents.Math.MO514.Scripts;

/// <summary>Two castles: the child sees how many of the eight fish are in one of them, and finds out how many are in the other.</summary>
public sealed class MO514_Stage : KrunetChoiceStage<BaseClickItem>, IShowsOnCard
{
    private static readonly Vector2 s_chosenPlace = new(0, -435);

    /// <summary>What is said of the first castle, of the second, and of both.</summary>
    private static readonly (string First, string Second, string Both)[] s_narrations =
    [
        (MO514_SoundKey.narr_3, MO514_SoundKey.narr_5, MO514_SoundKey.narr_6),
        (MO514_SoundKey.narr_7, MO514_SoundKey.narr_8, MO514_SoundKey.narr_9),
        (MO514_SoundKey.narr_10, MO514_SoundKey.narr_11, MO514_SoundKey.narr_12),
        (MO514_SoundKey.narr_3, MO514_SoundKey.narr_5, MO514_SoundKey.narr_13),
        (MO514_SoundKey.narr_14, MO514_SoundKey.narr_15, MO514_SoundKey.narr_16),
        (MO514_SoundKey.narr_7, MO514_SoundKey.narr_8, MO514_SoundKey.narr_17),
    ];

    /// <summary>What asks the child to open the first castle, and what asks for the number of fish in the second one: other words each time.</summary>
    private static readonly (string Open, string HowMany)[] s_tasks =
    [
        (MO514_SoundKey.narr_2, MO514_SoundKey.narr_4),
        (MO514_SoundKey.Moved, MO514_SoundKey.NextDoor),
        (MO514_SoundKey.Knock, MO514_SoundKey.Hiding),
    ];

    /// <summary>The first one is open to the child, the second keeps its secret until the answer is found.</summary>
    public List<Castle> castleList = [];

    public EightFish eightFish = null!;

    /// <summary>Shows the number of all fish.</summary>
    public Node boardObj = null!;

    private bool _isAsked;

    private Castle First => castleList[0];

    private Castle Second => castleList[1];

    private (string First, string Second, string Both) Narrations => s_narrations[Index - 1];

    private (string Open, string HowMany) Tasks => s_tasks[(Index - 1) % s_tasks.Length];

    Node IShowsOnCard.OnCard => First.Node;

    /// <summary>Closed castles tell nothing.</summary>
    bool IShowsOnCard.IsWorthShowing => _isAsked;

    protected override void Init()
    {
        base.Init();
        boardObj.IsSwitchedOn = Second.numImage.IsSwitchedOn = false;
    }

    protected override void EventSet()
    {
        base.EventSet();
        First.ClickPredicate += (_, _) => Interact!.CanInteract;
        First.OnClick += (_, _) => CastleClickOn().Forget();
        // Whoever wants to look inside hears what opens it.
        Second.Listen(() => _isAsked && Interact is { CanInteract: true }, _ =>
        {
            Second.Node.SayNo();
            SoundLoader.PlayFromKeyIfNonePlaying(MO514_SoundKey.Shut);
        });
    }

    protected override Task Run()
    {
        First.ScaleEvent(true);
        GiveTask(Tasks.Open);
        return Task.CompletedTask;
    }

    protected override IEnumerable<Move> NextMoves() => _isAsked ? base.NextMoves() : [new Move.Tap(First.growImage.Node)];

    protected override Task NoActionNarrPlay(CancellationToken token) => Say(_isAsked ? Tasks.HowMany : Tasks.Open);

    protected override async Task FailOnCoroution()
    {
        await base.FailOnCoroution();
        SoundPlay(MO514_SoundKey.fail);
        // Whoever has counted the fish that it sees hears which ones are asked for.
        if (currentClickItem!.index == First.fishList.Count)
            SoundLoader.PlayFromKeyIfNonePlaying(MO514_SoundKey.Seen);
        await Pause(0.5f);
        if (FailGuidOnCheck())
            await ShowAnswer();
        GiveTurn();
    }

    protected override async Task SuccessOnCoroution()
    {
        SoundPlay(MO514_SoundKey.success);
        HideOthers();
        await Pause(0.3f);
        currentClickItem!.Node.MoveLocalTo(s_chosenPlace, 0.2f);
        await Pause(1);
        await ShowSecond();
        await ShowBoth();
        StageClear();
    }

    /// <summary>The gate of the first castle opens, and the question is asked. Who touches it again hears all again.</summary>
    private async Task CastleClickOn()
    {
        CloseTurn();
        First.ScaleEvent(false);
        First.ActiveFish();
        SoundPlay(MO514_SoundKey.fishActive);
        await Pause(0.5f);
        eightFish.Show(0, First.fishList.Count);
        await Say(Narrations.First);
        SoundPlay(MO514_SoundKey.choiseOn);
        QuizItemObjAllActive(true, 0.5f);
        _isAsked = true;
        GiveTask(Tasks.HowMany);
    }

    private async Task ShowSecond()
    {
        SoundPlay(MO514_SoundKey.fishActive);
        Second.ActiveFish();
        await Pause(0.5f);
        eightFish.Show(First.fishList.Count, Second.fishList.Count);
        Second.NumImageAppear();
        currentClickItem!.ObjActiveOn(false);
        await Say(Narrations.Second);
    }

    private async Task ShowBoth()
    {
        boardObj.IsSwitchedOn = true;
        Appear(boardObj);
        SoundPlay(Narrations.Both);
        await Pause(1);
        // The last three times the second castle is named first.
        var (one, other) = Index > s_narrations.Length / 2 ? (Second, First) : (First, Second);
        one.FlagImageAppear();
        await Pause(1);
        other.FlagImageAppear();
        await Pause(1.5f);
        SoundPlay(MO514_SoundKey.stageClear);
        castleList.ForEach(static castle => castle.ClearFishEvent());
        await Pause(3);
    }
}
