using Tovana.Stock;

namespace Tovana.Common.Script.BaseFramework.Lecture.Scenes;

/// <summary>An open vehicle. Who sits in it is seen between its back and its front, and goes along.</summary>
public sealed class Ride : Component
{
    private const int BackOrder = 0, SeatOrder = 10, FrontOrder = 100;

    /// <summary>No tail may hang out below the rim.</summary>
    private const float MaskWidth = 4000, MaskHeight = 2000, FitSeconds = 0.3f;

    private readonly List<Node> _seats = [];
    private readonly List<SkeletonRenderer> _riders = [];
    private OpenVehicle _vehicle = null!;

    /// <summary>The seats, from the left or from the one that comes first. Where a friend's feet are is the node's place.</summary>
    public IReadOnlyList<Node> Seats => _seats;

    /// <summary>What stands before its riders: the figure that drives, rolls and stops.</summary>
    public SkeletonRenderer Front { get; private set; } = null!;

    internal static Ride Add(Node parent, OpenVehicle vehicle, Vector2 at, float size, int order)
    {
        var ride = new Node(vehicle.Front.Name, parent) { LocalPosition = new(at, 0) }.Add<Ride>();
        ride.Node.Add<SortingGroup>(group => (group.SortingLayer, group.SortingOrder) = (SortingLayers.Object, order));
        ride.Build(vehicle, size);
        return ride;
    }

    /// <summary>Lets somebody sit here who fits in, and idles.</summary>
    public SkeletonRenderer Seat(SkeletonData friend, int seat)
    {
        var figure = Seats[seat].Figure(friend, Vector2.Zero, height: OpenVehicle.FriendHeight);
        SitDown(figure, seat);
        return figure;
    }

    /// <summary>Lets somebody sit down who is here already: whom a child has brought, say. Who is too large or too small soon fits in.</summary>
    public void Take(Node friend, int seat)
    {
        friend.SetParent(Seats[seat]);
        friend.LocalPosition = Vector3.Zero;
        if (friend.Find<SkeletonRenderer>() is not { Data: { } data } figure)
            return;
        figure.Size *= friend.LocalScale.Y;
        friend.LocalScale = Vector3.One;
        Tween.Value(() => figure.Size, size => figure.Size = size, OpenVehicle.FriendHeight / data.Bounds.Height, FitSeconds).On(friend);
        SitDown(figure, seat);
    }

    /// <summary>Drives to the side, and idles when it is there.</summary>
    public async Task Drive(float x, float seconds, Ease ease = Ease.InOutQuad)
    {
        Front.State.Set(0, "move", loop: true);
        await Node.MoveLocalXTo(x, seconds).Ease(ease).Finished(Lifetime.Token);
        Front.State.Set(0, "idle", loop: true);
    }

    /// <summary>Who has left is seen whole again.</summary>
    protected override void OnLateUpdate() => _riders.RemoveAll(rider =>
    {
        if (rider.IsAlive && rider.Node.FindAbove<Ride>() == this)
            return false;
        if (rider.IsAlive)
        {
            rider.Masking = Masking.None;
            if (_vehicle.HasBelts)
                rider.Skeleton.FastenBelt(false);
        }
        return true;
    });

    private void SitDown(SkeletonRenderer rider, int seat)
    {
        (rider.SortingOrder, rider.Masking) = (SeatOrder + seat, Masking.Inside);
        rider.State.Set(0, "sit", loop: true);
        if (_vehicle.NeedsLifeJackets)
            rider.WearLifeJacket();
        if (_vehicle.HasBelts)
            rider.Skeleton.FastenBelt();
        _riders.Add(rider);
    }

    private void Build(OpenVehicle vehicle, float size)
    {
        _vehicle = vehicle;
        Front = Node.Figure(vehicle.Front, Vector2.Zero, size, FrontOrder);
        // All that sways with the vehicle hangs on its frame.
        var frame = Front.Bone("frame");
        var origin = frame.LocalPosition.AsVector2();
        frame.Picture(vehicle.Back, new Vector2(0, vehicle.Back.Size.Y / 2) - origin, order: BackOrder);
        var shown = new Node("shown", frame) { LocalPosition = new(new Vector2(0, vehicle.Rim + (MaskHeight / 2)) - origin, 0) };
        shown.Add<SpriteMask>(static mask => mask.Sprite = new Sprite(s_shown) { PixelsPerUnit = s_shown.Width / MaskWidth });
        _seats.AddRange(vehicle.Seats.Select((seat, i) => new Node($"seat {i + 1}", frame) { LocalPosition = new(seat - origin, 0) }));
    }

    /// <summary>A plain area needs no more pixels, however large it is.</summary>
    private static readonly Texture s_shown = new(2, 1, [new(255, 255, 255), new(255, 255, 255)]);
}
