namespace Tovana.Stock;

/// <summary>What friends do for each other. Whoever begins goes to the other one first, on its own feet.</summary>
public static class Together
{
    /// <summary>How far from the middle of a hug a figure stands, as a share of its width.</summary>
    private const float Close = 0.36f;

    /// <summary>How far hands reach that take each other, as a share of both widths.</summary>
    private const float Reach = 0.5f;

    /// <summary>Goes to somebody and takes it into both arms; both stay so until they do something else.</summary>
    public static async Task Hug(this SkeletonRenderer friend, SkeletonRenderer other, CancellationToken token)
    {
        await friend.GoTo(other, Close, token);
        foreach (var one in new[] { friend, other })
            one.State.Set(0, "hug", loop: true);
    }

    /// <summary>Goes to somebody who sits on the ground, and pulls it up.</summary>
    public static async Task HelpUp(this SkeletonRenderer friend, SkeletonRenderer other, CancellationToken token)
    {
        await friend.GoTo(other, Reach, token);
        friend.State.PlayOnce("give");
        await Wait.Seconds(other.State.PlayOnce("rise").Duration, token);
    }

    /// <summary>Goes to somebody and hands over what it has in its hand.</summary>
    /// <param name="height">Of the thing, in the other one's hand.</param>
    public static async Task Give(this SkeletonRenderer friend, SkeletonRenderer other, Picture thing, float height, CancellationToken token)
    {
        friend.Hold(thing, height);
        await friend.GoTo(other, Reach, token);
        var reach = friend.State.PlayOnce("give");
        other.State.PlayOnce("give");
        await Wait.Seconds(reach.Duration / 2, token);
        friend.Hold(null);
        other.Hold(thing, height);
    }

    /// <summary>How far from its own middle a figure stands when it hugs somebody.</summary>
    internal static float HugRoom(this SkeletonData figure) => figure.Bounds.Width * Close;

    /// <summary>Stands beside somebody, before it, and both look at each other.</summary>
    private static async Task GoTo(this SkeletonRenderer friend, SkeletonRenderer other, float share, CancellationToken token)
    {
        var place = other.Node.Position;
        var side = friend.Node.Position.X < place.X ? -1 : 1;
        place.X += side * share * (friend.LocalBounds.Width + other.LocalBounds.Width);
        friend.SortingOrder = Math.Max(friend.SortingOrder, other.SortingOrder + 1);
        (friend.Skeleton.ScaleX, other.Skeleton.ScaleX) = (-side, side);
        await friend.Go(place, Gait.Run, token);
    }
}
