namespace Tovana.SchoolDebug.Playground;

/// <summary>A thing that follows the finger, and goes home unless it is let go over the basket.</summary>
public sealed class PlaygroundThing : Component, IDragBegin, IDrag, IDragEnd
{
    private Vector3 _grip;
    private bool _isHeld;

    public Playground Playground { get; set; } = null!;
    public Vector2 Home { get; set; }
    public bool IsInBasket { get; private set; }

    public void OnDragBegin(PointerEvent pointer)
    {
        _isHeld = Playground.IsOpen && !IsInBasket;
        if (!_isHeld)
            return;
        Game.Tweens.Kill(Node, complete: true);
        _grip = Node.Position - pointer.PressWorldPosition;
        Node.ScaleTo(1.15f, 0.1f);
    }

    public void OnDrag(PointerEvent pointer)
    {
        if (_isHeld)
            Node.Position = pointer.WorldPosition + _grip;
    }

    public void OnDragEnd(PointerEvent pointer)
    {
        if (!_isHeld)
            return;
        _isHeld = false;
        Node.ScaleTo(1f, 0.15f);
        IsInBasket = Playground.Catches(Node.Position);
        if (IsInBasket)
            Playground.Put(this);
        else
            Node.MoveTo(Home, 0.3f).Ease(Ease.OutBack);
    }
}
