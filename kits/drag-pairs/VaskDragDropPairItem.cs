namespace Tovana.VaskLab;

/// <summary>A thing, and the place where it belongs.</summary>
public sealed record VaskDragDropPairItem(Node DragObject, Node DropTarget);
