namespace Tovana.Contents.Exp.E1061;

/// <summary>The child frees an animal from what it is caught in, sees how that got into the sea, and treats three scratches.</summary>
public abstract class E1061_AnimalSOS : FennikExpStage
{
    private const float FlySeconds = 0.9f, FlyHeight = 330, Packed = 0.25f, BubbleSeconds = 3, BreathSeconds = 0.5f;
    private const int OverAnimal = 50;

    /// <summary>Keys of what is said: what has happened, the two tasks, and the end.</summary>
    protected string caught = "", takeOff = "", sore = "", end = "";

    /// <summary>Keys of the second task in other words, for whoever waits.</summary>
    protected string[] reminders = [];

    /// <summary>Keys of what the animal may say after each task.</summary>
    protected string[] free = [], thanks = [];

    /// <summary>Keys of what is heard while two scratches are left, and one.</summary>
    protected string twoLeft = "", oneLeft = "";

    /// <summary>How the waste got into the sea.</summary>
    protected Func<Storyboard> film = null!;

    public SkeletonRenderer AnimalAni = null!;

    /// <summary>What the animal is caught in, and what is touched to take it off.</summary>
    public Node waste = null!;
    public FilmButton AnimalButton = null!;

    public IReadOnlyList<E1061_AnimalSlot> ItemSlot = [];
    public E1061_AnimalDragItem Dragitem = null!;

    /// <summary>It takes the waste along.</summary>
    public Ride ship = null!;
    public ParticleSystem bubbles = null!;

    /// <summary>How it feels with three scratches, with two, with one, and with none.</summary>
    private static readonly Mood[] s_moods = [Mood.Sad, Mood.Calm, Mood.Glad, Mood.Proud];

    private ParticleSystem _twinkle = null!;
    private int _treated;

    protected override async Task Run()
    {
        SoundLoader.PlayBgm(E1061_SoundKey.BGM009);
        await Pause(BreathSeconds);
        await Say(caught);
        await AnimalButton.Press(takeOff, Visit);
        await TakeOff();
        await Pause(1);
        await Say(Game.Random.Pick(free));
        await PlayVideo_1(film);
        SoundLoader.PlayBgm(E1061_SoundKey.BGM009);
        await ChangeScene(BringHelp);
        SoundLoader.PlaySfxFromKey(E1061_SoundKey.c0162_02_maptile_02);
        Dragitem.Node.PopUp();
        GiveTask(sore);
        ShowHow();
        await Wait.Until(() => _treated == ItemSlot.Count, Visit);
        AnimalAni.State.Set(0, "correct", loop: true);
        await Pause(1);
        await Say(Game.Random.Pick(thanks));
        await Pause(BreathSeconds);
        AnimalAni.State.Set(0, "idle", loop: true);
        await Say(end);
        bubbles.PlayOnce(seconds: BubbleSeconds);
        SoundLoader.PlaySfxFromKey(E1061_SoundKey.e0561_bubble_02);
        await Pause(BubbleSeconds);
        CompleteStage();
    }

    protected override void OnCreate()
    {
        Dragitem.Node.IsSwitchedOn = false;
        _twinkle = Node.Effect(Particles.Twinkle with { Area = new Vector2(110, 110), Size = (40, 80) }, order: OverAnimal);
        foreach (var scratch in ItemSlot)
            scratch.SlotRT.Received += _ => Treat(scratch).Forget();
        Dragitem.Sounds("", E1061_SoundKey.c0162_07_down_02);
        Dragitem.Dropped += static drop => SoundLoader.PlayFromKey(drop.IsRight ? "" : E1061_SoundKey.IsTreated);
        Dragitem.OnBeginDragEvent += static (_, _) => SoundLoader.PlaySfxFromKey(E1061_SoundKey.c0262_01_waterpop);
    }

    protected override Task RepeatTask(CancellationToken token) =>
        Dragitem.Node.IsSwitchedOn && _treated == 0 ? Remind(Game.Random.Pick([sore, .. reminders]), token) : base.RepeatTask(token);

    /// <summary>The waste flies into the ship, and nobody can get caught in it any more.</summary>
    private async Task TakeOff()
    {
        SoundLoader.PlaySfxFromKey(E1061_SoundKey.Unwrap);
        AnimalAni.Feel(Mood.Calm);
        AnimalAni.State.PlayOnce("surprise");
        waste.SetParent(Node);
        waste.ScaleTo(waste.LocalScale * Packed, FlySeconds);
        await waste.JumpTo(ship.Seats[1].Position, FlyHeight, FlySeconds).Finished(Visit);
        waste.IsSwitchedOn = false;
        SoundLoader.PlaySfxFromKey(E1061_SoundKey.d0262_04_smalldown);
        AnimalAni.State.PlayOnce("correct");
    }

    private void BringHelp()
    {
        expShare.EndVideo(0);
        AnimalAni.Feel(s_moods[0]);
        foreach (var scratch in ItemSlot)
            scratch.IsSore = true;
    }

    private async Task Treat(E1061_AnimalSlot scratch)
    {
        if (!scratch.IsSore)
            return;
        scratch.IsSore = false;
        CloseTurn();
        Hit();
        await Dragitem.Treat(scratch, Visit);
        SoundLoader.PlaySfxFromKey(E1061_SoundKey.d0262_04_smalldown);
        _twinkle.PlayOnce(scratch.Node.Position);
        AnimalAni.State.PlayOnce("smile");
        _treated++;
        AnimalAni.Feel(s_moods[_treated]);
        if (_treated == ItemSlot.Count)
            return;
        await Dragitem.Refill();
        await GoOn(() => Say(_treated == 1 ? twoLeft : oneLeft));
    }
}
