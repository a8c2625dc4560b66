namespace Tovana.Contents.Math.Polygons;

/// <summary>Where a piece lies in a lid, and how far it is turned there.</summary>
internal readonly record struct LidSpot(Polygon Piece, Vector2 At, float Turn = 0);
