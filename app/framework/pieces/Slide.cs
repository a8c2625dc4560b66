using Tovana.Stock;

namespace Tovana.Common.Script.BaseFramework.Lecture.Scenes;

/// <summary>A slide that stands on its place. Friends climb its steps, and slide down between its two sides.</summary>
public sealed class Slide : Component
{
    private const float ClimbSeconds = 1.6f, SlideSeconds = 1.1f, StepOff = 70;

    private int _order;

    public SlideLook Look { get; private set; } = null!;

    /// <summary>The layer of whoever is on it.</summary>
    public int Between => _order + 2;

    internal static Slide Add(Node parent, SlideLook look, Vector2 at, int order)
    {
        var slide = new Node("slide", parent) { LocalPosition = new(at, 0) }.Add<Slide>();
        (slide.Look, slide._order) = (look, order);
        foreach (var (part, layer) in new[] { (Things.Slide(look, Depth.Back), order), (Things.Slide(look, Depth.Front), order + 4) })
            slide.Node.Picture(part, new(0, Things.SlideMiddle), order: layer);
        return slide;
    }

    /// <summary>The way down, for somebody at the edge.</summary>
    public Route Down => Route.Bent(At(Look.End), At(Look.Bend.Upper), At(Look.Bend.Lower));

    /// <summary>Where a place of its <see cref="Look"/> is in the world.</summary>
    public Vector3 At(Vector2 place) => Node.ToWorld(new(place, 0));

    /// <summary>Lets a friend who stands before the steps climb up, and wait on the platform.</summary>
    public async Task Climb(SkeletonRenderer friend)
    {
        friend.SortingOrder = Between;
        friend.State.Set(0, "climb", loop: true);
        await friend.Node.MoveAlong(Route.Straight(At(Look.Top), At(Look.Top + new Vector2(StepOff, 0))), ClimbSeconds).Finished(Lifetime.Token);
        friend.State.Set(0, "idle", loop: true);
    }

    /// <summary>Lets a friend who is on the platform slide down, and stand on the ground before its end.</summary>
    public async Task Descend(SkeletonRenderer friend)
    {
        friend.State.Set(0, "slide", loop: true);
        await friend.Node.MoveTo(At(Look.Edge), 0.3f).Finished(Lifetime.Token);
        await friend.Node.MoveAlong(Down, SlideSeconds).Ease(Ease.InSine).Finished(Lifetime.Token);
        friend.State.Set(0, "idle", loop: true);
        await friend.Node.JumpTo(At(new(Look.End.X + StepOff, 0)), 30, 0.35f).Finished(Lifetime.Token);
    }
}
