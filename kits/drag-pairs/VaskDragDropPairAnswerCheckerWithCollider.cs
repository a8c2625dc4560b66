namespace Tovana.VaskLab;

/// <summary>A thing is there when it touches its place. Both have a collider.</summary>
public sealed class VaskDragDropPairAnswerCheckerWithCollider : VaskDragDropPairAnswerCheckerBase
{
    public override bool IsCollide(VaskDragDropPairItem pairItem) =>
        pairItem.DragObject.Get<Collider>() is { } thing && pairItem.DropTarget.FindAll<Collider>(Among.Active).Any(thing.Touches);
}
