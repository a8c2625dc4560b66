namespace Tovana.Contents.Math.Polygons;

/// <summary>Something with straight sides that can be carried.</summary>
public sealed class PolygonPiece : Component
{
    public Polygon shape = null!;
    public Color color;
}
