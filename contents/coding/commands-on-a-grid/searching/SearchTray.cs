namespace Tovana.Contents.Coding.Searching;

/// <summary>The board from which the child takes things. It comes from below, and goes when it is empty.</summary>
public sealed class SearchTray : Component
{
    private const float X = -130, Y = -425, Apart = 126, ThingSize = 104, Height = 170, Below = 330, EnterSeconds = 0.6f;
    private const int Order = 30;

    public IReadOnlyList<SearchThing> Things { get; private set; } = [];

    public bool IsEmpty => Things.All(static thing => thing.Place is not null);

    internal static SearchTray Add(Node stage, IReadOnlyList<SearchKind> kinds)
    {
        var all = kinds.SelectMany(static (kind, i) => Enumerable.Repeat((Thing: kind.Thing, Kind: i), kind.Count)).ExShuffle().ToArray();
        var tray = new Node("tray", stage) { LocalPosition = new(X, Y - Below, 0) };
        var board = Stock.Things.Board((all.Length * Apart) + 40, Height);
        tray.Picture(board, default, board.Size.Y, Order);
        return tray.Add<SearchTray>(own => own.Things = [.. all.Zip(Arrange.Row(all.Length, Apart), (one, at) =>
        {
            var height = ThingSize * one.Thing.Size.Y / MathF.Max(one.Thing.Size.X, one.Thing.Size.Y);
            var node = tray.Picture(one.Thing, at + new Vector2(0, 4), height, Order + 1).Node;
            node.Area(new(Apart));
            return node.Add<SearchThing>(thing => thing.kind = one.Kind);
        })]);
    }

    internal Task Enter(CancellationToken token) => Node.MoveBy(new(0, Below), EnterSeconds).Ease(Ease.OutBack).Finished(token);

    internal Task Leave(CancellationToken token) => Node.MoveBy(new(0, -Below), EnterSeconds).Ease(Ease.InQuad).Finished(token);
}
