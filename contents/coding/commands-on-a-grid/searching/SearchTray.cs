namespace Tovana.Contents.Coding.Searching;

/// <summary>The board from which the child takes things, always one of each kind, until all lie on the way. It comes from below, and goes when it is empty.</summary>
public sealed class SearchTray : Component
{
    private const float X = -130, Y = -425, Apart = 160, ApartWithNumbers = 236, ThingSize = 120, NumberHeight = 84, Height = 170, Below = 330, EnterSeconds = 1, NextSeconds = 0.4f;
    private const int Order = 30;

    public IReadOnlyList<SearchThing> Things { get; private set; } = [];

    public bool IsEmpty => Things.All(static thing => thing.Place is not null);

    /// <param name="hasNumbers">Whether one sees beside each kind how many of it lie on the way.</param>
    internal static SearchTray Add(Node stage, IReadOnlyList<SearchKind> kinds, bool hasNumbers)
    {
        var tray = new Node("tray", stage) { LocalPosition = new(X, Y - Below, 0) };
        var apart = hasNumbers ? ApartWithNumbers : Apart;
        var board = Stock.Things.Board((kinds.Count * apart) + 40, Height);
        tray.Picture(board, default, board.Size.Y, Order);
        return tray.Add<SearchTray>(own => own.Things = [.. kinds.Index().ToArray().ExShuffle().Zip(Arrange.Row(kinds.Count, apart), (one, at) =>
        {
            var beside = hasNumbers ? new Vector2(apart / 4, 0) : default;
            var number = hasNumbers ? tray.Numeral(0, at + beside, NumberHeight, Colors.Ink, Order + 1) : null;
            return Pile(tray, one.Item, one.Index, at - beside, number);
        }).SelectMany(static pile => pile)]);
    }

    internal Task Enter(CancellationToken token) => Node.MoveBy(new(0, Below), EnterSeconds).Ease(Ease.OutBack).Finished(token);

    internal Task Leave(CancellationToken token) => Node.MoveBy(new(0, -Below), EnterSeconds).Ease(Ease.InQuad).Finished(token);

    /// <summary>As soon as one lies on the way, the next one comes.</summary>
    private static SearchThing[] Pile(Node tray, SearchKind kind, int number, Vector2 at, Numeral? count)
    {
        var height = ThingSize * kind.Thing.Size.Y / MathF.Max(kind.Thing.Size.X, kind.Thing.Size.Y);
        var pile = Enumerable.Range(0, kind.Count).Select(i =>
        {
            var node = tray.Picture(kind.Thing, at + new Vector2(0, 4), height, Order + 2).Node;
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
