namespace Tovana.Contents.Exp.E0562;

/// <summary>The laptop lies open. The child fits in what was missing, part by part, and switches it on.</summary>
public sealed class E0562_Interactive2_Notebook : CustomShareDataStage<FennikExpShareData>
{
    private const float FanSeconds = 3, FanTurns = 3, SecondsToSee = 1, BoardSwelling = 1.03f, SwellSeconds = 0.8f, GlideSeconds = 1, SecondsToClose = 9, BreathSeconds = 0.5f;
    private const float SlideWay = 800, Shaking = 20, ShakeSeconds = 0.5f, HomeSeconds = 0.1f;
    private const int Swellings = 3, Shakes = 100, TapsBetweenWords = 3;

    public Laptop laptop = null!;

    /// <summary>So far it glides from the middle to make room for the parts.</summary>
    public float aside;

    /// <summary>In the order in which they are asked for.</summary>
    public IReadOnlyList<E0562_Interactive2_Slot> slots = [];

    /// <summary>It cools the computer, and turns at a touch.</summary>
    public Node fan = null!;
    public WordBubble mainboard = null!, hardware = null!;

    /// <summary>The button that lights up on the dark screen, and what is there afterwards.</summary>
    public Node power = null!, desktop = null!;
    public FilmButtons buttons = null!;
    public ParticleSystem clear = null!;

    private E0562_Interactive2_Slot? _asked;
    private ClickableObject _fanTouch = null!;

    public E0562_Interactive2_Notebook() => noReactionGuideInterval = Hesitation.Short;

    /// <summary>Nobody has to know these parts yet.</summary>
    protected override bool KeepsMistakes => false;

    /// <summary>The words tell which part comes next, and the light where it belongs: so the hand may show it to whoever waits.</summary>
    protected override IEnumerable<Node> Choices => [];

    /// <summary>The parts come when one has seen where they live.</summary>
    protected override void OnCreate()
    {
        base.OnCreate();
        foreach (var slot in slots)
            slot.part.Node.IsSwitchedOn = false;
    }

    protected override async Task Run()
    {
        SoundLoader.PlayBgm(E0562_SoundKey.BGM003);
        foreach (var slot in slots)
        {
            slot.place.Takes = piece => slot == _asked && piece == slot.part;
            slot.part.Dropped += drop => Judge(slot, drop).Forget();
            slot.part.OnBeginDragEvent += (_, _) => Take(slot);
            slot.part.StaysWhenWrong = true;
        }
        await Pause(BreathSeconds);
        var opened = laptop.Open(Visit);
        await Pause(SecondsToSee);
        var told = Say(E0562_SoundKey.kr_E0562_po_10);
        await opened;
        _fanTouch = WhenTouched(fan, _ => SpinFan().Forget());
        laptop.Inside.Pulse(BoardSwelling, SwellSeconds, Swellings);
        await mainboard.During(told);
        SoundLoader.PlaySfxFromKey(E0562_SoundKey.c0162_02_maptile_02);
        foreach (var part in slots.Select(static slot => slot.part.Node))
        {
            part.IsSwitchedOn = true;
            part.MoveLocalXTo(part.LocalPosition.X, GlideSeconds).From(part.LocalPosition.X - SlideWay);
        }
        await laptop.Node.MoveLocalXTo(aside, GlideSeconds).Finished(Visit);
        foreach (var slot in slots)
            await Fit(slot);
        await SwitchOn();
        CompleteStage();
    }

    private async Task Fit(E0562_Interactive2_Slot slot)
    {
        _asked = slot;
        slot.Shine(true);
        GiveTask(slot.request);
        // The words have told which one.
        ShowHow(alsoWhich: true);
        await Wait.While(() => slot.place.IsFree, Visit);
        slot.Shine(false);
        var seconds = SoundLoader.PlaySfxFromKey(E0562_SoundKey.d0262_04_smalldown);
        Node.Effect(Particles.Stars, order: ComputerPieces.EffectOrder).PlayOnce(slot.Node.Position);
        slot.figure.State.PlayOnce("smile");
        // One sees them turn until the keyboard covers them.
        ComputerParts.SpinFans(slot.figure, SecondsToClose);
        await Pause(seconds);
        await Say(slot.praise);
        await Pause(SecondsToSee);
    }

    /// <summary>Whose turn it isn't is surprised to be taken.</summary>
    private void Take(E0562_Interactive2_Slot slot)
    {
        SoundLoader.PlaySfxFromKey(E0562_SoundKey.c0262_01_waterpop);
        if (slot != _asked)
            slot.figure.State.PlayOnce("surprise");
    }

    private async Task Judge(E0562_Interactive2_Slot slot, Drop drop)
    {
        if (drop is { IsRight: false, Place.IsFree: false })
        {
            // There is something already: it only comes back.
            SoundLoader.PlaySfxFromKey(Laptop_SoundKey.c0162_07_down_02);
            await slot.part.GoHome(HomeSeconds);
            return;
        }
        CloseTurn();
        if (drop.IsRight)
        {
            Hit();
            return;
        }
        SoundLoader.PlaySfxFromKey(E0562_SoundKey.c0263_11_blockfail);
        slot.figure.State.PlayOnce("wrong");
        SendBack(slot.part).Forget();
        await MissAndReply(slot == _asked ? E0562_SoundKey.kr_E0562_po_18 : slot.name);
    }

    private async Task SendBack(LoosePiece part)
    {
        await part.Node.ShakePlace(new(Shaking), ShakeSeconds, Shakes).Finished(Visit);
        SoundLoader.PlaySfxFromKey(Laptop_SoundKey.c0162_07_down_02);
        await part.GoHome(HomeSeconds);
    }

    private async Task SwitchOn()
    {
        _fanTouch.Enabled = false;
        SoundLoader.PlaySfxFromKey(E0562_SoundKey.mn509_01_clear);
        clear.PlayOnce();
        await laptop.Node.MoveLocalXTo(0, GlideSeconds).Finished(Visit);
        await Say(E0562_SoundKey.kr_E0562_po_19);
        await Pause(BreathSeconds);
        await laptop.Close(Visit);
        // It can't be touched through the keyboard.
        fan.IsSwitchedOn = false;
        foreach (var slot in slots)
            slot.part.Node.IsSwitchedOn = false;
        await Pause(BreathSeconds);
        customShareData.SetNextStageProgress();
        await hardware.During(Say(E0562_SoundKey.kr_E0562_po_20));
        await Pause(BreathSeconds);
        power.IsSwitchedOn = true;
        power.PopUp();
        SoundLoader.PlayFromKey(E0562_SoundKey.kr_E0562_po_21);
        var press = buttons.Press(E0562_SoundKey.kr_E0562_po_21, Visit, power);
        ShowStep(PointOn);
        await press;
        SoundLoader.PlaySfxFromKey(E0562_SoundKey.e0562_power);
        (power.IsSwitchedOn, desktop.IsSwitchedOn) = (false, true);
        await Pause(SecondsToSee);
    }

    /// <summary>The hand comes again and again, and the words now and then.</summary>
    private async Task PointOn(CancellationToken token)
    {
        while (true)
        {
            for (var i = 0; i < TapsBetweenWords; i++)
                await ShowNextMove(token);
            await RepeatTask(token);
        }
    }

    /// <summary>While it spins, and when all parts are in, it answers no touch.</summary>
    private async Task SpinFan()
    {
        _fanTouch.Enabled = false;
        SoundLoader.PlaySfxFromKey(E0562_SoundKey.e0562_mainboard_4);
        await Tween.Between(0, -360 * FanTurns, FanSeconds, angle => fan.LocalAngles = new(0, 0, angle)).On(fan).Ease(Ease.OutQuad).Finished(Visit);
        _fanTouch.Enabled = slots.Any(static slot => slot.place.IsFree);
    }
}
