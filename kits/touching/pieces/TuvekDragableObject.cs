namespace Tovana.Modules.Common.Tuvek.Common;

/// <summary>A loose piece. It stays where it is dropped unless <see cref="LoosePiece.GoesHome"/> is set.</summary>
public class TuvekDragableObject : PlavoDraggableObject;
