namespace Tovana.Common.Script.BaseFramework.Touch;

/// <summary>Only tells of drags: a map to move, a dot to draw from.</summary>
public class PlavoDragEventObject : PlavoDraggableObject
{
    protected override bool IsCarried => false;

    protected override void Drag(PointerEvent data) { }
}
