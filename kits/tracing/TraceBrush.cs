namespace Tovana.Modules.Assets.Trace;

/// <summary>Hears the finger at the handle: one that comes down there, and one that slides onto it.</summary>
internal sealed class TraceBrush : Component, IPointerDown, IPointerEnter, IOpenFor
{
    public TraceInput Input = null!;

    public bool IsOpenFor(PointerTargetKind kind) => kind == PointerTargetKind.Drag && Input.MayTake;

    void IPointerDown.OnPointerDown(PointerEvent pointer) => Input.Take(pointer);

    void IPointerEnter.OnPointerEnter(PointerEvent pointer) => Input.Take(pointer);
}
