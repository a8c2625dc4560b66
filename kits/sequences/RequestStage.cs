namespace Tovana.Modules.Common.Sequences;

/// <summary>
/// A friend says hello, and its bubble shows what it wants. The child finds the same among the choices; it flies to the friend's hand or mouth,
/// and the friend is glad. Each of these parts can be told in another way.
/// </summary>
public abstract partial class RequestStage : VaskStageBase<ShareData>
{
    private const float ChewSeconds = 1.2f, MouthfulSize = 0.5f, WishSeconds = 0.6f;

    /// <summary>The friend stands below its wish, to the left.</summary>
    private static readonly Vector3 s_wishWay = new(180, 150, 0);

    public SkeletonRenderer hero = null!;

    /// <summary>Shows what is wanted, unless that is only told.</summary>
    public Node? bubble;

    /// <summary>What the friend says: at first, with the bubble, and when it has what it wanted.</summary>
    public string hi = "", look = "", smile = "";

    /// <summary>Effects that are heard from the friend now and then while it waits.</summary>
    public string[] sighs = [];

    /// <summary>How large the right choice is in the friend's hand.</summary>
    public float goalScale = 0.75f;

    /// <summary>Whether it is eaten, and not held.</summary>
    public bool isEaten;

    /// <summary>Whether the other choices stay where they are, as on a counter.</summary>
    public bool othersStay;

    /// <summary>Whether the friend stays when it has what it wanted: mostly the last one does.</summary>
    public bool friendStays;

    /// <summary>Whether it sparkles already where the child has found the right choice.</summary>
    public bool sparkles;

    private ParticleSystem _joy = null!;

    protected abstract RequestSounds Sounds { get; }

    /// <summary>Whether the wish comes out of the friend; else it grows where it is.</summary>
    protected virtual bool IsWishSent => false;

    /// <summary>How long the wish is still to be seen when the child has found it.</summary>
    protected virtual float WishStays => 0;

    /// <summary>How long the friend points before its wish is seen. Without it, it points when it asks.</summary>
    protected virtual float PointSeconds => 0;

    /// <summary>How long the wish is seen before the friend asks for it.</summary>
    protected virtual float AskAfter => 0;

    /// <summary>How long the wish is seen before there is anything to choose from.</summary>
    protected virtual float OfferAfter => 1;

    /// <summary>Whether that time only begins when the friend asks.</summary>
    protected virtual bool AsksFirst => false;

    /// <summary>What whoever touches the wish itself hears, if anything.</summary>
    protected virtual string WishTouched => OnlyShown_SoundKey.Wish;

    protected override float FirstSize => 0.7f;

    /// <summary>The animation with which it is eaten.</summary>
    protected virtual string Eating => "eat";

    /// <summary>The animations that the friend shows with its sighs, one with each.</summary>
    protected virtual string[] Pondering { get; } = ["curious"];

    /// <summary>Where the right choice flies to.</summary>
    protected virtual Vector3 Goal => hero.Bone(isEaten ? "mouth" : "hand").Position;

    protected override void OnCreate()
    {
        base.OnCreate();
        _joy = Node.Effect(Particles.Stars);
        bubble?.LocalScale = default;
        if (bubble is not null && WishTouched.Length > 0)
            OnlyShown.Add(bubble, WishTouched);
    }

    protected sealed override async Task Appear()
    {
        await Come();
        if (PointSeconds > 0)
        {
            Act("point");
            await Pause(PointSeconds);
        }
        ShowWish();
        // What there is to choose from comes while the friend still speaks.
        var asked = Ask();
        if (AsksFirst)
            await asked;
        await Pause(OfferAfter);
        await Offer();
        await asked;
        Sigh(hero, sighs, poses: Pondering).Forget();
    }

    protected override async Task Wrong(Node choice)
    {
        SoundLoader.PlaySfxFromKey(Sounds.Wrong);
        choice.SayNo();
        Act("wrong");
        await SayWhy(reasons[choice]);
    }

    protected sealed override async Task StageClear(Node choice)
    {
        if (sparkles)
            Burst(choice);
        await Bring(choice);
        await Enjoy(choice);
        if (!friendStays)
            await Leave();
    }

    /// <summary>The friend comes, and says hello. What it says may last until it asks.</summary>
    protected virtual Task Come()
    {
        Act("greeting");
        return Say(hi);
    }

    /// <summary>The choices come; ends when the child may choose.</summary>
    protected virtual Task Offer() => ShowChoices(Sounds.Choice);

    /// <summary>The right choice goes to the friend, and all others go away.</summary>
    protected virtual async Task Bring(Node choice)
    {
        SoundLoader.PlaySfxFromKey(Sounds.Flight);
        if (!othersStay)
            HideOthers(choice);
        bubble?.ExFadeActive(false, 0.5f).After(WishStays);
        await Fly(choice, Goal, isEaten ? MouthfulSize : goalScale);
        choice.IsSwitchedOn = false;
        if (isEaten)
        {
            Act(Eating);
            SoundLoader.PlaySfxFromKey(Sounds.Bite);
            _joy.PlayOnce(Goal);
            await Pause(ChewSeconds);
        }
        else if (choice.Get<SpriteRenderer>() is { Sprite: { Picture: { } picture } sprite })
        {
            Take(picture, sprite.Size.Y * goalScale);
        }
    }

    /// <summary>The friend takes what has flown to it into its hand.</summary>
    protected virtual void Take(Picture thing, float height) => hero.Hold(thing, height);

    /// <summary>The friend has what it wanted.</summary>
    protected virtual Task Enjoy(Node choice)
    {
        SoundLoader.PlaySfxFromKey(Sounds.Joy);
        if (!isEaten)
            _joy.PlayOnce(Goal);
        Act("clear");
        return Say(smile);
    }

    /// <summary>The friend goes. By itself it stays until the next stage.</summary>
    protected virtual Task Leave() => Task.CompletedTask;

    /// <summary>Does something once, and rests again.</summary>
    protected void Act(string animation) => hero.State.PlayOnce(animation);

    private void ShowWish()
    {
        if (bubble is null)
            return;
        SoundLoader.PlaySfxFromKey(Sounds.Bubble);
        bubble.PopUp(0.5f);
        if (IsWishSent)
            bubble.MoveLocalTo(bubble.LocalPosition, WishSeconds).From(bubble.LocalPosition - s_wishWay).Ease(Ease.OutBack);
    }

    private async Task Ask()
    {
        await AskWhenQuiet(look, AskAfter);
        if (PointSeconds <= 0)
            Act("point");
    }
}
