namespace Tovana.Contents.Exp.E1163;

/// <summary>The child hangs the car on the cable, and drives it with a lever: up to one station, and down to the other one.</summary>
public sealed class E1163_Lever : FennikExpStage, IKnowsNextMoves
{
    private const float CarSize = 0.4f, Middle = 0.5f, StillAround = 0.08f, LeverSoundPause = 0.8f, PushSeconds = 0.25f, CheerSeconds = 3, JoySeconds = 4;
    private const int CarOrder = 20;

    public CableCar car = null!;

    /// <summary>Holds the car until it hangs on the cable, and where that is.</summary>
    public LoosePiece cableCarDrag = null!;
    public DropPlace cableCarTrigger = null!;
    public Ropeway cable = null!;
    public Node[] wheels = [];

    /// <summary>The panel with the lever. In its middle the motor stands still.</summary>
    public Node leverRoot = null!;
    public Slider lever = null!;

    /// <summary>Push the lever to the left and to the right.</summary>
    public Node[] leverButtons = [];

    /// <summary>Friends who wait at the upper and at the lower station.</summary>
    public SkeletonRenderer[] waiting = [];
    public SkeletonRenderer vezez = null!;
    public FilmButton clearButton = null!;

    private bool _hangs;
    private int _reached;
    private double _quietUntil;

    /// <summary>The side of the next station.</summary>
    private int Side => MathF.Sign(_reached == 0 ? cable.Leftmost : cable.Rightmost);

    private bool IsOnItsWay => MathF.Sign(cable.Direction) == Side;

    /// <summary>The lever to the side of the next station; there one waits for the car.</summary>
    IEnumerable<Move> IKnowsNextMoves.NextMoves()
    {
        if (!lever.Interactable || _reached == waiting.Length || Interact is not { CanInteractAndNotInteracting: true })
            return [];
        return IsOnItsWay ? [new Move.Wait(1)] : [new Move.Drag(lever.Node, () => leverRoot.Position + new Vector3(Side * 230, 0, 0))];
    }

    protected override void OnCreate()
    {
        (leverRoot.IsSwitchedOn, lever.Interactable) = (false, false);
        cableCarDrag.Settled += () => _hangs = true;
        lever.Changes.Subscribe(Drive).AddTo(this);
        lever.Node.Add<PointerDownTrigger>().Events.Where(_ => lever.Interactable).Subscribe(_ =>
        {
            SoundLoader.PlaySfxFromKey(E1163_SoundKey.c0262_01_waterpop);
            lever.Handle!.Node.Pulse();
        });
        lever.Node.Add<PointerUpTrigger>().Events.Subscribe(_ => LookWhereItGoes()).AddTo(this);
        foreach (var (end, button) in leverButtons.Index())
            button.Add<PointerDownTrigger>().Events.Where(_ => lever.Interactable).Subscribe(_ => PushTo(end, button)).AddTo(this);
        foreach (var wheel in wheels)
            // The car hangs on the lower half of the cable, so that one takes the wheels along.
            cable.Roll(wheel, -CableParts.WheelSize / 2);
        cable.Meet(float.MinValue, cable.Leftmost + 10, () => Arrive(0));
        cable.Meet(cable.Rightmost - 10, float.MaxValue, () => Arrive(1));
    }

    protected override void OnEnable() => car.HangOn(cableCarDrag.Node, CarSize, CarOrder);

    public override void DeactivateStage()
    {
        // Whoever was fetched gets out again.
        foreach (var friend in waiting)
        {
            friend.Node.SetParent(Node);
            friend.Node.IsSwitchedOn = false;
        }
        car.Leave(Node);
        base.DeactivateStage();
    }

    protected override async Task Run()
    {
        vezez.State.PlayOnce("greeting");
        GiveTask(E1163_SoundKey.kr_E1163_po_07);
        ShowHow();
        await Wait.Until(() => _hangs, Visit);
        CloseTurn();
        Hit();
        await HangUp();
        leverRoot.IsSwitchedOn = true;
        leverRoot.PopUp();
        await Say(E1163_SoundKey.kr_E1163_po_09);
        SoundLoader.PlayFromKey(E1163_SoundKey.kr_E1163_po_10);
        lever.Interactable = true;
        OpenTurn(E1163_SoundKey.kr_E1163_po_10);
        ShowStep();
        await Wait.Until(() => _reached == waiting.Length, Visit);
        CloseTurn();
        // Whoever likes to drive on does so first.
        await clearButton.Press(E1163_SoundKey.kr_E1163_po_12, Visit);
        lever.Interactable = false;
        lever.Value = Middle;
        leverRoot.IsSwitchedOn = false;
        vezez.State.Set(0, "clear", loop: true);
        SoundLoader.PlaySfxFromKey(E1163_SoundKey.mn509_01_clear);
        Node.Effect(Particles.Confetti, order: 70).PlayOnce();
        await Pause(JoySeconds);
        CompleteStage();
    }

    private async Task HangUp()
    {
        SoundLoader.PlaySfxFromKey(E1163_SoundKey.e0162_04_wheel);
        cable.PutAt(0);
        car.HangOn(cable.Hanger, CarSize, CarOrder);
        cableCarTrigger.Node.IsSwitchedOn = false;
        vezez.State.PlayOnce("correct");
        await Say(E1163_SoundKey.kr_E1163_po_08);
        SoundLoader.PlaySfxFromKey(E1163_SoundKey.mn509_01_clear);
        Node.Effect(Particles.Stars, order: 70).PlayOnce(car.Middle);
        await Pause(1);
        SoundLoader.PlaySfxFromKey(E1163_SoundKey.kr_E1163_all_01);
        await Pause(CheerSeconds);
    }

    /// <summary>The further it is from its middle, the faster the motor turns.</summary>
    private void Drive(float value)
    {
        var way = value - Middle;
        cable.Direction = MathF.Abs(way) < StillAround ? 0 : way / Middle;
        if (!lever.Interactable)
            return;
        Interact!.ClickInteraction();
        if (Game.Clock.Time > _quietUntil)
            SoundLoader.PlaySfxFromKey(E1163_SoundKey.e0362_lever_1);
        _quietUntil = Game.Clock.Time + LeverSoundPause;
    }

    /// <summary>A button at the end of the lever does the same as pushing it there.</summary>
    private void PushTo(float end, Node button)
    {
        SoundLoader.PlaySfxFromKey(E1163_SoundKey.c0262_01_waterpop);
        button.Pulse();
        Tween.Between(lever.Value, end, PushSeconds, value => lever.Value = value).On(lever).OnComplete(LookWhereItGoes);
    }

    /// <summary>The motor may run the other way, too. Whoever lets it do so hears where the next friend waits, and sees it after some times.</summary>
    private void LookWhereItGoes()
    {
        if (_reached == waiting.Length || IsOnItsWay || !lever.Interactable)
            return;
        SoundLoader.PlayFromKeyIfNonePlaying(_reached == 0 ? E1163_SoundKey.MonkeysSide : E1163_SoundKey.SlothsSide);
        Interact!.Stray();
    }

    /// <summary>First up, then down.</summary>
    private void Arrive(int station)
    {
        if (station != _reached || !lever.Interactable)
            return;
        _reached++;
        Hit();
        car.PickUp(waiting[station], station, Visit).Forget();
        if (_reached == waiting.Length)
            return;
        BeginTask(E1163_SoundKey.kr_E1163_po_11);
        // The monkey sits there already when whoever waits hears it again.
        OpenTurn(E1163_SoundKey.ToTheSloth);
        ShowStep();
    }
}
