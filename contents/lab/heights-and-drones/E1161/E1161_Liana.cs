namespace Tovana.Contents.Exp.E1161;

/// <summary>A liana, from the ring at its lower end up to somebody who sits in the leaves.</summary>
public sealed class E1161_Liana : Component
{
    private const float Speed = 420, FlightHeight = 46, ClimbSize = 0.5f, ClimbSpeed = 200, JumpSeconds = 0.5f;

    public Track way = null!;

    /// <summary>Shows how far one has followed it.</summary>
    public LineRenderer glow = null!;

    /// <summary>Hides who is there until somebody comes.</summary>
    public Node leaves = null!;

    public SkeletonRenderer dweller = null!;

    /// <summary>The bird flies along it, up to its end.</summary>
    public async Task Follow(SkeletonRenderer bird, CancellationToken token)
    {
        bird.State.Set(0, "fly", loop: true);
        await Tween.Between(0, way.Length, way.Length / Speed, gone =>
        {
            glow.SetPoints([.. way.Between(0, gone)]);
            var (place, heading) = way.At(gone);
            bird.Node.Position = place + new Vector3(0, FlightHeight, 0);
            bird.Skeleton.ScaleX = heading.X < -0.3f ? -1 : heading.X > 0.3f ? 1 : bird.Skeleton.ScaleX;
        }).On(Node).Finished(token);
    }

    /// <summary>A friend hops to it, and climbs up.</summary>
    /// <param name="below">How far below the leaves it stays.</param>
    public async Task Climb(SkeletonRenderer friend, float below, CancellationToken token)
    {
        friend.Node.ScaleTo(ClimbSize, JumpSeconds);
        await friend.Node.JumpTo(way.At(0).Place, 60, JumpSeconds).Finished(token);
        friend.State.Set(0, "climb", loop: true);
        var length = way.Length - below;
        await Tween.Between(0, length, length / ClimbSpeed, gone => friend.Node.Position = way.At(gone).Place).On(friend.Node).Finished(token);
    }

    public void ShowDweller(string act)
    {
        leaves.ShakePlace(new(12, 6));
        dweller.Node.PopUp(0.8f);
        dweller.State.PlayOnce(act);
    }
}
