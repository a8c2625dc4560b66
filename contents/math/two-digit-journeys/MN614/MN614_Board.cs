namespace Tovana.Contents.Math.MN614.Scripts;

/// <summary>Shows the coins of a walk, tens above ones, and what they make together.</summary>
public sealed class MN614_Board : Component
{
    public const float Seconds = 0.8f;

    private const float Width = 1180, Height = 560, Left = -480, Step = 118, Row = 120;
    private const int Order = 80, Ten = 10;

    public IReadOnlyList<Node> Tens { get; private set; } = null!;

    public IReadOnlyList<Node> Ones { get; private set; } = null!;

    public Node Number { get; private set; } = null!;

    /// <param name="stage">What it appears in.</param>
    /// <param name="coins">Their values.</param>
    /// <param name="from">Where it comes from.</param>
    public static MN614_Board Add(Node stage, int[] coins, Vector2 from)
    {
        var node = new Node("board", stage) { LocalPosition = new(from, 0) };
        node.Picture(Things.Card("", Color.White, Width, Height), default, Height, Order);
        var board = node.Add<MN614_Board>(own => (own.Tens, own.Ones) = (Lay(node, coins, Ten, Row), Lay(node, coins, 1, -Row)));
        board.Number = node.Words($"{coins.Sum()}", new(375, 0), 260, Colors.Ink, Order + 2).Node;
        node.MoveLocalTo(new Vector3(0, -20, 0), Seconds).Ease(Ease.OutQuad);
        node.PopUp(Seconds);
        return board;
    }

    private static Node[] Lay(Node board, int[] coins, int worth, float y)
    {
        return [.. coins.Where(coin => coin == worth).Select((_, i) => board.Picture(MN614Scene.Picture(worth), new(Left + (i * Step), y), worth == Ten ? 116 : 96, Order + 1).Node)];
    }
}
