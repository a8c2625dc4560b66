namespace Tovana.Contents.Exp.E1563;

/// <summary>A part of the circuit in the child's hand.</summary>
public sealed class E1563CodingItem : LoosePiece
{
    public E1563CodingType type;
}
