namespace Tovana.Stock;

/// <summary>A body in a picture.</summary>
/// <param name="Joints">
/// In pixels from the upper left, null where they aren't seen: nose, eyes, ears, shoulders, elbows, wrists, hips, knees and ankles. Of each two the
/// left one comes first, which is seen on the right.
/// </param>
public sealed record FoundBody(IReadOnlyList<Vector2?> Joints);
