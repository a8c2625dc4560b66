namespace Tovana.Modules.Common.Plavo.Lecture.Coding.TileMap;

/// <summary>A cell of a map.</summary>
public sealed class PlavoTile : Component
{
    /// <summary>Somebody may stand on it.</summary>
    public const int Way = 1;

    /// <summary>What kind of cell it is. The numbers are the lecture's own, but for <see cref="Way"/>.</summary>
    public int State { get; set; }
}
