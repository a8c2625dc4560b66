namespace Tovana.VaskLab;

/// <summary>A thing is there when it is no farther from the middle of its place than that.</summary>
public sealed class VaskDragDropPairAnswerCheckerWithDistance(float distance) : VaskDragDropPairAnswerCheckerBase
{
    public override bool IsCollide(VaskDragDropPairItem pairItem) =>
        Vector2.Distance(pairItem.DragObject.Position.AsVector2(), pairItem.DropTarget.Position.AsVector2()) <= distance;
}
