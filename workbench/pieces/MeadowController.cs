namespace Tovana.SchoolDebug.Pieces;

/// <summary>Keeps pieces where they are while the finger is outside the meadow.</summary>
public sealed class MeadowController : TuvekDragContol
{
    public Rect meadow;

    protected override bool CanBeginDrag(PointerEvent data) => true;

    protected override bool CanDrag(PointerEvent data) => meadow.Contains(data.WorldPosition.AsVector2());

    protected override void BeginDrag(PointerEvent data) { }

    protected override void Drag(PointerEvent data) { }

    protected override void EndDrag(PointerEvent data) => data.Dragged?.Pulse();
}
