namespace Tovana.Modules.Common.BrovanBase;

/// <summary>One of the four arrows.</summary>
internal sealed class SteerArrow : Component, IPointerDown, IPointerUp, IOpenFor
{
    public SteerArrows arrows = null!;
    public Vector2 way;

    private bool _isHeld;

    public bool IsOpenFor(PointerTargetKind kind) => kind == PointerTargetKind.Tap && Interact.Above(Node) is { CanInteract: true };

    public void OnPointerDown(PointerEvent pointer)
    {
        if (!IsOpenFor(PointerTargetKind.Tap))
            return;
        _isHeld = true;
        SoundLoader.PlaySfxFromKey(Mission_SoundKey.c0262_01_waterpop);
        Interact.Above(Node)!.AddInteractionCount();
        Node.ScaleTo(0.9f, 0.1f);
        arrows.Press(way);
    }

    public void OnPointerUp(PointerEvent pointer)
    {
        if (!_isHeld)
            return;
        _isHeld = false;
        Interact.Above(Node)?.RemoveInteractionCount();
        Node.ScaleTo(1, 0.15f);
        arrows.Release(way);
    }
}
