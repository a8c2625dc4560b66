namespace Tovana.Modules.RobotLessons;

/// <summary>Deals cards in another order in every play, so many at a time, and fills the gaps that they leave.</summary>
public sealed class CardTable : Component
{
    /// <summary>How a card looks whose turn hasn't come.</summary>
    private static readonly Color s_pale = Color.White.WithAlpha(0.45f);

    private readonly Queue<LessonCard> _waiting = [];
    private LessonCard?[] _lying = [];

    /// <summary>The whole deck.</summary>
    public IReadOnlyList<LessonCard> cards = [];

    /// <summary>The kinds of the first cards, where it matters what lies there at the beginning.</summary>
    public IReadOnlyList<object> first = [];

    /// <summary>Whether the cards come in the order of their list.</summary>
    public bool keepsOrder;

    /// <summary>Whether only the first card that lies there can be taken. The others are pale until it is their turn.</summary>
    public bool isQueue;

    /// <summary>Where cards lie, as many as one sees at a time.</summary>
    public IReadOnlyList<Vector2> places = [];

    /// <summary>Where only some cards lead on, one of those always lies on the table, as long as there are any.</summary>
    public Func<LessonCard, bool> leadsOn = static _ => true;

    /// <summary>From one card to the next; at 0 all come together.</summary>
    public float secondsApart = 0.15f;

    /// <summary>What is seen below the cards as long as others wait.</summary>
    public Node? rest;

    /// <summary>The cards that the child can take now.</summary>
    public IEnumerable<LessonCard> Lying => _lying.OfType<LessonCard>();

    /// <summary>Whether the whole deck has been dealt and taken.</summary>
    public bool IsEmpty => _waiting.Count == 0 && !Lying.Any();

    /// <summary>Puts a card into each gap; ends with the last one.</summary>
    public async Task Deal(CancellationToken token)
    {
        var isFirst = true;
        for (var gap = Array.IndexOf(_lying, null); gap >= 0 && _waiting.Count > 0; gap = Array.IndexOf(_lying, null))
        {
            var card = _lying[gap] = Draw();
            card.Node.LocalPosition = new(places[gap], 0);
            card.Node.IsSwitchedOn = true;
            card.Node.PopUp();
            CallNext();
            if (secondsApart > 0 || isFirst)
                SoundLoader.PlaySfxFromKey(LearningRobot_SoundKey.NewCard);
            isFirst = false;
            if (rest is not null)
                rest.IsSwitchedOn = _waiting.Count > 0;
            if (secondsApart > 0)
                await Wait.Seconds(secondsApart, token);
        }
    }

    /// <summary>The card has left the table, and leaves a gap.</summary>
    public void Take(LessonCard card)
    {
        _lying[Array.IndexOf(_lying, card)] = null;
        CallNext();
    }

    protected override void OnCreate()
    {
        _lying = new LessonCard?[places.Count];
        var deck = (keepsOrder ? cards : Game.Random.Shuffle(cards)).ToList();
        // Each of them moves to the front.
        foreach (var kind in Game.Random.Shuffle(first))
        {
            var card = deck.FindLast(card => card.kind.Equals(kind))!;
            deck.Remove(card);
            deck.Insert(0, card);
        }
        foreach (var card in deck)
        {
            card.Node.IsSwitchedOn = false;
            _waiting.Enqueue(card);
        }
    }

    private void CallNext()
    {
        if (!isQueue)
            return;
        foreach (var (i, card) in Lying.Index())
        {
            var isNext = i == 0;
            card.Node.Get<SpriteRenderer>()!.Color = isNext ? Color.White : s_pale;
            card.Node.Get<LoosePiece>()!.Enabled = isNext;
        }
    }

    /// <summary>The next card; before the last gap closes, one that leads on.</summary>
    private LessonCard Draw()
    {
        if (_lying.Count(static card => card is null) == 1 && !Lying.Any(leadsOn) && _waiting.Any(leadsOn))
            while (!leadsOn(_waiting.Peek()))
                _waiting.Enqueue(_waiting.Dequeue());
        return _waiting.Dequeue();
    }
}
