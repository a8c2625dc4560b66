namespace Tovana.Common.Script.BaseFramework.Touch;

/// <summary>Something that follows the finger, but never out of the picture: there nobody could take it again.</summary>
public class DragObject : DragEventObject
{
    /// <summary>From the finger to the thing, since it was taken; zero brings its middle under the finger.</summary>
    protected Vector3 dragOffset;

    private Rect _room;

    /// <summary>Where it may be taken, below its parent: at an edge it slides along. Without one it goes everywhere in the picture.</summary>
    public Rect? Within { get; set; }

    // The finger may be far away already when the drag begins.
    protected override void OnBeginDragContents(PointerEvent pointer)
    {
        dragOffset = Node.Position - pointer.PressWorldPosition;
        _room = Sight.RoomFor(Node, pointer);
    }

    protected override void OnDragContents(PointerEvent pointer) => Carry(pointer, pointer.WorldPosition + dragOffset);

    /// <summary>Takes it there, or as near as it may go.</summary>
    protected void Carry(PointerEvent pointer, Vector3 to)
    {
        Node.Position = to;
        if (Within is { } area && Node.LocalPosition is var place)
            Node.LocalPosition = new(Math.Clamp(place.X, area.Left, area.Right), Math.Clamp(place.Y, area.Bottom, area.Top), place.Z);
        else
            Sight.Keep(Node, pointer, _room);
    }
}
