namespace Tovana.Common.Script.BaseFramework.Lecture.Scenes;

/// <summary>
/// Places in a row, and a figure that hops from one to the next. Each hop leaves an arc with its number, forwards and back, and the camera
/// goes along when it is told to.
/// </summary>
public sealed class HopLine : Component
{
    private const float HopSeconds = 0.5f, HopHeight = 130, NumberSize = 64, NumberHeight = 68, Thickness = 9, Edge = 6;

    /// <summary>How many places more make a hop once more as high and as long.</summary>
    private const float Growth = 14;

    private const int PointsOfArc = 17, Order = 30, NumberOrder = 60;

    private readonly List<Node> _arcs = [];

    /// <summary>The places from the first on, below this node.</summary>
    public IReadOnlyList<Vector2> Places { get; set; } = [];

    /// <summary>Who hops.</summary>
    public Node Hopper { get; set; } = null!;

    /// <summary>The camera that follows the hopper to the side, or null.</summary>
    public Camera? Camera { get; set; }

    public Color Color { get; set; } = Color.Rgb(0xFF8A3C);

    /// <summary>What is written over a hop: which one it was, counted from 1, unless it is set.</summary>
    public Func<int, string> Words { get; set; } = static hop => $"{hop}";

    /// <summary>The number of the place on which the figure stands, from 0.</summary>
    public int At { get; private set; }

    /// <summary>What the hops have left, each with its number, in their order.</summary>
    public IReadOnlyList<Node> Arcs => _arcs;

    /// <summary>Told of each landing: which hop it was, from 1, and on which place it ended.</summary>
    public event Action<int, int>? Landed;

    /// <summary>Puts the figure on a place at once and wipes the arcs away.</summary>
    public void StandAt(int place)
    {
        Clear();
        At = place;
        Hopper.Position = PlaceOf(place);
    }

    /// <summary>The figure has come to a place in another way, as by the child's hand: that leaves an arc, too.</summary>
    public void Arrive(int place) => Arrive(place, 1);

    /// <summary>Hops so many places on, or back when it is below 0, as far as there are places.</summary>
    public async Task Hop(int count)
    {
        var way = Math.Sign(count);
        for (var hop = 1; hop <= Math.Abs(count) && At + way >= 0 && At + way < Places.Count; hop++)
            await Leap(way, hop);
    }

    /// <summary>A single hop over so many places, on or back.</summary>
    public Task Leap(int places) => Leap(places, 1);

    public void Clear()
    {
        _arcs.ForEach(static arc => arc.Destroy());
        _arcs.Clear();
    }

    private async Task Leap(int places, int hop)
    {
        var (to, growth) = (PlaceOf(At + places), GrowthOf(places));
        if (Camera is { } camera)
            camera.Node.MoveXTo(to.X, HopSeconds * growth).Ease(Ease.InOutQuad);
        await Hopper.JumpTo(to, HopHeight * growth, HopSeconds * growth).Finished(Lifetime.Token);
        Arrive(At + places, hop);
        Landed?.Invoke(hop, At);
    }

    private void Arrive(int place, int hop)
    {
        var (from, height) = (PlaceOf(At), HopHeight * GrowthOf(place - At));
        At = place;
        _arcs.Add(Arc(from, PlaceOf(place), height, hop));
    }

    private static float GrowthOf(int places) => 1 + ((Math.Abs(places) - 1) / Growth);

    private Vector3 PlaceOf(int place) => Node.ToWorld(new Vector3(Places[place], 0));

    private Node Arc(Vector3 from, Vector3 to, float height, int number)
    {
        var arc = new Node($"hop {number}", Node);
        // Its white edge is seen before trees, too.
        Draw(new Node("edge", arc), Thickness + (2 * Edge), Color.White.WithAlpha(0.75f), Order);
        Draw(arc, Thickness, Color, Order + 1);
        arc.Position = ((from + to) / 2) + new Vector3(0, height + (NumberSize * 0.7f), 0);
        arc.Numeral(Words(number), Vector2.Zero, NumberHeight, Color.Darker(0.2f), order: NumberOrder);
        arc.Pulse(1.3f);
        return arc;

        void Draw(Node on, float width, Color color, int order) => on.Add<LineRenderer>(line =>
        {
            (line.Count, line.StartWidth, line.EndWidth, line.Color, line.SortingLayer, line.SortingOrder) = (PointsOfArc, width, width, color, SortingLayers.Object, order);
            for (var i = 0; i < PointsOfArc; i++)
            {
                var share = i / (PointsOfArc - 1f);
                line.SetPoint(i, Vector3.Lerp(from, to, share) + new Vector3(0, 4 * height * share * (1 - share), 0));
            }
        });
    }
}
