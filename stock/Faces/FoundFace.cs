namespace Tovana.Stock;

/// <summary>A face in a picture.</summary>
/// <param name="Points">98 points, in pixels from the upper left.</param>
/// <param name="Angles">How far it nods, turns and leans, in degrees.</param>
public sealed record FoundFace(IReadOnlyList<Vector2> Points, Vector3 Angles);
