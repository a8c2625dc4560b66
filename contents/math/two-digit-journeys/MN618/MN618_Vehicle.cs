namespace Tovana.Contents.Math.MN618.Scripts;

/// <summary>A finished vehicle to play with: it greets when it is touched, and stays in the sky or on the ground.</summary>
public sealed class MN618_Vehicle : DragObject
{
    private Rect _area;

    public SkeletonRenderer figure = null!;

    /// <summary>Where it may be taken, below its parent.</summary>
    public Rect Area
    {
        set => _area = value;
    }

    public void PlayGreeting() => figure.State.PlayOnce("greeting", then: "move");

    protected override void OnDragContents(PointerEvent pointer)
    {
        base.OnDragContents(pointer);
        var place = Node.LocalPosition;
        Node.LocalPosition = new(System.Math.Clamp(place.X, _area.Left, _area.Right), System.Math.Clamp(place.Y, _area.Bottom, _area.Top), 0);
    }
}
