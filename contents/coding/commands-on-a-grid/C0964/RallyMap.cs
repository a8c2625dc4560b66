namespace Tovana.Contents.Coding.C0964;

/// <summary>A map that unrolls. All roads that are painted already are on it, and the new one comes before one's eyes.</summary>
internal sealed class RallyMap : Component
{
    private const float Width = 1260, Height = 560, Cell = 54, PopSeconds = 0.5f, RestSeconds = 1, RollSeconds = 1, CellSeconds = 0.22f;
    private const int Order = 600;

    private static readonly Vector2 s_start = new(-10 * Cell, 0.6f * Cell);

    private static readonly Picture s_roll = Picture.Draw("roll of a map", 60, Height + 70, static p =>
    {
        p.Solid(Craft.Box(0, 0, 26, Height + 66, 12), Colors.Wood.Darker(0.2f), 6);
        p.Solid(Craft.Box(0, 0, 52, Height + 8, 14), Color.Rgb(0xF2DDA9), 8);
    });

    private static readonly (string Name, float X, float Y, float Size)[] s_sights =
    [
        ("house with garden", -520, 150, 96), ("deciduous tree", -420, 180, 84), ("deciduous tree", -340, 210, 66), ("sailboat", -330, -90, 92), ("palm tree", -480, -70, 100), ("palm tree", -420, -120, 76),
        ("snow capped mountain", 40, 170, 150), ("evergreen tree", 160, 150, 84), ("evergreen tree", -70, 200, 66), ("snowman", -110, -90, 84), ("tent", 60, -180, 92), ("sunflower", 330, 90, 70),
        ("deciduous tree", 420, 130, 96), ("mountain", 520, 190, 110), ("cactus", 130, -150, 70), ("cactus", 400, -120, 56),
    ];

    private SideFill _paper = null!;
    private Node _roll = null!;
    private PaintedRoad _road = null!;

    public static RallyMap Add(Node stage, Vector2 at, IReadOnlyList<Leg> legs, int leg)
    {
        var root = new Node("map of the rally", stage, active: false) { LocalPosition = new(at, 0) };
        return root.Add<RallyMap>(map =>
        {
            map._paper = SideFill.Add(root, Paper(legs, leg), default, order: Order);
            root.Picture(s_roll, new(-Width / 2, 0), order: Order + 3);
            map._roll = root.Picture(s_roll, new(-Width / 2, 0), order: Order + 3).Node;
            var cells = Places(legs, leg).Select(place => new Node("cell", root) { LocalPosition = new(place, 0) }).ToArray();
            map._road = new(cells, legs[leg].Way, Cell, legs[leg].Painted, Order + 1);
        });
    }

    /// <summary>One sees it rolled up first.</summary>
    public Task Appear(CancellationToken token)
    {
        Spread(0);
        Node.PopUp(PopSeconds);
        return Wait.Seconds(RestSeconds, token);
    }

    public Task Unroll(CancellationToken token)
    {
        Node.IsSwitchedOn = true;
        return Tween.Between(0, 1, RollSeconds, Spread).On(Node).Ease(Ease.InOutSine).Finished(token);
    }

    /// <summary>The new road gets its colour.</summary>
    public async Task Draw(int steps, CancellationToken token)
    {
        _road.Reach = 0;
        await _road.PaintTo(steps, steps * CellSeconds, token);
    }

    private void Spread(float share)
    {
        _road.Reach = -1;
        _paper.Share = share;
        _roll.LocalPosition = new((share - 0.5f) * Width, 0, 0);
    }

    private static Picture Paper(IReadOnlyList<Leg> legs, int painted) => Picture.Draw($"rally map {painted}", Width, Height, p =>
    {
        p.Fill(Shape.Box(Rect.Around(default, new(Width, Height))), Color.Rgb(0xFBEFCB));
        p.Fill(Shape.Soft(new(-600, 240), new(-250, 256), new(60, 236), new(360, 256), new(600, 230), new(606, -40), new(590, -240), new(200, -252), new(-160, -236), new(-600, -246), new(-590, 0)), Color.Rgb(0xD6E8AE));
        p.Fill(Shape.Soft(new(-590, -20), new(-420, -10), new(-250, -40), new(-190, -120), new(-260, -230), new(-560, -236)), Color.Rgb(0xF6DFA0));
        p.Fill(Shape.Soft(new(-390, -60), new(-270, -56), new(-230, -120), new(-290, -170), new(-400, -150)), Color.Rgb(0x86CDEB));
        p.Fill(Shape.Soft(new(-140, 240), new(60, 250), new(240, 236), new(220, 130), new(60, 96), new(-120, 130)), Color.Rgb(0xF4F9FD));
        foreach (var (name, x, y, size) in s_sights)
            p.Draw(Pictures.Get(name), Rect.Around(new(x, y), new(size)));
        for (var i = 0; i < legs.Count; i++)
            foreach (var (place, sides) in Places(legs, i).Zip(PaintedRoad.SidesOf(legs[i].Way)))
                p.Draw(Things.Road(sides, i < painted ? legs[i].Painted : Leg.Unpainted), Rect.Around(place, new(Cell + 0.5f)));
    });

    /// <summary>The cells of a road. It begins where the one before it ends.</summary>
    private static IEnumerable<Vector2> Places(IReadOnlyList<Leg> legs, int leg)
    {
        var start = legs.Take(leg).Aggregate(s_start, static (at, before) => at + ((before.Way.Goal - before.Way.Start) * Cell));
        var way = legs[leg].Way;
        return new[] { way.Start }.Concat(way.Cells).Append(way.Goal).Select(cell => start + ((cell - way.Start) * Cell));
    }
}
