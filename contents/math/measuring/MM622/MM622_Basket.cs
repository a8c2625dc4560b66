namespace Tovana.Contents.Math.MM622.Scripts;

/// <summary>The table on which two vegetables lie side by side, both from the same line on, and a ruler that the child puts below them.</summary>
public sealed class MM622_Basket : Component
{
    private const float Start = -525, Unit = 150, Thicker = 1.2f, FirstY = 235, SecondY = 75, RulerY = -20, RulerHome = -330, PencilLength = 220, DrawSeconds = 0.5f;
    private const int Longest = 7, Order = 10;

    private Node? _mark;

    public LoosePiece ruler = null!;

    /// <summary>The line from which on one measures.</summary>
    public Node zero = null!;

    public Ruler Scale { get; private set; } = null!;

    /// <summary>Whether the ruler begins about where the vegetables do. Many begin with its one.</summary>
    public bool IsZeroAtStart => MathF.Abs(ruler.Node.Position.X - zero.Position.X) < 0.6f * Unit;

    public Node First { get; private set; } = null!;

    public Node Second { get; private set; } = null!;

    public static MM622_Basket Add(Node parent)
    {
        var basket = new Node("table", parent).Add<MM622_Basket>();
        Backdrops.Table.AddTo(basket.Node);
        basket.zero = basket.Node.Picture(s_line, new(Start - 5, 140), order: Order - 1).Node;
        var size = new Vector2(Longest * Unit + 60, 120);
        var shadow = new Node("place of the ruler", basket.Node) { LocalPosition = new(Start, RulerY, 0) };
        var slot = shadow.Picture(Things.Slot(size.X, size.Y), new((size.X / 2) - 30, -size.Y / 2), size.Y, Order - 1);
        shadow.Area(new(size.X, 330), new((size.X / 2) - 30, 0));
        shadow.Add<DropPlace>(place => place.Aim = slot.Node);
        basket.Scale = basket.Node.Ruler(new(Longest, Unit) { Width = 120, NumberSize = 54 }, new(Start, RulerHome), Order + 5);
        basket.Scale.Node.Area(size, new((size.X / 2) - 30, -size.Y / 2));
        basket.ruler = basket.Scale.Node.Add<LoosePiece>();
        // Whoever carries it knows by then what to take.
        BrightEdge.Add(basket.Scale.Node, isSeenInHand: false);
        return basket;
    }

    /// <summary>The vegetables lie here as long as they have grown.</summary>
    public void Lay(MM622_Plant first, MM622_Plant second)
    {
        (First, Second) = (Vegetable(first, FirstY), Vegetable(second, SecondY));

        Node Vegetable(MM622_Plant plant, float y)
        {
            var (length, picture) = (plant.Length * Unit, plant.crop(plant.Length * Unit / Thicker));
            return Node.Picture(picture, new(Start + (length / 2), y), picture.Size.Y * Thicker, Order).Node;
        }
    }

    /// <summary>A pencil draws a line from the end of a vegetable down to the ruler.</summary>
    public void Mark(Node vegetable, int length)
    {
        _mark?.Destroy();
        var top = new Vector2(Start + (length * Unit), vegetable.LocalPosition.Y + 50);
        _mark = Node.AddEndLine(top, RulerY, Order + 1);
        var pencil = new Node("pencil", Node) { LocalPosition = new(top, 0) };
        // It leans to the right, with its tip at its place.
        pencil.Picture(Things.Pencil(PencilLength, stands: true, thickness: 48), Angles.Towards(60) * (PencilLength / 2), order: Order + 8).Node.LocalAngles = new(0, 0, 150);
        pencil.MoveLocalYTo(RulerY, DrawSeconds).OnComplete(() => pencil.ExFadeActive(false, 0.3f));
    }

    private static readonly Picture s_line = Picture.Draw("starting line", 10, 400, static p => p.Fill(Craft.Box(0, 0, 10, 400, 5), Color.White));
}
