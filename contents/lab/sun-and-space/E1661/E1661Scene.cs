namespace Tovana.Contents.Exp.E1661;

/// <summary>Something has bumped into a space station, and all floats about in it. The child helps an astronaut to drink, to eat and to sleep there.</summary>
public sealed class E1661Scene : MissionScene
{
    private const int Behind = 5, Lina = 10, Before = 15, Loose = 30, Window = 60;

    private static readonly SkeletonData s_lina = Guests.Get("spacewoman");
    private static readonly Color s_wall = Color.Rgb(0xBDCAE8);

    protected override IReadOnlyList<Func<Storyboard>> Films => field ??= [StationStory.IsHit, StationStory.Calls, StationStory.IsThirsty, StationStory.WakesUp];

    protected override void Build()
    {
        var scene = Begin(Color.Rgb(0x4B4A8C), steps: 6);
        scene.Share.camUI = CameraFrame.Add(Rect.Around(new(470, 190), new(480, 360)));
        scene.Stage<E1661Message>(Chat);
        scene.Stage<E1661Game1>(ShowScreen);
        scene.Stage<E1661Game2Stage1>(Drink);
        scene.Stage<E1661Game2Stage2>(Eat);
        scene.Stage<E1661Game2Stage3>(Sleep);
        scene.Stage<FarewellStage>(static stage =>
        {
            stage.Node.Add<NextMark>();
            Backdrops.SpaceStation.AddTo(stage.Node);
            Float(stage.Node, StationStory.InTheMorning);
            stage.films = [StationStory.WakesUp];
            stage.LastWords(Cast.Bimo, Color.Rgb(0x9FB4E8), E1661_SoundKey.Bimo13, breath: 0.5f);
        });
    }

    private static void Chat(E1661Message stage)
    {
        stage.records = 4;
        Backdrops.HillTop.At(Daytime.Night).AddTo(stage.Node);
        stage.Node.Figure(Cast.Bimo, new(-590, -330), 1.1f, Behind);
        stage.writer = SpeakerWindow.Add(stage.Node, s_lina, s_wall, new(-580, 310), 250, Window);
        stage.messageManager = EXPMessageManager.Add(stage.Node, new(-120, 0));
        (stage.messageManager.secondsToWords, stage.messageManager.typingSeconds) = (0.5f, 0);
        stage.replies = ReplyCards.Add(stage.Node, new(420, -30), [.. stage.answers.Select(static answer => answer.Shows)]);
        stage.call = IncomingCall.Add(stage.Node, s_lina, s_wall);
    }

    private static void ShowScreen(E1661Game1 stage)
    {
        stage.Node.Add<NextMark>();
        Enter(stage.Node);
        stage.lina = Float(stage.Node, new(-545, -300));
        SpeakerWindow.Add(stage.Node, Cast.Bimo, Color.Rgb(0xFFD98A), new(585, -400), 230, Window);
        stage.Node.Picture(StationThings.Screen, new(85, 30), order: Behind);
        stage.items = [.. StationThings.Life.Select((picture, i) =>
        {
            var card = stage.Node.Picture(picture, new(85 + (((i % 2) - 0.5f) * 450), 195 - (i / 2 * 330)), 310, Lina);
            card.Node.Area(new(380, 290));
            return card;
        })];
        stage.clearEffect = stage.Node.Effect(Particles.Clear, order: Window);
    }

    private static void Drink(E1661Game2Stage1 stage)
    {
        stage.records = 5;
        stage.Node.Add<NextMark>();
        Enter(stage.Node);
        stage.lina = Float(stage.Node, new(-430, -270));
        stage.tank = stage.Node.Picture(StationThings.Tank, new(420, -20), order: Behind).Node;
        stage.button = stage.Node.Picture(Things.Button(Symbol.Play, Colors.Blue, 150), new(440, -190), order: Behind + 1).Node;
        stage.button.Area(new(150));
        stage.socket = new Node("socket of the tank", stage.Node) { LocalPosition = new(222, 40, 0) }.Add<DropPlace>();
        stage.socket.Node.Area(new(260));
        stage.tube = E1661TubeItem.Add(stage.Node, stage.lina.Bone("hand"), new(-60, 250), Loose);
        stage.drops = stage.Node.Effect(StationThings.Drops, order: Loose);
    }

    private static void Eat(E1661Game2Stage2 stage)
    {
        stage.records = 3;
        Enter(stage.Node);
        stage.lina = Float(stage.Node, new(-430, -270));
        stage.shakeItem = E1661ShakeItem.Add(stage.Node, new(230, -30), Loose);
    }

    private static void Sleep(E1661Game2Stage3 stage)
    {
        Vector2 bag = new(300, -290);
        stage.Node.Add<NextMark>();
        Enter(stage.Node);
        stage.Node.Picture(StationThings.BagBack, bag + new Vector2(0, 250), order: Behind);
        stage.Node.Picture(StationThings.BagFront, bag + new Vector2(0, 95), order: Before);
        stage.lina = Float(stage.Node, new(-420, -250));
        stage.lina.Node.Area(new(240, 420), new(0, 215));
        var drifts = stage.lina.Node.Add<PabboFirefly>();
        var piece = stage.lina.Node.Add<LoosePiece>();
        piece.DriftsOn(lean: 10);
        piece.Settled += drifts.OFF;
        stage.sleepingBag = Place("sleeping bag", bag, new(420, 480), new(0, 270));
        stage.belt = stage.Node.Trace(bag + new Vector2(-170, 120), Route.Straight(new Vector3(bag.X + 170, bag.Y + 120, 0)), Colors.Orange, width: 46, handle: StationThings.Buckle, order: Before + 1);
        stage.belt.endSlack = 3;
        stage.mask = StationThings.Float(stage.Node, StationThings.Mask, new(-380, 60), 120, Loose).Add<LoosePiece>();
        stage.mask.Node.Area(new(240, 150));
        stage.eyes = Place("eyes", bag + new Vector2(0, 310), new(330, 280), default);
        stage.bagEdge = Edge(StationThings.BagBack, bag + new Vector2(0, 250), Behind + 1);
        stage.maskEdge = Edge(StationThings.Mask, bag + new Vector2(8, 338), Loose - 1);
        stage.night = stage.Node.Picture(OverFilms.Dusk, default, order: Window - 1);
        stage.dozo = SpeakerWindow.Add(stage.Node, Cast.Dozo, Color.Rgb(0xFFD98A), new(-540, -330), 270, Window);

        SpriteRenderer Edge(Picture look, Vector2 at, int order) => stage.Node.Picture(look.Outline(Colors.Yellow, 12), at, order: order);

        DropPlace Place(string name, Vector2 at, Vector2 size, Vector2 middle)
        {
            var place = new Node(name, stage.Node) { LocalPosition = new(at, 0) }.Add<DropPlace>();
            place.Node.Area(size, middle);
            return place;
        }
    }

    private static void Enter(Node stage)
    {
        Backdrops.SpaceStation.AddTo(stage);
        foreach (var (thing, at, height) in new[] { ("red apple", new Vector2(-700, 120), 80f), ("toothbrush", new(-250, 345), 90), ("pencil", new(690, 60), 80) })
            StationThings.Float(stage, Pictures.Get(thing), at, height, Behind);
    }

    private static SkeletonRenderer Float(Node stage, Vector2 at)
    {
        var lina = stage.Figure(s_lina, at, 1.1f, Lina);
        lina.State.Set(0, "float", loop: true);
        return lina;
    }
}
