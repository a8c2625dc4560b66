namespace Tovana.Engine;

/// <summary>Something on the screen that a pointer can do something to.</summary>
/// <param name="Node">The node that hears of it.</param>
/// <param name="Area">What it covers on the screen.</param>
/// <param name="Whole">All of it, also what lies beyond the edges of the screen.</param>
/// <param name="Point">Where to touch it: as near to its middle as nothing else covers it.</param>
/// <param name="IsReachable">Whether a touch there would reach it now.</param>
public readonly record struct PointerTarget(PointerTargetKind Kind, Node Node, Rect Area, Rect Whole, Vector2 Point, bool IsReachable);
