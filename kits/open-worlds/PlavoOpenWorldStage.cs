namespace Tovana.Modules.Common.Plavo.OpenWorld;

/// <summary>
/// A landscape for free play. The child pulls things out of the tray and puts them where it likes, carries about whatever stands there, taps
/// friends, and fulfils their wishes. It ends the lecture itself; at its next visit everything is where it left it.
/// </summary>
/// <typeparam name="T">The record in which things are kept.</typeparam>
public abstract partial class PlavoOpenWorldStage<T> : CustomShareDataStage<PlavoOpenWorldShareData> where T : PlacedThing, new()
{
    private const float ShowSeconds = 5, VanishSeconds = 0.2f, BackSeconds = 0.3f, JumpHeight = 600;

    private static readonly string[] s_lookForWishes = [PlavoOpenWorldSoundKey.kr_mm401_na2_01, PlavoOpenWorldSoundKey.kr_mm401_na2_02];

    /// <summary>Ends the lecture when the child says so.</summary>
    public PlavoOpenWorldEntry main = null!;

    /// <summary>Who stands there from the beginning. What the child may put away is there at its first visit only.</summary>
    public List<PlavoPlacementObject> characters = [];

    private PlavoCheckGuide? _reminder;
    private bool _isEndOffered;

    /// <summary>Of whom the last words spoke: the hand shows them, too, and nobody else. None for the box.</summary>
    private EGuideState? _speaksOf;

    protected PlavoOpenWorldStage() => noReactionGuideAttachMindSet = false;

    /// <summary>What is said at the beginning.</summary>
    protected abstract string Intro { get; }

    /// <summary>What is said to an idle child who knows somebody's wish.</summary>
    protected abstract string[] Prompts { get; }

    /// <summary>Whether the child has finished: then nothing else may cut off its last words.</summary>
    protected bool IsOver { get; private set; }

    /// <summary>Whether the child has put down something from the tray.</summary>
    protected bool HasBegun { get; private set; }

    /// <summary>All who have a wish.</summary>
    public PlavoOpenWorldGuideSystem Guides => Node.FindAbove<PlavoOpenWorldShareData>()!.guideSystem;

    protected PlavoOpenWorldObjectCreator Tray => customShareData.ObjectCreator;

    /// <summary>Puts the tray into the landscape: each list of things has a place in it.</summary>
    public PlavoOpenWorldObjectCreator AddTray(Color color, params ObjectPair[][] things) =>
        Node.FindAbove<PlavoOpenWorldShareData>()!.ObjectCreator = PlavoObjectCreater.Add<PlavoOpenWorldObjectCreator>(Node, color, things);

    public override async Task Load(string resourceCode, Action<float>? onProgressChange = null)
    {
        Restore();
        await base.Load(resourceCode, onProgressChange);
    }

    protected override async Task Run()
    {
        foreach (var thing in characters)
            Link(thing);
        Tray.ObjectCreated += thing =>
        {
            thing.IsNew = true;
            Link(thing);
        };
        foreach (var sample in Tray.ObjectSamples)
            sample.Tapped += () => TellToPull(sample);
        Guides.LoadGuideState();
        var camera = customShareData.cameraScroller;
        (camera.Position, camera.isCalm) = (1, GlidesCalmly);
        Perform(isOn: true).Forget();
        await Prepare();
        Welcome(camera.ScrollTo(0.5f, ShowSeconds)).Forget();
        // The child may begin while it still looks around.
        Interact!.CanInteract = true;
        await Introduce();
        NoReactionGuide?.StartDelayGuide();
    }

    /// <inheritdoc cref="PlavoCameraScroller.isCalm"/>
    protected virtual bool GlidesCalmly => false;

    /// <summary>What is seen before the land begins to move.</summary>
    protected virtual Task Prepare() => Task.CompletedTask;

    /// <summary>Says what there is to do.</summary>
    protected virtual Task Introduce() => Say(Intro);

    /// <summary>What is heard when something is put down, from the tray or from another place.</summary>
    protected virtual string DropSound(PlavoPlacementObject thing, bool isNew) => PlavoOpenWorldSoundKey.mm401_03_smalldrop;

    /// <summary>What is heard when something is put away, if anything.</summary>
    protected virtual string AwaySound => "";

    /// <summary>What is heard when something is back where the child has taken it, if anything.</summary>
    protected virtual string BackSound(PlavoPlacementObject thing) => "";

    /// <summary>The child has put something down, from the tray or from another place: time for what comes of it.</summary>
    protected virtual void OnPlaceObject(PlavoPlacementObject thing, bool isNew) { }

    /// <summary>The child has let go of something, and what becomes of it is decided.</summary>
    protected virtual void OnLetGo(PlavoPlacementObject thing) { }

    /// <summary>Something doesn't belong where the child has put it, and mostly goes back. Fruits don't hang in the air, and nobody eats them unasked.</summary>
    protected virtual void OnRefused(Drop drop)
    {
        if (drop.Piece is HangingThing)
            SoundLoader.PlayFromKeyIfNotSaying(PlavoOpenWorldSoundKey.GoesOnTree);
    }

    /// <summary>Whether the child may end the lecture now that it has put something down.</summary>
    protected virtual bool IsAllowComplete() => true;

    /// <summary>Whether it may also end the lecture when it has only moved what was there.</summary>
    protected virtual bool EndsAfterMove => false;

    /// <summary>Whether an idle child who has begun sees, too, that there is more in the box.</summary>
    protected virtual bool ShowsBoxAgain => false;

    /// <summary>Writes down what else is to be known of a thing.</summary>
    protected virtual void Write(PlavoPlacementObject thing, T record) { }

    /// <summary>Makes a thing again what it was.</summary>
    protected virtual void Read(PlavoPlacementObject thing, T record) { }

    protected override async Task OnNoReactionGuideStart(CancellationToken token)
    {
        try
        {
            await Prompt(token);
            // Whoever has put something down knows how it is done.
            if ((!HasBegun || IsBoxShownAgain) && IsInSightWhatIsSpokenOf)
                await ShowNextMove(token);
        }
        finally
        {
            _speaksOf = null;
        }
    }

    /// <summary>Speaks of wishes as long as there are any, and else says the task again, or encourages whoever knows it.</summary>
    private Task Prompt(CancellationToken token)
    {
        if (SoundManager.Instance.IsPlayingNar)
            return Task.CompletedTask;
        if (Guides.Has(EGuideState.Dot) ? RandomUtil.RandomBool() : Guides.Has(EGuideState.Mark) && RandomUtil.RandomBool())
        {
            _speaksOf = Guides.Has(EGuideState.Dot) ? EGuideState.Dot : EGuideState.Mark;
            // Nobody is told to touch a bubble that isn't in the picture.
            var lines = _speaksOf != EGuideState.Dot ? Prompts : IsInSightWhatIsSpokenOf ? s_lookForWishes : [PlavoOpenWorldSoundKey.FartherAlong];
            return Wait.Seconds(SoundLoader.PlayFromKey(Game.Random.Pick(lines)), token);
        }
        _speaksOf = EGuideState.None;
        return Remind(HasBegun ? "" : Intro, token);
    }

    /// <summary>While the child looks around and listens, all who live here show what they can. Whatever it touches ends that.</summary>
    private async Task Welcome(Tween journey)
    {
        await Wait.Until(() => (!journey.IsActive && !SoundLoader.IsSaying(Intro)) || Game.Input.IsDown(), Visit);
        await Perform(isOn: false);
    }

    private async Task Perform(bool isOn)
    {
        // Whoever holds something shows what can be done with it.
        await Wait.NextFrame(Visit);
        foreach (var own in Node.FindAll<PlavoOpenWorldReactionObject>().Where(static own => own.openingAction))
            own.Perform(isOn);
    }

    /// <summary>Whoever only touches what lies in the box hears how it comes out, and sees it, too, if nothing is out yet.</summary>
    private void TellToPull(PlavoObjectSample sample)
    {
        SoundLoader.PlayFromKeyIfNonePlaying(PlavoOpenWorldSoundKey.PullUp);
        if (!HasBegun)
            HandGuideUtils.Show(shareData?.HandGuide, Put(sample, Game.Screen.MainCamera!.Node.Position.X));
    }

    private void Link(PlavoPlacementObject thing) => thing.Dropped += drop =>
    {
        // What it gets now is not in the child's hand any more.
        thing.PutDown();
        Judge(thing, drop, thing.IsNew);
        thing.IsNew = false;
        OnLetGo(thing);
    };

    private void Judge(PlavoPlacementObject thing, Drop drop, bool isNew)
    {
        // Whoever lets go of it on a friend who wishes for it, or on the picture over their head, would see nothing of it behind them.
        if (isNew && !thing.IsOverTray && Guides.WhoWishesAt(thing) is { } friend)
            thing.StandBeside(friend + new Vector3(thing.Node.Position.X < friend.X ? -BesideFriend : BesideFriend, 0, 0));
        if (thing.IsOverTray && (isNew || thing.destroyable))
        {
            Vanish(thing);
            // Whoever tidies up is playing, too, and isn't called.
            if (!isNew)
                Hit();
            Save();
        }
        else if (!thing.IsOverTray && thing.CheckPlacement())
        {
            Accept(thing, isNew);
            Save();
        }
        else if (!thing.IsOverTray && thing.FallsDown())
            OnRefused(drop);
        else if (isNew)
        {
            thing.Enabled = false;
            if (thing.FliesBack)
                thing.Node.JumpTo(Tray.SampleOf(thing.GetObjectType())!.Node.Position, JumpHeight, BackSeconds).OnComplete(() => Vanish(thing));
            else
                Vanish(thing);
            OnRefused(drop);
        }
        else
        {
            GoBack(thing).Forget();
            if (!thing.IsOverTray)
                OnRefused(drop);
        }
    }

    private async Task GoBack(PlavoPlacementObject thing)
    {
        await thing.GoHome(BackSeconds);
        SoundLoader.PlaySfxFromKey(BackSound(thing));
    }

    private void Accept(PlavoPlacementObject thing, bool isNew)
    {
        // Whoever has begun needn't hear any more how to.
        SoundLoader.StopSaying(Intro);
        SoundLoader.PlaySfxFromKey(DropSound(thing, isNew));
        Hit();
        // Whoever wishes for blossoms wants to see them in a tree.
        if (isNew && thing is not HangingThing { Tree: null })
            Guides.Fulfil(thing.GetObjectType());
        OnPlaceObject(thing, isNew);
        HasBegun |= isNew && IsAllowComplete();
        if (!(HasBegun || EndsAfterMove))
            return;
        OfferEnd();
        _reminder ??= PlavoCheckGuide.Create(this, PlavoOpenWorldSoundKey.kr_mn452_na_01_b);
    }

    /// <summary>From now on the child can say that it is done.</summary>
    protected void OfferEnd()
    {
        if (_isEndOffered)
            return;
        _isEndOffered = true;
        main.OfferEnd(End);
    }

    /// <summary>Something shrinks away; if it came from the tray, it can be pulled out again.</summary>
    protected void Vanish(PlavoPlacementObject thing)
    {
        thing.Enabled = false;
        SoundLoader.PlaySfxFromKey(AwaySound);
        Tray.SampleOf(thing.GetObjectType())?.TakeBack(thing);
        thing.Node.ScaleTo(0, VanishSeconds).OnComplete(thing.Node.Destroy);
    }

    /// <summary>The lecture is over: by the tick, or because all is done.</summary>
    protected void End()
    {
        if (IsOver)
            return;
        IsOver = true;
        CloseTurn();
        Save();
        // The picture shows the landscape alone.
        Tray.Node.IsSwitchedOn = false;
        Guides.Hush();
        // The hand may be on its way to the tick.
        _reminder?.StopGuide();
        CompleteStage();
    }
}
