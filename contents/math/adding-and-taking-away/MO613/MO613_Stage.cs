namespace Tovana.Contents.Math.MO613;

/// <summary>Some goods lie in a basket at the till. The child carries the others from the cart into a second one, and sees how many they are together.</summary>
public sealed class MO613_Stage : BringSumStage
{
    private const float FarAway = 1700, ComeSeconds = 2, ShowSeconds = 0.4f, JumpHeight = 150, JumpSeconds = 0.8f, GoSeconds = 1.4f, BeltSeconds = 2.2f, LeaveSeconds = 1;

    public Node cart = null!;

    /// <summary>The goods that jump into their basket by themselves, and those that the child carries.</summary>
    public MO613_DragUnit cartObj1 = null!, dragUnit2 = null!;

    /// <summary>The baskets on the belt for the first and the second group.</summary>
    public DropPlace container = null!, vessel = null!;

    public Belt belt = null!;
    public ParticleSystem shopping = null!;

    /// <summary>The keys of what is said while the cart comes, and when goods are dropped elsewhere.</summary>
    public string opening = "", notThere = "";

    protected override (string Right, string Wrong, string Bell) Sounds => (MO613_SoundKey.mo613_12_successtouch, MO613_SoundKey.mo613_02_fail03, MO613_SoundKey.mo613_09_bell);

    protected override float SecondsOfWrong => 1;

    protected override void OnCreate()
    {
        base.OnCreate();
        container.Takes = static _ => false;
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
        character.State.Set(0, "walk", loop: true);
        foreach (var comes in new[] { cart, character.Node })
            comes.MoveBy(new(FarAway, 0), ComeSeconds).Ease(Ease.OutSine);
        await Pause(ComeSeconds);
        character.State.Set(0, "idle", loop: true);
        new[] { character }.Rest(["idle", "idle2"], Visit).Forget();
        SoundLoader.PlaySfxFromKey(MO613_SoundKey.mo613_07_blinkloop_02);
        formula.Node.Pulse(1.1f, 0.8f, 2);
        PopUp(vessel.Node);
        await Pause(ShowSeconds);
        Jump().Forget();
        TellAndAsk(TellOfFirst, task, dragUnit2.Node, vessel.Node);
    }

    private async Task TellOfFirst()
    {
        if (opening.Length > 0)
        {
            // Its number is in the line.
            await Say(opening);
            return;
        }
        await Pause(JumpSeconds);
        // Whoever has already let go of the others beside the basket hears where it is, and whoever still carries them needn't hear this number.
        await Wait.While(() => SoundManager.Instance.IsPlayingNar || Interact is { IsInteracting: true }, Visit);
        // Whoever has brought them meanwhile hears their own number.
        await Pause(0);
        await Pause(SpokenNumber.Say(cartObj1.goods.Length));
    }

    protected override async Task Leave()
    {
        SoundLoader.PlaySfxFromKey(MO613_SoundKey.BeltRuns);
        foreach (var unit in new[] { cartObj1, dragUnit2 })
            unit.Node.SetParent(unit.Place!.Node);
        foreach (var basket in new[] { container, vessel })
            belt.Carry(basket.Node);
        belt.Run(FarAway, BeltSeconds).Forget();
        shopping.PlayOnce();
        rightCoin?.ScaleTo(0, LeaveSeconds);
        await Pause(LeaveSeconds);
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
        await Pause(SpokenNumber.Say(dragUnit2.goods.Length) + 0.2f);
        SoundLoader.PlaySfxFromKey(MO613_SoundKey.mo613_04_marimba_02);
        SoundLoader.PlaySfxFromKey(MO613_SoundKey.mo613_10_wagonout_02);
        cart.MoveBy(new(FarAway, 0), GoSeconds).Ease(Ease.InSine);
        await Pause(GoSeconds);
        if (answers is not null)
            SoundLoader.PlaySfxFromKey(MO613_SoundKey.mo613_11_getcoin02);
        await FindSum([.. cartObj1.goods, .. dragUnit2.goods]);
    }
}
