namespace Tovana.Contents.Math.MO420;

/// <summary>A singer of the choir.</summary>
public sealed class MO420People : Component
{
    /// <summary>Behind those who still wait, before the seats.</summary>
    private const int OnSeat = 12;

    private const float SeatSeconds = 0.4f;

    private static readonly string[] s_cheers = ["correct", "clear", "dance"];

    private SkeletonRenderer Figure => Node.Get<SkeletonRenderer>()!;

    /// <summary>Comes from the left to its place.</summary>
    /// <param name="from">Where it starts, in the world.</param>
    public Task Walk(float from)
    {
        var way = Node.Position.X - from;
        Node.Position -= new Vector3(way, 0, 0);
        return Figure.GoBy(way, Gait.Walk, Lifetime.Token);
    }

    public void Sit(Node seat)
    {
        Figure.SortingOrder = OnSeat;
        Figure.State.Set(0, "sit", loop: true);
        Node.MoveTo(seat.Position, SeatSeconds).Ease(Ease.OutQuad);
    }

    /// <summary>Everybody is glad in an own way.</summary>
    public void Cheer() => Figure.State.PlayOnce(Game.Random.Pick(s_cheers), "sit");

    public void Sulk() => Figure.State.PlayOnce("wrong");
}
