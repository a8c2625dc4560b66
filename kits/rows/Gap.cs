namespace Tovana.Modules.Rows;

/// <summary>An empty place that asks for something. Its mark is out of sight until the lecture lets it blink, and goes as soon as the place is full.</summary>
public sealed class Gap : DropPlace
{
    public Node Mark { get; private set; } = null!;

    /// <param name="room">How large the mark is, and the area in which a piece can be dropped.</param>
    public static Gap Add(Node parent, Vector2 at, Vector2 room, int order)
    {
        var node = new Node("gap", parent) { LocalPosition = new(at, 0) };
        // One sees it hop when it is touched.
        var mark = node.Picture(Things.Gap(room.X, room.Y), Vector2.Zero, room.Y, order).Node;
        mark.IsSwitchedOn = false;
        node.Area(room);
        var gap = node.Add<Gap>(gap => gap.Mark = mark);
        gap.Changed += () => mark.IsSwitchedOn = gap.IsFree;
        return gap;
    }
}
