namespace Tovana.Contents.Math.MN505;

/// <summary>Somebody of the village, who walks to the own place.</summary>
public sealed class MN505People : Component
{
    private SkeletonRenderer Figure => Node.Get<SkeletonRenderer>()!;

    /// <summary>Comes from there to where it stands now.</summary>
    public async Task WalkFrom(Vector3 start, float delay)
    {
        var place = Node.Position;
        (Node.Position, Node.IsSwitchedOn) = (start, false);
        await Wait.Seconds(delay, Lifetime.Token);
        Node.IsSwitchedOn = true;
        await WalkTo(place);
        Figure.State.Set(0, "idle", loop: true);
    }

    public Task WalkTo(Vector3 place) => Figure.Go(place, Gait.Walk, Lifetime.Token, isHeard: false);

    public void Play(string animation) => Figure.State.PlayOnce(animation);
}
