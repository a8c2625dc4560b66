namespace Tovana.Contents.Exp.E1361;

/// <summary>Penguins call for help. The child looks for them at both poles, and saves them when their ice breaks.</summary>
public sealed class E1361Scene : MissionScene
{
    private const int Behind = 5, Before = 20, Button = 400;

    private static readonly SkeletonData s_penguin = Animals.Get("penguin"), s_researcher = Guests.Get("mother");

    /// <summary>Where penguins come to stand on the thick ice, seen from its middle.</summary>
    private static readonly Vector2[] s_safe = [new(-170, -150), new(30, -110), new(-90, 30), new(170, -20), new(-250, -10)];

    protected override IReadOnlyList<Func<Storyboard>> Films => field ??= [PenguinStory.Calls, PenguinStory.IceBreaks, PenguinStory.StandOnThickIce, PenguinStory.WaitsForAHighFive, PenguinStory.WhyIsItWarm];

    protected override void Build()
    {
        var scene = Begin(Color.Rgb(0xA9DDF2), steps: 4);
        scene.Share.camUI = CameraFrame.Add(Rect.Around(new(620, 280), new(480, 360)));
        scene.Stage<E1361_Calling>(static stage =>
        {
            Backdrops.Lido.AddTo(stage.Node);
            stage.Node.Figure(Cast.Bimo, new(-560, -330), 1.2f);
            stage.Node.Figure(Cast.Dodu, new(560, -330), 1.2f).Hold(Pictures.Get("soft ice cream"));
            stage.CallButtonRoot = IncomingCall.Add(stage.Node, s_penguin, Color.Rgb(0xBFE6F7));
            stage.CallButtonRoot.speaksAlone = 1;
        });
        scene.Stage<E1361_EarthPart1>(FindPole);
        scene.Stage<E1361_PoleInfo>(LookAroundInTheNorth);
        scene.Stage<E1361_EarthPart2>(FindPole);
        scene.Stage<E1361_PoleInfo>(LookAroundInTheSouth);
        scene.Stage<E1361_SaveThePeng>(Rescue);
        scene.Stage<FarewellStage>(static stage =>
        {
            Backdrops.PolarLand.AddTo(stage.Node);
            stage.AskForHighFive(Color.Rgb(0x3F4A6B), at: new(330, -60), E1361_SoundKey.HighFive, PenguinStory.WaitsForAHighFive, PenguinStory.WhyIsItWarm, isWing: true);
            stage.LastWords(Cast.Bimo, Color.Rgb(0xBFE6F7), E1361_SoundKey.Goodbye);
        });
    }

    private static void FindPole(E1361_EarthPart stage)
    {
        Backdrops.OpenSpace.AddTo(stage.Node);
        stage.earth = Earth.Add(stage.Node, new(60, -40), 1.08f);
        stage.dodu = SpeakerWindow.Add(stage.Node, Cast.Dodu, Color.Rgb(0xFFD98A), new(-560, -330), 270, Before).Find<SkeletonRenderer>()!;
    }

    private static void LookAroundInTheNorth(E1361_PoleInfo stage)
    {
        const float Ground = -290;
        Backdrops.IceFloes.At(Daytime.Night).AddTo(stage.Node);
        stage.dodu = stage.Node.Figure(Cast.Dodu, new(-590, Ground), 1, Behind);
        var lights = stage.Node.Picture(PolarPictures.NorthernLights, new(-40, 225), 340, Behind).Node;
        lights.Area(new(860, 260));
        var floe = stage.Node.Picture(Things.IceFloe(300), new(-330, -455), 120, Before).Node;
        floe.Area(new(300, 120));
        var bear = Animal("polar bear", new(370, Ground), 0.95f);
        var seal = Animal("harp seal", new(30, Ground - 25), 0.9f);
        var whale = Animal("narwhal", new(330, -530), 0.62f);
        stage.InfoGrop = TellingThings.Add(stage.Node, new(640, 60), Button, enough: 5, floe, whale, bear, seal, lights).GoesOn().CountedByStage().HidesButton();
        Vector2 lens = new(-250, 60);
        E1361_PoleInfoGrop.Add(floe, stage.Node, PolarPictures.Iceberg, lens, E1361_SoundKey.kr_E1361_pong_03);
        E1361_PoleInfoGrop.Add(whale, stage.Node, PolarPictures.Animal("narwhal"), lens, E1361_SoundKey.kr_E1361_pong_06);
        E1361_PoleInfoGrop.Add(bear, stage.Node, PolarPictures.Animal("polar bear"), lens, E1361_SoundKey.kr_E1361_pong_07);
        E1361_PoleInfoGrop.Add(seal, stage.Node, PolarPictures.Animal("harp seal"), lens, E1361_SoundKey.kr_E1361_pong_05);
        E1361_PoleInfoGrop.Add(lights, stage.Node, PolarPictures.DancingLights, lens, E1361_SoundKey.kr_E1361_pong_04);
        stage.task = E1361_SoundKey.kr_E1361_pong_02;

        Node Animal(string name, Vector2 at, float size) => stage.Animal(Animals.Get(name), at, size);
    }

    private static void LookAroundInTheSouth(E1361_PoleInfo stage)
    {
        var ground = Backdrops.PolarLand.Where(Place.Ground).Bottom;
        Backdrops.PolarLand.AddTo(stage.Node);
        stage.dodu = stage.Node.Figure(Cast.Dodu, new(-590, ground), 1, Behind);
        var land = stage.Node.Picture(PolarPictures.LandUnderIce, new(-270, ground + 95), 210, Behind).Node;
        land.Area(new(220));
        var hole = stage.Node.Picture(PolarPictures.IceHole, new(-180, -420), 120, Before).Node;
        hole.Area(new(290, 120));
        var penguin = stage.Animal(s_penguin, new(60, ground - 30), 1.1f);
        var researcher = stage.Animal(s_researcher, new(400, ground), 0.95f);
        var figure = researcher.Get<SkeletonRenderer>()!;
        Garments.Coat(Guests.LookOf("mother")).PutOn(figure.Skeleton, Colors.Red);
        figure.Hold(Pictures.Get("thermometer"));
        var wind = stage.Node.Picture(PolarPictures.WindyCloud, new(280, 290), 190, Behind).Node;
        wind.Area(new(300, 180));
        stage.InfoGrop = TellingThings.Add(stage.Node, new(640, 60), Button, enough: 5, land, penguin, hole, researcher, wind).GoesOn().CountedByStage().HidesButton().AsBefore();
        Vector2 lens = new(-190, 130);
        E1361_PoleInfoGrop.Add(land, stage.Node, PolarPictures.LandUnderIce, lens, E1361_SoundKey.kr_E1361_pong_11);
        E1361_PoleInfoGrop.Add(penguin, stage.Node, PolarPictures.Animal("penguin"), lens, E1361_SoundKey.kr_E1361_pong_13);
        E1361_PoleInfoGrop.Add(hole, stage.Node, PolarPictures.Krill, lens, E1361_SoundKey.kr_E1361_pong_14);
        E1361_PoleInfoGrop.Add(researcher, stage.Node, PolarPictures.Measuring, lens, E1361_SoundKey.kr_E1361_pong_12);
        E1361_PoleInfoGrop.Add(wind, stage.Node, PolarPictures.Wind, lens, E1361_SoundKey.kr_E1361_pong_10);
        (stage.task, stage.film) = (E1361_SoundKey.kr_E1361_pong_09, PenguinStory.IceBreaks);
    }

    private static void Rescue(E1361_SaveThePeng stage)
    {
        // With each penguin that is safe one place of the ice breaks, here from left to right: one floe, or two.
        (Vector2 At, float[] Floes)[] places = [(new(-560, -150), [320]), (new(-220, -110), [300]), (new(-590, -330), [200, 180]), (new(-170, -300), [190, 210]), (new(-350, -460), [220, 240])];
        Backdrops.OpenIce.AddTo(stage.Node);
        var land = stage.Node.Picture(IceField.Land, new(590, -300), order: 1).Node;
        stage.ItemPosRT = [.. places.Select(static place => place.At)];
        stage.GroundAni = [.. places.Select((place, i) => place.Floes.Select((width, j) => IceField.Floe(stage.Node, place.At, width, j - ((place.Floes.Length - 1) / 2f))).ToArray())];
        stage.DragItem = [.. places.Select(place =>
        {
            var penguin = stage.Node.Figure(s_penguin, place.At, 0.85f, Before);
            penguin.Node.Area(new(190, 250), new(0, 110));
            return penguin.Node.Add<E1361_PengDragItem>(own => own.PengAni = penguin);
        })];
        stage.SlotRT = new Node("thick ice", stage.Node) { LocalPosition = new(490, -270, 0) }.Add<DropPlace>(static place => (place.Room, place.Spot) = (s_safe.Length, static i => s_safe[i]));
        stage.SlotRT.Node.Area(new(720, 460));
        stage.dodu = stage.Node.Figure(Cast.Dodu, new(620, -90), 0.85f, Before);
        stage.RamdonMoveRect = Rect.Around(new(500, -315), new(540, 240));
        stage.ClearEffect = stage.Node.Effect(Particles.Clear, at: new(480, -100), order: 200);
    }

}
