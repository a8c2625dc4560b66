namespace Tovana.Modules.MakePath;

/// <summary>A piece of road in the child's hand.</summary>
public sealed class RoadPiece : LoosePiece
{
    /// <summary>To which sides it leads.</summary>
    public Sides sides;
}
