namespace Tovana.Modules.Rows;

/// <summary>Something that can fill a gap in a <see cref="PatternRow"/>.</summary>
public sealed class RowPiece : LoosePiece
{
    /// <summary>Pieces of one kind are equal.</summary>
    public char Kind { get; set; }
}
