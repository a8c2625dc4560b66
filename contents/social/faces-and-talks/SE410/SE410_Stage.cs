namespace Tovana.Contents.Social.SE410.Scripts;

/// <summary>Somebody looks into a box, and only the face tells what is in there. Whoever isn't happy about it is helped in the end.</summary>
public sealed partial class SE410_Stage : WatchStage, ISectionStage
{
    private const float FaceSeconds = 2, JumpSeconds = 0.8f, JumpHeight = 330, CauseHeight = 190, Beside = 445, WayIn = 900, ComeSeconds = 1.4f, FloatWay = 6, FloatSeconds = 1.8f, StartHeight = 45, StartSeconds = 0.35f, LookSeconds = 1, FadeSeconds = 1, RestAtEnd = 1.5f;

    public const int BoxOrder = 25;

    private const int LastOfHers = 2;

    public Container box = null!;

    /// <summary>What the hero says while it walks in for the first time; empty where it is there already.</summary>
    public string hello = "";

    /// <summary>What lies in the box.</summary>
    public Picture cause = null!;

    /// <summary>How the hero feels about it, what it does meanwhile.</summary>
    public Mood mood;
    public string doing = "idle";

    /// <summary>Whether it gives a start with each sound that it makes. Its face stays as it is: that is the clue.</summary>
    public bool starts;

    /// <summary>The reason for the feeling, and what the cause itself sounds like.</summary>
    public string why = "", call = "";

    /// <summary>Who comes to help: with a gift, or else to take the cause away.</summary>
    public SkeletonRenderer? helper;
    public Picture? gift;
    public string help = "", thanks = "";

    /// <summary>Whether the cause ends up in the hero's hand.</summary>
    public bool keepsIt;

    /// <summary>Whether the box was there before the hero, who only finds it.</summary>
    public bool isFound;

    private Node _cause = null!;
    private ParticleSystem _puff = null!, _clear = null!;
    private Vector3 _place;

    /// <summary>After her last box he comes.</summary>
    bool ISectionStage.IsLastOfSection => Index == LastOfHers;

    protected override (string Card, string Wrong, string Right) Sounds { get; } = (SE410_SoundKey.mo523_01_smalldrop, SE410_SoundKey.ld401_03_fail, SE410_SoundKey.ld409_03_success_02);

    protected override float ChoicesApart => 0.3f;

    protected override bool AsksLast => true;

    protected override void OnCreate()
    {
        base.OnCreate();
        _cause = box.Node.Picture(cause, Vector2.Zero, CauseHeight, order: 10).Node;
        _cause.IsSwitchedOn = false;
        box.Node.IsSwitchedOn = isFound;
        _puff = Node.Effect(Particles.Puff, order: BoxOrder + 1);
        _clear = Node.Effect(Particles.Twinkle, order: BoxOrder + 2);
        _place = hero.Node.Position;
        if (hello.Length > 0)
            hero.Node.Position = _place - new Vector3(WayIn, 0, 0);
        OnlyShown.Add(box.Node, SE410_SoundKey.Shut);
        // Whoever has been told to look at the face may touch it.
        var room = hero.LocalBounds;
        hero.Node.Area(room.Size, room.Center);
        OnlyShown.Add(hero.Node, SE410_SoundKey.Face);
    }

    protected override async Task Watch()
    {
        if (IsFirstStage)
            await Pause(LookSeconds);
        if (hello.Length > 0)
            await Task.WhenAll(Say(hello), hero.Go(_place, Gait.Walk, Visit, ComeSeconds));
        if (!isFound)
        {
            SoundLoader.PlaySfxFromKey(SE410_SoundKey.mo680_12_spring);
            await box.Node.PopUp().Finished(Visit);
        }
        hero.LookAt(box.Node);
        Act("curious");
        Stir();
        await Say(hi);
        SoundLoader.PlaySfxFromKey(SE410_SoundKey.mn608_07_liftbox);
        await box.Open();
        _puff.PlayOnce(box.Node.Position);
        SoundLoader.PlaySfxFromKey(SE410_SoundKey.ld407_02_boom);
        SoundLoader.PlaySfxFromKey(sigh);
        hero.LookAt(null);
        hero.Feel(mood);
        hero.State.Set(0, doing, loop: true);
        if (starts)
            hero.Node.PunchPlace(new(0, StartHeight), StartSeconds, swings: 1);
        // A face needs time, and no words.
        await Pause(FaceSeconds);
        SoundLoader.PlaySfxFromKey(SE410_SoundKey.mn608_07_liftbox);
        await box.Close();
    }

    /// <summary>The face stays as it is: it is what the child has to read.</summary>
    protected override Task Wrong(Node choice)
    {
        SoundLoader.PlaySfxFromKey(Sounds.Wrong);
        choice.SayNo();
        hero.Node.SayNo();
        return Say(reasons[choice]);
    }

    protected override void SighOnce()
    {
        base.SighOnce();
        Stir();
        if (starts)
            hero.Node.PunchPlace(new(0, StartHeight), StartSeconds, swings: 1);
    }

    /// <summary>The cards float a little as long as they are there.</summary>
    protected override void Enter(Node choice)
    {
        base.Enter(choice);
        choice.MoveBy(new(0, FloatWay), FloatSeconds).Ease(Ease.InOutQuad).BackAndForth();
    }

    protected override async Task Reveal()
    {
        choices.ForEach(static card => card.ExFadeActive(false, FadeSeconds));
        await Pause(0.3f);
        SoundLoader.PlaySfxFromKey(SE410_SoundKey.mn608_07_liftbox);
        await box.Open();
        await Pause(0.25f);
        SoundLoader.PlaySfxFromKey(SE410_SoundKey.c0562_go_2_2);
        _cause.IsSwitchedOn = true;
        _puff.PlayOnce(box.Node.Position);
        if (!IsLastStage)
            _clear.PlayOnce(box.Node.Position);
        _cause.ScaleTo(Vector3.One, JumpSeconds / 2).From(new Vector3(0.4f));
        await JumpTo(new(box.Node.Position.X + Beside, hero.Node.Position.Y + (CauseHeight / 2), 0));
        // Nobody needs the empty box any more.
        _cause.SetParent(Node);
        _cause.Get<SpriteRenderer>()!.SortingOrder = BoxOrder + 1;
        box.Node.ExFadeActive(false, 1);
        SoundLoader.PlaySfxFromKey(call);
        if (mood == Mood.Glad)
            Act("clear");
        await Say(smile);
        await Say(why);
        await End();
        if (!IsLastStage)
            _cause.ExFadeActive(false, 0.5f);
        // After her last box he comes, and that takes its time.
        if (Index != LastOfHers)
            await Pause(RestAtEnd);
    }

    /// <summary>Whoever has a voice is alive in the box, and moves it.</summary>
    private void Stir()
    {
        if (call.Length > 0)
            box.Node.ShakePlace(new(26, 0));
    }

    private Task JumpTo(Vector3 place) => _cause.JumpTo(place, JumpHeight, JumpSeconds).Finished(Visit);
}
