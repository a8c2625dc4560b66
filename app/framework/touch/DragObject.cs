namespace Tovana.Common.Script.BaseFramework.Touch;

/// <summary>Something that follows the finger.</summary>
public class DragObject : DragEventObject
{
    /// <summary>From the finger to the thing, since it was taken; zero brings its middle under the finger.</summary>
    protected Vector3 dragOffset;

    /// <summary>Where it may be taken, below its parent: at an edge it slides along. Without one it goes everywhere.</summary>
    public Rect? Within { get; set; }

    // The finger may be far away already when the drag begins.
    protected override void OnBeginDragContents(PointerEvent pointer) => dragOffset = Node.Position - pointer.PressWorldPosition;

    protected override void OnDragContents(PointerEvent pointer)
    {
        Node.Position = pointer.WorldPosition + dragOffset;
        if (Within is { } area && Node.LocalPosition is var place)
            Node.LocalPosition = new(Math.Clamp(place.X, area.Left, area.Right), Math.Clamp(place.Y, area.Bottom, area.Top), place.Z);
    }
}
