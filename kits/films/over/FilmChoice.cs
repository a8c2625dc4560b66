namespace Tovana.Modules.Common.Fennik;

/// <summary>
/// Two to four cards over a film, of which the child chooses one: <c>await Choose(film, choice, question)</c> in a <see cref="FennikExpStage"/>. They lie
/// in another order each time.
/// </summary>
public sealed class FilmChoice : Component
{
    private const float Room = 1340, Gap = 50, Largest = 320, Y = -340, Inner = 0.82f, Below = 900, RiseSeconds = 0.5f;

    /// <summary>Whether a wrong card goes away when the child has heard why. As a rule it stays.</summary>
    public bool wrongOnesGo;

    /// <summary>Whether the hand shows at once which one is right: the first of several questions of a kind, or where the child may try each.</summary>
    public bool beginsWithExample;

    /// <summary>Whether they pop up one after the other, each with its sound, in the order in which the question names them.</summary>
    public bool comesOneByOne;

    /// <summary>Whether they pop up together where they lie, instead of rising from below. Then the others fade when one is chosen.</summary>
    public bool popsUp;

    /// <summary>Whether a card stays in sight, gray, when the child has seen what comes of it.</summary>
    public bool keepsTried;

    /// <summary>So long the chosen card is seen before the story goes on.</summary>
    public float secondsToSee = 0.8f;

    /// <summary>How often the right card swells when the child has found it.</summary>
    public int swells = 2;

    /// <summary>Whether the story goes on while the right card still swells over it.</summary>
    public bool goesOnAtOnce;

    private readonly List<FilmCard> _left = [];
    private IReadOnlyList<FilmCard> _cards = [];

    /// <param name="stage">The stage in which it is asked.</param>
    /// <param name="cards">What there is to choose from. Where all are right, the child decides how the story goes on.</param>
    public static FilmChoice Add(Node stage, params IReadOnlyList<FilmCard> cards)
    {
        var layer = stage.OverFilm("choice");
        layer.LocalPosition = new(0, Y, 0);
        return layer.Add<FilmChoice>(choice =>
        {
            choice._cards = cards;
            choice._left.AddRange(cards);
        });
    }

    internal bool HasOneLeft => _left.Count == 1;

    internal int NumberOf(FilmCard card) => _cards.Index().First(one => one.Item == card).Index;

    /// <summary>The child has seen what comes of it.</summary>
    internal void TakeAway(FilmCard card) => _left.Remove(card);

    /// <summary>Lays out the cards that are left, below the screen.</summary>
    internal (AnswerRow Row, Func<Node, FilmCard> CardOf) Lay()
    {
        var row = new Node("cards", Node).Add<AnswerRow>();
        var size = MathF.Min(Largest, ((Room + Gap) / _cards.Count) - Gap);
        var cards = _left.ToDictionary(card => row.Node.Picture(Look(card), default).Node);
        row.Set(cards.Keys, size + Gap, node => cards[node].IsRight);
        if (keepsTried)
            foreach (var (i, tried) in _cards.Except(_left).Index())
            {
                // It comes with the others, and is no part of them: the hand points to the middle of a card.
                var place = new Vector3(row.Answers[0].LocalPosition.X - ((i + 1) * (size + Gap)), 0, 0);
                var card = row.Node.Picture(Look(tried).Grey(), place.AsVector2()).Node;
                if (!popsUp)
                    card.MoveLocalTo(place, RiseSeconds).From(place - new Vector3(0, Below, 0)).Ease(Ease.OutBack);
                row.Node.LocalPosition += new Vector3((size + Gap) / 2, 0, 0);
            }
        return (row, node => cards[node]);

        Picture Look(FilmCard card) => card.Picture.On(Things.Card("", Colors.Orange, size, size), new(size * Inner));
    }
}
