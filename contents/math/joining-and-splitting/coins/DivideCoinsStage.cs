namespace Tovana.Contents.Math.JoiningAndSplitting;

/// <summary>A drawer with tens and ones: the child puts them into three wallets as it likes, and hears how the whole is split then.</summary>
public sealed class DivideCoinsStage : StageBase
{
    private const float SlideSeconds = 0.8f, HiddenAbove = 420, ShowSeconds = 0.9f, HandRests = 0.3f, EndSeconds = 1.2f;

    public SkeletonRenderer[] friends = [];
    public CoinBank[] banks = [];

    /// <summary>What brings the coins, with the tens before the ones.</summary>
    public Node drawer = null!;
    public MN608_Coin[] coins = [];

    /// <summary>How much there is.</summary>
    public Numeral total = null!;

    /// <summary>The keys: whose money it is, what to do, and how much there was.</summary>
    public string story = "", task = "", whole = "";

    private Vector3 _drawerPlace;

    public override void StartStage(Action<StageBase>? completeCallback)
    {
        base.StartStage(completeCallback);
        Run().Forget();
    }

    protected override void OnCreate()
    {
        _drawerPlace = drawer.LocalPosition;
        drawer.LocalPosition += new Vector3(0, HiddenAbove, 0);
        total.Node.IsSwitchedOn = false;
        foreach (var coin in coins)
        {
            coin.OnBeginDragEvent += static (_, _) => SoundLoader.PlayFromKey(Coins_SoundKey.mo503_03_touch);
            coin.Dropped += Judge;
        }
    }

    private async Task Run()
    {
        SoundLoader.PlayFromKey(Coins_SoundKey.e0562_drawer_1);
        await drawer.MoveLocalTo(_drawerPlace, SlideSeconds).Ease(Ease.OutBack).Finished(Visit).OrThrow();
        await Explain(story, [.. coins.Select(static coin => coin.Node)]);
        await Say(task);
        // Everybody gets a coin at once: two friends a ten, the third one a one.
        foreach (var (bank, coin) in banks.Zip([coins[0], coins[1], coins.First(static coin => coin.value == 1)]))
            await Demonstrate(coin, bank);
        OpenTurn();
    }

    private async Task Demonstrate(MN608_Coin coin, CoinBank bank)
    {
        var place = bank.Node.Get<DropPlace>()!;
        var to = bank.Node.ToWorld(new Vector3(bank.Spot(0), 0));
        HandGuideUtils.Drag(shareData?.HandGuide, coin.Node.Position, to, ShowSeconds);
        await Pause(HandRests);
        SoundLoader.PlayFromKey(Coins_SoundKey.MM413_pluck_4);
        await coin.Node.MoveTo(to, ShowSeconds).Finished(Visit).OrThrow();
        bank.Take(coin);
        coin.Settle(place);
        await Pause(HandRests);
    }

    private void Judge(Drop drop)
    {
        if (!drop.IsRight)
        {
            SoundLoader.PlayFromKey(Coins_SoundKey.mo523_02_back_02_01);
            MissAndHelp();
            return;
        }
        Hit();
        SoundLoader.PlayFromKey(Coins_SoundKey.mn614_coin);
        var bank = drop.Place!.Node.Get<CoinBank>()!;
        bank.Take((MN608_Coin)drop.Piece);
        friends[Array.IndexOf(banks, bank)].State.PlayOnce("correct");
        if (Array.TrueForAll(coins, static coin => coin.Place is not null))
            Finish().Forget();
    }

    private async Task Finish()
    {
        Interact!.CanInteract = false;
        NoReactionGuide?.StopDelayGuide();
        await Pause(EndSeconds / 2);
        SoundLoader.PlayFromKey(Coins_SoundKey.e0562_drawer_1);
        drawer.MoveLocalTo(_drawerPlace + new Vector3(0, HiddenAbove, 0), SlideSeconds).Ease(Ease.InQuad);
        await Task.WhenAll(banks.Select(static bank => bank.box.Close()));
        total.Node.IsSwitchedOn = true;
        total.Node.Pulse(1.3f);
        foreach (var bank in banks)
            bank.ShowAmount();
        await Say(whole);
        foreach (var (i, bank) in banks.Index())
        {
            if (i > 0)
                await Say(Coins_SoundKey.And);
            bank.Tag.Pulse(1.35f, 0.6f);
            friends[i].State.PlayOnce("correct");
            await Pause(SpokenNumber.Say(bank.Amount));
        }
        SoundLoader.PlayFromKey(Coins_SoundKey.mn509_01_clear_repair);
        foreach (var friend in friends)
            friend.State.Set(0, "clear", loop: true);
        await Pause(EndSeconds);
        CompleteStage();
    }
}
