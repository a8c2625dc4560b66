namespace Tovana.Contents.Coding.C0365;

/// <summary>A small submarine dives five times, from morning to night. The child tells it what to do at sea anemones, and what with rubbish.</summary>
public sealed class C0365Scene : CodingScene
{
    private const float FloorY = -185, DepthY = 12, Home = -530, Goal = 600, Middle = 45, Row = 780, MostApart = 360;

    private static readonly (string Fish, Color Color)[] s_creatures = [("fish", Colors.Purple), ("blue fish", Colors.Pink), ("green fish", Colors.Orange), ("pink fish", Color.Rgb(0x35B5A8))];

    /// <summary>Who swims by, far away.</summary>
    private static readonly string[] s_passers = ["turtle", "whale", "squid"];

    private static Dive[] Dives =>
    [
        new("", Backdrops.UnderWater, Color.Rgb(0xF3DDA8), C0365_SoundKey.kr_c0365_po_04, C0365_SoundKey.kr_c0365_po_09),
        new("cc", Backdrops.UnderWater, Color.Rgb(0xF3DDA8), C0365_SoundKey.kr_c0365_po_05, C0365_SoundKey.kr_c0365_po_10),
        new("gg", Backdrops.UnderWater.At(Daytime.Evening), Color.Rgb(0xE9C3A0), C0365_SoundKey.kr_c0365_po_06, C0365_SoundKey.kr_c0365_po_11),
        new("ccg", Backdrops.UnderWater.At(Daytime.Evening), Color.Rgb(0xE9C3A0), C0365_SoundKey.kr_c0365_po_08, C0365_SoundKey.kr_c0365_po_12),
        new("ccgg", Backdrops.UnderWater.At(Daytime.Night), Color.Rgb(0x8E95B8), C0365_SoundKey.LastDive, C0365_SoundKey.kr_c0365_po_13),
    ];

    protected override void Build()
    {
        var scene = new LectureScene<BasicEntry, ShareData, StageBase>(Code);
        scene.CoversChanges(Color.Rgb(0x2E8FC4));
        scene.Stage<C0365_Intro>(static stage =>
        {
            Backdrops.Waterline.AddTo(stage.Node);
            stage.vezez = stage.Node.Figure(Vehicles.Get("ship"), new(-380, 92), order: 10, height: 300).Seat(Cast.Vezez);
            stage.submarine = Submarine.Add(stage.Node, new(180, 40));
        });
        var dives = Dives;
        scene.Stage<C0365_Tutorial>(stage =>
        {
            (stage.way, _) = Lay(stage, dives[0]);
            stage.samples = [(Thing(stage, C0365ObjectType.Creature, 3, -150), C0365_SoundKey.kr_c0365_po_02), (Thing(stage, C0365ObjectType.Garbage, 3, 300), C0365_SoundKey.kr_c0365_po_03)];
        });
        scene.Stage<C0365_LongWayStage>(stage =>
        {
            (stage.way, stage.guide) = Lay(stage, dives[0]);
            (stage.task, stage.clear, stage.tooShort) = (dives[0].Task, dives[0].Clear, C0365_SoundKey.kr_c0365_po_15);
            stage.opening = C0365_SoundKey.NarIntro;
            stage.AddEndlessFrame(Arrow);
        });
        foreach (var (i, dive) in dives.Index().Skip(1))
            scene.Stage<C0365_Stage>(stage =>
            {
                (stage.way, stage.guide) = Lay(stage, dive);
                (stage.task, stage.clear, stage.showsHand, stage.comesNear) = (dive.Task, dive.Clear, i is 1 or 3, i == dives.Length - 1);
                Fill(stage, dive);
            });
        scene.Stage<C0365_Outro>(stage =>
        {
            stage.submarine = (Submarine)Lay(stage, dives[0]).Item1.vehicle;
            foreach (var (i, (fish, color)) in s_creatures.Index())
            {
                Anemone.Add(stage.Node, fish, color, new((i - 1.5f) * 340, FloorY)).Bloom();
                stage.Node.Figure(Animals.Get(fish), new((i - 1.6f) * 310, 130 + (i % 2 * 110)), order: 11, height: 90).State.Set(0, "swim", loop: true);
            }
            stage.line = C0365_SoundKey.kr_c0365_po_21;
        });
        scene.Stage<C0365_Outro>(static stage =>
        {
            Backdrops.Bay.At(Daytime.Evening).AddTo(stage.Node);
            stage.Node.Picture(Things.Cart(Colors.Green, Depth.Back), new(260, -320), 260, order: 5);
            foreach (var (look, at) in SeaPictures.Rubbish.Zip(Arrange.Row(4, 90)))
                stage.Node.Picture(look, at + new Vector2(250, -220), 130, order: 6);
            stage.Node.Picture(Things.Cart(Colors.Green, Depth.Front), new(260, -320), 260, order: 7);
            stage.vezez = stage.Node.Figure(Cast.Vezez, new(-230, -400), 1.3f, order: 10);
            (stage.line, stage.records) = (C0365_SoundKey.kr_c0365_po_22, 0);
        });
    }

    private static BlockKind Arrow => new(C0365CommandType.Move, Things.Button(Symbol.Right, Colors.Green), Colors.Green);

    /// <summary>The sea, the submarine, and who comes up at the end.</summary>
    private static (VehicleWay, ProgrammingGuide) Lay(StageBase stage, Dive dive)
    {
        dive.Place.AddTo(stage.Node);
        var floor = SeaPictures.Floor(dive.Sand);
        stage.Node.Picture(floor, new(0, FloorY + 26 - (floor.Size.Y / 2)), order: 2);
        var submarine = Submarine.Add(stage.Node, new(Home, DepthY));
        var way = new Node("way", stage.Node).Add<VehicleWay>(way => (way.vehicle, way.length) = (submarine, Goal - Home));
        foreach (var (i, animal) in Game.Current.Random.Shuffle(s_passers).Take(2).Index())
            stage.Node.Figure(Animals.Get(animal), new((i * 700) - 200, 270 - (i * 110)), order: 1, height: 120).Node.Add<Wanderer>(static own => own.gait = Gait.Swim);
        var vezez = stage.Node.Figure(Cast.Vezez, new(210, -520), 1.25f, order: 800);
        vezez.Dive();
        return (way, vezez.Node.Add<ProgrammingGuide>(own => own.figure = vezez));
    }

    private static WayThing Thing(StageBase stage, C0365ObjectType kind, int number, float x) => kind == C0365ObjectType.Creature
        ? Anemone.Add(stage.Node, s_creatures[number].Fish, s_creatures[number].Color, new(x, FloorY))
        : Rubbish.Add(stage.Node, SeaPictures.Rubbish[number], new(x, FloorY));

    /// <summary>Where only one kind lies there its frame is given; where both do, the child chooses what the frames are for.</summary>
    private static void Fill(C0365_Stage stage, Dive dive)
    {
        var random = Game.Current.Random;
        var kinds = random.Shuffle(dive.Kinds);
        stage.things = [.. kinds.Zip(Arrange.Row(kinds.Length, MathF.Min(MostApart, Row / (kinds.Length - 1)))).Select((one, i) => Thing(stage, one.First, i, one.Second.X + Middle).Node)];
        stage.AddFrames(C0365CommandType.If, kinds, Arrow,
            (C0365ObjectType.Creature, SeaPictures.Anemone(Colors.Purple, isOpen: false), new(C0365CommandType.Scan, SeaPictures.ScanSign, Colors.Green)),
            (C0365ObjectType.Garbage, SeaPictures.Rubbish[0], new(C0365CommandType.Grab, SeaPictures.GrabSign, Colors.Red)));
    }

    /// <param name="Things">What lies there: creatures and garbage, in any order.</param>
    private sealed record Dive(string Things, Backdrop Place, Color Sand, string Task, string Clear)
    {
        public C0365ObjectType[] Kinds => [.. Things.Select(static letter => letter == 'c' ? C0365ObjectType.Creature : C0365ObjectType.Garbage)];
    }
}
