namespace Tovana.Modules.Fishbowls;

/// <summary>A round bowl for fish. Bags are tipped into it; whoever knocks at it sees them dart.</summary>
public sealed class MO403_Vessel : ClickableObject
{
    private const float FishWidth = 128, Surface = 175, WaterTop = 100, FallSeconds = 0.5f;

    private static readonly (float Y, float Reach)[] s_lanes = [(-140, 85), (40, 130), (-80, 130), (-20, 140), (-110, 110)];

    /// <summary>Where bags are tipped in.</summary>
    public DropPlace place = null!;

    private readonly List<MO403_ObjectInVessel> _fish = [];
    private int _order;

    /// <summary>In the order in which they came.</summary>
    public IReadOnlyList<MO403_ObjectInVessel> Fish => _fish;

    public static MO403_Vessel Add(Node parent, Vector2 at, int order)
    {
        var bowl = new Node("bowl", parent) { LocalPosition = new(at, 0) };
        bowl.Picture(FishGlass.Bowl(Depth.Back), default, FishGlass.BowlHeight, order);
        bowl.Picture(FishGlass.Bowl(Depth.Front), default, FishGlass.BowlHeight, order + 2);
        bowl.Area(new(470, 430));
        return bowl.Add<MO403_Vessel>(own =>
        {
            own._order = order + 1;
            own.place = bowl.Add<DropPlace>(static place => (place.Room, place.Spot) = (2, static _ => new(0, 300)));
        });
    }

    public IEnumerable<Node> Of(string kind) => _fish.Where(fish => fish.figure.Data == Animals.Get(kind)).Select(static fish => fish.Node);

    /// <summary>They fall in from above, and swim.</summary>
    public async Task Pour(string kind, int count)
    {
        var data = Animals.Get(kind);
        Node.Effect(Particles.Splash, at: new(0, WaterTop), order: _order + 2).PlayOnce();
        Node.Pulse(1.2f);
        for (var i = 0; i < count; i++)
        {
            var (y, reach) = s_lanes[_fish.Count % s_lanes.Length];
            var fish = new Node($"fish {_fish.Count + 1}", Node) { LocalPosition = new(((i - ((count - 1) / 2f)) * 60), Surface, 0) };
            var figure = fish.Figure(data, new(0, -22), FishWidth / data.Bounds.Width, _order);
            _fish.Add(fish.Add<MO403_ObjectInVessel>(own => (own.figure, own.reach, own.speed, own.isRight) = (figure, reach, 1 + (_fish.Count * 0.3f), _fish.Count % 2 == 0)));
            fish.MoveLocalYTo(y, FallSeconds).After(i * 0.1f).Ease(Ease.OutQuad);
        }
        await Wait.Seconds(FallSeconds + (count * 0.1f), Lifetime.Token);
        foreach (var fish in _fish)
            fish.RunningStart();
    }

    public void Dart()
    {
        foreach (var fish in _fish)
            fish.Action();
    }
}
