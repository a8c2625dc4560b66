namespace Tovana.Modules.Talks;

/// <summary>An empty bubble beside somebody who shall speak, and cards with words for it.</summary>
public sealed class WordCards : Component
{
    private const float CardsAt = -372, Apart = 345, Grown = 1.2f, GrowSeconds = 0.3f, AppearSeconds = 0.5f, FadeSeconds = 0.4f, Called = 1.1f, CallSeconds = 1;
    private const int AskSwellings = 2;
    private const int Order = 60;

    private Node _dots = null!;
    private Tween? _call;

    /// <summary>How long the other cards take to go when the words are found.</summary>
    public float othersFadeSeconds = 1;

    /// <summary>Where the words belong.</summary>
    public DropPlace Bubble { get; private set; } = null!;

    /// <summary>In the order in which they are heard.</summary>
    public IReadOnlyList<WordCard> Cards { get; private set; } = [];

    /// <param name="speaker">Who shall speak.</param>
    /// <param name="bubble">The middle of the empty bubble.</param>
    /// <param name="tail">Where its tail hangs, from -1 at the left to 1 at the right: towards the one who shall speak.</param>
    /// <param name="sayings">One of them is right. They lie elsewhere in every play.</param>
    public static WordCards Add(Node parent, SkeletonData speaker, Vector2 bubble, float tail, params IReadOnlyList<Saying> sayings)
    {
        var node = new Node("words", parent);
        var look = DrawEmpty(tail);
        var place = node.Picture(look, bubble, look.Size.Y * Grown, Order).Node;
        place.Area(new(WordCard.Width * 1.2f, WordCard.Height * 1.3f));
        place.IsSwitchedOn = false;
        var mixed = sayings.ToArray();
        mixed.ExListShuffle();
        return node.Add<WordCards>(words =>
        {
            words._dots = place;
            words.Cards = [.. mixed.Zip(Arrange.Row(mixed.Length, Apart), (saying, spot) => WordCard.Add(node, speaker, saying, spot + new Vector2(0, CardsAt), tail, Order + 1))];
            words.Bubble = place.Add<DropPlace>(place => place.Takes = static piece => piece is WordCard { Saying.IsRight: true });
            foreach (var card in words.Cards)
            {
                card.Node.IsSwitchedOn = false;
                // Whoever holds words sees where they belong.
                card.OnBeginDragEvent += (_, _) => words.Call();
            }
        });
    }

    /// <summary>The empty bubble appears: somebody is at a loss for words.</summary>
    public void Ask()
    {
        SoundLoader.PlaySfxFromKey(Talk_SoundKey.bubble);
        _dots.PopUp().OnComplete(() => Call(AskSwellings));
    }

    /// <summary>All cards that aren't there yet appear at once: nobody shall err because there was only one to choose from.</summary>
    internal void Offer() => Offer([.. Cards.Where(static card => !card.Node.IsSwitchedOn)]);

    /// <summary>These cards appear.</summary>
    internal void Offer(params IReadOnlyList<WordCard> cards)
    {
        SoundLoader.PlaySfxFromKey(Talk_SoundKey.card);
        foreach (var card in cards)
            card.Node.PopUp(AppearSeconds);
    }

    /// <summary>The words are found: their card is the bubble now, and the others go.</summary>
    internal void Fill(WordCard right)
    {
        right.Node.ScaleTo(Grown, GrowSeconds);
        _dots.ExFadeActive(false, GrowSeconds);
        foreach (var card in Cards)
            if (card != right && card.Node.IsSwitchedOn)
                card.Node.ExFadeActive(false, othersFadeSeconds);
    }

    /// <summary>What was said is over.</summary>
    public void Leave()
    {
        foreach (var card in Cards)
            if (card.Node.IsSwitchedOn)
                card.Node.ExFadeActive(false, FadeSeconds);
    }

    /// <summary>The bubble swells, and goes on as long as words are held. It always comes to rest by itself.</summary>
    private void Call(int times = 1)
    {
        if (_call is { IsActive: true })
            return;
        _call = _dots.Pulse(Called, CallSeconds, times).OnComplete(() =>
        {
            if (Cards.Any(static card => card.IsDragging))
                Call();
        });
    }

    private static Picture DrawEmpty(float tail)
    {
        var bubble = Things.SpeechBubble(WordCard.Width, WordCard.Height, tail);
        return Picture.Draw($"empty bubble {tail}", bubble.Size.X, bubble.Size.Y, p =>
        {
            bubble.Draw(p);
            foreach (var spot in Arrange.Row(3, 62))
                p.Fill(Shape.Circle(spot, 17), Colors.Ink.WithAlpha(0.28f));
        });
    }
}
