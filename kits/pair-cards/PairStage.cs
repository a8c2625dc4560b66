namespace Tovana.Modules.PairCards;

/// <summary>The child finds two cards that make the number together, until no card has a partner.</summary>
public abstract class PairStage : AskingStage, IKnowsNextMoves
{
    public SkeletonRenderer friend = null!;
    public int answer;
    public PairCard[] cards = [];

    private PairCard? _first;

    /// <summary>Whoever has one card is asked for the other, if there is one.</summary>
    protected override bool IsBegun => _first is { } first && HasPartner(first);

    /// <summary>A card that has no partner counts all the same, with the next one.</summary>
    protected override Task RepeatTask(CancellationToken token) =>
        _first is { } first && !HasPartner(first) ? Remind(PairStage_SoundKey.Stays, token) : base.RepeatTask(token);

    protected IEnumerable<PairCard> Free => cards.Where(static card => !card.IsPicked);

    /// <summary>Two cards that belong together.</summary>
    protected PairCard[] NextPair => Free.Select(card => Free.Where(other => other != card && other.cardVal + card.cardVal == answer).Take(1).Prepend(card).ToArray())
        .FirstOrDefault(static pair => pair.Length == 2) ?? [];

    IEnumerable<Move> IKnowsNextMoves.NextMoves()
    {
        if (!Interact!.CanInteract)
            return [];
        // Whoever has picked a card without a partner sees that with any other one.
        var next = _first is { } first ? Free.Where(card => card.cardVal + first.cardVal == answer).DefaultIfEmpty(Free.First()) : NextPair;
        return next.Select(static card => new Move.Tap(card.Node));
    }

    public override void ActivateStage()
    {
        base.ActivateStage();
        WrongPair.Learn(from first in cards where HasPartner(first) from second in cards where second != first select (first.cardVal, second.cardVal), answer).Forget();
    }

    protected override void OnCreate()
    {
        foreach (var card in cards)
            disposer.Add(card.Listen(() => Interact!.CanInteractAndNotInteracting && !card.IsPicked, _ => Touch(card)));
    }

    /// <summary>Says the task, and opens the turn.</summary>
    protected abstract override Task Run();

    /// <summary>Answers each touch.</summary>
    protected abstract void PlayTouch();

    /// <summary>Answers the choice of a card.</summary>
    protected abstract void Greet(PairCard card, bool isFirst);

    /// <summary>What comes of two cards that belong together.</summary>
    protected abstract Task Take(PairCard first, PairCard second);

    /// <summary>Counts two cards that don't belong together, and leaves time to see both. True when the child needs stronger help.</summary>
    protected abstract Task<bool> Refuse(PairCard first, PairCard second);

    /// <summary>What two cards make that don't belong together. It begins with one that has a partner.</summary>
    protected string Wrong(PairCard first, PairCard second)
    {
        var (from, other) = (HasPartner(first), first.cardVal).CompareTo((HasPartner(second), second.cardVal)) >= 0 ? (first, second) : (second, first);
        return WrongPair.Tell(from.cardVal, other.cardVal, answer);
    }

    /// <summary>Other cards still have a partner.</summary>
    protected virtual void AskForMore() => ReopenTurn();

    /// <summary>No card has a partner any more.</summary>
    protected abstract Task Finish();

    /// <summary>As long as a pair is told, the other cards lie in the shade: they can't be touched.</summary>
    protected void Shade(bool isShaded)
    {
        foreach (var card in Free)
            card.Shade(isShaded);
    }

    private bool HasPartner(PairCard first) => Free.Any(card => card != first && card.cardVal + first.cardVal == answer);

    private void Touch(PairCard card)
    {
        Interact!.ClickInteraction();
        PlayTouch();
        card.Select();
        Greet(card, isFirst: _first is null);
        if (_first is not { } first)
        {
            _first = card;
            AskForOther(() => _first == card).Forget();
            return;
        }
        _first = null;
        CloseTurn();
        (first.cardVal + card.cardVal == answer ? GoOn(first, card) : PutBack(first, card)).Forget();
    }

    private async Task PutBack(PairCard first, PairCard second)
    {
        var needsHelp = await Refuse(first, second);
        first.Deselect();
        second.Deselect();
        ReopenTurn();
        if (!needsHelp)
            return;
        SwellForHelp(NextPair.Select(static card => card.Node));
        await ShowNextMove(Visit);
    }

    private async Task GoOn(PairCard first, PairCard second)
    {
        Hit();
        await Take(first, second);
        if (NextPair.Length > 0)
            AskForMore();
        else
            await Finish();
    }
}
