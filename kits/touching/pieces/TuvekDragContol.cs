namespace Tovana.Modules.Common.Tuvek.Common;

/// <summary>Decides in one place for all pieces below its node.</summary>
public abstract class TuvekDragContol : PointerDragController<TuvekDragableObject>;
