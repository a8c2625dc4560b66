namespace Tovana.Contents.Exp.E1363;

/// <summary>Penguins have lost their ice. The child builds them a house that stays cool, with power from wind or waves.</summary>
[SoundsOf(typeof(PartStage))]
public sealed class E1363Scene : MissionScene
{
    private const float Ground = -345;
    private const int Behind = 10, House = 20, InFront = 40;

    protected override IReadOnlyList<Func<Storyboard>> Films => field ??=
        [CoolHouse.IceIsGone, CoolHouse.IsTooWarm, CoolHouse.Wonders, CoolHouse.ShowsThePhoto, CoolHouse.SaysGoodbye];

    protected override void Build()
    {
        var scene = Begin(Color.Rgb(0xBFE3F5), steps: 4);
        var power = scene.Share.Node.Add<PowerChoice>();
        scene.Stage<FilmStage>(static stage =>
        {
            CoolHouse.Land.AddTo(stage.Node);
            stage.films = [CoolHouse.IceIsGone];
        });
        scene.Stage<E1363_CreateHouseStage>(BuildHouse);
        scene.Stage<E1363_SelectStage>(stage =>
        {
            CoolHouse.Land.AddTo(stage.Node);
            stage.power = power;
            stage.choice = FilmChoice.Add(stage.Node, [.. PowerSource.All.Select(static source => (FilmCard)source.Plant.ToPicture("work", 0.3f))]);
            stage.choice.popsUp = true;
        });
        scene.Stage<E1363_CodingStage>(stage =>
        {
            stage.Node.Add<NextMark>();
            stage.power = power;
        });
        scene.Stage<E1363_PangGoHouseStage>(stage => BringHome(stage, power));
        var home = scene.Share.Node.Picture(PenguinHouse.Home, default, order: House).Node;
        home.IsSwitchedOn = false;
        scene.Stage<PlavoExpPhotoStage>(stage =>
        {
            stage.Node.Add<NextMark>();
            CoolHouse.Land.AddTo(stage.Node);
            stage.AddPhotoBooth(Animals.Get("penguin"), E1363_SoundKey.TakePhoto, E1363_SoundKey.TakeAnother, E1363_SoundKey.PhotoTaken);
            stage.musicSeconds = 1;
            stage.work = (home, new(238, -150), 0.5f);
        });
        scene.Stage<E1363_EndStage>(static stage =>
        {
            CoolHouse.Land.AddTo(stage.Node);
            stage.Node.Add<NextMark>();
            stage.Lay(new(-405, 130), faces: (["smiling-face-with-hearts", "star-struck", "relieved-face"], new(0, -405)), height: 460);
        });
    }

    private static void BuildHouse(E1363_CreateHouseStage stage)
    {
        EarlyMusic.Add(stage.Node, E1363_SoundKey.BGM003, fadeSeconds: 2);
        CoolHouse.Land.AddTo(stage.Node);
        stage.hero = stage.Node.Figure(Cast.Vezez, new(-560, Ground + 23), 1.15f, order: InFront);
        stage.penguin = stage.Node.Figure(Animals.Get("penguin"), new(-395, Ground - 3), 0.9f, order: InFront);
        var house = stage.house = stage.Node.Figure(Rigs.Prop(PenguinHouse.Mound, PenguinHouse.Mound.Size.Y), new(-40, Ground), 1.2f, order: House);
        house.State.Clear(0);
        var bench = Bench.Add(stage.Node, new(500, Ground + 20), new(320, 130), Colors.Blue);
        string[] questions = [E1363_SoundKey.kr_E1363_po_01, E1363_SoundKey.kr_E1363_po_02, E1363_SoundKey.kr_E1363_po_wall, E1363_SoundKey.kr_E1363_po_door, E1363_SoundKey.kr_E1363_po_03];
        foreach (var (i, (look, at)) in PenguinHouse.Parts.Index())
            stage.Offer(new(PartPlace.On(house, "body", look, at, look.Size.Y, House + 1 + i), questions[i], ""), bench, 0, (look, null));
        stage.smile = E1363_SoundKey.kr_E1363_po_04;
    }

    private static void BringHome(E1363_PangGoHouseStage stage, PowerChoice power)
    {
        EarlyMusic.Add(stage.Node, E1363_SoundKey.BGM001, fadeSeconds: 2);
        CoolHouse.Land.AddTo(stage.Node);
        stage.power = power;
        stage.plants = [.. PowerSource.All.Select(source => stage.Node.Figure(source.Plant, new(600, source.Ground), 0.9f, order: Behind))];
        foreach (var plant in stage.plants)
            plant.State.Set(0, "work", loop: true);
        stage.house = stage.Node.Picture(PenguinHouse.Whole(), new(250, Ground + 250), 500, House);
        stage.house.Node.Picture(PartPictures.Blades, new(0, 144), 108, House + 1).Node.Add<HouseFan>(static fan => fan.IsOn = true);
        stage.house.Node.Area(new(560, 440));
        stage.house.Node.Add<DropPlace>(static place => (place.Room, place.Spot) = (5, null));
        stage.bimo = stage.Node.Figure(Cast.Bimo, new(-600, Ground + 10), 1.15f, order: Behind);
        stage.penguins = [.. new Vector2[] { new(-440, -285), new(-300, -345), new(-190, -285), new(-80, -340), new(-520, -345) }.Select((at, i) =>
        {
            var penguin = stage.Node.Figure(Animals.Get("penguin"), at, order: InFront + i, height: 180);
            penguin.Node.Area(new(140, 180), new(0, 90));
            penguin.Node.Add<LoosePiece>();
            return penguin;
        })];
    }
}
