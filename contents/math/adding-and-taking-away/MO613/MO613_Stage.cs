namespace Tovana.Contents.Math.MO613;

/// <summary>Some goods lie in a basket at the till. The child carries the others from the cart into a second one, and sees how many they are together.</summary>
public sealed class MO613_Stage : BringSumStage
{
    private const float FarAway = 1700, ComeSeconds = 2, RestSeconds = 1.2f, JumpHeight = 150, JumpSeconds = 1, BasketSeconds = 1, GoSeconds = 1.6f, BeltSeconds = 2.2f, LeaveSeconds = 1.4f, LeaveWithCoinSeconds = 2, StillSeconds = 16;

    public Node cart = null!;

    /// <summary>The goods that jump into their basket by themselves, and those that the child carries.</summary>
    public MO613_DragUnit cartObj1 = null!, dragUnit2 = null!;

    /// <summary>The baskets on the belt for the first and the second group.</summary>
    public DropPlace container = null!, vessel = null!;

    public Belt belt = null!;
    public ParticleSystem shopping = null!;

    /// <summary>The keys of what is said while the cart comes, if anything, and when goods are dropped elsewhere.</summary>
    public string opening = "", notThere = "";

    protected override (string Right, string Wrong, string Coins, string Jump, string Bell) Sounds =>
        (MO613_SoundKey.mo613_12_successtouch, MO613_SoundKey.mo613_02_fail03, MO613_SoundKey.mo613_11_getcoin02, MO613_SoundKey.mo613_11_getcoin02, MO613_SoundKey.mo613_09_bell);

    /// <summary>They are there when they are spoken of.</summary>
    protected override float SecondsToCoins => 2.8f;

    protected override void OnCreate()
    {
        base.OnCreate();
        container.Takes = static _ => false;
        StaysHere(container.Node, PointToCart);
        // They can't be caught on their way.
        cartObj1.Enabled = false;
        vessel.Node.IsSwitchedOn = false;
        foreach (var comes in new[] { cart, character.Node })
            comes.LocalPosition -= new Vector3(FarAway, 0, 0);
        dragUnit2.OnBeginDragEvent += static (_, _) => SoundLoader.PlaySfxFromKey(MO613_SoundKey.mo613_06_dragtouch);
        dragUnit2.Dropped += Judge;
        dragUnit2.Slipped += Judge;
        dragUnit2.Settled += () => PutIn().Forget();
    }

    protected override async Task Run()
    {
        SoundLoader.PlaySfxFromKey(MO613_SoundKey.mo613_10_wagonout_02);
        var told = opening.Length > 0 ? Say(opening) : Task.CompletedTask;
        character.State.Set(0, "walk", loop: true);
        foreach (var comes in new[] { cart, character.Node })
            comes.MoveBy(new(FarAway, 0), ComeSeconds).Ease(Ease.Linear);
        await Pause(ComeSeconds);
        character.State.Set(0, "idle", loop: true);
        WaitAtTill().Forget();
        SoundLoader.PlaySfxFromKey(MO613_SoundKey.mo613_07_blinkloop_02);
        formula.Node.Pulse(1.1f, 0.8f, 2);
        await Pause(RestSeconds);
        await Task.WhenAll(told, Jump());
        SpokenNumber.Say(cartObj1.goods.Length);
        vessel.Node.PopUp(BasketSeconds).Ease(Ease.OutBounce);
        await Pause(BasketSeconds);
        GiveTask(task, dragUnit2.Node, vessel.Node);
    }

    protected override async Task Leave()
    {
        SoundLoader.PlaySfxFromKey(MO613_SoundKey.BeltRuns);
        foreach (var unit in new[] { cartObj1, dragUnit2 })
            unit.Node.SetParent(unit.Place!.Node);
        foreach (var basket in new[] { container, vessel })
            belt.Carry(basket.Node);
        belt.Run(FarAway, BeltSeconds).Forget();
        rightCoin?.ScaleTo(0, LeaveWithCoinSeconds);
        await Pause(answers is null ? LeaveSeconds : LeaveWithCoinSeconds);
        shopping.PlayOnce();
    }

    /// <summary>The friend stands still for long, and moves a little now and then.</summary>
    private async Task WaitAtTill()
    {
        while (true)
        {
            await Wait.Seconds(StillSeconds, Visit);
            if (character.State.Current()?.Is("idle") == true)
                character.State.PlayOnce("idle2");
        }
    }

    private async Task Jump()
    {
        SoundLoader.PlaySfxFromKey(MO613_SoundKey.mo401_09_holdout);
        cartObj1.Node.SetParent(Node);
        cartObj1.Node.JumpTo(container.Node.ToWorld(new Vector3(container.Spot!(0), 0)), JumpHeight, JumpSeconds);
        await Pause(JumpSeconds);
        cartObj1.Settle(container);
        SoundLoader.PlaySfxFromKey(MO613_SoundKey.mo613_08_beep_02);
        ShowPart(isFirst: true);
    }

    /// <summary>Whoever pulls at what is in its basket already hears where the others are, and sees them swell.</summary>
    private void PointToCart()
    {
        if (dragUnit2.Place is not null)
            return;
        SoundLoader.PlayFromKeyIfNonePlaying(MO613_SoundKey.Stays);
        dragUnit2.Node.Pulse(1.2f, times: 3);
    }

    private void Judge(Drop drop)
    {
        if (drop.IsRight)
        {
            CloseTurn();
            Hit();
            return;
        }
        SoundLoader.PlaySfxFromKey(MO613_SoundKey.mo613_07_blinkloop_02);
        vessel.Node.Pulse(1.12f, 0.4f, 2);
        SendBack(drop, MO613_SoundKey.mo523_02_back_02_01, notThere);
    }

    private async Task PutIn()
    {
        dragUnit2.Node.SetParent(Node);
        SoundLoader.PlaySfxFromKey(MO613_SoundKey.mo613_08_beep_02);
        vessel.Node.Pulse(1.08f);
        character.State.PlayOnce("correct");
        ShowPart(isFirst: false);
        await Pause(SpokenNumber.Say(dragUnit2.goods.Length));
        SoundLoader.PlaySfxFromKey(MO613_SoundKey.mo613_04_marimba_02);
        await Pause(0.5f);
        SendCartAway().Forget();
        // The question comes when the cart goes.
        if (answers is not null)
            await Pause(0.9f);
        await FindSum([.. cartObj1.goods, .. dragUnit2.goods]);
    }

    private async Task SendCartAway()
    {
        await Pause(1);
        SoundLoader.PlaySfxFromKey(MO613_SoundKey.mo613_10_wagonout_02);
        cart.MoveBy(new(FarAway, 0), GoSeconds).Ease(Ease.Linear);
    }
}
