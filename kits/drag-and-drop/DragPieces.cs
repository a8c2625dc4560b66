namespace Tovana.Modules.DragAndDrop.Scripts;

/// <summary>Puts into a scene what is carried, and the places for it.</summary>
public static class DragPieces
{
    /// <summary>Lets the child carry a figure or a picture.</summary>
    public static DraggableObject Loose(this Renderer thing) => thing.Node.Add<DraggableObject>();

    /// <summary>A place as large as this for so many pieces.</summary>
    /// <param name="parent">What it belongs to, and moves with.</param>
    /// <param name="at">Its middle.</param>
    /// <param name="size">Where a piece may be dropped.</param>
    /// <param name="room">How many pieces fit in.</param>
    /// <param name="spot">Where each of them comes to lie, seen from the middle.</param>
    public static DropPlace Place(this Node parent, Vector2 at, Vector2 size, int room = 1, Func<int, Vector2>? spot = null)
    {
        var node = new Node("place", parent) { LocalPosition = new(at, 0) };
        node.Add<BoxCollider>(box => (box.Size, box.IsTrigger) = (size, true));
        return node.Add<DropPlace>(place => (place.Room, place.Spot) = (room, spot ?? (static _ => Vector2.Zero)));
    }
}
