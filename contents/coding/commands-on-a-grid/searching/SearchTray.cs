namespace Tovana.Contents.Coding.Searching;

/// <summary>The board from which the child takes things, always one of each kind, until all lie on the way. It comes from below, and goes when it is empty.</summary>
public sealed class SearchTray : Component
{
    private const float X = -130, Y = -425, Apart = 160, ApartWithNumbers = 236, ThingSize = 120, NumberHeight = 74, PieceSize = 104, Height = 170, Below = 330, EnterSeconds = 1, NextSeconds = 0.4f;
    private const int Order = 30;

    public IReadOnlyList<SearchThing> Things { get; private set; } = [];

    /// <summary>What is seen, pale, where all of a kind have gone.</summary>
    public IReadOnlyList<Node> Traces { get; private set; } = [];

    public bool IsEmpty => Things.All(static thing => thing.Place is not null);

    /// <param name="counted">What the way is made of, if one sees beside each kind, on a piece of that way, how many of it lie there.</param>
    internal static SearchTray Add(Node stage, IReadOnlyList<SearchKind> kinds, Paving? counted)
    {
        var hasNumbers = counted is not null;
        var tray = new Node("tray", stage) { LocalPosition = new(X, Y - Below, 0) };
        var apart = hasNumbers ? ApartWithNumbers : Apart;
        var board = Stock.Things.Board((kinds.Count * apart) + 40, Height);
        tray.Picture(board, default, board.Size.Y, Order);
        var traces = new List<Node>();
        return tray.Add<SearchTray>(own => (own.Traces, own.Things) = (traces, [.. kinds.Index().ToArray().ExShuffle().Zip(Arrange.Row(kinds.Count, apart), (one, at) =>
        {
            var beside = hasNumbers ? new Vector2(apart / 4, 0) : default;
            if (counted is not null)
                tray.Picture(Stock.Things.RoadPiece(Sides.Left | Sides.Right, counted), at + beside, PieceSize, Order + 1);
            var number = hasNumbers ? tray.Numeral(0, at + beside, NumberHeight, Colors.Ink, Order + 2) : null;
            var pile = Pile(tray, one.Item, one.Index, at - beside, number);
            traces.Add(Trace(tray, one.Item, at - beside, pile[^1]));
            return pile;
        }).SelectMany(static pile => pile)]));
    }

    internal Task Enter(CancellationToken token) => Node.MoveBy(new(0, Below), EnterSeconds).Ease(Ease.OutBack).Finished(token);

    internal Task Leave(CancellationToken token) => Node.MoveBy(new(0, -Below), EnterSeconds).Ease(Ease.InQuad).Finished(token);

    /// <summary>Comes when the last one lies on the way.</summary>
    private static Node Trace(Node tray, SearchKind kind, Vector2 at, SearchThing last)
    {
        var trace = tray.Picture(kind.Thing, at + new Vector2(0, 4), HeightOf(kind), Order + 1);
        trace.Color = Color.White.WithAlpha(0.25f);
        trace.Node.Area(new(ThingSize));
        trace.Node.IsSwitchedOn = false;
        last.Dropped += drop => trace.Node.IsSwitchedOn |= drop.IsRight;
        return trace.Node;
    }

    private static float HeightOf(SearchKind kind) => ThingSize * kind.Thing.Size.Y / MathF.Max(kind.Thing.Size.X, kind.Thing.Size.Y);

    /// <summary>As soon as one lies on the way, the next one comes.</summary>
    private static SearchThing[] Pile(Node tray, SearchKind kind, int number, Vector2 at, Numeral? count)
    {
        var pile = Enumerable.Range(0, kind.Count).Select(i =>
        {
            var node = tray.Picture(kind.Thing, at + new Vector2(0, 4), HeightOf(kind), Order + 2).Node;
            node.Area(new(ThingSize));
            node.IsSwitchedOn = i == 0;
            return node.Add<SearchThing>(thing => thing.kind = number);
        }).ToArray();
        foreach (var (i, thing) in pile.Index())
            thing.Dropped += drop =>
            {
                if (!drop.IsRight)
                    return;
                count?.Show(i + 1);
                if (i + 1 == pile.Length)
                    return;
                pile[i + 1].Node.IsSwitchedOn = true;
                pile[i + 1].Node.PopUp(NextSeconds);
            };
        return pile;
    }
}
