namespace Tovana.Modules.Assets.Trace;

/// <summary>Hears the finger that comes down on the handle.</summary>
internal sealed class TraceBrush : Component, IPointerDown, IOpenFor
{
    public TraceInput Input = null!;

    public bool IsOpenFor(PointerTargetKind kind) => kind == PointerTargetKind.Drag && Input.MayTake;

    void IPointerDown.OnPointerDown(PointerEvent pointer) => Input.Take(pointer);
}
