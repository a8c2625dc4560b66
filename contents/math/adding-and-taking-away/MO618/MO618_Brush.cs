namespace Tovana.Contents.Math.MO618;

/// <summary>The brush of a pot. The child takes it to what shall be painted, and the pot stays where it stands.</summary>
public sealed class MO618_Brush : Component
{
    private const float Size = 260, TagSize = 84, TagY = 44;
    private const int OrderInHand = 1040;

    private PaintTool _tool = null!;
    private Node _stand = null!;
    private SpriteRenderer _pot = null!, _brush = null!, _tag = null!;
    private int _potOrder;

    public static void Add(PaintTool tool) => tool.Node.Add<MO618_Brush>(brush =>
    {
        brush._tool = tool;
        brush._stand = new($"stand of {tool.Node.Name}", tool.Node.Parent);
        (brush._pot, brush._brush) = (tool.look.Find<SpriteRenderer>()!, tool.Node.Picture(tool.brush, default, Size, OrderInHand));
        brush._potOrder = brush._pot.SortingOrder;
        // The number goes along: one sees what one carries.
        brush._tag = brush._brush.Node.Picture(Things.Card($"{tool.startNumber}", tool.color, TagSize, TagSize), new(0, TagY));
        brush.PutAway();
        tool.piece.OnBeginDragEvent += (_, _) => brush.Take();
        tool.piece.CameHome += () =>
        {
            tool.look.SetParent(tool.Node, keepWorldPlace: false);
            brush.PutAway();
        };
    });

    /// <summary>It isn't seen any more, wherever it is.</summary>
    public void PutAway() => _brush.Node.IsSwitchedOn = false;

    /// <summary>It was the wrong one.</summary>
    public void Shake() => _brush.Node.PunchTurn(20, 1, 8);

    private void Take()
    {
        _stand.LocalPosition = _tool.piece.Home;
        _tool.look.SetParent(_stand, keepWorldPlace: false);
        // What is taken in hand has been raised as a whole.
        (_pot.SortingOrder, _brush.SortingOrder, _tag.SortingOrder) = (_potOrder, OrderInHand, OrderInHand + 1);
        _brush.Node.IsSwitchedOn = true;
    }
}
