namespace Tovana.Modules.Common.Sequences;

/// <summary>Something is to be seen, and the child finds the card that shows it. Then everybody sees that it was right.</summary>
public abstract class WatchStage : VaskStageBase<ShareData>
{
    private const int CardOrder = 60;
    private const float CardsAt = -408;

    /// <summary>Who watches, too, or is watched.</summary>
    public SkeletonRenderer hero = null!;

    /// <summary>What the friend says: at first, as the question, and at the end.</summary>
    public string hi = "", look = "", smile = "";

    /// <summary>The effect that is heard from it now and then while the child thinks.</summary>
    public string sigh = "";

    private ParticleSystem _sparkle = null!;

    /// <summary>The effects of a card that appears, and of a wrong and a right one.</summary>
    protected abstract (string Card, string Wrong, string Right) Sounds { get; }

    /// <summary>What is seen can be touched, too, and is no answer.</summary>
    protected override IEnumerable<Node> Choices => choices;

    /// <summary>What the child sees on one of the cards.</summary>
    protected virtual Node Seen => hero.Node;

    /// <summary>Whether the question comes with the last card, and not with the first one.</summary>
    protected virtual bool AsksLast => false;

    /// <summary>The cards lie side by side at the lower edge, elsewhere in every play. The first one is right.</summary>
    /// <param name="whyNot">The reasons against the others.</param>
    public void LayOut(IReadOnlyList<Picture> cards, IReadOnlyList<string> whyNot, float apart)
    {
        var spots = Arrange.Row(cards.Count, apart);
        SetChoices([.. cards.Zip(spots, (card, spot) => Node.Picture(card, new(spot.X, CardsAt), order: CardOrder).Node)], whyNot);
    }

    protected override void OnCreate()
    {
        base.OnCreate();
        _sparkle = Node.Effect(Particles.Stars, order: CardOrder + 1);
    }

    protected sealed override async Task Appear()
    {
        await Watch();
        var asked = AskWhenQuiet(look, AsksLast ? ChoicesApart * (choices.Count - 1) : 0);
        await ShowChoices(Sounds.Card);
        await asked;
        if (sigh.Length > 0)
            Sigh(SighOnce).Forget();
    }

    protected override Task Wrong(Node choice)
    {
        SoundLoader.PlaySfxFromKey(Sounds.Wrong);
        choice.SayNo();
        Act("wrong");
        return Say(reasons[choice]);
    }

    protected sealed override async Task StageClear(Node choice)
    {
        SoundLoader.PlaySfxFromKey(Sounds.Right);
        _sparkle.PlayOnce(choice.ExGetSeenMiddle());
        Praise(choice);
        await Reveal();
    }

    /// <summary>The right card stays for a moment longer than the others.</summary>
    protected virtual void Praise(Node choice)
    {
        HideOthers(choice);
        choice.Pulse();
    }

    /// <summary>What is heard and seen of the friend now and then while the child thinks.</summary>
    protected virtual void SighOnce() => SoundLoader.PlaySfxFromKey(sigh);

    /// <summary>What is to be seen before the cards come. What is said of it may last until the question.</summary>
    protected abstract Task Watch();

    /// <summary>What is to be seen after the right card.</summary>
    protected abstract Task Reveal();

    /// <summary>The friend does something once, and rests again.</summary>
    protected void Act(string animation) => hero.State.PlayOnce(animation);
}
