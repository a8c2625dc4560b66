namespace Tovana.Modules.Speaking;

/// <summary>
/// A question that a child answers aloud. It is heard when it has touched the microphone, and until it touches that again or has spoken: what was understood is
/// repeated, and counts. When it was nothing, the cards come. Who can't be heard answers with those. No answer has to be the right one.
/// </summary>
public sealed class SpokenChoice : Component, IKnowsNextMoves, IHearsChild
{
    private const int Order = 70;
    private const float FadeSeconds = 0.2f, SecondsOfAWord = 1;

    /// <summary>What is said when nothing was understood: a line of the lecture with this key, or these words themselves.</summary>
    public string whatKey = "What did you say?";

    /// <summary>The key of what is heard before a touched microphone opens.</summary>
    public string signal = "";

    /// <summary>Which answers the pointing hand may show.</summary>
    public Func<string, bool> isRight = static _ => true;

    /// <summary>Whether the cards are there from the start, for a child who needs help.</summary>
    public bool showsCards;

    /// <summary>
    /// Whether a touched card says its words, since the child shall learn to say them itself. Then it is an answer only for who can't be heard; else for everybody.
    /// </summary>
    public bool saysCards;

    /// <summary>Whether the button that has called the cards stays, and sends them away again.</summary>
    public bool closesCards;

    /// <summary>Sentences in which an answer is understood, too, with a {0} in its place.</summary>
    public IReadOnlyList<string> sentences = [];

    private IReadOnlyList<(string Phrase, Node Card)> _cards = [];
    private ChildsMicrophone _microphone = null!;
    private Node _button = null!;
    private SpokenPhrases _phrases = new();
    private SpeakingHabit _habit = null!;
    private TaskCompletionSource<string>? _answer;
    private CancellationTokenSource? _listening;
    private bool _areCardsThere, _isAnswering, _isCalled, _showsButton, _tellsOfCards, _isShowing;
    private double _calledAt = double.NegativeInfinity;

    /// <summary>Told when the child has said something that nobody understands, or nothing, before it is asked again.</summary>
    public event Action<string>? Missed;

    /// <summary>Told whenever the child has touched the microphone, be it allowed to listen or not.</summary>
    public event Action? Called;

    /// <summary>Whether the child is heard now.</summary>
    public bool IsListening => _microphone.IsListening;

    /// <summary>Whether the child has said anything when it was heard last, understood or not.</summary>
    public bool HasHeard => _microphone.HasHeard;

    /// <summary>Whether the child answers by touch now, or will with the next question.</summary>
    public bool IsByTouch => _habit.PrefersCards || (_areCardsThere && !saysCards);

    /// <summary>Whether the child has found out how it can answer: it has touched the microphone since it was asked, or has cards.</summary>
    public bool IsBegun => _isCalled || IsByTouch;

    /// <summary>Whether the last answer was a touched card.</summary>
    public bool WasTouched { get; private set; }

    /// <summary>Where the microphone stands.</summary>
    public Vector3 MicrophonePlace => _microphone.Node.Position;

    /// <summary>How loud the child is while it speaks, from 0 to 1.</summary>
    public float Loudness => _microphone.Loudness;

    bool IHearsChild.IsHearing => _listening is not null;

    /// <summary>Whether an answer would count now.</summary>
    private bool IsOpen => _answer is { Task.IsCompleted: false } && !_isAnswering && Interact.Above(Node) is null or { CanInteractAndNotInteracting: true };

    /// <summary>Whether the child may still touch the button that has called them: a card may come just there.</summary>
    private bool IsCallingCards => Game.Clock.Time < _calledAt + TouchRules.SecondsOfADoubleTap;

    /// <summary>
    /// Puts a microphone there, and beside it a button that calls up the cards, which stand where the lecture has put them. All of it is hidden until
    /// the first question.
    /// </summary>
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

    /// <summary>
    /// Shows what can be said before the child is asked. Whoever touches a card meanwhile hears its words. The question hides the cards again where
    /// they aren't needed.
    /// </summary>
    public IReadOnlyList<Node> ShowCards()
    {
        Show(true);
        _isShowing = true;
        return [.. _cards.Select(static card => card.Card)];
    }

    /// <summary>Shows before the child is asked what calls the cards, until they come.</summary>
    public Node ShowButton()
    {
        _showsButton = _button.IsSwitchedOn = true;
        return _button;
    }

    /// <summary>Waits in the child's turn for one answer, spoken or touched. Like a pause of the stage it ends the caller when the stage is left.</summary>
    /// <param name="visit">Ends with the stage.</param>
    /// <param name="isAgain">Whether the last answer to the same question was wrong: then cards that are there stay.</param>
    public async Task<string> Answer(CancellationToken visit, bool isAgain = false)
    {
        var answer = _answer = new();
        _isCalled = false;
        using var left = visit.Register(() => answer.TrySetCanceled(visit));
        Show(showsCards || (isAgain && _areCardsThere) || _habit.PrefersCards);
        SetActive(_microphone.Node, _habit.HasMicrophone);
        if (!_habit.HasMicrophone)
            FindMicrophone().Forget();
        try
        {
            return await answer.Task;
        }
        finally
        {
            StopListening();
        }
    }

    /// <summary>Lets microphone and cards go while somebody does what was said. The next question brings them back.</summary>
    public void Hide()
    {
        StopListening();
        SetActive(_microphone.Node, false);
        Show(false);
    }

    bool IKnowsNextMoves.HelpsByItself => true;

    IEnumerable<Move> IKnowsNextMoves.NextMoves() =>
        !IsOpen || _cards.Where(card => isRight(card.Phrase)).ToArray() is not [var first, ..] right ? []
            : _areCardsThere && IsByTouch ? right.Select(static card => new Move.Tap(card.Card))
            : [_listening is null ? new Move.Tap(_microphone.Node) : new Move.Speak(SecondsOfAWord, first.Phrase)];

    protected override void OnCreate()
    {
        _habit = SpeakingHabit.Of(Node);
        foreach (var (phrase, card) in _cards)
        {
            WhenTapped(card, () => Choose(phrase, card).Forget(), () => _areCardsThere && !IsCallingCards);
            card.Get<ClickableObject>()!.Listen(() => _isShowing, _ =>
            {
                card.Pulse();
                Tell(phrase).Forget();
            });
            card.IsSwitchedOn = false;
        }
        WhenTapped(_button, () =>
        {
            // They have just come by themselves: the child wanted to call them, too.
            if (_tellsOfCards)
                return;
            StopListening();
            Show(!_areCardsThere);
            _calledAt = Game.Clock.Time;
        });
        WhenTapped(_microphone.Node, () =>
        {
            _microphone.Ripple();
            _isCalled = true;
            Called?.Invoke();
            // Whoever wants to speak now is heard as soon as nobody else speaks.
            SoundLoader.StopNarration();
            if (_listening is null)
            {
                SoundLoader.PlaySfxFromKey(signal);
                Listen().Forget();
            }
            else if (IsListening)
                StopListening();
        });
        _microphone.Node.IsSwitchedOn = false;
    }

    protected override void OnUpdate() => _button.IsSwitchedOn = _showsButton || (IsOpen && (!_areCardsThere || (closesCards && _microphone.Node.IsSwitchedOn)));

    protected override void OnDestroy() => StopListening();

    private static void SetActive(Node thing, bool isThere)
    {
        if (isThere && !thing.IsSwitchedOn)
            thing.PopUp();
        if (isThere || thing.IsSwitchedOn)
            thing.ExFadeActive(isThere, FadeSeconds);
    }

    private void WhenTapped(Node thing, Action call, Func<bool>? isThere = null)
    {
        thing.GetOrAdd<ClickableObject>().Listen(() => IsOpen && isThere?.Invoke() != false, _ =>
        {
            Interact.Above(Node)?.ClickInteraction();
            call();
        });
    }

    private async Task Choose(string phrase, Node card)
    {
        StopListening();
        if (!IsByTouch)
        {
            card.Pulse();
            await Tell(phrase);
            return;
        }
        if (saysCards)
        {
            card.Pulse();
            await Repeat(phrase);
        }
        WasTouched = true;
        _answer!.TrySetResult(phrase);
    }

    /// <summary>Lets the child speak once. What it says is repeated and counts; otherwise it chooses a card.</summary>
    private async Task Listen()
    {
        using var listening = _listening = CancellationTokenSource.CreateLinkedTokenSource(Lifetime.Token);
        var answers = _phrases.Choices.SelectMany(answer => sentences.Prepend("{0}").Select(sentence => (Words: sentence.Replace("{0}", answer, StringComparison.Ordinal), answer)))
            .ToDictionary(static way => way.Words, static way => way.answer);
        var heard = await _microphone.Listen(_phrases with { Choices = [.. answers.Keys] }, listening.Token);
        if (listening.IsCancellationRequested)
            return;
        _listening = null;
        if (heard is null)
        {
            _habit.LoseMicrophone().Forget();
            SetActive(_microphone.Node, false);
            Show(true);
            return;
        }
        _habit.Listen(_microphone.HasHeard);
        if (answers.TryGetValue(heard, out var phrase))
        {
            await Repeat(phrase);
            WasTouched = false;
            _answer?.TrySetResult(phrase);
            return;
        }
        Missed?.Invoke(heard);
        Show(true);
        // The cards are there, and can be touched already.
        _tellsOfCards = true;
        await Tell(whatKey);
        _tellsOfCards = false;
    }

    /// <summary>A parent may have allowed it since the last question: then it stands beside the cards.</summary>
    private async Task FindMicrophone()
    {
        if (await _habit.FindMicrophone() && _answer is { Task.IsCompleted: false })
            SetActive(_microphone.Node, true);
    }

    private void StopListening()
    {
        _listening?.Cancel();
        _listening = null;
    }

    /// <summary>Says what counts now. Meanwhile nothing else does.</summary>
    private async Task Repeat(string key)
    {
        _isAnswering = true;
        await Tell(key);
        _isAnswering = false;
    }

    /// <summary>Says a line of the lecture with this key, or else the words themselves.</summary>
    private async Task Tell(string key)
    {
        await SoundLoader.Learn([(key, char.IsLetter(key[^1]) ? $"{char.ToUpperInvariant(key[0])}{key[1..]}!" : key)]);
        await SoundLoader.Say(key, Lifetime.Token);
    }

    private void Show(bool areCardsThere)
    {
        foreach (var (_, card) in _cards)
            SetActive(card, areCardsThere);
        (_areCardsThere, _showsButton, _isShowing) = (areCardsThere, false, false);
    }
}
