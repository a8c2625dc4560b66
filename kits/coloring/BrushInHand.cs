namespace Tovana.Modules.Coloring;

/// <summary>What the child takes to the things that shall be painted. The tool to which it belongs stays in its place.</summary>
public abstract class BrushInHand : Component
{
    private const float Size = 260;
    private const int OrderInHand = 1040;

    private Node _stand = null!;
    private (Renderer Part, int Order)[] _looks = [];

    protected PaintTool Tool { get; private set; } = null!;

    /// <summary>With all that goes along with it.</summary>
    protected Node Brush { get; private set; } = null!;

    public static void Add<T>(PaintTool tool) where T : BrushInHand, new() => tool.Node.Add<T>(brush => brush.SetUp(tool));

    /// <summary>It isn't seen any more, wherever it is.</summary>
    public void PutAway() => Brush.IsSwitchedOn = false;

    protected virtual void SetUp(PaintTool tool)
    {
        Tool = tool;
        _stand = new($"stand of {tool.Node.Name}", tool.Node.Parent);
        _looks = [.. tool.look.FindAll<Renderer>().Select(static part => (part, part.SortingOrder))];
        Brush = tool.Node.Picture(tool.brush, default, Size, OrderInHand).Node;
        PutAway();
        tool.piece.OnBeginDragEvent += (_, _) => Take();
        tool.piece.CameHome += () =>
        {
            tool.look.SetParent(tool.Node, keepWorldPlace: false);
            PutAway();
        };
    }

    private void Take()
    {
        _stand.LocalPosition = Tool.piece.Home;
        Tool.look.SetParent(_stand, keepWorldPlace: false);
        // What is taken in hand has been raised as a whole.
        foreach (var (part, order) in _looks)
            part.SortingOrder = order;
        foreach (var (i, part) in Brush.FindAll<Renderer>().Index())
            part.SortingOrder = OrderInHand + i;
        Brush.IsSwitchedOn = true;
    }
}
