using Tovana.Stock;

namespace Tovana.Common.Script.BaseFramework.Lecture.Scenes;

/// <summary>A sleigh behind a reindeer. It comes flying, with room for loads behind its driver.</summary>
public sealed class ReindeerSleigh : Component
{
    /// <summary>The height of its edge, on which loads are seen.</summary>
    public const float Edge = 138;

    private const float Size = 0.72f, LoadSize = 0.65f, FitSeconds = 0.2f, FlySeconds = 2.2f, ReindeerHeight = 330, ReindeerAhead = 160;

    private static readonly Vector3 s_from = new(-1700, 420, 0), s_to = new(1800, 520, 0);

    private Ride _ride = null!;
    private SkeletonRenderer _reindeer = null!;
    private Vector3 _ground;

    /// <summary>Who sits in front.</summary>
    public SkeletonRenderer Driver { get; private set; } = null!;

    internal static ReindeerSleigh Add(Node parent, SkeletonData driver, Vector2 at, int seats, int order)
    {
        var sleigh = new Node("sleigh", parent) { LocalPosition = new(at, 0) }.Add<ReindeerSleigh>();
        sleigh._ground = sleigh.Node.LocalPosition;
        sleigh.Node.LocalPosition += s_from;
        var vehicle = OpenVehicles.Sleigh(seats);
        var front = (vehicle.Front.Bounds.Width * Size / 2) + ReindeerAhead;
        sleigh.Node.Picture(s_rope, new(front - 150, 150), order: order - 1);
        sleigh._ride = sleigh.Node.Ride(vehicle, default, Size, order);
        sleigh.Driver = sleigh._ride.Seat(driver, seats - 1);
        var reindeer = Animals.Get("reindeer");
        sleigh._reindeer = sleigh.Node.Figure(reindeer, new(front, 0), height: ReindeerHeight, order: order);
        return sleigh;
    }

    /// <summary>Takes a load along that lies in it, small enough for two others to fit in.</summary>
    public void Take(Node load)
    {
        load.SetParent(_ride.Node);
        load.ScaleTo(LoadSize, FitSeconds);
    }

    /// <summary>Gives a load back.</summary>
    public static void Unload(Node load, Node parent)
    {
        load.SetParent(parent);
        load.ScaleTo(1, FitSeconds);
    }

    /// <summary>Comes out of the sky from the left, and stops at its place.</summary>
    public Task Land()
    {
        Node.LocalPosition = _ground + s_from;
        return Fly(_ground, Ease.OutQuad);
    }

    /// <summary>Flies off to the right.</summary>
    public Task Leave() => Fly(_ground + s_to, Ease.InQuad);

    private async Task Fly(Vector3 to, Ease ease)
    {
        _ride.Front.State.Set(0, "move", loop: true);
        _reindeer.State.Set(0, "run", loop: true);
        await Node.MoveLocalTo(to, FlySeconds).Ease(ease).Finished(Lifetime.Token);
        _ride.Front.State.Set(0, "idle", loop: true);
        _reindeer.State.Set(0, "idle", loop: true);
    }

    private static readonly Picture s_rope = Picture.Draw("rope of a sleigh", 320, 40, static p => p.Stroke(Shape.Draw(static o => o.Move(-150, 0).Curve(-60, -18, 60, -18, 150, 10)), Colors.Brown, 9));
}
