namespace Tovana.Contents.Math.MS409;

/// <summary>A shape that pulls a wagon, on which two others with as many sides can ride. It waits out of sight on the right.</summary>
public sealed class Wagon : Component
{
    /// <summary>Of those who ride along.</summary>
    public const float RiderSize = 0.5f;

    private const float Away = 1500, WalkSeconds = 2, PullerX = -330, Floor = 139, SeatsApart = 185;

    /// <summary>The keys of what the shape says, of what the child is asked, and of what is said about those who ride along.</summary>
    public string greeting = "", task = "", ending = "";

    /// <summary>Whether it is there.</summary>
    public bool isOpen;

    private SkeletonRenderer _puller = null!;
    private Ride _ride = null!;

    public int Sides { get; private set; }

    public DropPlace Place { get; private set; } = null!;

    public static Wagon Add(Node stage, ShapeFriend puller, float ground, int order)
    {
        var wagon = new Node("wagon", stage) { LocalPosition = new(Away, ground, 0) }.Add<Wagon>();
        wagon.Sides = puller.Corners.Count;
        wagon.Node.Picture(s_rope, new(PullerX + 130, 95), 40, order);
        wagon._ride = wagon.Node.Ride(OpenVehicles.FlatWagon(2, puller.Color), new(75, 0), order: order + 1);
        // The way goes to the left.
        wagon._puller = wagon.Node.Figure(puller.Make(), new(PullerX, -10), 0.8f, order + 2, looksLeft: true);
        var seats = new Node("seats", wagon.Node) { LocalPosition = new(75, Floor, 0) };
        seats.Area(new(440, 330), new(0, 70));
        wagon.Place = seats.Add<DropPlace>(place =>
        {
            (place.Room, place.TakesAlong) = (2, true);
            place.Spot = i => new((i - 0.5f) * SeatsApart, -Heroes.Bottom * RiderSize);
            place.Takes = piece => wagon.isOpen && piece.Node.Get<LivingShape>()!.Friend.Corners.Count == wagon.Sides;
        });
        wagon.Place.BelongsTo(wagon.Node);
        return wagon;
    }

    public async Task Come()
    {
        await Walk(0);
        isOpen = true;
        _puller.State.PlayOnce("greeting");
    }

    public Task Leave()
    {
        isOpen = false;
        return Walk(-Away);
    }

    public void Cheer() => _puller.State.PlayOnce("clear");

    public void Regret() => _puller.State.PlayOnce("wrong");

    private async Task Walk(float x)
    {
        _puller.State.Set(0, "walk", loop: true);
        _ride.Front.State.Set(0, "move", loop: true);
        await Node.MoveLocalXTo(x, WalkSeconds).Ease(Ease.InOutSine).Finished(Lifetime.Token).Heard(Polygons_SoundKey.mm501_walk_2);
        _ride.Front.State.Set(0, "idle", loop: true);
        _puller.State.Set(0, "idle", loop: true);
    }

    private static readonly Picture s_rope = Picture.Draw("rope", 190, 40, static p => p.Stroke(Shape.Draw(static o => o.Move(-90, 12).Curve(-30, -14, 30, -18, 90, -10)), Color.Rgb(0x8A5F45), 9));
}
