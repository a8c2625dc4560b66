using Tovana.Common.Extensions;
using Tovana.Common.Script.BaseFramework.Touch;

namespace Tovana.Common.Script.BaseFramework.Lecture.Scenes;

/// <summary>A wide landscape that the child pulls along; the sky follows slowly. Its node has a collider over all of it.</summary>
public class BackgroundDrag : Component, IColliderPress, IColliderHold, IColliderRelease, IOpenFor
{
    private const float DragStart = 100, SkyShare = 0.2f, EdgeSpeed = 150, EdgeWidth = 50, PanSeconds = 5;

    /// <summary>What moves over the landscape: the scene's main camera, if the scene names none.</summary>
    public Camera? worldCamera;

    public Node? skyBg;

    /// <summary>How far the camera goes to each side.</summary>
    public float minPositionX, maxPositionX;

    private float _before, _start;
    private DragEventObject? _carried;

    /// <summary>Whether the present touch has pulled the landscape.</summary>
    public bool IsDrag { get; private set; }

    /// <summary>Whether the landscape is still being shown at the beginning.</summary>
    public bool IsStartAnimation { get; private set; }

    /// <summary>Whether a touch pulls the landscape. While it doesn't, the child holds something else, and the edges of the screen pull.</summary>
    protected bool CanDrag => _carried is null;

    private Camera View => worldCamera ?? Game.Screen.MainCamera!;

    private float Pointer => View.ScreenToWorld(Game.Input.Position).X;

    /// <summary>A landscape is pulled, and does nothing when it is tapped.</summary>
    public bool IsOpenFor(PointerTargetKind kind) => kind == PointerTargetKind.Drag && CanDrag;

    public virtual void OnColliderPress() => (_before, _start) = (Pointer, View.Node.Position.X);

    public virtual void OnColliderHold()
    {
        if (CanDrag)
            DragScroll();
        IsDrag |= !CanDrag || MathF.Abs(View.Node.Position.X - _start) > DragStart;
    }

    public virtual void OnColliderRelease()
    {
        // Whoever looks around doesn't hesitate.
        if (IsDrag)
            Interact.Above(Node)?.ClickInteraction();
        IsDrag = false;
    }

    /// <summary>As long as the child carries this, only the edges of the screen pull the landscape, also under a finger that rests there.</summary>
    public void GoAlongWith(DragEventObject piece)
    {
        piece.OnBeginDragEvent += (_, _) => _carried = piece;
        piece.OnEndDragEvent += (_, _) => _carried = null;
    }

    /// <summary>Shows the landscape, until its middle is seen.</summary>
    public void StartAnimation()
    {
        IsStartAnimation = true;
        View.Node.MoveXTo(0, PanSeconds).Ease(Ease.InOutCubic).OnComplete(() => IsStartAnimation = false);
        skyBg?.MoveLocalXTo(0, PanSeconds).Ease(Ease.InOutCubic);
    }

    public void StopAnimation()
    {
        IsStartAnimation = false;
        Game.Tweens.Kill(View.Node);
        if (skyBg is not null)
            Game.Tweens.Kill(skyBg);
    }

    protected override void OnUpdate()
    {
        var x = Game.Input.Position.X;
        var way = x < EdgeWidth ? -1 : x > Game.Screen.Width - EdgeWidth ? 1 : 0;
        if (_carried is null || way == 0)
            return;
        Scroll(way * EdgeSpeed * Game.Clock.Step);
        _carried.DragAgain();
    }

    protected virtual void DragScroll()
    {
        Scroll(_before - Pointer);
        _before = Pointer;
    }

    private void Scroll(float step)
    {
        var x = View.Node.Position.X;
        var next = Math.Clamp(x + step, minPositionX, maxPositionX);
        View.Node.ExSetPositionX(next);
        skyBg?.ExSetPositionX(skyBg.Position.X + ((next - x) * SkyShare));
    }
}
