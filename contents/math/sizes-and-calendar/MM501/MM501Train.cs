namespace Tovana.Contents.Math.MM501.Scripts;

/// <summary>An engine with its driver, the cars that it has from the beginning, and room for others behind them.</summary>
public sealed class MM501Train : Component
{
    private const float EngineHeight = 215, EngineAt = 500, CarLength = 142, CarMiddle = 60;

    private SkeletonRenderer _engine = null!;
    private DropPlace _place = null!;
    private Node[] _cars = [];

    public DropPlace Place => _place;

    /// <summary>The cars that it keeps.</summary>
    public IReadOnlyList<Node> Cars => _cars;

    public ComparedSide Side => new(() => _cars.Length + _place.Pieces.Count, () => [_engine.Node, .. _cars, .. _place.Pieces.Select(static piece => piece.Node)]);

    /// <param name="stage">The stage.</param>
    /// <param name="engine">The name of the engine.</param>
    /// <param name="driver">Whose train it is.</param>
    /// <param name="rails">How high the rails are.</param>
    /// <param name="cars">The cars that it has already.</param>
    /// <param name="room">How many others it can take.</param>
    public static MM501Train Add(Node stage, string engine, SkeletonData driver, float rails, Color[] cars, int room)
    {
        var node = new Node($"train of {driver.Name}", stage) { LocalPosition = new(0, rails, 0) };
        var data = Vehicles.Get(engine);
        var size = EngineHeight / data.Bounds.Height;
        var last = EngineAt - (data.Bounds.Width * size / 2) + 4;
        var spots = new Node($"room behind {driver.Name}", stage) { LocalPosition = new(0, rails, 0) };
        // All along the rails: some put a car before the engine, or far behind.
        spots.Area(new(1870, 230), new(0, 100));
        return node.Add<MM501Train>(train =>
        {
            train._engine = node.Figure(data, new(EngineAt, 0), size, order: 12);
            train._engine.Seat(driver);
            train._cars = [.. cars.Select((color, i) => node.Picture(Car(color), Spot(i), order: 10).Node)];
            train._place = spots.Add<DropPlace>(place => (place.Room, place.LetsGo, place.ClosesUp, place.Spot) = (room, true, true, i => Spot(i + train._cars.Length)));
        });

        Vector2 Spot(int i) => new(last - (CarLength * (i + 0.5f)), CarMiddle);
    }

    public static BoardPiece AddCar(Node stage, Color color, Vector2 at)
    {
        var node = new Node("car", stage) { LocalPosition = new(at, 0) };
        node.Picture(Car(color), default, order: Board.PieceOrder);
        node.Area(new(CarLength - 4, 130));
        return node.Add<BoardPiece>(car => car.onBoard = at);
    }

    /// <summary>From now on the child may take the first car off: this one stands in its place.</summary>
    public void Uncouple(BoardPiece car)
    {
        car.Node.IsSwitchedOn = true;
        car.Node.Position = _cars[0].Position;
        _cars[0].Destroy();
        _cars = [];
        car.Stand(_place);
    }

    /// <summary>Drives to the right with all its cars.</summary>
    public void Drive(float way, float seconds, Ease ease)
    {
        foreach (var piece in _place.Pieces)
            piece.Node.SetParent(Node);
        _engine.State.Set(0, "move", loop: true);
        Node.MoveBy(new(way, 0), seconds).Ease(ease).OnComplete(() => _engine.State.Set(0, "idle", loop: true));
    }

    private static Picture Car(Color color) => Picture.Draw($"train car {color}", 146, 124, p =>
    {
        p.Fill(Craft.Box(0, -36, 146, 12, 4), Color.Rgb(0x5B4A62));
        p.Solid(Craft.Box(0, 10, 130, 92, 16), color, 12);
        p.Fill(Craft.Box(0, 50, 136, 16, 8), color.Lighter(0.35f));
        foreach (var x in new[] { -34, 34 })
        {
            p.Fill(Craft.Box(x, 18, 44, 36, 8), Color.Rgb(0xDDF3FF));
            p.Fill(Shape.Circle(new(x, -42), 19), Color.Rgb(0x4A4452));
            p.Fill(Shape.Circle(new(x, -42), 8), Color.Rgb(0xDDE3EC));
        }
    });
}
