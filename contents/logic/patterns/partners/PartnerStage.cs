namespace Tovana.Contents.Logic.Patterns;

/// <summary>
/// Two who belong together show how. Then somebody else is there alone, and the child finds in a tray who or what belongs there in the same
/// way. A lecture only says how its pairs act.
/// </summary>
public abstract class PartnerStage : VaskStageBase<ShareData>, IShowsOnCard
{
    private const float SlideSeconds = 0.5f, SwellSeconds = 0.4f, FadeSeconds = 0.5f;

    private readonly List<(Node Thing, string Reply)> _taken = [];
    private string[] _replies = [];
    private PartnerTray _tray = null!;
    private ParticleSystem _joy = null!;

    /// <summary>What belongs to the second one. It comes out of sight, and is there when its picture has flown to its place.</summary>
    public Renderer partner = null!;

    /// <summary>Asks for the partner at its empty place.</summary>
    public QuestionMark questionMark = null!;

    /// <summary>What the child is asked.</summary>
    public string question = "";

    Node IShowsOnCard.OnCard => questionMark.Node;

    protected abstract PartnerSounds Sounds { get; }

    /// <summary>Only the cards: the homes, mothers and meals of the first two answer as well, but nobody chooses from them.</summary>
    protected override IEnumerable<Node> Choices => choices;

    protected override float RestSeconds => 0.3f;

    /// <summary>How long one only sees that somebody is missing, before the child is asked.</summary>
    protected virtual float WonderSeconds => 0;

    /// <summary>How long the tray comes, and is there, before its first picture.</summary>
    protected virtual float EmptySeconds => 0.5f;

    /// <summary>When the pictures fade after the right one was chosen, and when the tray goes.</summary>
    protected virtual (float Pictures, float Tray) StaySeconds => default;

    /// <summary>Whether the child is asked when all pictures are there, and not before they come.</summary>
    protected virtual bool AsksLast => false;

    protected virtual float FlightSeconds => 0.7f;

    /// <summary>How high the arc is in which the right picture flies; without it, it flies straight.</summary>
    protected virtual float FlightHeight => 0;

    /// <summary>Fills the tray, from above.</summary>
    /// <param name="answer">The place of the right picture.</param>
    /// <param name="cards">Each picture, and what is said when it is chosen: why it doesn't belong there, or that it does.</param>
    public void Offer(int answer, params (Picture Picture, string Reply)[] cards)
    {
        _tray = PartnerTray.Add(Node, cards.Length);
        choices = [.. cards.Select((card, i) => _tray.Card(card.Picture, i, cards.Length))];
        answers = [choices[answer]];
        useShuffle = true;
        _replies = [.. cards.Select(static card => card.Reply)];
    }

    /// <summary>Names what is no answer, such as what the first one has. Whoever takes that hears whose it is.</summary>
    public void Keep(string reply, params IEnumerable<Node> things) => _taken.AddRange(things.Select(thing => (thing, reply)));

    protected override void OnCreate()
    {
        base.OnCreate();
        _joy = Node.Effect(Particles.Stars);
        partner.Node.IsSwitchedOn = false;
        if (places.Count == 0)
            OnlyShown.Add(questionMark.Node, OnlyShown_SoundKey.CardGap);
        foreach (var (thing, reply) in _taken)
            OnlyShown.Add(thing, reply);
    }

    /// <summary>The first two come together.</summary>
    protected abstract Task ShowPair();

    /// <summary>The second one comes, and is alone.</summary>
    protected abstract Task Come();

    /// <summary>The second one is disappointed.</summary>
    protected abstract void Sigh();

    /// <summary>The second one sees that its partner is found.</summary>
    protected virtual void Hope() { }

    /// <summary>The second one and its partner do what the first two did.</summary>
    protected abstract Task Join();

    /// <summary>Both pairs are together: what happens until the next stage.</summary>
    protected virtual Task Leave() => Task.CompletedTask;

    protected sealed override async Task Appear()
    {
        await ShowPair();
        await Come();
        questionMark.Ask();
        await Pause(WonderSeconds);
        if (places.Count == 0 && !AsksLast)
            BeginTask(question);
        _tray.Come().Forget();
        await Pause(EmptySeconds);
        // What is carried can be taken as soon as it is there.
        if (places.Count > 0 && !AsksLast)
            GiveTask(question);
        await ShowChoices(Sounds.Choice);
        if (AsksLast)
            GiveTask(question);
    }

    /// <summary>Each picture slides to its place in the tray.</summary>
    protected override void Enter(Node choice)
    {
        var place = choice.LocalPosition;
        choice.IsSwitchedOn = true;
        choice.MoveLocalTo(place, SlideSeconds).From(place - new Vector3(PartnerTray.Width, 0, 0)).Ease(Ease.OutCubic);
    }

    protected sealed override async Task Wrong(Node choice)
    {
        SoundLoader.PlaySfxFromKey(Sounds.Wrong);
        // What was carried is on its way home.
        if (places.Count == 0)
            choice.SayNo();
        questionMark.Shake();
        Sigh();
        await Say(ReplyTo(choice));
    }

    protected sealed override async Task StageClear(Node choice)
    {
        SoundLoader.PlaySfxFromKey(Sounds.Right);
        if (!IsCarried(choice))
            Burst(choice, PartnerTray.Order + 1);
        questionMark.Go().Forget();
        Hope();
        Clear(choice).Forget();
        await Bring(choice);
        var said = Say(ReplyTo(choice));
        await Join();
        await said;
        // After the last one all celebrate.
        if (!IsLastStage)
            SoundLoader.PlaySfxFromKey(Sounds.Clear);
        await Leave();
    }

    /// <summary>Goes there on its feet, its face ahead, and rests.</summary>
    protected Task Walk(SkeletonRenderer who, float to, float seconds) => who.GoBy(to - who.Node.Position.X, Gait.Walk, Visit, seconds);

    private string ReplyTo(Node choice) => _replies[choices.IndexOf(choice)];

    private async Task Clear(Node choice)
    {
        await Pause(StaySeconds.Pictures);
        HideOthers(choice);
        await Pause(StaySeconds.Tray - StaySeconds.Pictures);
        _tray.Leave();
    }

    /// <summary>Where the partner comes by itself, its picture swells, and goes with the others.</summary>
    protected async Task Swell(Node choice)
    {
        choice.ScaleTo(choice.LocalScale * 1.2f, SwellSeconds);
        await Pause(StaySeconds.Pictures);
        choice.ExFadeActive(false, FadeSeconds);
    }

    /// <summary>The partner comes. Unless a lecture has another way, the picture flies off its card to where it is missing, and becomes it.</summary>
    protected virtual async Task Bring(Node choice)
    {
        var picture = choice.Children[0];
        var (place, size) = (partner.Bounds.Center, partner.Bounds.Height / picture.Get<SpriteRenderer>()!.Bounds.Height);
        picture.SetParent(Node);
        choice.ExFadeActive(false, 0.2f);
        picture.ScaleTo(picture.LocalScale * size, FlightSeconds);
        await picture.JumpTo(place, FlightHeight, FlightSeconds).Finished(Visit);
        picture.IsSwitchedOn = false;
        partner.Node.IsSwitchedOn = true;
        _joy.PlayOnce(new(place, 0));
        SoundLoader.PlaySfxFromKey(Sounds.Landed);
    }
}
