namespace Tovana.Engine;

/// <summary>Where a query met a collider.</summary>
/// <param name="Normal">Away from the collider's edge.</param>
public readonly record struct ColliderHit(Collider Collider, Vector2 Point, Vector2 Normal, float Distance);
