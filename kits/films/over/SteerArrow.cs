namespace Tovana.Modules.Common.BrovanBase;

/// <summary>One of the four arrows.</summary>
internal sealed class SteerArrow : Component, IPointerDown, IPointerUp, IOpenFor
{
    public SteerArrows arrows = null!;
    public Vector2 way;

    private Interact? _held;

    public bool IsOpenFor(PointerTargetKind kind) => kind == PointerTargetKind.Tap && Interact.Above(Node) is { CanInteract: true };

    public void OnPointerDown(PointerEvent pointer)
    {
        // A second finger on it changes nothing.
        if (_held is not null || !IsOpenFor(PointerTargetKind.Tap))
            return;
        SoundLoader.PlaySfxFromKey(Mission_SoundKey.c0262_01_waterpop);
        _held = Interact.Above(Node)!;
        _held.AddInteractionCount();
        Node.ScaleTo(0.9f, 0.1f);
        arrows.Press(way);
    }

    public void OnPointerUp(PointerEvent pointer)
    {
        if (_held is not null)
            Node.ScaleTo(1, 0.15f);
        LetGo();
    }

    /// <summary>It may go while a finger still holds it, and then nobody tells it that the finger is gone.</summary>
    protected override void OnDisable() => LetGo();

    private void LetGo()
    {
        if (_held is null)
            return;
        _held.RemoveInteractionCount();
        _held = null;
        arrows.Release(way);
    }
}
