namespace Tovana.Contents.Math.JoiningAndSplitting;

/// <summary>Three friends buy something together: the child brings the money of each to the till, and all of it makes the price.</summary>
public sealed class MergeCoinsStage : StageBase
{
    private const float CoinSeconds = 0.15f, FadeSeconds = 0.3f, EndSeconds = 0.5f;
    private const int FlyOrder = 90;

    public SkeletonRenderer[] friends = [];
    public PartBox[] banks = [];
    public MN608_Cashier cashier = null!;

    /// <summary>What is bought, and the bag into which it goes.</summary>
    public Node item = null!;
    public Container bag = null!;

    public int price;
    public ParticleSystem clearEffect = null!;

    /// <summary>The keys: what it costs, what to do, what the money makes together, and the seller's goodbye.</summary>
    public string offer = "", task = "", result = "", goodbye = "";

    private Task _paying = Task.CompletedTask;
    private int _brought;

    protected override bool CountsSlips => true;

    protected override Task Run()
    {
        cashier.cashierAnim.State.PlayOnce("greeting");
        item.Pulse(1.2f, 0.5f, 2);
        cashier.ShowPrice(price);
        TellAndAsk(cashier.Open(), () => Say(offer), task, [.. banks.Select(static bank => bank.Box.Node)]);
        return Task.CompletedTask;
    }

    protected override void OnCreate()
    {
        cashier.Reset();
        bag.Node.IsSwitchedOn = false;
        foreach (var bank in banks)
        {
            var piece = bank.Box.Node.Get<LoosePiece>()!;
            piece.OnBeginDragEvent += static (_, _) => SoundLoader.PlayFromKey(Joining_SoundKey.mo503_03_touch);
            piece.Dropped += drop => Judge(drop, bank).Forget();
        }
    }

    private async Task Judge(Drop drop, PartBox bank)
    {
        if (!drop.IsRight)
        {
            SoundLoader.PlayFromKey(Joining_SoundKey.mo523_02_back_02_01);
            cashier.cashierAnim.State.PlayOnce("bad");
            MissAndHelp();
            return;
        }
        Hit();
        _paying = Pay(bank, _paying);
        if (++_brought < banks.Length)
            return;
        CloseTurn();
        await _paying;
        await Finish();
    }

    /// <summary>The child may bring the next one meanwhile: its coins wait until these are counted.</summary>
    private async Task Pay(PartBox bank, Task before)
    {
        await before;
        bank.ShowAmount();
        foreach (var coin in bank.Pieces)
        {
            coin.Node.Get<SpriteRenderer>()!.SortingOrder = FlyOrder;
            cashier.AddCoin(coin.Node, PartBox.Worth(coin));
            await Pause(CoinSeconds);
        }
        bank.Box.Node.ExFadeActive(false, FadeSeconds);
        friends[Array.IndexOf(banks, bank)].State.PlayOnce("correct");
        // Whoever has erred meanwhile hears why.
        await SoundLoader.Quiet(Visit);
        await Pause(SpokenNumber.Say(cashier.Paid));
    }

    private async Task Finish()
    {
        await Explain(result, [.. banks.Select(static bank => bank.Tag), cashier.textRoot]);
        await cashier.Close();
        await cashier.Pack(item, bag, clearEffect);
        if (!IsLastStage)
            SoundLoader.PlayFromKey(Joining_SoundKey.mn509_01_clear_repair);
        foreach (var friend in friends)
            friend.State.Set(0, "clear", loop: true);
        await Say(goodbye);
        await Pause(EndSeconds);
        CompleteStage();
    }
}
