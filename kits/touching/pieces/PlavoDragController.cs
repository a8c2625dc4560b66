namespace Tovana.Modules.Common.Plavo.TouchDetector;

/// <summary>Decides in one place for all pieces below its node.</summary>
public abstract class PlavoDragController : PointerDragController<PlavoDraggableObject>;
