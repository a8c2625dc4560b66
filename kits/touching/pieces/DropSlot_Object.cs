namespace Tovana.Modules.Common.BrovanBase.DragAndTouch;

/// <summary>A place for pieces, with a step for what is dropped there.</summary>
public class DropSlot_Object : DropPlace
{
    public DropSlot_Object() => Received += Drop;

    protected virtual void Drop(Drop drop) { }
}
