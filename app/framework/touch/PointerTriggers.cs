namespace Tovana.Common.Script.BaseFramework.Touch;

// One kind of pointer event each: whoever hears a kind keeps it from the things behind, so a door that is only tapped must not hear drags.

/// <summary>Tells of what a pointer does to its node as a stream that ends with it.</summary>
public abstract class PointerTrigger : Component, IDisposable
{
    private readonly Subject<PointerEvent> _events = new();

    public Observable<PointerEvent> Events => _events;

    public void Dispose() => _events.Dispose();

    protected void Tell(PointerEvent pointer) => _events.OnNext(pointer);
}

public sealed class PointerClickTrigger : PointerTrigger, IPointerClick
{
    void IPointerClick.OnPointerClick(PointerEvent pointer) => Tell(pointer);
}

public sealed class PointerDownTrigger : PointerTrigger, IPointerDown
{
    void IPointerDown.OnPointerDown(PointerEvent pointer) => Tell(pointer);
}

public sealed class PointerUpTrigger : PointerTrigger, IPointerUp
{
    void IPointerUp.OnPointerUp(PointerEvent pointer) => Tell(pointer);
}

public sealed class BeginDragTrigger : PointerTrigger, IDragBegin
{
    void IDragBegin.OnDragBegin(PointerEvent pointer) => Tell(pointer);
}

public sealed class DragTrigger : PointerTrigger, IDrag
{
    void IDrag.OnDrag(PointerEvent pointer) => Tell(pointer);
}

public sealed class EndDragTrigger : PointerTrigger, IDragEnd
{
    void IDragEnd.OnDragEnd(PointerEvent pointer) => Tell(pointer);
}

public sealed class PointerEnterTrigger : PointerTrigger, IPointerEnter
{
    void IPointerEnter.OnPointerEnter(PointerEvent pointer) => Tell(pointer);
}

public sealed class PointerExitTrigger : PointerTrigger, IPointerExit
{
    void IPointerExit.OnPointerExit(PointerEvent pointer) => Tell(pointer);
}

public sealed class DropTrigger : PointerTrigger, IDrop
{
    void IDrop.OnDrop(PointerEvent pointer) => Tell(pointer);
}
