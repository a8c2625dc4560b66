using Tovana.Common.Extensions;
using Tovana.Common.Script.BaseFramework.Cameras;
using Tovana.Common.Script.BaseFramework.Touch;
using Tovana.Stock;

namespace Tovana.Common.Script.BaseFramework.Lecture.Scenes;

/// <summary>Numbers to choose from, at the lower edge of what the camera shows.</summary>
public sealed class NumberTray : Component
{
    private const float CardSize = 150, CardsApart = 215;

    private int _right;
    private DropPlace? _place;

    /// <summary>What there is to choose from.</summary>
    public IReadOnlyList<Node> Cards => [.. Node.FindAll<NumberCard>().Select(static card => card.Node)];

    /// <summary>It isn't seen before it offers something.</summary>
    /// <param name="look">What the numbers stand on, if they are no cards.</param>
    public static NumberTray Add(Node stage, int cards, Picture? look = null)
    {
        var tray = new Node("tray", stage).Add<AtEdge>(static edge => (edge.Side, edge.Distance) = (new(0, -1), new(0, 120))).Node;
        var board = Board(cards * CardsApart);
        tray.Picture(board, default, order: 30);
        var own = tray.Add<NumberTray>();
        for (var i = 0; i < cards; i++)
            own.AddCard(new((i - ((cards - 1) / 2f)) * CardsApart, 0, 0), look ?? s_card);
        tray.IsSwitchedOn = false;
        return own;
    }

    /// <summary>Shows numbers to choose from; the right one belongs to this thing, and is carried there or tapped. It can be asked again and again.</summary>
    /// <param name="counted">What the number tells of: it can be brought there, too.</param>
    public void Offer(int right, IEnumerable<int> wrong, Node thing, params Node[] counted)
    {
        _place?.Destroy();
        _right = right;
        _place = thing.Add<DropPlace>(place => place.Takes = piece => IsRight(piece.Node));
        _place.BelongsTo(counted);
        Node.IsSwitchedOn = true;
        var cards = Game.Random.Shuffle(Node.FindAll<NumberCard>());
        foreach (var card in cards)
            card.Node.IsSwitchedOn = false;
        foreach (var (card, number) in cards.Zip([right, .. wrong]))
        {
            card.Leave();
            card.Node.IsSwitchedOn = true;
            card.Node.LocalPosition = card.Home;
            card.Show(number);
        }
    }

    public bool IsRight(Node card) => card.Get<NumberCard>()?.num == _right;

    /// <summary>
    /// Tells why a number is wrong: it was let go at a place that isn't asked for yet, or the child was wrong again, and needs a hint. Else it hears what it has
    /// chosen; and whoever has only missed the place with the right number hears the task.
    /// </summary>
    /// <param name="later">The places that aren't asked for yet.</param>
    /// <param name="laterKey">The key of what is said there.</param>
    public Func<Node, string> Reasons(IEnumerable<Node> later, string laterKey, string hintKey)
    {
        var misses = 0;
        return card =>
            card.LocalPosition != card.Get<NumberCard>()!.Home && later.Any(place => place.ExGetSeenArea()?.Contains(card.Position.AsVector2()) == true) ? laterKey
            : !IsRight(card) && ++misses % 2 == 0 ? hintKey
            : "";
    }

    /// <summary>The right number lies where it belongs, also when it was only tapped.</summary>
    public void Take(Node card)
    {
        if (card.Get<NumberCard>() is { Place: null } number)
            number.Settle(_place!);
    }

    private void AddCard(Vector3 at, Picture look)
    {
        var node = new Node("number", Node) { LocalPosition = at };
        node.Area(new(CardSize + 20));
        node.Picture(look, default, order: 31);
        node.Add<NumberCard>(card => card.face = node.Numeral(1, default, 105, Colors.Ink, order: 32)).KeepHome(at);
    }

    private static readonly Picture s_card = Things.Card("", Colors.Orange, CardSize, CardSize);

    private static Picture Board(float width) => Picture.Draw($"tray of numbers {width}", width + 76, 204, p =>
    {
        p.Fill(Shape.Box(Rect.Around(default, new(width + 72, 200)), 50), Colors.Wood.Darker(0.2f));
        p.Fill(Shape.Box(Rect.Around(new(0, 4), new(width + 48, 176)), 40), Colors.Wood);
    });
}
