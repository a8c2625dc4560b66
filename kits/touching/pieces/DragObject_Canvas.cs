namespace Tovana.Modules.Common.BrovanBase.CanvasDrag;

/// <summary>A loose piece that can be kept on the screen. It stays where it is dropped unless <see cref="LoosePiece.GoesHome"/> is set.</summary>
public class DragObject_Canvas : LoosePiece
{
    /// <summary>Whether all of it stays on the screen while it is dragged.</summary>
    public bool ScreenOutCheck;

    public DragObject_Canvas() => GoesHome = false;

    /// <summary>Whether it can be neither taken nor tapped now.</summary>
    public bool GetEventBlockState { get; private set; }

    protected override bool IsTouchable => !GetEventBlockState && base.IsTouchable;

    public virtual void SetEventBlock(bool blockState) => GetEventBlockState = blockState;

    protected override void OnDragContents(PointerEvent pointer)
    {
        base.OnDragContents(pointer);
        if (ScreenOutCheck && Node.ExGetSeenArea() is { } seen && View(pointer) is { } view)
            Node.Position += new Vector3(Back(seen.Left, seen.Right, view.Left, view.Right), Back(seen.Bottom, seen.Top, view.Bottom, view.Top), 0);
    }

    /// <summary>How far it has to go back to be inside; what is larger than that is kept in the middle.</summary>
    private static float Back(float low, float high, float lowest, float highest) => high - low > highest - lowest
        ? (lowest + highest - low - high) / 2
        : Math.Max(0, lowest - low) - Math.Max(0, high - highest);

    private Rect? View(PointerEvent pointer) => pointer.PressCamera is { } camera
        ? Rect.Around(new(camera.Node.Position.X, camera.Node.Position.Y), CameraUtils.WorldSize(camera))
        : Node.FindAbove<Canvas>() is { } canvas ? UIUtils.GetWorldRect(canvas.Root.Rect) : null;
}
