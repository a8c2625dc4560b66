namespace Tovana.Modules.Common.Selk;

/// <summary>Only tells of drags; what happens to the thing is up to the listeners.</summary>
public sealed class DragAndDropNotifier : DragStreams
{
    protected override void SetUpCollider()
    {
        base.SetUpCollider();
        Grip = Node.Get<BoxCollider>();
    }
}
