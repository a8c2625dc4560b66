using Tovana.Modules.Asking;

namespace Tovana.Modules.PairCards;

/// <summary>The child finds two cards that make the number together, until no card has a partner.</summary>
public abstract class PairStage : AskingStage, IKnowsNextMoves
{
    private const string Appeared = "mn607_08_pop", Touched = "mo503_03_touch", First = "ld409_03_success_01", Fail = "lc401_01_fail";
    private const string Found = "mn607_07_marimba", Applause = "mo503_01_clap01_02", Cleared = "mn401_02_stageclear";
    private const float TapSeconds = 1.2f;

    public SkeletonRenderer friend = null!;

    /// <summary>What the friend wants.</summary>
    public Node bubble = null!;

    public int answer;
    public PairCard[] cards = [];

    /// <summary>Whether the hand finds the first pair.</summary>
    public bool isShown;

    /// <summary>The keys of what is said when it is the child's turn after that, and by the friend when two cards don't fit.</summary>
    public string yourTurn = "", wrong = "";

    private PairCard? _first;

    private IEnumerable<PairCard> Free => cards.Where(static card => !card.IsPicked);

    /// <summary>Two cards that belong together.</summary>
    private PairCard[] NextPair => Free.Select(card => Free.Where(other => other != card && other.cardVal + card.cardVal == answer).Take(1).Prepend(card).ToArray())
        .FirstOrDefault(static pair => pair.Length == 2) ?? [];

    protected override IEnumerable<Node> Choices => Free.Select(static card => card.Node);

    public override void StartStage(Action<StageBase>? completeCallback)
    {
        base.StartStage(completeCallback);
        Begin().Forget();
    }

    IEnumerable<Move> IKnowsNextMoves.NextMoves()
    {
        if (!Interact!.CanInteract)
            return [];
        var next = _first is { } first ? Free.Where(card => card.cardVal + first.cardVal == answer) : NextPair;
        // Whoever has picked a card without a partner picks any other one, and begins anew.
        return next.Concat(Free).Take(1).Select(static card => new Move.Tap(card.Node));
    }

    protected override void OnCreate()
    {
        foreach (var card in cards)
        {
            card.Deselect();
            card.ClickPredicate += (_, _) => Interact!.CanInteractAndNotInteracting && !card.IsPicked;
            card.OnClick += (_, _) => Pick(card);
        }
    }

    private async Task Begin()
    {
        await Pause(0.3f);
        SoundLoader.PlaySfxFromKey(Appeared);
        await Explain(task, bubble);
        if (isShown)
        {
            await Show(NextPair);
            if (NextPair.Length == 0)
            {
                await Finish();
                return;
            }
            await Say(yourTurn);
        }
        OpenTurn();
    }

    private async Task Show(PairCard[] pair)
    {
        foreach (var card in pair)
        {
            HandGuideUtils.Click(shareData?.HandGuide, card.Node.Position);
            await Pause(TapSeconds);
            SoundLoader.PlaySfxFromKey(Touched);
            card.Select();
            await Pause(SpokenNumber.Say(card.cardVal) + 0.5f);
        }
        await Take(pair[0], pair[1]);
    }

    private void Pick(PairCard card)
    {
        Interact!.ClickInteraction();
        SoundLoader.PlaySfxFromKey(Touched);
        card.Select();
        if (_first is not { } first)
        {
            _first = card;
            friend.State.PlayOnce("correct");
            SoundLoader.PlaySfxFromKey(First);
            return;
        }
        _first = null;
        CloseTurn();
        (first.cardVal + card.cardVal == answer ? GoOn(first, card) : PutBack(first, card)).Forget();
    }

    private async Task PutBack(PairCard first, PairCard second)
    {
        SoundLoader.PlaySfxFromKey(Fail);
        friend.State.PlayOnce("wrong");
        var needsHelp = Miss();
        SoundLoader.PlayFromKeyIfNonePlaying(wrong);
        // Long enough to see both.
        await Pause(0.8f);
        first.Deselect();
        second.Deselect();
        OpenTurn();
        if (needsHelp)
            await ShowNextMove(Visit);
    }

    private async Task GoOn(PairCard first, PairCard second)
    {
        Hit();
        await Take(first, second);
        if (NextPair.Length > 0)
            OpenTurn();
        else
            await Finish();
    }

    /// <summary>Two cards that belong together fly to the friend.</summary>
    private async Task Take(PairCard first, PairCard second)
    {
        SoundLoader.PlaySfxFromKey(Found);
        await Pause(0.4f);
        await Explain($"{first.cardVal} + {second.cardVal} = {answer}", first.Node, second.Node, bubble);
        SoundLoader.PlaySfxFromKey(Applause);
        friend.State.PlayOnce("clear");
        foreach (var card in new[] { first, second })
        {
            card.Node.MoveTo(friend.Node.Position + new Vector3(0, 150, 0), 0.6f).Ease(Ease.InQuad);
            card.Node.ScaleTo(0, 0.6f);
        }
        await Pause(0.7f);
    }

    private async Task Finish()
    {
        foreach (var card in Free)
            card.Node.ScaleTo(0, 0.3f);
        friend.State.Set(0, "clear", loop: true);
        await Say(Cleared);
        CompleteStage();
    }
}
