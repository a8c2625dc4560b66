namespace Tovana.Contents.Exp.E1961;

/// <summary>Friends want to live on the moon. The child looks for a good place there, and packs what is missing up there: it has no air and no shop.</summary>
public sealed class E1961Scene : MissionScene
{
    private const int Ground = 1, Behind = 5, Loose = 30, Front = 60;
    private const float CardSize = 172;

    private static readonly SkeletonData s_lina = Guests.Get("spacewoman");
    private static readonly Color s_wall = Color.Rgb(0xBDCAE8), s_vezoWall = Color.Rgb(0x9C8FE0);

    protected override IReadOnlyList<Func<Storyboard>> Films => field ??=
    [
        MoonStory.HasFoundAPlace, MoonStory.CrewCalls, MoonStory.WaitsForAHighFive, MoonStory.BoxIsEmpty, MoonStory.HasNoPower, MoonStory.HasNoPowerAndNoHouse,
        MoonStory.HasNoAir, MoonStory.IsReady,
    ];

    private static Backdrop Roofs => Backdrops.Rooftops.At(Daytime.Night);

    protected override void Build()
    {
        var scene = Begin(Color.Rgb(0x57539A), steps: 6);
        scene.Share.camUI = CameraFrame.Add(Rect.Around(new(470, 190), new(480, 360)));
        scene.Stage<E1961Message>(Chat);
        scene.Stage<E1961Game1>(LookAtTheMoon);
        scene.Stage<E1961Stage5>(static stage =>
        {
            stage.records = 5;
            stage.Node.Add<NextMark>();
            Roofs.AddTo(stage.Node);
            stage.call = IncomingCall.Add(stage.Node, s_lina, s_wall);
            stage.hand = FilmButton.HighFive(stage.Node.OverFilm(), Color.Rgb(0xF4F6FB), new(330, -60));
            stage.joy = stage.Node.OverFilm("joy").Effect(Particles.Confetti, order: 5);
        });
        scene.Stage<E1961Game2>(Pack);
        scene.Stage<FarewellStage>(static stage =>
        {
            stage.Node.Add<NextMark>();
            MoonStory.Harbour.AddTo(stage.Node);
            stage.Node.Picture(MoonPictures.PackedHold, MoonStory.HoldAt, order: Behind);
            stage.films = [MoonStory.IsReady];
            stage.LastWords(Cast.Bimo, Color.Rgb(0x9FB4E8), E1961_SoundKey.Bimo18, breath: 0.5f);
        });
    }

    private static void Chat(E1961Message stage)
    {
        Roofs.AddTo(stage.Node);
        SpeakerWindow.Add(stage.Node, Cast.Bimo, Color.Rgb(0xFFD98A), new(-580, -330), 250, Front);
        SpeakerWindow.Add(stage.Node, s_lina, s_wall, new(-580, 310), 250, Front);
        stage.messageManager = EXPMessageManager.Add(stage.Node, new(-120, 0));
        (stage.messageManager.secondsToWords, stage.messageManager.typingSeconds) = (0.5f, E1961Message.BreathSeconds);
        stage.replies = ReplyCards.Add(stage.Node, new(420, -30), [.. stage.answers.Select(static answer => answer.Shows)]);
        stage.readyButton = FilmButton.Add(stage.Node, Pictures.Get("magnifying glass").OnCard(Colors.Green, 300, 300), new(420, -60), 310, E1961_SoundKey.SelectTouch, Front);
    }

    private static void LookAtTheMoon(E1961Game1 stage)
    {
        stage.Node.Add<NextMark>();
        stage.roots = [.. new[] { "moon", "four places", "valley" }.Select(name => new Node(name, stage.Node))];
        var (far, near, valley) = (stage.roots[0], stage.roots[1], stage.roots[2]);
        Backdrops.OpenSpace.AddTo(far);
        far.Picture(MoonPictures.Moon, default, 620, Ground);
        stage.magnifier = FilmButton.Add(stage.Node, MoonPictures.Magnifier, new(500, -280), 210, E1961_SoundKey.Zoom, Front);

        Backdrops.OpenSpace.AddTo(near);
        near.Picture(MoonPictures.Places, default, order: Ground);
        stage.places = [.. MoonPlace.All.Select(place => place.AddTo(near, Behind))];
        stage.textRoot = near.Picture(Things.Board(640, 110), new(50, -445), order: Behind).Node;
        stage.effectText = stage.textRoot.Words("", new(0, 4), 70, Colors.Ink, Behind + 1);
        var closer = near.Picture(MoonPictures.Magnifier, new(600, -400), 200, Front).Node;
        closer.Area(new(200));
        closer.IsSwitchedOn = false;
        stage.things = TellingThings.Add(near, closer, enough: stage.places.Length, stage.places).GoesOn();
        stage.things.goOn = E1961_SoundKey.Bimo10;

        stage.backGround = valley.Picture(MoonPictures.Valley, default, order: Ground).Node.Add<CodingDraggableObject>();
        stage.backGround.Node.Add<HandRest>();
        stage.backGround.Node.Area(MoonPictures.Valley.Size);
        foreach (var (who, at) in new[] { (s_lina, new Vector2(-380, -190)), (Cast.Vezo, new(-170, -230)) })
            SpaceSuit.PutHelmetOn(stage.backGround.Node.Figure(who, at, 1.05f, Behind).Skeleton);
        stage.completeButton = FilmButton.Add(valley, Things.Button(Symbol.Check, Colors.Green, 170), new(560, -380), 170, E1961_SoundKey.SelectTouch, Front);
        SpeakerWindow.Add(stage.Node, Cast.Bimo, Color.Rgb(0xFFD98A), new(-610, -410), 190, Front);
        SpeakerWindow.Add(near, Cast.Vezo, s_vezoWall, new(-405, -410), 190, Front);
        stage.clearEffect = stage.Node.Effect(Particles.Clear, order: Front + 5);
    }

    private static void Pack(E1961Game2 stage)
    {
        Vector2 hold = new(130, -130);
        stage.Node.Add<NextMark>();
        MoonStory.Harbour.AddTo(stage.Node);
        stage.Node.Picture(MoonPictures.Rack, new(-525, 0), order: Behind);
        stage.Node.Picture(MoonPictures.Hold, hold, order: Behind);
        stage.vezo = stage.Node.Figure(Cast.Vezo, new(600, -400), 1.1f, Behind);
        stage.rocket = new Node("rocket", stage.Node) { LocalPosition = new(hold, 0) }.Add<DropPlace>();
        stage.rocket.Node.Area(new(640, 470));
        stage.rocket.Spot = static spot => new((spot % 3 - 1) * 196, 106 - (spot / 3 * 194));
        var places = Game.Current.Random.Shuffle(Enumerable.Range(0, MoonModule.All.Count).Select(static i => new Vector2(-525 + ((i % 2 - 0.5f) * 186), 282 - (i / 2 * 188))));
        stage.itemList = [.. MoonModule.All.Zip(places, (module, at) =>
        {
            var card = stage.Node.Picture(module.Card, at, CardSize, Loose).Node;
            card.Area(new(CardSize));
            return card.Add<E1961Game2Item>(item => item.module = module);
        })];
        stage.countText = stage.Node.NumberSign("0", hold + new Vector2(0, 300), 110, Colors.Orange, Behind + 1);
        stage.completeButton = stage.Node.Picture(Things.Button(Symbol.Check, Colors.Green, 160), new(600, 60), order: Front).Node;
        stage.completeButton.Area(new(160));
        stage.clearEffect = stage.Node.Effect(Particles.Clear, order: Front);
    }
}
