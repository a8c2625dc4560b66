namespace Tovana.Engine;

/// <summary>
/// What a collider is made of, in its node's space: convex pieces of equally many points each, grown by a radius.
/// </summary>
internal readonly record struct ColliderShape(Vector2[] Points, int PieceLength, float Radius = 0)
{
    public static ColliderShape Box(Rect area) => new(
        [new(area.Left, area.Bottom), new(area.Left, area.Top), new(area.Right, area.Top), new(area.Right, area.Bottom)], 4);
}
