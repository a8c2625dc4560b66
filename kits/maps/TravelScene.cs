namespace Tovana.Modules.Maps;

/// <summary>Journeys over a map, each to another number. Whoever derives from it says where they lead, and what for.</summary>
public abstract class TravelScene : MapScene
{
    /// <summary>How long the look from above takes in the first journey, and in later ones.</summary>
    private const float FirstLookSeconds = 3, LookSeconds = 1.5f;

    private const float ArrowX = 197, ArrowY = 186, PrizeOnSign = 124;

    internal static Vector2 VehicleSize { get; } = new(158, 118);

    private static readonly (string Name, Vector2 At)[] s_arrows = [("left", new(-ArrowX, 0)), ("right", new(ArrowX, 0)), ("up", new(0, ArrowY)), ("down", new(0, -ArrowY))];

    /// <summary>A journey: the map, where it begins, the numbers from which its goal is chosen, who drives, and what is said.</summary>
    protected sealed record Trip(MapLook Look, MapNumbers Numbers, int Start, IEnumerable<int> Goals, string Vehicle, TravelLines Lines);

    protected abstract IReadOnlyList<Trip> Trips { get; }

    /// <summary>Whether the child meets the neighbours to the left and right, not those above and below.</summary>
    protected virtual bool MeetsAcross => true;

    /// <summary>Whether each journey begins with a look at the whole map, and not only the first one.</summary>
    protected virtual bool ShowsEachMap => false;

    /// <summary>Whether the prize waits at the goal, and is not brought there.</summary>
    protected virtual bool IsPrizeThere => false;

    public override IEnumerable<int> Numbers => Trips.SelectMany(static trip => trip.Numbers.All).Distinct();

    protected virtual float PrizeHeight => 92;

    /// <summary>What the journey is for: it is seen beside the number of the goal, and later at the goal itself.</summary>
    protected abstract Node AddPrize(Node parent, int trip, Vector2 middle, float height, int order);

    /// <summary>Numbers for goals. Those in the first column and in the last one are none: nobody there has a neighbour on each side.</summary>
    protected static IEnumerable<int> Goals(int from, int to) => Enumerable.Range(from, to - from + 1).Where(static number => number % 10 >= 2);

    /// <summary>A friend as a prize.</summary>
    protected static Node Friend(Node parent, SkeletonData friend, Vector2 middle, float height, int order)
    {
        var node = new Node("friend", parent) { LocalPosition = new(middle, 0) };
        node.Figure(friend, new(0, -height / 2), height: height, order: order);
        return node;
    }

    protected override (NumberMap Map, int[] Missing) AddLand(Node stage) => (NumberMap.Add(stage, Trips[0].Numbers, Trips[0].Look), []);

    protected override void Build()
    {
        var scene = Begin();
        foreach (var (index, trip) in Trips.Index())
            AddStage(scene, stage => Furnish(stage, trip, index));
    }

    /// <summary>For lectures whose journeys are stages of their own.</summary>
    protected virtual void AddStage(LectureScene<MapEntry, Destinations, StageBase> scene, Action<TravelStage> furnish) => scene.Stage(furnish);

    private void Furnish(TravelStage stage, Trip trip, int index)
    {
        stage.noReactionGuideAttachMindSet = false;
        (stage.lines, stage.start, stage.goals, stage.meetsAcross, stage.isPrizeThere, stage.secondsFromAbove) = (trip.Lines, trip.Start, [.. trip.Goals], MeetsAcross, IsPrizeThere, index == 0 ? FirstLookSeconds : ShowsEachMap ? LookSeconds : 0);
        stage.map = NumberMap.Add(stage.Node, trip.Numbers, trip.Look);
        var vehicle = Vehicles.Get(trip.Vehicle);
        stage.vehicle = new Node("vehicle", stage.Node);
        stage.vehicle.Figure(vehicle, new(0, -VehicleSize.Y / 2), MathF.Min(VehicleSize.Y / vehicle.Bounds.Height, VehicleSize.X / vehicle.Bounds.Width), order: 20);
        stage.prize = AddPrize(stage.Node, index, default, PrizeHeight, order: 21);
        stage.joySticks = [.. s_arrows.Select(arrow => Arrow(stage.Node, arrow.Name, arrow.At))];
        stage.sign = Hang(stage.Node, "sign", new(-1, 1), new(190, 130));
        stage.sign.Picture(s_sign, default, order: 40);
        var isLong = trip.Numbers.First > 99;
        stage.aim = AddPrize(stage.sign, index, new(isLong ? -98 : -85, 0), PrizeOnSign, order: 41);
        stage.number = stage.sign.Numeral(1, new(isLong ? 54 : 68, 0), isLong ? 84 : 120, Colors.Ink, order: 41);
    }

    private static Node Arrow(Node stage, string name, Vector2 at)
    {
        var arrow = Hang(stage, name, default, at);
        arrow.Picture(s_arrow, default, order: 30).Node.LocalRotation = Quaternion.CreateFromAxisAngle(Vector3.UnitZ, MathF.Atan2(at.Y, at.X));
        var light = arrow.Picture(s_light, default, order: 31);
        (light.Node.Name, light.Color) = (TravelStage.Light, Color.White.WithAlpha(0));
        arrow.Area(new(130));
        return arrow;
    }

    private static Node Hang(Node stage, string name, Vector2 side, Vector2 distance) =>
        new Node(name, stage).Add<AtEdge>(edge => (edge.Side, edge.Distance) = (side, distance)).Node;

    private static readonly Picture s_arrow = Picture.Draw("arrow to drive", 124, 124, static p =>
    {
        p.Fill(Shape.Circle(60), Colors.Purple);
        p.Fill(Shape.Rounded(8, new(-20, 32), new(-20, -32), new(36, 0)), Color.White);
    });

    private static readonly Picture s_light = Picture.Draw("light of an arrow", 124, 124, static p => p.Fill(Shape.Circle(60), Color.White.WithAlpha(0.7f)));

    private static readonly Picture s_sign = Picture.Draw("where to", 330, 190, static p =>
    {
        p.Fill(Shape.Box(Rect.Around(default, new(326, 186)), 40), Colors.Purple);
        p.Fill(Shape.Box(Rect.Around(default, new(306, 166)), 32), Color.White);
    });
}
