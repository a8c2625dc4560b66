namespace Tovana.Contents.Exp.E1362;

/// <summary>The ice gets thin. The child finds out what warms the earth and what helps, and brings penguin eggs to safety.</summary>
public sealed class E1362Scene : MissionScene
{
    private const int Behind = 10, Middle = 20, InFront = 40, Buttons = 60;

    public override IEnumerable<int> Numbers => Enumerable.Range(E1362_HouseStage.Coldest, E1362_HouseStage.Warmest - E1362_HouseStage.Coldest + 1);

    protected override IReadOnlyList<Func<Storyboard>> Films => field ??= [WarmAir.IceIsThin, WarmAir.CupStandsOnIce, WarmAir.CupSinks, WarmAir.BlanketAroundTheEarth];

    protected override void Build()
    {
        var scene = Begin(Color.Rgb(0xBFE3F5), steps: 7);
        scene.Stage<E1362_CupStage>(static stage =>
        {
            WarmAir.Land.AddTo(stage.Node);
            stage.cup = FilmButton.Add(stage.Node.OverFilm(), WarmAir.Cup, WarmAir.CupAt, 220, E1362_SoundKey.Sizzle);
        });
        scene.Stage<E1362_CityStage>(Town.Build);
        scene.Stage<E1362_OzoneStage>(static stage =>
        {
            Backdrops.OpenSpace.AddTo(stage.Node);
            stage.next = Town.GoOnButton(stage.Node.OverFilm(), new(0, -445));
        });
        scene.Stage<E1362_CarStage>(static stage =>
        {
            stage.Node.Add<NextMark>();
            var land = Backdrops.Meadow.WithRoad.AddTo(stage.Node);
            stage.frame = XRayFrame.Add(stage.Node, land, -330, (-535, 420), (CarInside.Petrol, -300), (CarInside.Electric, 335));
            stage.frame.speed = 800;
            stage.next = Town.GoOnButton(stage.Node, new(0, -445));
        });
        scene.Stage<E1362_HouseStage>(CoolRoom);
        scene.Stage<E1362_EnergyStage>(CleanPower);
        scene.Stage<E1362_PengEggStage>(Eggs);
        scene.Stage<FarewellStage>(static stage =>
        {
            WarmAir.Land.AddTo(stage.Node);
            foreach (var at in Arrange.Row(4, 230))
            {
                stage.Node.Figure(Animals.Get("penguin"), new(at.X, -225), height: 300).State.Set(0, "smile", loop: true);
                stage.Node.Picture(WarmAir.Egg, new(at.X, -205), 96, order: 1);
            }
            stage.LastWords(Cast.Bimo, Color.Rgb(0x9ED8F0), E1362_SoundKey.Goodbye);
        });
    }

    private static void CoolRoom(E1362_HouseStage stage)
    {
        var node = stage.Node;
        node.Add<NextMark>();
        Backdrops.Bedroom.AddTo(node);
        stage.air = node.Picture(TownPictures.CoolAir, new(60, 209), 133, Behind).Node;
        node.Picture(TownPictures.AirConditioner(true, false), new(60, 265), 290, Behind);
        stage.friends = [node.Figure(Cast.Bimo, new(-340, -360), 1.25f, InFront), node.Figure(Cast.Dozo, new(30, -370), 1.25f, InFront)];
        stage.sweat = Sweat(node);
        var remote = stage.remote = node.Picture(s_remote, new(420, -70), order: Middle).Node;
        stage.displays = [node.Words("", new(-25, 338), 58, Colors.Ink, Behind + 1), remote.Words("", new(0, 236), 110, Colors.Ink, Middle + 1)];
        stage.up = Button(remote, Symbol.Plus, Colors.Red, new(0, 60));
        stage.down = Button(remote, Symbol.Minus, Colors.Blue, new(0, -110));
        stage.done = Button(node, Symbol.Check, Colors.Green, new(630, -400));
    }

    private static Node Sweat(Node stage)
    {
        var drops = new Node("sweat", stage);
        foreach (var (x, y) in new[] { (-480f, 60f), (-190, 100), (-150, -40), (180, 60), (-510, -130), (195, -130) })
            drops.Picture(Pictures.Get("droplet"), new(x, y), 50, InFront + 5);
        return drops;
    }

    private static Node Button(Node stage, Symbol symbol, Color color, Vector2 at)
    {
        var button = stage.Picture(Things.Button(symbol, color, 150), at, order: Buttons).Node;
        button.Area(new(150));
        return button;
    }

    private static void CleanPower(E1362_EnergyStage stage)
    {
        var node = stage.Node;
        node.Add<NextMark>();
        Backdrops.Bay.AddTo(node);
        stage.sources =
        [
            Plant(PowerPlants.Sun, new(-545, -225), E1362_SoundKey.kr_E1362_bi_09, E1362_SoundKey.Shine, after: 1),
            Plant(PowerPlants.Wind, new(-235, -430), E1362_SoundKey.kr_E1362_bi_10, E1362_SoundKey.Wind),
            Plant(PowerPlants.HotSpring, new(60, -225), E1362_SoundKey.kr_E1362_bi_11, E1362_SoundKey.Steam),
            Plant(PowerPlants.Biogas, new(335, -430), E1362_SoundKey.kr_E1362_bi_12, E1362_SoundKey.Cow),
            Plant(PowerPlants.Waves, new(545, -125), E1362_SoundKey.kr_E1362_bi_13, E1362_SoundKey.Waves),
        ];
        stage.plants = TellingThings.Add(node, new(0, -445), Buttons, enough: 5, [.. stage.sources.Select(static source => source.Plant.Node)]).GoesOn();

        (SkeletonRenderer Plant, string Line, string Sound, float After) Plant(SkeletonData plant, Vector2 at, string line, string sound, float after = 0)
        {
            var figure = node.Figure(plant, at, 1.1f, Middle - (int)(at.Y / 20));
            figure.Node.Area(new(270, 340), new(0, 170));
            return (figure, line, sound, after);
        }
    }

    private static void Eggs(E1362_PengEggStage stage)
    {
        var node = stage.Node;
        node.Add<NextMark>();
        Backdrops.OpenIce.AddTo(node);
        // The large floe is what lies nearest there.
        var ground = stage.ground = node.Picture(WarmAir.Land.Layers[2]!, default, order: 1).Node;
        stage.crack = ground.Picture(s_crack, new(0, -262), order: Behind).Node;
        stage.fathers = [.. Arrange.Row(4, 230).Select(at =>
        {
            var father = ground.Figure(Animals.Get("penguin"), new(at.X, -225), order: Middle, height: 300);
            var feet = new Node("feet", father.Node) { LocalPosition = new(0, 30, 0) };
            feet.Area(new(190, 260), new(0, 80));
            feet.Add<DropPlace>().BelongsTo(father.Node);
            return father;
        })];
        stage.eggs = [.. Game.Current.Random.Shuffle(new[] { -330f, -110, 110, 330 }).Select(x =>
        {
            var egg = ground.Picture(WarmAir.Egg, new(x, -300), 96, InFront).Node;
            egg.Area(new(120));
            return egg.Add<LoosePiece>();
        })];
    }

    private static readonly Picture s_remote = Picture.Draw("remote control", 300, 640, static p =>
    {
        p.Solid(Craft.Box(0, 0, 290, 630, 60), Color.Rgb(0xF7FAFF), 14);
        p.Fill(Craft.Box(0, 236, 230, 130, 26), Color.Rgb(0xBFEBD0));
    });

    private static readonly Picture s_crack = Picture.Draw("crack in the ice", 1200, 90, static p =>
    {
        var crack = Shape.Draw(static o => o.Move(-590, 6).Line(-420, 26).Line(-300, -12).Line(-120, 20).Line(60, -16).Line(230, 22).Line(420, -10).Line(590, 12).Line(430, -28).Line(240, 4).Line(60, -38).Line(-120, -2).Line(-300, -34).Line(-420, 4).Close());
        p.Fill(crack, Color.Rgb(0x5FB2DA));
    });
}
