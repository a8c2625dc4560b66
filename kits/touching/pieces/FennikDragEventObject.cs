namespace Tovana.Modules.Common.Fennik;

/// <summary>Something to drag that knows which one it is. It does not move by itself.</summary>
public class FennikDragEventObject : DragEventObject
{
    public int index;
}
