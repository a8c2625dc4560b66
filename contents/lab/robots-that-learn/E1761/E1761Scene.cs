namespace Tovana.Contents.Exp.E1761;

/// <summary>Bimo has seen something huge with white spots. The child guesses what it is, and finds out on a map where it likes to live.</summary>
public sealed class E1761Scene : MissionScene
{
    private const float SliderY = -410, SliderWidth = 760, ViewX = 610, ButtonY = -400, ButtonHeight = 230;

    /// <summary>On the map: where each swims to and fro, and where it is warm.</summary>
    private static readonly (string Kind, Vector2 From, Vector2 To, Vector2 Warm)[] s_ways =
    [
        ("whale shark", WorldMap.At(-30, 44), WorldMap.At(-60, 24), WorldMap.At(-58, 20)),
        ("grey whale shark", WorldMap.At(-150, -34), WorldMap.At(-100, 2), WorldMap.At(-112, 4)),
        ("green whale shark", WorldMap.At(-12, -40), WorldMap.At(-26, 6), WorldMap.At(-42, 12)),
        ("young whale shark", WorldMap.At(84, -46), WorldMap.At(66, -4), WorldMap.At(84, -10)),
        ("dark whale shark", WorldMap.At(88, -38), WorldMap.At(96, -14), WorldMap.At(98, -18)),
        ("whale shark", WorldMap.At(164, 44), WorldMap.At(142, 14), WorldMap.At(146, 8)),
    ];

    internal static IEnumerable<Vector2> WarmPlaces => s_ways.Select(static way => way.Warm);

    protected override IReadOnlyList<Func<Storyboard>> Films => field ??=
    [
        WhaleSharkStory.Calls, WhaleSharkStory.Swims, WhaleSharkStory.IsNoWhale, WhaleSharkStory.IsAShark, WhaleSharkStory.MeetsOthers, WhaleSharkStory.SaysHello,
    ];

    protected override void Build()
    {
        var scene = Begin(Color.Rgb(0x3F8FC4), steps: 4);
        scene.Share.camUI = CameraFrame.Add(Rect.Around(new(500, 260), new(420, 315)));
        scene.Stage<E1761_Calling>(static stage =>
        {
            Backdrops.Room.AddTo(stage.Node);
            stage.call = IncomingCall.Add(stage.Node, Cast.Bimo, Color.Rgb(0x6CB9E8));
        });
        scene.Stage<E1761_Message>(Write);
        scene.Stage<E1761_WhaleOrShark>(static stage =>
        {
            stage.choice = FilmChoice.Add(stage.Node, new(Animals.Get("whale").ToPicture(), Detour: WhaleSharkStory.IsNoWhale, MayBeTried: true), Animals.Get("shark").ToPicture());
            stage.choice.popsUp = stage.choice.keepsTried = true;
            (stage.choice.secondsToSee, stage.choice.swells) = (0, 0);
        });
        scene.Stage<E1761_WorldRadar>(LookAtTheMap);
        scene.Stage<E1761_Meeting>(static stage =>
        {
            Backdrops.UnderWater.AddTo(stage.Node);
            stage.lastTalk = FennikLastTalk.Add(stage.Node, Cast.Bimo, Color.Rgb(0x8FD0F0));
        });
    }

    private static void Write(E1761_Message stage)
    {
        (stage.beach, stage.sea) = (new Node("beach", stage.Node), new Node("sea", stage.Node));
        Backdrops.Beach.AddTo(stage.beach);
        // Whoever goes into the sea has a grown-up there.
        stage.beach.Figure(Guests.Get("father"), new(630, Backdrops.Beach.Where(Place.Ground).Bottom + 20), 1.1f, order: 5);
        Backdrops.UnderWater.AddTo(stage.sea);
        stage.sea.Figure(Cast.Bimo, new(560, -360), order: 10).Dive();
        (stage.whaleShark, stage.meeting) = (stage.sea.Figure(Animals.Get("whale shark"), new(-540, -60), 1.25f, order: 5), new(-140, -60));
        stage.messageManager = EXPMessageManager.Add(stage.beach, new(-230, 0));
        stage.messageManager.pauseSeconds = 1;
        (stage.water, stage.spots, stage.laughter, stage.fish) = (Pictures.Get("water wave"), s_spots, Pictures.Get("face with tears of joy"), Pictures.Get("fish"));
        stage.answers =
        [
            (Pictures.Get("whale"), E1761_SoundKey.whale, E1761_SoundKey.kr_E1761_bi_02_1),
            (Pictures.Get("leopard"), E1761_SoundKey.cheetah, E1761_SoundKey.kr_E1761_bi_03_1),
            (Pictures.Get("panda"), E1761_SoundKey.panda, E1761_SoundKey.kr_E1761_bi_04_1),
        ];
        stage.replies = ReplyCards.Add(stage.beach, new(370, 0), [.. stage.answers.Select(static answer => answer.Animal)]);
    }

    private static void LookAtTheMap(E1761_WorldRadar stage)
    {
        stage.world = new Node("world", stage.Node);
        stage.world.Picture(WorldMap.Sheet, default, order: 0);
        stage.warmth = stage.world.Picture(WorldMap.Warmth, default, order: 1);
        stage.world.Picture(WorldMap.Land, default, order: 2);
        stage.whaleSharks = [.. s_ways.Select((way, i) => E1761_WorldWhaleShark.Add(stage.world, way.Kind, way.From, way.To, way.Warm, 4 + (i * 0.4f)))];
        var whaleShark = Animals.Get("whale shark").ToPicture();
        stage.moveButton = Button(whaleShark, new(0, ButtonY));
        stage.pressedButton = stage.Node.Picture(whaleShark.On(s_button, new(150)), new(0, ButtonY), ButtonHeight, order: 60).Node;
        stage.positionButton = Button(s_dot, new(E1761_WorldRadar.Aside, ButtonY));
        // Above the slider, which is still there.
        stage.closerButton = Button(Pictures.Get("magnifying glass tilted left"), new(0, SliderY + 195));
        stage.tempView = new Node("slider", stage.Node) { LocalPosition = new(0, SliderY, 0) };
        stage.tempView.Picture(Things.Board(SliderWidth + 260, 150), default, order: 30);
        stage.tempView.Picture(Pictures.Get("snowflake"), new((-SliderWidth / 2) - 70, 0), 80, order: 32);
        stage.tempView.Picture(Pictures.Get("fire"), new((SliderWidth / 2) + 70, 0), 80, order: 32);
        stage.tempSlider = stage.tempView.Trace(new(-SliderWidth / 2, 0), Route.Straight(new Vector3(SliderWidth / 2, 0, 0)), Colors.Orange, handle: Pictures.Get("sun"), order: 40);
        stage.tempSlider.canMoveTwoWays = true;

        (stage.moveView, stage.positionView) = (View(-1, whaleShark), View(1, s_dot));

        Node View(int side, Picture picture) => stage.tempView.Picture(picture.On(s_button, new(150)), new(side * ViewX, 0), 150, order: 30).Node;

        FilmButton Button(Picture picture, Vector2 at) => FilmButton.Add(stage.Node, picture.On(s_button, new(150)), at, ButtonHeight, E1761_SoundKey.c0262_01_waterpop, order: 60);
    }

    private static readonly Picture s_button = Picture.Draw("button of the map", 230, 230, static p => p.Solid(Shape.Circle(112), Colors.Yellow, 12));

    private static readonly Picture s_dot = Picture.Draw("red dot", 150, 150, static p =>
    {
        p.Fill(Shape.Circle(70), Color.White);
        p.Fill(Shape.Circle(54), Colors.Red);
    });

    /// <summary>All that Bimo has seen of it.</summary>
    private static readonly Picture s_spots = Picture.Draw("white spots in the dark", 116, 116, static p =>
    {
        p.Fill(Craft.Box(0, 0, 112, 112, 26), Color.Rgb(0x4F7FA8));
        foreach (var (x, y, size) in new[] { (-30f, 28f, 10f), (4, 34, 8), (34, 20, 10), (-36, -6, 8), (-4, 0, 11), (30, -12, 8), (-22, -34, 10), (12, -34, 8) })
            p.Fill(Shape.Circle(new(x, y), size), Color.White);
    });
}
