namespace Tovana.Modules.Rows;

/// <summary>Puts figures into rows.</summary>
public static class RowFigures
{
    /// <summary>
    /// A figure that stands on the lower edge of its room, as large as fits in. Its node is the middle of the room, as that of a gap is, so it can
    /// be carried there.
    /// </summary>
    public static Node FigureInRoom(this Node parent, SkeletonData figure, Vector2 at, Vector2 room, int order)
    {
        var node = new Node(figure.Name, parent) { LocalPosition = new(at, 0) };
        node.Area(room);
        node.Figure(figure, new(0, -room.Y / 2), MathF.Min(room.X / figure.Bounds.Width, room.Y / figure.Bounds.Height), order);
        return node;
    }
}
