namespace Tovana.Contents.Exp.E1163;

/// <summary>The car that the child builds. It lasts as long as the mission, with its paint and all that is stuck on it.</summary>
public sealed class CableCar : Component
{
    private const int Seats = 2, PaintOrder = 110;

    /// <summary>Nobody has painted it yet.</summary>
    private static readonly Color s_plain = Color.Rgb(0xF4EEE0);

    private Node _home = null!;

    /// <summary>Its wall, to be painted.</summary>
    public PaintSurface Paint { get; private set; } = null!;

    /// <summary>The same, to stick things on.</summary>
    public DropPlace Wall { get; private set; } = null!;

    /// <summary>Its middle, for whoever brings something.</summary>
    public Vector3 Middle => Paint.Node.Position;

    private Ride Ride => Node.Get<Ride>()!;

    /// <summary>What it looks like when it is new.</summary>
    public static OpenVehicle Make() => CableCars.Cabin(Seats, s_plain);

    public static CableCar Add(Node home)
    {
        var ride = home.Ride(Make(), default);
        var car = ride.Node.Add<CableCar>();
        var (frame, wall) = (ride.Front.Bone("frame"), CableCars.Wall(Seats));
        var middle = wall.Bounds.Center;
        car.Paint = frame.PaintSurface(middle - frame.LocalPosition.AsVector2(), wall.Bounds.Size, PaintOrder, wall.Move(-middle.X, -middle.Y));
        car.Paint.TakesPaint = false;
        var front = new Node("wall", frame) { LocalPosition = car.Paint.Node.LocalPosition };
        front.Area(wall.Bounds.Size);
        car.Wall = front.Add<DropPlace>();
        (car._home, ride.Node.IsSwitchedOn) = (home, false);
        return car;
    }

    /// <summary>Hangs it on a rope, by the end of its arm.</summary>
    public void HangOn(Node place, float size, int order)
    {
        Node.SetParent(place);
        (Node.LocalPosition, Node.LocalScale, Node.LocalAngles) = (new(0, -CableCars.Hangs * size, 0), new(size, size, 1), default);
        Node.Get<SortingGroup>()!.SortingOrder = order;
        Node.IsSwitchedOn = true;
    }

    /// <summary>The first time, friends get in.</summary>
    public void Board(params IReadOnlyList<SkeletonData> friends)
    {
        if (Ride.Seats[0].Find<SkeletonRenderer>() is null)
            foreach (var (i, friend) in friends.Index())
                Ride.Seat(friend, i);
    }

    /// <summary>Somebody who has waited for the car hops in.</summary>
    public async Task PickUp(SkeletonRenderer friend, int seat, CancellationToken token)
    {
        await friend.Node.JumpTo(Ride.Seats[seat].Position, 60, 0.5f).Finished(token);
        Ride.Take(friend.Node, seat);
        friend.State.PlayOnce("correct", then: "sit");
    }

    /// <summary>They get out, or in again.</summary>
    public void ShowRiders(bool areInside)
    {
        foreach (var seat in Ride.Seats)
            seat.IsSwitchedOn = areInside;
    }

    /// <summary>A stage is over, and takes along all that is still below it.</summary>
    public void Leave(Node stage)
    {
        if (!Node.IsBelow(stage))
            return;
        Node.SetParent(_home);
        Node.IsSwitchedOn = false;
    }
}
