namespace Tovana.Contents.Math.MM403;

/// <summary>An orchard in autumn.</summary>
public sealed class MM403_Stage : PlavoOpenWorldStage<PlacedThing>, IShowsOnCard
{
    private const float ShortestRest = 5, LongestRest = 9, SmallIcon = 0.2f, IconSeconds = 0.3f, SecondsToIcons = 0.5f, SecondsToLand = 1, PullOut = 50, SecondsToWords = 0.5f, FruitInHand = 90, SecondsToEat = 2.5f;

    /// <summary>How much closer together all lies in the tray at first, and how long it takes to its place.</summary>
    private const float Closer = 40, SpreadSeconds = 1.5f;

    private static readonly string[] s_praise = [MM403_SoundKey.kr_mm401_na2_03, MM403_SoundKey.kr_mm401_na2_04];

    public ChangingSky sky = null!;

    /// <summary>Who sleeps as soon as it is dark.</summary>
    public SkeletonRenderer zoder = null!;

    /// <summary>Who can't reach the fruit.</summary>
    public MM403Deploy vezo = null!;

    /// <summary>Shown where something is hung up.</summary>
    public ParticleSystem successEffect = null!;

    private OpenWishes Wishes => field ??= new(Guides);

    private bool IsVezoWaiting => vezo.Node.Get<PlavoOpenWorldGuideObject>()!.GuideState == EGuideState.Mark;

    protected override string Intro => MM403_SoundKey.Narration149;

    protected override string[] Prompts { get; } = [MM403_SoundKey.GuideNarration5, MM403_SoundKey.GuideNarration6];

    Node? IShowsOnCard.OnCard => Node.FindAll<PlantedTree>().MinBy(tree => MathF.Abs(tree.Node.Position.X - Game.Screen.MainCamera!.Node.Position.X))?.Node;

    /// <summary>Something that hangs in a tree or lies on the ground.</summary>
    public HangingThing Hanging(Node parent, EMM403ObjectType type, Vector2 at = default)
    {
        var (picture, height) = OrchardPictures.Of(type);
        var thing = HangingThing.Add(parent, picture, (int)type, at, height);
        if (OrchardPictures.IsFruit((int)type))
            thing.Tapped += _ => GiveToVezo(picture).Forget();
        return thing;
    }

    /// <summary>Tapping a fruit that is in sight.</summary>
    public Move? TouchFruit()
    {
        var camera = Game.Screen.MainCamera!;
        var fruit = Node.FindAll<HangingThing>().Where(static thing => thing.Tree is not null && OrchardPictures.IsFruit(thing.objectType))
            .MinBy(thing => MathF.Abs(thing.Node.Position.X - camera.Node.Position.X));
        return fruit is null || camera.WorldToViewport(fruit.Node.Position).X is < 0.05f or > 0.95f ? null : new Move.Tap(fruit.Node);
    }

    protected override Task Run()
    {
        // Whoever waits for something stays where it was asked for.
        Guides.praise = [MM403_SoundKey.mo402_07_clap_02];
        Guides.guides.ForEach(guide =>
        {
            (guide.canDragAllState, guide.asksAgain, guide.secondsToWords) = (false, true, SecondsToWords);
            guide.Cleared += () => Applaud().Forget();
        });
        sky.ChangeState += () =>
        {
            PlayTutorial(EMM403TutorialType.TouchSky);
            zoder.State.PlayOnce(sky.IsDark ? "sleep" : "greeting", sky.IsDark ? "sleep" : "idle");
        };
        // Whoever is to touch a fruit may also take one that lies in the box.
        foreach (var sample in Tray.ObjectSamples.Where(static sample => OrchardPictures.IsFruit(sample.objectPairs[0].ObjectType)))
            sample.Node.GetOrAdd<ClickableObject>().Listen(() => IsVezoWaiting, _ => GiveToVezo(sample.Next!.OutlineSprite).Forget());
        foreach (var friend in Node.FindAll<PlavoOpenWorldReactionObject>().Where(static own => own.answersTaps))
            Liven(friend).Forget();
        return base.Run();
    }

    /// <summary>All that lies in the tray pops up and spreads out, and then the land begins to move.</summary>
    protected override async Task Prepare()
    {
        Tray.createDragDelta = PullOut;
        var samples = Tray.ObjectSamples.ToArray();
        foreach (var sample in samples)
            (sample.popSeconds, sample.popEase, sample.sampleImage.Node.LocalScale) = (IconSeconds, Ease.OutBounce, new(SmallIcon, SmallIcon, 1));
        var row = Tray.scrollRect.Content.Node.Get<LineLayout>()!;
        var wide = row.Spacing;
        row.Spacing -= Closer;
        await Pause(SecondsToIcons);
        foreach (var sample in samples)
            sample.sampleImage.Node.ScaleTo(1, IconSeconds).Ease(Ease.OutBack);
        Tween.Value(() => row.Spacing, value => row.Spacing = value, wide, SpreadSeconds).On(row);
        await Pause(SecondsToLand);
    }

    /// <summary>Who has a wish calls once more when all has been said.</summary>
    protected override async Task Introduce()
    {
        Guides.guides.ForEach(static guide => (guide.bubble.secondsToGo, guide.bubble.secondsToReturn) = (0.5f, 1));
        await base.Introduce();
        foreach (var guide in Guides.guides.Where(static guide => guide.GuideState != EGuideState.None))
            guide.bubble.Node.PopUp(1, from: 0.7f).Ease(Ease.OutElastic);
    }

    /// <summary>What was there before answers in its own way.</summary>
    protected override string DropSound(PlavoPlacementObject thing, bool isNew) => isNew ? BackSound(thing) : "";

    protected override bool EndsAfterMove => true;

    protected override bool ShowsBoxAgain => true;

    protected override string AwaySound => MM403_SoundKey.DeleteObject;

    protected override string BackSound(PlavoPlacementObject thing) => OrchardPictures.IsTree(thing.GetObjectType()) ? MM403_SoundKey.Drop : MM403_SoundKey.SmallDrop;

    /// <summary>Whoever hesitates also sees where things come from, and who has not been asked yet.</summary>
    protected override Task OnNoReactionGuideStart(CancellationToken token)
    {
        var waiting = Guides.guides.Where(static guide => guide.GuideState == EGuideState.Dot).Select(static guide => guide.bubble.Node);
        return Task.WhenAll(new ScaleGuide(Tray.ObjectSamples.Select(static sample => sample.sampleImage.Node).Concat(waiting), 1.1f).Start(token), base.OnNoReactionGuideStart(token));
    }

    protected override void OnRefused(Drop drop)
    {
        if (drop.Piece is HangingThing thing)
            TellWhereItBelongs(thing);
    }

    protected override void OnPlaceObject(PlavoPlacementObject thing, bool isNew)
    {
        if (thing is HangingThing { Tree: null } lying && Guides.guides.Exists(guide => guide.GuideState == EGuideState.Mark && OpenWishes.IsAt(guide, lying.Node.ExGetSeenMiddle())))
            TellWhereItBelongs(lying);
        else if (isNew)
            Wishes.Compare(thing);
        (thing as PlantedTree)?.Shake();
        if (thing.Node.Get<PlavoOpenWorldReactionObject>() is { answersTaps: true, PlayingReaction: false } friend)
            Answer(friend);
        if (thing is not HangingThing { Tree: { } tree })
            return;
        thing.Node.Pulse(1.25f);
        successEffect.PlayOnce(thing.Node.Position);
        if (tree.Hung.Count() == 1)
            SoundLoader.PlaySfxFromKey(MM403_SoundKey.Tada);
    }

    /// <summary>Leaves and fruits belong into a tree.</summary>
    protected override Vector3? BestPlaceFor(int objectType) => OrchardPictures.IsTree(objectType) ? PlantedTree.FreeGround() : PlantedTree.Emptiest()?.FreePlace();

    /// <summary>Leaves and fruits that were given to a friend aren't in a tree yet. Whoever waits for something else says so.</summary>
    private void TellWhereItBelongs(HangingThing thing)
    {
        if (!Wishes.Decline(thing, MM403_SoundKey.GuideNarration5))
            SoundLoader.PlayFromKeyIfNotSaying(PlavoOpenWorldSoundKey.GoesOnTree);
    }

    /// <summary>The wish comes true, and one sees who gets the fruit.</summary>
    private async Task GiveToVezo(Picture fruit)
    {
        var isWished = IsVezoWaiting;
        PlayTutorial(EMM403TutorialType.TouchFruit);
        if (!isWished)
            return;
        var figure = vezo.Node.Get<SkeletonRenderer>()!;
        figure.Hold(fruit, FruitInHand);
        await Pause(SecondsToEat);
        SoundLoader.PlaySfxFromKey(MM403_SoundKey.Eat);
        figure.Hold(null);
    }

    /// <summary>After the applause come words, and no help between them.</summary>
    private async Task Applaud()
    {
        NoReactionGuide?.StopDelayGuide();
        await Pause(SoundLoader.GetAudioClipLengthFromKey(MM403_SoundKey.mo402_07_clap_02));
        SoundLoader.PlayFromKeyIfNonePlaying(Game.Random.Pick(s_praise));
        NoReactionGuide?.StartDelayGuide();
    }

    /// <summary>The child did something that a friend may have asked for.</summary>
    private void PlayTutorial(EMM403TutorialType type) => Guides.ClearGuide((int)type);

    /// <summary>Whoever was carried shows how nice that was, and interrupts nobody.</summary>
    private static void Answer(PlavoOpenWorldReactionObject friend)
    {
        if (SoundManager.Instance.IsPlayingNar)
            Move(friend);
        else
            friend.PlayReaction();
    }

    private static void Move(PlavoOpenWorldReactionObject friend) => friend.Node.Get<SkeletonRenderer>()?.State.PlayOnce(friend.reactionAniKey, friend.idleAniKey);

    /// <summary>Whoever has stood still for a while moves by themselves. The time in which the child has something in hand doesn't count.</summary>
    private async Task Liven(PlavoOpenWorldReactionObject friend)
    {
        var state = friend.Node.Get<SkeletonRenderer>()!.State;
        while (true)
        {
            await Wait.While(Moves, Visit);
            for (var rest = Game.Random.Range(ShortestRest, LongestRest); rest > 0 && !Moves(); rest -= Game.Input.IsDown() ? 0 : Game.Clock.Step)
                await Wait.NextFrame(Visit);
            if (!Moves())
                Move(friend);
        }

        bool Moves() => state.Current()?.Is(friend.reactionAniKey) == true;
    }
}
