namespace Tovana.Modules.Common.Plavo.Lecture.Coding.EventScript;

/// <summary>
/// A vehicle drives to the right for ever, along a road. At each thing beside it the child's routine runs: it has to do its work there, and to
/// lead on along the road. When all is done it drives on.
/// </summary>
public abstract class RoutineStage : PlavoEventScript_Stage, IShowsOnCard
{
    // The blocks cover all below, and the marks stand above.
    private const float Bottom = -204, Top = 396, Width = 1400, LargestCell = 150, LowRoad = 20, ComeSeconds = 2, SlowSlideSeconds = 1;
    private const int Order = 1, MostBeside = 9;

    private RoutineWay _way = null!;
    private BoardEntrance _entrance = null!;
    private ProgrammingGuide? _guide;

    /// <summary>Whether what is to be done lies ahead of the vehicle, and not beside its road.</summary>
    public bool isAhead;

    /// <summary>Whether the vehicle comes from the left and the things from the right while the road is laid, before the task is said. Else they pop up behind it.</summary>
    public bool comeFromSides;

    /// <summary>Whether the road and all on it are there from the beginning.</summary>
    public bool isLaid;

    /// <summary>Whether the blocks take their time to come, and are heard when they go.</summary>
    public bool slidesSlowly;

    /// <summary>The key of the praise.</summary>
    public string clear = "";

    /// <summary>Comes up when all is done, and praises.</summary>
    public ProgrammingGuide guide
    {
        get => _guide ?? throw new InvalidOperationException($"{GetType().Name} has no guide.");
        private set => _guide = value;
    }

    /// <summary>How wide a piece of road is: as wide as there is room for.</summary>
    public float Cell => tileMap.CellSize.X;

    /// <summary>Who drives.</summary>
    protected RoutineVehicle Vehicle => (RoutineVehicle)mainObject;

    Node IShowsOnCard.OnCard => mainObject.Node;

    /// <summary>What comes with the road, in its order.</summary>
    protected virtual IEnumerable<Node> Entering => isLaid ? [] : [.. Pieces, .. comeFromSides ? [] : Others];

    /// <summary>Whether each thing comes together with its piece of road.</summary>
    protected virtual bool ThingsComeWithRoad => false;

    /// <summary>The seconds from one piece to the next.</summary>
    protected virtual float ApartSeconds => 0.1f;

    /// <summary>The seconds until a vehicle that has failed comes again, and for how many of them one still sees the last one in the smoke.</summary>
    protected virtual (float Gone, float Lingers) FailureSeconds => (BoardEntrance.VanishSeconds, 0);

    /// <summary>Who goes up in smoke after a failure, and comes again: the vehicle, and what it has changed.</summary>
    protected virtual IReadOnlyList<Node> Returning => [mainObject.Node, .. eventObjects.Where(static thing => thing.IsEventInvoked).Select(static thing => thing.Node)];

    /// <summary>The key of what is heard when something comes that isn't a piece of road.</summary>
    protected virtual string Appears => Coding_SoundKey.TilePlaced;

    /// <summary>The road, from the left.</summary>
    protected IEnumerable<Node> Pieces => tileMap.GetAllTile().OrderBy(static tile => tile.Node.Position.X).Select(static tile => tile.Node);

    /// <summary>What stands along the road, and who drives on it.</summary>
    protected IEnumerable<Node> Others => [.. eventObjects.Select(static thing => thing.Node), mainObject.Node];

    protected override float PanelSlideSeconds => slidesSlowly && !IsSolved ? SlowSlideSeconds : PanelSeconds;

    protected override float StepSeconds => 0.6f;

    protected override float ActionSeconds => 1.8f;

    /// <summary>Puts a road into the stage. Blocks, vehicle and things come after it.</summary>
    public void Road(RoutineWay way, Paving paving) => Road(way, sides => Things.RoadPiece(sides, paving));

    /// <summary>Puts a way of its own look into the stage.</summary>
    /// <param name="look">A piece that goes on to these sides.</param>
    public void Road(RoutineWay way, Func<Sides, Picture> look)
    {
        var rows = way.Rows;
        var cell = MathF.Min(LargestCell, MathF.Min((Top - Bottom) / rows.Count, Width / rows[0].Count));
        (_way, tileMap) = (way, PlavoTileMap.Add(Node, new(0, MathF.Max(LowRoad, Bottom + (rows.Count * cell / 2))), cell, way, look, Order));
        mainObjectStartTileIndex = way.Start;
    }

    /// <summary>Puts a thing at each place where something has to be done.</summary>
    /// <param name="make">Makes it from its number and its place.</param>
    public void Put<T>(Func<int, Vector2, T> make) where T : PlavoEventScript_EventObject => eventObjects =
    [
        .. _way.Stops.Select((stop, i) =>
        {
            var thing = make(i, PlaceOf(stop));
            thing.tileIndex = stop.Cell;
            return thing;
        }),
    ];

    /// <summary>Brings the blocks: the vehicle goes to the right for ever, and the child writes what it does at each thing.</summary>
    /// <param name="action">Stands for its work.</param>
    /// <param name="routine">What leads to the end of the road.</param>
    /// <param name="offersAll">Whether there is also a block that leads the other way, up or down.</param>
    /// <param name="room">How many blocks the routine has room for, if not as many as the panel.</param>
    public void AddRoutine(Picture action, IReadOnlyCollection<ECommandType> routine, bool offersAll = true, int? room = null)
    {
        BlockKind[] kinds =
        [
            new(ECommandType.Action, action, Colors.Orange),
            new(ECommandType.Up, Things.Button(Symbol.Up, Colors.Blue), Colors.Blue),
            new(ECommandType.Down, Things.Button(Symbol.Down, Colors.Blue), Colors.Blue),
        ];
        this.AddLoopCoding(new(ECommandType.Right, Things.Button(Symbol.Right, Colors.Green), Colors.Green), room, [.. kinds.Where(kind => offersAll || routine.Contains((ECommandType)kind.Command))]);
        answer = [.. routine.Select(static command => (ScriptStep)command)];
        this.AddHint();
    }

    /// <summary>Somebody waits below the screen for the end.</summary>
    public void AddGuide(SkeletonData friend)
    {
        var figure = Node.Figure(friend, new(-490, -520), 1.2f, order: 800);
        guide = figure.Node.Add<ProgrammingGuide>(own => own.figure = figure);
    }

    /// <summary>Lets things stand wherever the road leaves room, also where the blocks hide them at first.</summary>
    public Roadside Around() => new(Node, tileMap.GetAllTile().Select(static tile => tile.Node.Position.AsVector2()).Concat(_way.Stops.Select(stop => PlaceOf(stop))).Select(place => Rect.Around(place, new(Cell))));

    /// <summary>Where something can stand that is only looked at: away from the road, the blocks, the marks and the answer. The emptiest place comes first.</summary>
    public IReadOnlyList<Vector2> FreePlaces()
    {
        var taken = tileMap.GetAllTile().Select(static tile => tile.Node.Position.AsVector2()).Concat(_way.Stops.Select(stop => PlaceOf(stop))).ToList();
        var free = Enumerable.Range(0, 11).SelectMany(static x => Enumerable.Range(0, 5).Select(y => new Vector2(((x - 5) * 146) + (y % 2 * 40), -90 + (y * 95))))
            .Where(static place => place.Y < 230 || MathF.Abs(place.X) is > 330 and < 700).ToList();
        var places = new List<Vector2>();
        while (free.Count > 0 && places.Count < MostBeside)
        {
            var best = free.MaxBy(place => taken.Min(other => Vector2.Distance(place, other)));
            if (taken.Min(other => Vector2.Distance(best, other)) < Cell + 50)
                break;
            free.Remove(best);
            taken.Add(best);
            places.Add(best);
        }
        return places;
    }

    /// <summary>The key that says what was wrong with a run.</summary>
    protected abstract string WhyNot(EFailType fail);

    /// <summary>All is done. The vehicle drives on out of the picture, and the guide comes as soon as the blocks have gone, unless the lecture ends otherwise.</summary>
    protected virtual async Task Praise()
    {
        Vehicle.Leave();
        await Pause(PanelSeconds);
        await guide.Praise(clear, stays: true, Visit);
    }

    protected override void OnCreate()
    {
        base.OnCreate();
        _entrance = new(Node, [.. Entering], Appears, ApartSeconds, ThingsComeWithRoad ? ThingAt : null);
        _entrance.Hide();
        foreach (var other in Others)
            other.IsSwitchedOn = isLaid;
    }

    protected override async Task Run()
    {
        if (comeFromSides)
            await Appear();
        BeginTask(task);
        if (!comeFromSides)
            await Appear();
        await ShowPanel();
        BeginBuilding();
    }

    protected override void HidePanel()
    {
        if (slidesSlowly)
            SoundLoader.PlayFromKey(Coding_SoundKey.c0262_03_whoosh01);
        base.HidePanel();
    }

    protected sealed override Task Fail() => Explain(WentBack && FailType is EFailType.OutOfTheWay ? Coding_SoundKey.WentBack : WhyNot(FailType));

    protected sealed override Task StartOver() => _entrance.Return(Returning, ResetStage, Visit, FailureSeconds.Gone, FailureSeconds.Lingers);

    protected sealed override async Task Succeed()
    {
        Vehicle.Stop();
        await Praise();
        CompleteStage();
    }

    private Vector2 PlaceOf(((int X, int Y) Cell, Sides Side) stop) => tileMap.GetTile(stop.Cell)!.Node.Position.AsVector2() + ((isAhead ? Sides.Right : stop.Side).Step() * Cell);

    private Node? ThingAt(Node piece) => eventObjects.FirstOrDefault(thing => tileMap.GetTile(thing.tileIndex)!.Node == piece)?.Node;

    /// <summary>The road comes piece by piece, then what lies beside it, and the vehicle.</summary>
    protected virtual Task Appear() => Task.WhenAll(_entrance.Appear(Visit), comeFromSides ? ComeFromSides() : Task.CompletedTask);

    private async Task ComeFromSides()
    {
        const float Outside = (Backdrop.Width / 2) + LargestCell;
        foreach (var thing in eventObjects)
        {
            thing.Node.IsSwitchedOn = true;
            thing.Node.MoveTo(thing.Node.Position, ComeSeconds).From(thing.Node.Position with { X = Outside }).Ease(Ease.OutQuad);
        }
        Vehicle.Node.IsSwitchedOn = true;
        var way = new Vector2(Vehicle.Node.Position.X + Outside, 0);
        Vehicle.Node.Position -= new Vector3(way, 0);
        await Vehicle.Go(way, ComeSeconds).Finished(Visit);
        Vehicle.Stop();
    }
}
