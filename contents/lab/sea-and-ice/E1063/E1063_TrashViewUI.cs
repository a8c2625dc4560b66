namespace Tovana.Contents.Exp.E1063;

/// <summary>Shows at the lower edge what the ship has swallowed, and how much is still missing. It comes when the ship sets off.</summary>
public sealed class E1063_TrashViewUI : Component
{
    private const float Apart = 66, FromEdge = 46, IconHeight = 58, Height = 76, PopSeconds = 0.95f;
    private const int Order = 610;

    private Vector2[] _spots = [];
    private int _count;

    internal static E1063_TrashViewUI Add(Node stage, int count)
    {
        var node = new Node("counter", stage) { IsSwitchedOn = false };
        node.Add<AtEdge>(static edge => (edge.Side, edge.Distance) = (new(0, -1), new(0, FromEdge)));
        var width = (count * Apart) + 20;
        node.Picture(Picture.Draw($"counter of {count}", width, Height, p =>
        {
            p.Fill(Craft.Box(0, 0, width, Height, 26), Color.White.WithAlpha(0.88f));
            foreach (var spot in Arrange.Row(count, Apart))
                p.Fill(Shape.Circle(spot, 25), Color.Rgb(0xD3E2EE));
        }), default, order: Order);
        return node.Add<E1063_TrashViewUI>(view => view._spots = [.. Arrange.Row(count, Apart)]);
    }

    /// <summary>One more is inside.</summary>
    public void IconView(Picture look)
    {
        if (_count < _spots.Length)
            Node.Picture(look, _spots[_count++], IconHeight, Order + 1).Node.PopUp(PopSeconds);
    }
}
