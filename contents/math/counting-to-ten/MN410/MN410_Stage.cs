namespace Tovana.Contents.Math.MN410;

/// <summary>A train of five numbers has lost one of them. The child finds it on the platform, and carries it to its wagon or taps it.</summary>
public sealed class MN410_Stage : StageBase
{
    private const float Away = 2400, TravelSeconds = 1.5f, FallHeight = 120, FallSeconds = 1;
    private const int NewTrains = 2;

    private static readonly string[] s_numbers = [MN410_SoundKey.kr_m_na_11_01, MN410_SoundKey.kr_m_na_12_01, MN410_SoundKey.kr_m_na_13_01, MN410_SoundKey.kr_m_na_14_01, MN410_SoundKey.kr_m_na_15_01];

    private static readonly string[] s_results = [MN410_SoundKey.kr_m_na_294_3_1, MN410_SoundKey.NobodyMissing, MN410_SoundKey.TrainFull];

    public Node train = null!;
    public SkeletonRenderer trainPilot = null!;

    /// <summary>Looks out of the engine.</summary>
    public Passenger driver = null!;
    public MN410_Wagon[] wagons = [];

    /// <summary>The friends on the platform, and which of them is missing on the train.</summary>
    public LoosePiece[] cards = [];
    public LoosePiece right = null!;
    public MN410_Wagon gap = null!;
    public DropPlace dropPlace = null!;

    /// <summary>The keys of the question, and of what the pilot calls.</summary>
    public string question = "", call = "";

    private Vector3 _stop, _platform;
    private bool _hasErred;

    protected override bool CountsSlips => true;

    protected override float SecondsAfterMistake => 0;

    protected override Task Run()
    {
        dropPlace.Takes = piece => piece == right;
        foreach (var card in cards)
        {
            card.OnBeginDragEvent += static (_, _) => SoundLoader.PlaySfxFromKey(MN410_SoundKey.mo523_03_dragtouch);
            card.Dropped += drop =>
            {
                if (drop.Place == dropPlace)
                    Judge(card);
                else
                    FindTaken(card, drop.Place);
            };
            card.Moves("hang");
            card.Tapped += _ =>
            {
                if (card == right)
                    card.Settle(dropPlace);
                Judge(card);
            };
        }
        foreach (var wagon in wagons.Where(wagon => wagon != gap))
            WhenTapped(wagon.Node, () =>
            {
                SoundLoader.PlayFromKey(s_numbers[wagon.number - 1]);
                wagon.Smile();
            });
        WhenTouched(trainPilot.Node, _ =>
        {
            // As long as the numbers are counted nobody calls into that.
            if (Interact is { CanInteract: true })
                SoundLoader.PlayFromKey(call);
            else
                SoundLoader.PlayFromKeyIfNonePlaying(call);
            trainPilot.Node.Pulse(1.06f);
            driver.State.PlayOnce("touch");
        });
        return Begin();
    }

    protected override void OnCreate()
    {
        _stop = train.LocalPosition;
        if (IsFirstStage)
        {
            _platform = right.Node.Position;
            right.Node.SetParent(gap.Node);
            right.Node.LocalPosition = new(0, 90, 0);
        }
        train.LocalPosition += new Vector3(Away, 0, 0);
    }

    private async Task Begin()
    {
        // Whoever doesn't know it yet has time to look who is on the train.
        var look = Pause(Index < NewTrains ? 4 : 2);
        SoundLoader.PlaySfxFromKey(MN410_SoundKey.mn404_06_trainstop);
        trainPilot.State.Set(0, "move", loop: true);
        train.MoveLocalTo(_stop, TravelSeconds).Ease(Ease.OutQuad);
        await Pause(TravelSeconds);
        trainPilot.State.Set(0, "idle", loop: true);
        if (IsFirstStage)
            await FallOut();
        await look;
        gap.sign.Node.Pulse(1.4f, 0.8f, 2);
        GiveTask(question);
    }

    /// <summary>Whoever is missing arrives with the others, and tumbles onto the platform.</summary>
    private async Task FallOut()
    {
        await Pause(0.4f);
        right.Node.SetParent(Node);
        SoundLoader.PlaySfxFromKey(MN410_SoundKey.mo523_02_back_02_01);
        await right.Node.JumpTo(_platform, FallHeight, FallSeconds).Finished(Visit);
        right.KeepHome();
    }

    private void Judge(LoosePiece card)
    {
        if (card == right)
        {
            Interact!.CanInteract = false;
            Hit();
            Complete(card).Forget();
            return;
        }
        Refuse(card);
        // Whoever tries the next one doesn't find it by its size.
        if (_hasErred)
            MissAndReply(MN410_SoundKey.OnTrain).Forget();
        else
            MissAndHelp();
        _hasErred = true;
    }

    /// <summary>Many think that two belongs to two: everybody who isn't missing has its like on the train. Whoever is missing only needs the other car.</summary>
    private void FindTaken(LoosePiece card, DropPlace? taken)
    {
        if (card != right)
        {
            Refuse(card);
            MissAndReply(MN410_SoundKey.OnTrain).Forget();
            return;
        }
        SoundLoader.PlaySfxFromKey(MN410_SoundKey.mo523_02_back_02_01);
        // Beside the train it only goes back.
        if (taken is null)
            return;
        CloseTurn();
        Reply(() => Say(MN410_SoundKey.CarTaken)).Forget();
    }

    private void Refuse(LoosePiece card)
    {
        SoundLoader.PlaySfxFromKey(MN410_SoundKey.mo523_02_back_02_01);
        card.Node.SayNo();
        driver.State.PlayOnce("wrong");
    }

    private async Task Complete(LoosePiece card)
    {
        SoundLoader.PlaySfxFromKey(MN410_SoundKey.mo523_01_smalldrop);
        // It gives way under whoever gets in.
        train.ShakePlace(new(8, 4));
        await Pause(0.25f);
        card.Node.Parent = gap.Node;
        // The wagon shows the number again.
        foreach (var badge in card.Node.Children.Skip(1))
            badge.IsSwitchedOn = false;
        (gap.friend, gap.sign.Text) = (card.Node.Find<SkeletonRenderer>(), $"{gap.number}");
        gap.Smile();
        await Task.WhenAll(Say(s_numbers[gap.number - 1]), Pause(0.75f));
        driver.State.PlayOnce("correct");
        // All are glad to be complete, then one after the other is counted.
        foreach (var wagon in wagons)
            wagon.Smile();
        await Explain(s_results[Index % s_results.Length], [.. wagons.Select(static wagon => wagon.Node)]);
        foreach (var wagon in wagons)
            wagon.friend!.State.Set(0, "clear", loop: true);
        await RingOut(MN410_SoundKey.mn401_02_stageclear, 1.75f);
        var way = Leave();
        // The last one leaves while it is wished a good trip.
        if (!IsLastStage)
            await way;
        CompleteStage();
    }

    private async Task Leave()
    {
        SoundLoader.PlaySfxFromKey(MN410_SoundKey.mn404_07_trainstart);
        await Pause(1);
        trainPilot.State.Set(0, "move", loop: true);
        train.MoveBy(new(-Away, 0), TravelSeconds).Ease(Ease.InQuad);
        // Those who don't travel go, too.
        foreach (var other in cards.Where(other => other != right))
            other.Node.ExFadeTo(0, 0.5f);
        await Pause(2);
    }
}
