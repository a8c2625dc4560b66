namespace Tovana.Common.Script.BaseFramework.Touch;

/// <summary>The child has let go of a piece.</summary>
/// <param name="Place">Where, or null when that was beside all places.</param>
/// <param name="IsRight">Whether it belongs there.</param>
public readonly record struct Drop(LoosePiece Piece, DropPlace? Place, bool IsRight);
