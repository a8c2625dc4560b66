namespace Tovana.Contents.Math.SolidShapes;

/// <summary>A friend behind a table, and room before it for what the child does.</summary>
internal static class FriendAtTable
{
    /// <summary>A tall hat needs room, too, also when its owner jumps for joy.</summary>
    private const float FriendSize = 1.75f, Room = 730;

    private static readonly Vector2 s_friend = new(-490, -270);

    public static SkeletonRenderer Add(Node stage, Backdrop where, Color table, SkeletonData friend)
    {
        where.AddTo(stage);
        var figure = stage.Figure(friend, s_friend, MathF.Min(FriendSize, Room / Silhouette.Of(friend).Max(static point => point.Y)), order: 2);
        stage.AddTabletop(table, order: 5);
        return figure;
    }
}
