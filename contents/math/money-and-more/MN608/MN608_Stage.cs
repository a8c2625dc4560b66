namespace Tovana.Contents.Math.MN608;

/// <summary>Something is bought: it has a price, the child pays it with tens and ones, and it goes into a box.</summary>
public class MN608_Stage : GameRound<MN608_Manager>
{
    /// <summary>Seconds in which a quick child has taken the next coin.</summary>
    private const float Thinking = 0.5f;

    private const float BringSeconds = 1, HopHeight = 170, FirstSize = 0.7f;

    /// <summary>From its place on the counter to where it waits beside the seller.</summary>
    private static readonly Vector3 s_beside = new(-150, -32, 0);

    /// <summary>Lights around the thing while it waits to be shown.</summary>
    private static readonly ParticleSettings s_waiting = Particles.SmallTwinkle with { Loops = true, Rate = 12 };

    private static readonly string[] s_paid = [MN608_SoundKey.kr_m_py_32_03, MN608_SoundKey.ExactlyRight, MN608_SoundKey.AllThere];
    private static readonly string[] s_goodbyes = [MN608_SoundKey.kr_m_py_20_01, MN608_SoundKey.kr_m_py_21, MN608_SoundKey.kr_m_py_22, MN608_SoundKey.kr_m_py_23_01];

    public int price;

    /// <summary>What is bought, and the box into which it goes.</summary>
    public Node item = null!;
    public Container box = null!;

    public ParticleSystem clearEffect = null!;

    /// <summary>The keys of its sound, of what the seller asks for it, and of what the coins make together.</summary>
    public string touched = "", task = "", result = "";

    /// <summary>The key of what is said before the first thing.</summary>
    public string opening = "";

    private ParticleSystem? _waiting;

    /// <summary>There is only one place for coins.</summary>
    protected override bool CountsSlips => true;

    protected override bool KeepsMistakes => false;

    /// <summary>So long one looks at the thing before it is told what it costs.</summary>
    protected virtual float ShowSeconds => 1;

    private MN608_Cashier Cashier => manager.cashier;

    protected override void SetUp()
    {
        Cashier.Reset();
        manager.wallet.Reset();
        box.Node.IsSwitchedOn = item.IsSwitchedOn = false;
    }

    protected override async Task Play()
    {
        await Task.WhenAll(IsFirstStage ? Say(opening) : Pause(1), Bring());
        await Present();
        Hand();
        Cashier.ShowPrice(price);
        BeginTask(task);
        await GetReady();
        await Pay();
        var hidden = manager.wallet.Hide();
        await Pause(1);
        await Task.WhenAll(hidden, Explain(result, Cashier.Coins));
        Cashier.textRoot.Pulse(1.2f, 0.7f);
        await Pause(1);
        // One after the other: else the till seems to be packed.
        await Cashier.Close();
        await Pack();
    }

    /// <summary>Whoever wants the thing opens the purse, while it shows itself.</summary>
    protected virtual Task OpenPurse() => manager.wallet.Show();

    /// <summary>The till opens while the price is said.</summary>
    protected virtual Task GetReady() => Cashier.Open();

    /// <summary>It comes up beside the seller, still small, and sparkles.</summary>
    protected virtual Task Bring()
    {
        SoundLoader.PlaySfxFromKey(MN608_Cashier_SoundKey.mn607_08_pop);
        item.LocalPosition += s_beside;
        item.LocalScale = new(FirstSize);
        LetWait();
        return item.PopUp().Finished(Visit);
    }

    /// <summary>It sparkles until it is shown.</summary>
    protected void LetWait()
    {
        _waiting = Node.Effect(s_waiting, order: 35);
        _waiting.PlayOnce(item.Position);
    }

    /// <summary>It gets its place below the price, and every other thing turns a somersault on its way.</summary>
    protected virtual void Hand()
    {
        if (Index % 2 == 1)
            item.SpinBy(-360, BringSeconds);
        item.ScaleTo(1, BringSeconds);
        item.JumpTo(item.Position - s_beside, HopHeight, BringSeconds);
    }

    /// <summary>The thing shows itself, and the seller is glad.</summary>
    private async Task Present()
    {
        _waiting?.Stop();
        Cashier.cashierAnim.State.PlayOnce("good");
        SoundLoader.PlaySfxFromKey(touched);
        item.Pulse(1.2f, 0.5f, 2);
        await Task.WhenAll(OpenPurse(), Pause(ShowSeconds));
    }

    private async Task Pay()
    {
        manager.wallet.Dropped = Judge;
        WhenTapped(item, AskForMoney);
        await OfferCoins();
        OpenTurn(task);
        // The first time the hand shows at once how to pay.
        if (IsFirstStage)
            ShowNextMove(Visit).Forget();
        await Wait.Until(() => Cashier.Paid == price, Visit);
        await Pause(SpokenNumber.Say(price));
        SoundLoader.PlaySfxFromKey(MN608_SoundKey.mn407_07_stageclear);
        await Say(s_paid[Index % s_paid.Length]);
    }

    /// <summary>Whoever takes the thing at once learns what comes first.</summary>
    private void AskForMoney()
    {
        SoundLoader.PlaySfxFromKey(touched);
        item.Pulse();
        SoundLoader.PlayFromKeyIfNonePlaying(MN608_SoundKey.PayFirst);
    }

    private Task OfferCoins() => manager.wallet.Offer((price / 10) - Cashier.Tens, (price % 10) - Cashier.Ones);

    private void Judge(Drop drop)
    {
        if (!drop.IsRight)
        {
            SoundLoader.PlaySfxFromKey(MN608_SoundKey.mo523_02_back_02_01);
            Cashier.cashierAnim.State.PlayOnce("bad");
            Say(MN608_SoundKey.kr_m_py_31_01).Forget();
            MissAndHelp();
            return;
        }
        Hit();
        var coin = (MN608_Coin)drop.Piece;
        Cashier.AddCoin(coin.Node, coin.value);
        if (Cashier.Paid == price)
        {
            Interact!.CanInteract = false;
            return;
        }
        OfferCoins().Forget();
        Count(coin.value).Forget();
    }

    /// <summary>Says how much there is, and which coins are missing when a kind is complete. Else the seller is glad.</summary>
    private async Task Count(int value)
    {
        var tries = StageResult!.tryCount.Value;
        await Pause(SpokenNumber.Say(Cashier.Paid) + Thinking);
        if (tries != StageResult.tryCount.Value || Interact!.IsInteracting || SoundManager.Instance.IsPlayingNar)
            return;
        if (value == 10 && Cashier.Tens == price / 10)
            await Say(MN608_SoundKey.kr_m_py_29_01);
        else if (value == 1 && Cashier.Ones == price % 10)
            await Say(MN608_SoundKey.kr_m_py_30_01);
        else
            Cashier.cashierAnim.State.PlayOnce("correct");
    }

    /// <summary>It goes into its box, and the seller says goodbye.</summary>
    private async Task Pack()
    {
        await Cashier.Pack(item, box, clearEffect);
        await Say(Game.Random.Pick(s_goodbyes));
        await Pause(0.5f);
    }
}
