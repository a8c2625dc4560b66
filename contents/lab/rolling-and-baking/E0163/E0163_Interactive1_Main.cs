namespace Tovana.Contents.Exp.E0163;

/// <summary>The child hangs up a wheel, leads a rope over it, and pulls papa bear's wagon up onto a rock.</summary>
public sealed class E0163_Interactive1_Main : FennikExpStage, IShowsOnCard
{
    private const float ShowSeconds = 0.5f, BetweenSounds = 1.1f, HandsBefore = 5, Aside = 110;
    private const int Flashes = 3;

    /// <summary>Who has brought wheel and rope, who waits on the rock, and who holds the rope in the end.</summary>
    public SkeletonRenderer VezezAni = null!, tobi = null!, bimo = null!;

    /// <summary>The wheel, and the hook at which it belongs.</summary>
    public LoosePiece DragItem = null!;
    public DropPlace DropSlot = null!;

    /// <summary>The way of the rope over the wheel.</summary>
    public TraceInput DragLineInput = null!;

    /// <summary>Its end, which is pulled down, in one go or in several. Whoever lets it up again lets the wagon down.</summary>
    public TraceInput RopeDrag = null!;
    public Pulley pulley = null!;

    /// <summary>The other end, with all that hangs on it. Whoever pulls there hears which one to take.</summary>
    public Node papasEnd = null!;

    /// <summary>How high the rock is, and where on it the wagon comes down.</summary>
    public float height, land;
    public ParticleSystem EffectObject = null!;

    private bool _isTraced, _isUp;
    private double _lastSound;

    public E0163_Interactive1_Main() => noReactionGuideInterval = Hesitation.Short;

    Node IShowsOnCard.OnCard => pulley.Wagon.Node;

    bool IShowsOnCard.IsWorthShowing => pulley.Lift > 0;

    protected override bool IsBegun => pulley.Lift > 0;

    protected override void OnCreate()
    {
        pulley.IsRigged = pulley.Wheel.IsSwitchedOn = DragLineInput.Node.IsSwitchedOn = RopeDrag.Node.IsSwitchedOn = papasEnd.IsSwitchedOn = DragItem.Node.IsSwitchedOn = false;
        DropSlot.Room = 0;
        DragItem.Slipped += static _ => SoundLoader.PlayFromKeyIfNonePlaying(E0163_SoundKey.kr_E0163_po_02);
        DragLineInput.Sing(E0163_SoundKey.marimba);
        DragLineInput.OnDownWrongArea += () => DragLineInput.Call(E0163_SoundKey.FromTheBall);
        // The short way from end to end isn't far from the line.
        DragLineInput.OnGeometryCancel += static () => SoundLoader.PlayFromKeyIfNonePlaying(E0163_SoundKey.OverTheWheel);
        DragLineInput.OnAllGeometryFinish += () => _isTraced = true;
        WhenTapped(papasEnd, () =>
        {
            SoundLoader.PlayFromKeyIfNotSaying(E0163_SoundKey.OtherEnd);
            ShowStep();
        });
        RopeDrag.OnProgress += Lift;
        RopeDrag.OnUpBrshObject += () => _isUp = RopeDrag.Progress >= 1;
        RopeDrag.OnLeftLine += AskAgainIfQuiet;
        RopeDrag.OnOnlyTouched += static () => SoundLoader.PlayFromKeyIfNonePlaying(E0163_SoundKey.HoldKnot);
    }

    protected override Func<Storyboard> FirstFilm => RockStory.HouseUpThere;

    protected override async Task Run()
    {
        await PlayVideo_1(FirstFilm);
        await ChangeScene(() => expShare.EndVideo(0));
        SoundLoader.PlayBgm(E0163_SoundKey.BGM001);
        await HangUpWheel();
        await ThreadRope();
        await PullUp();
        CompleteStage();
    }

    private async Task HangUpWheel()
    {
        VezezAni.State.PlayOnce("give");
        DragItem.Node.IsSwitchedOn = true;
        DragItem.Node.PopUp();
        SoundLoader.PlaySfxFromKey(E0163_SoundKey.maptile);
        DropSlot.Node.Pulse(1.2f, 0.8f, 3);
        DropSlot.Room = 1;
        GiveTask(E0163_SoundKey.kr_E0163_po_02);
        ShowHow(alsoWhich: true);
        await Wait.Until(() => DragItem.Place is not null, Visit);
        Praise(E0163_SoundKey.wheel);
        await Pause(ShowSeconds);
        DragItem.Node.IsSwitchedOn = DropSlot.Node.IsSwitchedOn = false;
        pulley.Wheel.IsSwitchedOn = true;
        pulley.Wheel.Pulse();
        await Pause(ShowSeconds);
    }

    private async Task ThreadRope()
    {
        VezezAni.State.PlayOnce("talk");
        DragLineInput.Node.IsSwitchedOn = true;
        FlashUp().Forget();
        GiveTask(E0163_SoundKey.kr_E0163_po_03);
        ShowHow(alsoWhich: true);
        await Wait.Until(() => _isTraced, Visit);
        Praise(E0163_SoundKey.smalldown);
        pulley.IsRigged = true;
        await DragLineInput.Node.ExFadeActive(false, ShowSeconds).Finished(Visit);
    }

    /// <summary>The way of the rope comes and goes until one has seen it, or follows it already.</summary>
    private async Task FlashUp()
    {
        for (var i = 0; i < Flashes && DragLineInput.Progress == 0; i++)
        {
            DragLineInput.Node.ExSetAlpha(0);
            await Pause(ShowSeconds);
            DragLineInput.Node.ExSetAlpha(1);
            SoundLoader.PlaySfxFromKey(E0163_SoundKey.maptile);
            await Pause(ShowSeconds);
        }
    }

    private async Task PullUp()
    {
        VezezAni.State.PlayOnce("talk");
        RopeDrag.Node.IsSwitchedOn = papasEnd.IsSwitchedOn = true;
        RopeDrag.TracePainter.BrushObject.Pulse(1.4f, 0.6f, 2);
        GiveTask(E0163_SoundKey.kr_E0163_po_04);
        ShowHow(alsoWhich: true);
        await Wait.Until(() => _isUp, Visit);
        Praise();
        SoundLoader.StopBGM();
        RopeDrag.Node.IsSwitchedOn = papasEnd.IsSwitchedOn = false;
        tobi.State.Set(0, "cheer", loop: true);
        VezezAni.State.Set(0, "cheer", loop: true);
        await HoldRope();
        await Say(E0163_SoundKey.tobi_up);
        await pulley.RollOff(land, land + 40, E0163_SoundKey.wheelloop, Visit);
    }

    /// <summary>Without that, papa would fall down again. Nobody stands below a load, so the rope is led aside.</summary>
    private async Task HoldRope()
    {
        pulley.LeadAside(Aside, ShowSeconds);
        await bimo.Go(new Vector3(pulley.FreeEnd.X - Aside - HandsBefore, bimo.Node.Position.Y, 0), Gait.Run, Visit);
        bimo.State.Set(0, "tug", loop: true);
    }

    private void Praise(string sound = "")
    {
        CloseTurn();
        Hit();
        SoundLoader.PlaySfxFromKey(sound);
        EffectObject.PlayOnce(pulley.Node.Position);
    }

    /// <summary>The rope creaks as it runs.</summary>
    private void Lift(float progress)
    {
        pulley.Lift = progress * height;
        if (Game.Clock.Time < _lastSound + BetweenSounds)
            return;
        _lastSound = Game.Clock.Time;
        SoundLoader.PlaySfxFromKey(E0163_SoundKey.rope);
    }
}
