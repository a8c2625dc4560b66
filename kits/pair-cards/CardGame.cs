namespace Tovana.Modules.PairCards;

/// <summary>Somebody wants so many of a thing, and cards lie there with fewer on each.</summary>
/// <param name="Thing">The name of its picture.</param>
/// <param name="Task">The key of the task.</param>
/// <param name="Under">On what the friend puts the things, like candles on a cake.</param>
/// <param name="Band">Who takes a thing each. Without a band, the friend keeps them all.</param>
public sealed record CardGame(Backdrop Where, SkeletonData Friend, string Thing, int Answer, int[] Cards, Color Color, string Task, Picture? Under = null, params string[] Band)
{
    private const float FriendX = -490, TableY = -415, CakeY = -345, ShelfTop = 41, ShelfFoot = -505;

    /// <summary>Whether the things float above the friend, as balloons do.</summary>
    public bool Floats { get; init; }

    /// <summary>Three or fewer cards lie side by side and are larger.</summary>
    private bool IsSmall => Cards.Length <= 3;

    private Vector2 CardSize => IsSmall ? new(280, 380) : new(250, 320);

    /// <summary>What is said of two cards that belong together, whichever comes first.</summary>
    public IEnumerable<string> Sums => (from first in Cards from second in Cards where first + second == Answer select Formula.Sum(first, second)).Distinct();

    public void AddTo(WishStage stage)
    {
        Where.AddTo(stage.Node);
        (stage.answer, stage.task) = (Answer, Task);
        // At a table he stands further back.
        stage.friend = stage.Node.Figure(Friend, new(FriendX, Under is null ? -470 : -390), 1.15f, order: 10);
        stage.bubble = Wish(stage.Node);
        stage.band = [.. Band.Zip(Arrange.Row(Band.Length, 165), (name, at) => Musician(stage.Node, name, at + new Vector2(250, -500)))];
        stage.spots = [.. Arrange.Row(Answer, Under is null ? 96 : 50).Select(at => at + new Vector2(FriendX, Floats ? 75 : Under is null ? -440 : -235))];
        if (Under is { } under)
        {
            stage.Node.Picture(s_table, new(FriendX, TableY - (s_table.Size.Y / 2)), order: 19);
            stage.Node.Picture(under, new(FriendX, CakeY), 160, order: 20);
        }
        var apart = CardSize + new Vector2(IsSmall ? 30 : 50, 45);
        var places = Arrange.Rows(Cards.Length, IsSmall ? 1 : 2, apart);
        var middle = new Vector2(Cards.Length == 4 ? 220 : 250, -75);
        foreach (var (y, count) in places.CountBy(static place => place.Y))
        {
            var shelf = stage.Node.Picture(Things.Shelf((count * apart.X) + 40), middle + new Vector2(0, y - (CardSize.Y / 2) - ShelfTop), order: 5);
            // The posts of the upper one carry both.
            if (y == places[0].Y)
                shelf.OnPostsFrom(ShelfFoot, side: 0.45f);
        }
        stage.cards = [.. Cards.Zip(places.ExShuffle(), (count, place) => Card(stage.Node, count, place + middle))];
    }

    private static readonly Picture s_table = Picture.Draw("little table", 460, 160, static p =>
    {
        foreach (var x in new[] { -170, 170 })
            p.Fill(Craft.Box(x, -20, 34, 120, 8), Colors.Wood.Darker(0.25f));
        p.Solid(Craft.Box(0, 55, 450, 44, 18), Colors.Wood, 10);
    });

    private static SkeletonRenderer Musician(Node stage, string name, Vector2 feet)
    {
        var data = Guests.Get(name);
        return stage.Figure(data, feet, height: 200, order: 12);
    }

    private Node Wish(Node stage)
    {
        var bubble = new Node("bubble", stage) { LocalPosition = new(-470, 265, 0) };
        var speech = Things.SpeechBubble(360, 230, tail: 0);
        bubble.Picture(speech, default, order: 30);
        bubble.Words($"{Answer}", new(-70, 4), 170, Colors.Ink, order: 31);
        bubble.Picture(Pictures.Get(Thing), new(75, 4), 120, order: 31);
        return bubble;
    }

    private PairCard Card(Node stage, int count, Vector2 at)
    {
        var (width, height) = (CardSize.X, CardSize.Y);
        var card = new Node($"card {Array.IndexOf(Cards, count) + 1} with {count}", stage) { LocalPosition = new(at, 0) };
        var light = card.Picture(Things.Card("", Colors.Yellow, width + 34, height + 34), default, height + 66, order: 19).Node;
        BrightEdge.Add(card, look: card.Picture(Things.Card("", Color, width, height), default, height + 32, order: 20));
        card.Words($"{count}", new(0, height * 0.17f), height * 0.53f, Colors.Ink, order: 21);
        Node[] things = [.. Arrange.Row(count, MathF.Min(70, (width - 30) / count)).Select(spot => card.Picture(Pictures.Get(Thing), spot + new Vector2(0, height * -0.28f), 66, order: 21).Node)];
        card.Area(CardSize);
        return card.Add<PairCard>(one => (one.cardVal, one.things, one.cardSelectedImage) = (count, things, light));
    }
}
