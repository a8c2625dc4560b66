namespace Tovana.Modules.Common.Selk;

/// <summary>The sizes and meetings of colliders.</summary>
public static class ColliderUtility
{
    /// <summary>Whether something touches the collider, apart from these.</summary>
    public static bool ExistOverlapCollider(Collider collider, params IReadOnlyCollection<Collider> exceptCollider) =>
        collider.Game.Physics.AllTouching(collider).Any(other => !exceptCollider.Contains(other));

    /// <summary>A corner: right and top unless the direction says left or down.</summary>
    public static Vector2 GetBoundPoint(Collider collider, EDirection direction) => new(
        direction.HasFlag(EDirection.Left) ? collider.Bounds.Left : collider.Bounds.Right,
        direction.HasFlag(EDirection.Down) ? collider.Bounds.Bottom : collider.Bounds.Top);

    /// <summary>All four corners.</summary>
    public static bool GetAllBoundPoints(Collider? collider, Dictionary<EDirection, Vector2> refBoundPoints)
    {
        if (!collider.Alive())
            return false;
        refBoundPoints.Clear();
        foreach (var corner in new[] { EDirection.LeftUp, EDirection.LeftDown, EDirection.RightUp, EDirection.RightDown })
            refBoundPoints[corner] = GetBoundPoint(collider, corner);
        return true;
    }

    public static void ResizeCollider2DWithRendererSize(BoxCollider? collider, Renderer renderer) => ResizeCollider2D(collider, renderer.Bounds.Size);

    /// <summary>Lets a collider have this size in the world.</summary>
    public static void ResizeCollider2D(BoxCollider? collider, Vector2 size)
    {
        if (!collider.Alive())
            return;
        collider.Offset = Vector2.Zero;
        collider.Size = size / new Vector2(collider.Node.Scale.X, collider.Node.Scale.Y);
    }
}
