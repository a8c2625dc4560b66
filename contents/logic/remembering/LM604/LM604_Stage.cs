namespace Tovana.Contents.Logic.LM604;

/// <summary>Friends get on a bus one after the other, and hide. The child finds them in the same order.</summary>
public sealed class LM604_Stage : RecallStage
{
    private const float Far = 2000, StopAt = 260, ArrivalSeconds = 1.8f, LeavingSeconds = 2, LookSeconds = 1, DuckSeconds = 0.4f, MarkHeight = 120, BusMiddle = 260, Following = 0.5f, LightSeconds = 0.2f, WaveSeconds = 1, SorrySeconds = 1.4f;

    /// <summary>The middle of a window, seen from the feet of whoever sits in it.</summary>
    private static readonly Vector2 s_window = new(0, 172);

    /// <summary>It has a seat for each passenger; the first one sits at the front.</summary>
    public Ride busObj = null!;

    /// <summary>Who gets on, in this order.</summary>
    public LM604_Cha[] currentActiveChaList = [];

    /// <summary>Asks in a window who sits there.</summary>
    public QuestionMark mark = null!;

    /// <summary>What is said as the bus comes, and as it goes.</summary>
    public string look = "", told = "";

    /// <summary>Shines in the window of whoever has sat down last.</summary>
    private Node _light = null!;

    public LM604_Stage() => (question, next, askAgain, startAgain) = (LM604_SoundKey.narr_1, LM604_SoundKey.narr_next, LM604_SoundKey.narr_first, LM604_SoundKey.narr_start);

    protected override float SecondsAfterRight => 0.5f;

    protected override RecallSounds Sounds { get; } = new(LM604_SoundKey.choisIconOn, LM604_SoundKey.fail, LM604_SoundKey.success);

    protected override void Init()
    {
        base.Init();
        busObj.Node.LocalPosition = busObj.Node.LocalPosition with { X = -Far };
        _light = busObj.Seats[0].Picture(s_light, s_window, order: 110).Node;
        _light.IsSwitchedOn = false;
    }

    protected override async Task Show(bool isAgain)
    {
        if (isAgain)
        {
            await Task.WhenAll([Say(LM604_SoundKey.narr_again), .. currentActiveChaList.Select(static friend => friend.GetOff())]);
        }
        else
        {
            await LineUp();
            await Say(look);
            await Task.WhenAll(Arrive(), Greet());
        }
        foreach (var (i, friend) in currentActiveChaList.Index())
        {
            await friend.Board(busObj, SeatOf(i));
            SoundPlay(LM604_SoundKey.cha_ready);
            _light.SetParent(busObj.Seats[SeatOf(i)], keepWorldPlace: false);
            _light.ExFadeActive(true, LightSeconds);
        }
        // The more there are, the longer one can look who sits where.
        await Pause(LookSeconds * currentActiveChaList.Length);
        DuckAll();
        _light.ExFadeActive(false, LightSeconds);
        await Pause(DuckSeconds);
    }

    protected override Task Offer()
    {
        AskForSeat();
        return base.Offer();
    }

    protected override Task Withdraw()
    {
        mark.Node.IsSwitchedOn = false;
        return base.Withdraw();
    }

    protected override Task Right(BaseClickItem choice)
    {
        currentActiveChaList[answerCnt - 1].Rise();
        AskForSeat();
        return Say(next);
    }

    /// <summary>Whoever was named shows itself if it is there, and the order begins again.</summary>
    protected override async Task Wrong(BaseClickItem choice)
    {
        mark.Shake();
        var place = answerIndexList.IndexOf(choice.index);
        if (place >= 0)
            currentActiveChaList[place].Rise();
        Array.ForEach(currentActiveChaList, static friend => friend.Regret());
        (place >= 0 && place < answerCnt ? Say(LM604_SoundKey.narr_there) : base.Wrong(choice)).Forget();
        await Pause(SorrySeconds);
        DuckAll();
        StartOver();
        AskForSeat();
    }

    protected override async Task Clear(BaseClickItem choice)
    {
        currentActiveChaList[^1].Rise();
        mark.Go().Forget();
        await Withdraw();
        SoundPlay(LM604_SoundKey.stageClear);
        Node.Effect(Particles.Clear, order: 50).PlayOnce(busObj.Node.Position + new Vector3(0, BusMiddle, 0));
        foreach (var friend in currentActiveChaList)
            friend.Cheer();
        await Say(told);
        // The last bus is still seen when everything is over.
        if (IsLastStage)
            return;
        SoundPlay(LM604_SoundKey.bus_out);
        await busObj.Drive(Far, LeavingSeconds, Ease.InQuad);
    }

    /// <summary>They come one after the other.</summary>
    private Task LineUp() => Task.WhenAll(currentActiveChaList.Select(async (friend, i) =>
    {
        await Pause(i * Following);
        await friend.LineUp();
    }));

    /// <summary>Each of them is glad that the bus comes.</summary>
    private async Task Greet()
    {
        foreach (var friend in currentActiveChaList)
        {
            await Pause(Following);
            SoundPlay(LM604_SoundKey.bus_in_cha);
            friend.Wave();
        }
        await Pause(WaveSeconds);
    }

    private async Task Arrive()
    {
        SoundPlay(LM604_SoundKey.bus_in);
        await busObj.Drive(StopAt, ArrivalSeconds, Ease.OutQuad);
        SoundPlay(LM604_SoundKey.bus_stop);
    }

    private void DuckAll() => Array.ForEach(currentActiveChaList, static friend => friend.Duck());

    private int SeatOf(int passenger) => currentActiveChaList.Length - 1 - passenger;

    private void AskForSeat()
    {
        mark.Node.Position = busObj.Seats[SeatOf(answerCnt)].Position + new Vector3(0, MarkHeight, 0);
        mark.Ask();
    }

    private static readonly Picture s_light = Picture.Draw("lit window", 160, 212, static p =>
    {
        var window = Craft.Box(0, 0, 133, 185, 27);
        p.Fill(window, Color.Rgb(0xFFE98A).WithAlpha(0.25f));
        p.Stroke(window, Color.Rgb(0xFFF3B0), 12);
    });
}
