namespace Tovana.SchoolDebug.Pieces;

/// <summary>Lets only fruit be taken, and shows which one it is.</summary>
public sealed class FruitController : PlavoDragController
{
    protected override bool CanBeginDrag(PointerEvent data) => data.Dragged?.Name != "teddy bear";

    protected override bool CanDrag(PointerEvent data) => true;

    protected override void BeginDrag(PointerEvent data) => data.Dragged?.ScaleTo(1.2f, 0.2f);

    protected override void Drag(PointerEvent data) { }

    protected override void EndDrag(PointerEvent data) => data.Dragged?.ScaleTo(1, 0.2f);
}
