namespace Tovana.Modules.MakePath;

/// <summary>A piece of road in the child's hand.</summary>
public sealed class RoadPiece : LoosePiece
{
    public RoadTile tile;
}
