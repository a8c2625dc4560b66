namespace Tovana.Contents.Social.StoryRows;

/// <summary>The child puts the missing pictures into their places, and then sees and hears the whole story, picture by picture.</summary>
public sealed class StoryStage : VaskStageBase<ShareData>, IShowsOnCard
{
    private const float Large = 1.75f, FlightSeconds = 0.5f, ShadeSeconds = 0.4f, FitSeconds = 0.5f, FitHeight = 100, GatherSeconds = 0.8f, BetweenSeconds = 0.5f, EndSeconds = 1, SecondsUntilHand = 1;
    private const int ShadeOrder = 80, TellingOrder = 90;

    private static readonly Vector2 s_middle = new(0, 20);

    private static readonly Picture s_shade = Picture.Draw("shade", 2400, 1080, static p => p.Fill(Shape.Box(new(-1200, -540, 2400, 1080)), Colors.Ink.WithAlpha(0.45f)));

    private Node _shade = null!;
    private ParticleSystem _stars = null!;

    /// <summary>Whether the last picture was let go on one of the places.</summary>
    private bool _isOnPlace;

    /// <summary>The pictures that are there from the beginning.</summary>
    public List<Node> given = [];

    public SkeletonRenderer listener = null!;
    public Story story = null!;

    /// <summary>How much later than elsewhere the next card comes.</summary>
    public float cardPause;

    /// <summary>How long one sees the pictures before anybody speaks.</summary>
    public float lookSeconds;

    /// <summary>Whether mistakes are written into the child's record.</summary>
    public bool keepsMistakes;

    /// <summary>Whether the hand brings the right card to its place in every story, and not only in the first one.</summary>
    public bool showsEveryTime;

    public StoryStage() => isOnlyCarried = true;

    Node IShowsOnCard.OnCard => given[0];

    protected override bool KeepsMistakes => keepsMistakes;

    /// <summary>Where mistakes are kept, a picture that is let go beside its place is one, too, and the next one may be taken at once.</summary>
    protected override bool CountsSlips => keepsMistakes;

    protected override float SecondsAfterMistake => keepsMistakes ? 0 : base.SecondsAfterMistake;

    protected override void OnCreate()
    {
        foreach (var piece in choices.Select(static card => card.GetOrAdd<LoosePiece>()))
        {
            piece.Dropped += drop => _isOnPlace = drop.Place is not null;
            piece.Slipped += _ => SoundLoader.PlayFromKey(IsOnGiven(piece.Node) ? StoryRow_SoundKey.Stays : "");
        }
        base.OnCreate();
        _shade = Node.Picture(s_shade, default, order: ShadeOrder).Node;
        _shade.IsSwitchedOn = false;
        _stars = Node.Effect(Particles.Stars, order: TellingOrder);
    }

    protected override string Taken => StoryRow_SoundKey.take;

    protected override async Task Run()
    {
        await base.Run();
        // Whoever has begun meanwhile needs no hand.
        if (showsEveryTime && !IsFirstStage && Misses == 0 && Interact is { CanInteractAndNotInteracting: true })
            ShowStepAfter(SecondsUntilHand);
    }

    protected override async Task Appear()
    {
        await Pause(lookSeconds);
        await Explain(story.Hi, given);
        // Whoever knows already what to do needn't hear it out.
        BeginTask(story.Task);
        choices.ChangePlaces();
        foreach (var card in choices.OrderBy(static card => card.Position.X))
        {
            await ShowChoices(StoryRow_SoundKey.card, [card]);
            await Pause(cardPause);
        }
    }

    protected override Task Wrong(Node choice)
    {
        SoundLoader.PlaySfxFromKey(StoryRow_SoundKey.wrong);
        HopHome(choice);
        listener.State.PlayOnce("refusal");
        if (!_isOnPlace)
            return Say(IsOnGiven(choice) ? StoryRow_SoundKey.Stays : "");
        return Say(choices.IndexOf(choice) is var card && card < answers.Count ? story.Moments[given.Count + card].WhyNot : story.Stray!.WhyNot);
    }

    protected override Task Correct(Node choice) => Praise(choice);

    protected override async Task StageClear(Node choice)
    {
        await Praise(choice);
        HideOthers(choice);
        await Pause(FitSeconds);
        places.ForEach(static place => place.Node.IsSwitchedOn = false);
        _shade.ExFadeActive(true, ShadeSeconds);
        await Pause(GatherSeconds);
        foreach (var (picture, moment) in given.Concat(answers).Zip(story.Moments))
            await Tell(picture, moment);
        _shade.ExFadeActive(false, ShadeSeconds);
        listener.State.PlayOnce("clear");
        await Pause(EndSeconds);
    }

    /// <summary>Whoever lays a picture onto one that was there from the beginning hears where there is room.</summary>
    private bool IsOnGiven(Node card) => given.Exists(picture => picture.Get<Collider>()!.Contains(card.ExGetSeenMiddle().AsVector2()));

    private async Task Praise(Node choice)
    {
        choice.PunchPlace(new(0, FitHeight), FitSeconds, swings: 1, elasticity: 0);
        await Pause(FitSeconds);
        _stars.PlayOnce(choice.Position);
        SoundLoader.PlaySfxFromKey(StoryRow_SoundKey.right);
        listener.State.PlayOnce("correct");
        await Pause(FitSeconds);
    }

    /// <summary>A picture comes near while it is told, and goes back to its place.</summary>
    private async Task Tell(Node picture, Moment moment)
    {
        var (place, size, look) = (picture.Position, picture.LocalScale, picture.Get<SpriteRenderer>()!);
        var order = look.SortingOrder;
        look.SortingOrder = TellingOrder;
        SoundLoader.PlaySfxFromKey(StoryRow_SoundKey.page);
        picture.ScaleTo(size * Large, FlightSeconds);
        picture.MoveTo(s_middle, FlightSeconds);
        SoundLoader.PlaySfxFromKey(moment.Sound);
        await Say(moment.Line);
        picture.ScaleTo(size, FlightSeconds);
        await picture.MoveTo(place, FlightSeconds).Finished(Visit);
        look.SortingOrder = order;
        await Pause(BetweenSeconds);
    }
}
