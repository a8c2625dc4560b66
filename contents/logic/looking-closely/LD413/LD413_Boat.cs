namespace Tovana.Contents.Logic.LD413;

/// <summary>A boat with a friend, a rod and a basket in it.</summary>
public sealed class LD413_Boat : Component
{
    private const float Size = 0.8f, RodHeight = 170, BasketHeight = 150, StackedSize = 0.42f, StackSeconds = 0.5f, Leap = 150, EmptySeconds = 3, RockSeconds = 1.9f;
    private const int BasketOrder = 20, FishOrder = 21;

    /// <summary>The tip of the rod, seen from its middle; the handle is opposite.</summary>
    private static readonly Vector2 s_tip = new(150, 72);

    private static readonly Picture s_rod = Picture.Draw("fishing rod", 330, RodHeight, static p =>
    {
        p.Stroke(Shape.Draw(static o => o.Move(-s_tip.X, -s_tip.Y).Curve(-40, 20, 50, 70, s_tip.X, s_tip.Y)), Colors.Wood.Darker(0.35f), 9);
        p.Stroke(Shape.Draw(static o => o.Move(-s_tip.X, -s_tip.Y).Line(-100, -28)), Colors.Red, 17);
        p.Fill(Shape.Circle(new(-92, -22), 17), Colors.Steel);
        p.Fill(Shape.Circle(new(-92, -22), 7), Colors.Ink);
    });

    /// <summary>In the basket the fish are in water, too.</summary>
    private static readonly Picture s_water = Picture.Draw("water in a basket", 220, 50, static p =>
    {
        p.Fill(Shape.Ellipse(Rect.Around(default, new(216, 46))), Color.Rgb(0x5FB8E8));
        p.Glint(Rect.Around(new(-30, 8), new(90, 7)), 0.5f);
    });

    private Node _basket = null!;
    private int _stacked;

    public Ride Ride { get; private set; } = null!;
    public SkeletonRenderer Player { get; private set; } = null!;

    public Node Rod { get; private set; } = null!;

    /// <summary>Where the line begins.</summary>
    public Node Tip { get; private set; } = null!;

    public static LD413_Boat Add(Node stage, SkeletonData friend, Color color, Vector2 at, int order)
    {
        var ride = stage.Ride(OpenVehicles.Boat(3, color), at, Size, order);
        return ride.Node.Add<LD413_Boat>(boat =>
        {
            (boat.Ride, boat.Player) = (ride, ride.Seat(friend, 1));
            boat.Rod = ride.Node.Picture(s_rod, new(212, 222), RodHeight, BasketOrder).Node;
            boat.Tip = new Node("tip", boat.Rod) { LocalPosition = new(s_tip, 0) };
            boat._basket = new Node("basket", ride.Node) { LocalPosition = new(-150, 235, 0) };
            boat._basket.Picture(Things.Basket(depth: Depth.Back), Vector2.Zero, BasketHeight, BasketOrder);
            boat._basket.Picture(s_water, new(0, 5), 27, BasketOrder);
            boat._basket.Picture(Things.Basket(depth: Depth.Front), Vector2.Zero, BasketHeight, FishOrder + 10);
        });
    }

    /// <summary>From now on it bobs on the water.</summary>
    public void Rock() => Node.MoveBy(new(6, 6), RockSeconds).Ease(Ease.InOutSine).BackAndForth();

    /// <summary>What was caught is put away.</summary>
    public void Empty()
    {
        _stacked = 0;
        foreach (var fish in _basket.FindAll<LD413_Fish>())
            fish.Node.ExFadeActive(false, EmptySeconds);
    }

    /// <summary>A fish that hangs on the hook leaps into the basket.</summary>
    public async Task Stack(LD413_Fish fish)
    {
        fish.Node.SetParent(_basket);
        fish.look.SortingOrder = FishOrder + _stacked;
        var spot = new Vector3(((_stacked % 3) - 1) * 34, 22 + (_stacked / 3 * 20), 0);
        _stacked++;
        fish.Node.ScaleTo(new Vector3(StackedSize), StackSeconds);
        await fish.Node.JumpTo(_basket.ToWorld(spot), Leap, StackSeconds).Finished(Lifetime.Token);
        fish.look.State.Set(0, "idle", loop: true);
    }
}
