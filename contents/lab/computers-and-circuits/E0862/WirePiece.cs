namespace Tovana.Contents.Exp.E0862;

/// <summary>A piece of wire in the child's hand.</summary>
public sealed class WirePiece : LoosePiece
{
    /// <summary>To which sides it leads.</summary>
    public Sides sides;
}
