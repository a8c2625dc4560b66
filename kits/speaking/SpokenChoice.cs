namespace Tovana.Modules.Speaking;

/// <summary>
/// A question that a child answers aloud, or by touching a card. First it speaks: what was understood is repeated, and counts. When it was
/// nothing, the cards come. After two such times, or without a microphone, they are there from the start. No answer has to be the right one.
/// </summary>
public sealed class SpokenChoice : Component, IKnowsNextMoves
{
    private const int Order = 70;

    /// <summary>What is said when nothing was understood: a line of the lecture with this key, or these words themselves.</summary>
    public string whatKey = "What did you say?";

    /// <summary>Which answers the pointing hand may show.</summary>
    public Func<string, bool> isRight = static _ => true;

    /// <summary>Whether the cards are there from the start, for a child who needs help.</summary>
    public bool showsCards;

    private IReadOnlyList<(string Phrase, Node Card)> _cards = [];
    private ChildsMicrophone _microphone = null!;
    private Node _button = null!;
    private SpokenPhrases _phrases = new();
    private SpeakingHabit _habit = null!;
    private TaskCompletionSource<string>? _answer;
    private CancellationTokenSource? _listening;
    private bool _areCardsThere, _isAnswering;

    /// <summary>Whether an answer would count now.</summary>
    private bool IsOpen => _answer is { Task.IsCompleted: false } && !_isAnswering && Interact.Above(Node) is null or { CanInteractAndNotInteracting: true };

    /// <summary>Puts a microphone there, and beside it a button that calls up the cards. They stand where the lecture has put them, and are hidden until then.</summary>
    /// <param name="phrases">All that may be said here, also what has no card.</param>
    /// <param name="cards">The answers to touch, each with its phrase.</param>
    public static SpokenChoice Add(Node parent, Vector2 at, SpokenPhrases phrases, params IReadOnlyList<(string Phrase, Node Card)> cards)
    {
        var node = new Node("spoken choice", parent);
        return node.Add<SpokenChoice>(choice =>
        {
            (choice._phrases, choice._cards) = (phrases with { Others = [.. phrases.Others.Union(SpokenPhrases.Anything)] }, cards);
            (choice._microphone, choice._button) = (ChildsMicrophone.Add(node, at, Order), CardsButton.Add(node, at + new Vector2(250, -30), Order));
        });
    }

    /// <summary>Waits in the child's turn for one answer, spoken or touched. Like a pause of the stage it ends the caller when the stage is left.</summary>
    /// <param name="visit">Ends with the stage.</param>
    /// <param name="isAgain">Whether the last answer to the same question was wrong: then cards that are there stay.</param>
    public async Task<string> Answer(CancellationToken visit, bool isAgain = false)
    {
        var answer = _answer = new();
        using var left = visit.Register(() => answer.TrySetCanceled(visit));
        Show(showsCards || (isAgain && _areCardsThere) || _habit.PrefersCards);
        _microphone.Node.IsSwitchedOn = _habit.HasMicrophone;
        if (!_areCardsThere)
            Listen().Forget();
        try
        {
            return await answer.Task;
        }
        finally
        {
            StopListening();
        }
    }

    IEnumerable<Move> IKnowsNextMoves.NextMoves() =>
        !IsOpen ? [] : _areCardsThere ? _cards.Where(card => isRight(card.Phrase)).Select(static card => new Move.Tap(card.Card)) : [new Move.Tap(_button)];

    protected override void OnCreate()
    {
        _habit = SpeakingHabit.Of(Node);
        foreach (var (phrase, card) in _cards)
            WhenTapped(card, () => _answer!.TrySetResult(phrase));
        WhenTapped(_button, () =>
        {
            StopListening();
            Show(true);
        });
        WhenTapped(_microphone.Node, () =>
        {
            _microphone.Ripple();
            if (_listening is null)
                Listen().Forget();
        });
        Show(false);
    }

    protected override void OnUpdate() => _button.IsSwitchedOn = IsOpen && !_areCardsThere;

    protected override void OnDestroy() => StopListening();

    private void WhenTapped(Node thing, Action call)
    {
        var touch = thing.GetOrAdd<ClickableObject>();
        touch.ClickPredicate += (_, _) => IsOpen;
        touch.OnClick += (_, _) =>
        {
            Interact.Above(Node)?.ClickInteraction();
            call();
        };
    }

    /// <summary>Lets the child speak once. What it says is repeated and counts; otherwise it chooses a card.</summary>
    private async Task Listen()
    {
        using var listening = _listening = CancellationTokenSource.CreateLinkedTokenSource(Lifetime.Token);
        var phrase = await _microphone.Listen(_phrases, listening.Token);
        if (listening.IsCancellationRequested)
            return;
        _listening = null;
        if (phrase is null)
        {
            _habit.HasMicrophone = _microphone.Node.IsSwitchedOn = false;
            Show(true);
            return;
        }
        _isAnswering = true;
        var isUnderstood = _phrases.Choices.Contains(phrase);
        if (!isUnderstood)
        {
            _habit.Miss();
            Show(true);
            await Say(whatKey);
        }
        else
            await Say(phrase);
        _isAnswering = false;
        if (isUnderstood)
            _answer?.TrySetResult(phrase);
    }

    private void StopListening()
    {
        _listening?.Cancel();
        _listening = null;
    }

    /// <summary>Says a line of the lecture with this key, or else the words themselves.</summary>
    private async Task Say(string key)
    {
        await SoundLoader.Learn([(key, char.IsLetter(key[^1]) ? $"{char.ToUpperInvariant(key[0])}{key[1..]}!" : key)]);
        await Wait.Seconds(SoundLoader.PlayFromKey(key), Lifetime.Token);
    }

    private void Show(bool areCardsThere)
    {
        foreach (var (_, card) in _cards)
        {
            if (areCardsThere && !card.IsSwitchedOn)
                card.PopUp();
            card.IsSwitchedOn = areCardsThere;
        }
        _areCardsThere = areCardsThere;
    }
}
