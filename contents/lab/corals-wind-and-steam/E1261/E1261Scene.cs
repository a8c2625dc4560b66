namespace Tovana.Contents.Exp.E1261;

/// <summary>A band of turtles is off to a birthday. The child dresses it, finds out why its bus has stopped, and fills it up.</summary>
public sealed class E1261Scene : MissionScene
{
    private const float Floor = -258, TurtleSize = 0.97f, ThingsY = -436;
    private const int Behind = 5, Band = 10, Front = 30;

    /// <summary>Where bus and pump stand.</summary>
    private static readonly Vector2 s_bus = new(385, -400), s_pump = new(-230, -400);

    private static readonly (SkeletonData Look, TurtleLines Lines)[] s_band =
    [
        (BandTurtles.Pink, new(E1261_SoundKey.Turtle1_1, [E1261_SoundKey.Turtle1_2, E1261_SoundKey.Turtle1_6], E1261_SoundKey.Turtle1_3, E1261_SoundKey.Turtle1_4, E1261_SoundKey.Turtle1_5)),
        (BandTurtles.Yellow, new(E1261_SoundKey.Turtle2_1, [E1261_SoundKey.Turtle2_2, E1261_SoundKey.Turtle2_6], E1261_SoundKey.Turtle2_3, E1261_SoundKey.Turtle2_4, E1261_SoundKey.Turtle2_5)),
        (BandTurtles.Purple, new(E1261_SoundKey.Turtle3_1, [E1261_SoundKey.Turtle3_2, E1261_SoundKey.Turtle3_6], E1261_SoundKey.Turtle3_3, E1261_SoundKey.Turtle3_4, E1261_SoundKey.Turtle3_5)),
        (BandTurtles.Blue, new(E1261_SoundKey.Turtle4_1, [E1261_SoundKey.Turtle4_2, E1261_SoundKey.Turtle4_6], E1261_SoundKey.Turtle4_3, E1261_SoundKey.Turtle4_4, E1261_SoundKey.Turtle4_5)),
    ];

    protected override IReadOnlyList<Func<Storyboard>> Films => field ??=
    [
        LetterFromTiger.IsRead, LetterFromTiger.AsksForHelp,
        BusStops.OnTheWay, BusStops.LooksIntoTheTank, BusStops.IsDry, BusStops.IsTooShort, BusStops.IsBent, BusStops.IsTooThick, BusStops.LooksForABook, BusStops.DrinksFuel, BusStops.IsTowed,
        SeaAhead.IsNearlyReached, SeaAhead.IsReached, SeaAhead.HasFuelLeft, SeaAhead.HasNoBridge,
    ];

    protected override void Build()
    {
        var scene = Begin(Color.Rgb(0xF7A9B8), steps: 7);
        scene.Share.camUI = CameraFrame.Add(Rect.Around(new(480, 220), new(440, 330)));
        var tank = scene.Share.Node.Add<BusTank>();
        scene.Stage<E1261Stage2>(static stage =>
        {
            stage.records = 3;
            Backdrops.DressingRoom.AddTo(stage.Node);
            stage.Node.Figure(Cast.Bimo, new(-570, -330), size: 1.2f);
            stage.calling = IncomingCall.Add(stage.Node, BandTurtles.Pink, Color.Rgb(0xFFE9B0));
            stage.calling.Node.Find<SkeletonRenderer>()!.TakeCape();
        });
        scene.Stage<E1261Stage4>(DressTheBand);
        scene.Stage<E1261Stage6>(static stage =>
        {
            stage.records = 4;
            Backdrops.Road.AddTo(stage.Node);
            stage.sticks = FilmChoice.Add(stage.Node, Sticks.Long, new(Sticks.Short, Detour: BusStops.IsTooShort), new(Sticks.Bent, Detour: BusStops.IsBent), new(Sticks.Thick, Detour: BusStops.IsTooThick));
            stage.books = FilmChoice.Add(stage.Node, Book("orange book", "bus"), new(Book("green book", "sunflower"), E1261_SoundKey.Bimo7), new(Book("closed book", "cupcake"), E1261_SoundKey.Bimo8), new(Book("blue book", "blowfish"), E1261_SoundKey.Bimo9));
            stage.books.wrongOnesGo = true;
        });
        scene.Stage<E1261Stage9>(stage => FillUp(stage, tank));
        scene.Stage<E1261Stage11>(stage =>
        {
            stage.records = 2;
            Backdrops.Bay.AddTo(stage.Node);
            stage.tank = tank;
            stage.lastTalk = FennikLastTalk.Add(stage.Node, Cast.Bimo, Color.Rgb(0xFFD98A));
            stage.lastTalk.breath = 0.5f;
        });
    }

    private static void DressTheBand(E1261Stage4 stage)
    {
        Backdrops.DressingRoom.AddTo(stage.Node);
        stage.Node.Add<NextMark>();
        stage.turtleList = [.. s_band.Zip(Arrange.Row(s_band.Length, 290), (turtle, at) => E1261Turtle.Add(stage.Node, turtle.Look, new(at.X - 150, Floor), TurtleSize, Band, turtle.Lines))];
        stage.bimo = stage.Node.Figure(Cast.Bimo, new(590, Floor - 40), 1.1f, Band + 1);
        stage.capeButton = new Node("capes", stage.Node) { LocalPosition = new(-150, ThingsY, 0) };
        stage.capeButton.Picture(Things.Tray(480, Colors.Wood), new(0, -62), order: Front);
        stage.instrumentButtonRoot = new Node("instruments", stage.Node) { LocalPosition = new(-150, ThingsY, 0) };
        stage.instrumentButtonRoot.Picture(Things.Board(1120, 196), default, order: Front);
        stage.notes = stage.Node.Effect(Particles.Notes with { Area = new(1100, 0), Rate = 9 });
        stage.clearEffect = stage.Node.Effect(Particles.Clear);
    }

    private static void FillUp(E1261Stage9 stage, BusTank tank)
    {
        const float BusSize = 0.95f;
        Backdrops.CarPark.AddTo(stage.Node);
        stage.Node.Add<NextMark>();
        stage.tank = tank;
        stage.buttons = stage.Node.Add<FilmButtons>();
        stage.Node.Picture(PetrolStation.Roof, s_pump + new Vector2(40, 430), order: Behind - 2);
        stage.machineButton = stage.Node.Picture(PetrolStation.Pump, s_pump + new Vector2(0, PetrolStation.PumpHeight / 2), order: Behind).Node;
        // Whoever touches the nozzle has touched the pump.
        stage.machineButton.Area(new(330, PetrolStation.PumpHeight), new(45, 0));
        stage.highLight = stage.machineButton.Picture(PetrolStation.Pump.Outline(Color.White, 16), default, order: Behind - 1).Node;
        stage.loading = stage.machineButton.Picture(PetrolStation.Drop, PetrolStation.DropPlace, PetrolStation.DropSize, Behind + 1).Node;
        stage.bus = stage.Node.Figure(Vehicles.Get("bus"), s_bus, BusSize, Band);
        foreach (var (i, (look, _)) in s_band.Take(3).Index())
            stage.bus.Seat(look, i + 2);
        stage.oilHoleButton = stage.Node.Picture(PetrolStation.Hole, s_bus + new Vector2(-262, 126), order: Band + 1).Node;
        stage.oilHoleButton.Area(new(230, 130));
        stage.busOilHole = new Node("door of the tank", stage.oilHoleButton) { LocalPosition = new(42, 0, 0) };
        stage.busOilHole.Picture(PetrolStation.Flap, new(-42, 0), order: Band + 2);
        stage.nozzle = FuelNozzle.Add(stage.Node, s_pump + new Vector2(112, 250), s_pump + new Vector2(96, 60), Band + 6);
        var board = stage.Node.Picture(Things.Board(640, 170), s_bus + new Vector2(-20, 500), order: Band).Node;
        board.Picture(Pictures.Get("bus").Grey(), new(-240, 0), 110, Band + 1);
        stage.carIconColor = board.Picture(Pictures.Get("bus"), new(-240, 0), 110, Band + 2).Node;
        stage.gauge = FuelGauge.Add(board, Arrange.Row(BusTank.Steps, 92).Select(static at => at + new Vector2(62, -58)), static _ => 116, Band + 1);
        board.IsSwitchedOn = stage.carIconColor.IsSwitchedOn = false;
        stage.blue = stage.Node.Figure(BandTurtles.Blue, new(-545, -440), 1.15f, Front + 60);
        stage.screen = PumpScreen.Add(stage.Node, new(90, -20));
        stage.clearEffect = stage.Node.Effect(Particles.Clear);
    }

    private static Picture Book(string cover, string about) => Pictures.Get(about).On(Pictures.Get(cover), new(Pictures.Get(cover).Size.X * 0.42f));
}
