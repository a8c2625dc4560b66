namespace Tovana.Contents.Exp.E0162;

/// <summary>Papa bear still sleeps in the woods. The child builds a wagon for him, finds out what rolls, and brings him to the rock on which he lives.</summary>
[SoundsOf(typeof(DrivingScene)), SoundsOf(typeof(CodingScene))]
public sealed class E0162Scene : MissionScene
{
    private const float Ground = -260, LyingLower = 125, CartLift = 50, RoadLength = 7600, ThingsApart = 620, BarrierAt = -1000, HillHeight = 55, Weight = 6000;
    private const int Behind = 3, Wagon = 10, Before = 20, Loose = 40;

    private static readonly RoadThing[] s_wayside = [Wayside.Flower, RoadThing.Puddle, Wayside.Bee, Wayside.Ladybird, RoadThing.Mud, RoadThing.Balloon, Wayside.Flower, RoadThing.Cake, Wayside.Bee, Wayside.Ladybird];

    /// <summary>Where the track goes up and down again. Puddle, mud and cake lie between.</summary>
    private static readonly float[] s_hills = [2450, 4310, 6170];

    protected override IReadOnlyList<Func<Storyboard>> Films => field ??=
    [
        CartStory.MorningComes, WheelStory.OrangesAreSoft, WheelStory.SquaresHaveCorners, WheelStory.OffTheyGo,
        HomeStory.TreeInTheWay, HomeStory.SteepIsHard, HomeStory.GentleIsEasy, HomeStory.PapaWalks, HomeStory.HouseOnARock,
    ];

    protected override void Build()
    {
        var scene = Begin(Color.Rgb(0xF2B279), steps: 9, coding: [5, 6, 7, 8]);
        scene.Stage<E0162_1_Manager>(BuildCart);
        scene.Stage<E0162_2_Manager>(TryWheels);
        scene.Stage<E0162_3_Manager>(Drive);
        scene.Stage<E0162_4_Manager>(CrossTheTree);
        foreach (var (i, way) in WayHome.All.Index())
            scene.Stage<E0162_5_Manager>(stage => way.Lay(stage, i == 0, i == WayHome.All.Count - 1));
        scene.Stage<FarewellStage>(static stage =>
        {
            BearRock.From(HomeStory.RockEdge).AddTo(stage.Node);
            stage.Node.Add<NextMark>();
            stage.films = [HomeStory.HouseOnARock];
            stage.LastWords(Cast.Bimo, Color.Rgb(0x8FB4E8), E0162_SoundKey.bi_03);
        });
    }

    private static void BuildCart(E0162_1_Manager stage)
    {
        const float X = 60;
        BearFamily.MorningWoods.AddTo(stage.Node);
        (stage.ground, stage.plankRoot) = (Ground, new Node("stumps", stage.Node));
        foreach (var side in new[] { -1, 1 })
            stage.plankRoot.Picture(LittleCart.Stump, new(X + (side * 55), Ground + 78), 190, Behind);
        stage.cart = stage.Node.Ride(LittleCart.Look, new(X, Ground + CartLift), LittleCart.Size, Wagon);
        stage.dropMark = [.. new[] { "wheel1", "wheel2" }.Select(slot => PartPlace.Of(stage.cart.Front, slot, order: 110))];
        stage.poAnim = stage.Node.Figure(Cast.Vezez, new(-560, Ground), 1.2f, Behind);
        Sleeper(stage.Node, new(570, Ground + 40), Behind);
        stage.dragSlot = [.. stage.dropMark.Select(place =>
        {
            var wheel = stage.Node.Picture(place.Part, new(-330, Ground - 60), 190, Loose).Node;
            wheel.Area(new(200));
            return wheel.Add<LoosePiece>();
        })];
    }

    private static void TryWheels(E0162_2_Manager stage)
    {
        var view = stage.expandRoot = new Node("view", stage.Node);
        BearFamily.MorningWoods.AddTo(view);
        var wagon = stage.wagonRoot = view.Ride(PapasWagon.Look, new(30, Ground), order: Wagon);
        wagon.SeatTobi();
        stage.lowered = LyingLower;
        stage.buttons = TrialCards.Add(stage.Node, [.. new[] { "orange", "square", "round" }.Select(OpenVehicles.CartWheel)]);
        var papa = Sleeper(view, new(-560, Ground), Wagon);
        papa.Node.Area(new(330, 400), new(0, 190));
        stage.bearMoveButton = papa.Node.Add<SleepingRider>();
        stage.bearDropButton = new Node("room for papa", wagon.Bed()).Add<DropPlace>();
        stage.bearDropButton.Node.Area(new(700, 460), new(0, 120));
        stage.carMoveButton = new Node("push", wagon.Node);
        stage.carMoveButton.Area(new(760, 520), new(0, 260));
        stage.biAnim = view.Figure(Cast.Bimo, new(540, Ground), 1.1f, Before);
        stage.poAnim = view.Figure(Cast.Vezez, new(-330, Ground + 70), 0.9f, Behind);
        stage.orangeAnims = [.. new[] { -210, 210 }.Select(x => view.Picture(s_squashed, new(30 + x, Ground + 16), 50, Before).Node)];
        stage.orangeSplashAnim = view.Effect(Particles.Splash with { Colors = [Colors.Orange, Colors.Yellow], Also = [] });
        stage.clearEffect = view.Effect(Particles.Clear);
    }

    private static void Drive(E0162_3_Manager stage)
    {
        const float Size = 0.85f;
        stage.Node.Add<NextMark>();
        stage.drive = Road.Add(stage.Node, HomeStory.Track, PapasWagon.Look, Size, sound: "");
        (stage.drive.ahead, stage.drive.lead) = (230, 90);
        var wagon = stage.drive.car.ride;
        (stage.bearAnim, stage.tobi, stage.bimAnim) = (wagon.LayPapa(), wagon.SeatTobi(), wagon.AddPuller());
        stage.drive.car.hills = [.. s_hills.Select(static x => new RoadHill(x, HillHeight))];
        stage.drive.car.weight = Weight;
        foreach (var hill in stage.drive.car.hills)
        {
            var piece = TrackOfEarth.Draw(RoadHill.Width, hill);
            stage.Node.Picture(piece, new(hill.X, HomeStory.TrackEdge + HillHeight - (piece.Size.Y / 2)), order: Behind + 1);
        }
        stage.goal = RoadLength;
        stage.things = [.. s_wayside.Select(static (thing, i) => (thing, 900 + (i * ThingsApart)))];
        stage.tractor = stage.Node.Figure(Rigs.Vehicle(Pictures.Get("tractor"), 260), new(0, Road.Edge), order: Behind);
        stage.barrier = stage.Node.Picture(Road.Barrier, new(BarrierAt, Road.Lane + 90), 230, order: Before).Node;
        stage.Node.Picture(FallenTree.Trunk, new(RoadLength + 720, Road.Lane + (FallenTree.Height * 0.6f)), FallenTree.Height * 1.2f, Before);
        stage.progress = DriveProgress.Add(stage.Node, 0, RoadLength, [], Colors.Wood, PapasWagon.Look.Front.ToPicture());
    }

    private static void CrossTheTree(E0162_4_Manager stage)
    {
        const float Size = 0.7f, TreeX = 150, Ground = -310;
        HomeStory.Track.WithRoad.AddTo(stage.Node);
        var wagon = stage.wagonRoot = stage.Node.Ride(PapasWagon.Look, new(-480, Ground), Size, Wagon);
        wagon.LayPapa();
        wagon.SeatTobi();
        stage.tree = new(TreeX, Ground);
        stage.Node.Picture(FallenTree.Trunk, new(TreeX, Ground + (FallenTree.Height / 2)), FallenTree.Height, Behind);
        stage.bevelObj = [.. new[] { FallenTree.Steep, FallenTree.Gentle }.Select(ramp => stage.Node.Picture(ramp.Boards, new(TreeX, Ground + (ramp.Boards.Size.Y / 2)), order: Behind + 1).Node)];
        stage.buttons = TrialCards.Add(stage.Node, FallenTree.OnCard(110, 115), FallenTree.OnCard(205, 80));
        stage.bimAnim = stage.Node.Figure(Cast.Bimo, new(-150, Ground), 0.85f, Before);
        stage.poAnim = stage.Node.Figure(Cast.Vezez, new(560, Ground + 60), 1, order: 1);
        stage.clearEffect = stage.Node.Effect(Particles.Clear);
    }

    private static SkeletonRenderer Sleeper(Node stage, Vector2 at, int order)
    {
        var papa = stage.Figure(BearFamily.Papa, at, 1.05f, order);
        papa.State.Set(0, "sleep", loop: true);
        return papa;
    }

    /// <summary>What is left of an orange wheel.</summary>
    private static readonly Picture s_squashed = Picture.Draw("squashed orange", 210, 50, static p =>
    {
        p.Fill(Shape.Ellipse(Rect.Around(default, new(206, 46))), Color.Rgb(0xF58A1F));
        p.Fill(Shape.Ellipse(Rect.Around(new(0, 4), new(170, 30))), Color.Rgb(0xFFA940));
        p.Fill(Shape.Ellipse(Rect.Around(new(0, 6), new(40, 9))), Color.Rgb(0xFFE9C4));
    });
}
