namespace Tovana.Contents.Exp.E1061;

/// <summary>The child packs a bag, sails out, and helps three animals that are caught in rubbish: a turtle, a pelican and a dolphin.</summary>
[SoundsOf(typeof(DrivingScene)), SoundsOf(typeof(SailingStage))]
public sealed class E1061Scene : MissionScene
{
    private const int Behind = 5, Before = 60;

    private static readonly Vector2[] s_onTheTable = [new(-590, -170), new(-385, -250), new(-580, -400), new(590, -170), new(385, -250), new(580, -400)];

    private static Backdrop EveningSea => Backdrops.Sea.At(Daytime.Evening);

    protected override IReadOnlyList<Func<Storyboard>> Films => field ??=
    [
        SeaStory.Calls, LostRubbish.WrapFliesAway, LostRubbish.RingIsWashedAway, LostRubbish.NetSinks,
        SeaStory.SayThankYou, SeaStory.WaitsForAHighFive, SeaStory.HasAnIdea,
    ];

    protected override void Build()
    {
        var scene = Begin(Color.Rgb(0x7CC7E8), steps: 5);
        scene.Share.camUI = CameraFrame.Add(Rect.Around(new(620, 280), new(480, 360)));
        scene.Stage<E1061_Message>(Write);
        scene.Stage<E1061_Calling>(static stage =>
        {
            Backdrops.Playground.AddTo(stage.Node);
            stage.Node.Figure(Cast.Bimo, new(-560, -330), 1.2f);
            stage.Node.Figure(Cast.Dozo, new(560, -330), 1.2f);
            stage.CallButtonRoot = IncomingCall.Add(stage.Node, Animals.Get("turtle"), Color.Rgb(0x8FD6E8));
            stage.CallButtonRoot.speaksAlone = 1;
        });
        scene.Stage<E1061_BagReady>(Pack);

        scene.Stage<E1061_ShipMovePart1>(static stage => Search(stage, Backdrops.Sea, [.. Rubbish.Plastic, .. Rubbish.Cans.Take(4)], CaughtAnimal.Turtle, Backdrops.Sea, new(-40, -270), 1.6f));
        scene.Stage<E1061_AnimalSOSPart1>(static stage =>
        {
            HelpAtSea(stage, Backdrops.Sea);
            Catch(stage, CaughtAnimal.Turtle, new(230, -507), 2.3f, s_cream);
            Bring(stage, PackedThing.Ointment(Colors.Blue), E1061_SoundKey.e1061_hurt);
        });
        scene.Stage<E1061_ShipMovePart2>(static stage =>
        {
            Search(stage, Backdrops.Sea, [.. Rubbish.Cans.Zip(Rubbish.Glass).SelectMany(static pair => new[] { pair.First, pair.Second }).Skip(1)], CaughtAnimal.Pelican, Backdrops.Bay, new(-60, -250), 1.5f);
            stage.helped = Accompany(stage, "turtle");
        });
        scene.Stage<E1061_AnimalSOSPart2>(static stage =>
        {
            Backdrops.Bay.AddTo(stage.Node);
            stage.ship = Anchor(stage.Node, new(-530, -200));
            Catch(stage, CaughtAnimal.Pelican, new(230, -400), 2, PackedThing.Plaster(Colors.Orange));
            Bring(stage, PackedThing.Plaster(Colors.Orange), E1061_SoundKey.e1061_tape, isAtSea: false);
            stage.Dragitem.sticks = true;
        });
        scene.Stage<E1061_ShipMovePart3>(static stage =>
        {
            Search(stage, EveningSea, [.. Rubbish.Plastic.Skip(2), .. Rubbish.Glass], CaughtAnimal.Dolphin, EveningSea, new(-10, -240), 1.3f);
            stage.helped = Accompany(stage, "pelican");
        });
        scene.Stage<E1061_AnimalSOSPart3>(static stage =>
        {
            HelpAtSea(stage, EveningSea);
            Catch(stage, CaughtAnimal.Dolphin, new(260, -440), 1.75f, s_clean);
            Bring(stage, PackedThing.Flask(Colors.Green), E1061_SoundKey.Rinse);
        });

        scene.Stage<E1061_ShipMovePart4>(static stage =>
        {
            stage.SetOut(EveningSea, []);
            stage.progress.Node.IsSwitchedOn = false;
            stage.helped = Accompany(stage, "dolphin");
        });
        scene.Stage<FarewellStage>(static stage =>
        {
            SeaStory.Shore.AddTo(stage.Node);
            stage.films = [SeaStory.SayThankYou];
            stage.AskForHighFive(Color.Rgb(0x9BCB5E), at: new(330, -60), E1061_SoundKey.HighFive, SeaStory.WaitsForAHighFive, SeaStory.HasAnIdea, isWing: true);
            stage.LastWords(Cast.Dodu, Color.Rgb(0x8FD0EE), E1061_SoundKey.Goodbye);
        });
    }

    private static void Write(E1061_Message stage)
    {
        var boat = OpenVehicles.Boat(2, Colors.Red).Front.ToPicture();
        Backdrops.Playground.AddTo(stage.Node);
        stage.bimo = stage.Node.Figure(Cast.Bimo, new(210, -330), 1.2f, order: Behind);
        stage.messageManager = EXPMessageManager.Add(stage.Node, new(-330, 0));
        stage.messageManager.pauseSeconds = 1;
        stage.rubbish = [Rubbish.Plastic[0], Rubbish.Cans[0], Rubbish.Plastic[2]];
        stage.animals = [AtSea(Animals.Get("pelican").ToPicture()), AtSea(Animals.Get("dolphin").ToPicture()), Pictures.Get("red question mark")];
        stage.ship = [AtSea(boat)];
        stage.shipButton = FilmButton.Add(stage.Node, boat.OnCard(Colors.Blue, 260, 260), new(545, -250), 260, E1061_SoundKey.c0262_01_waterpop, order: Before);
    }

    /// <summary>As a round picture, since a message has no room for wide ones.</summary>
    private static Picture AtSea(Picture look) => look.On(s_sea, new(168));

    /// <summary>The bag stands on a table, with three things on each side of it.</summary>
    private static void Pack(E1061_BagReady stage)
    {
        Backdrops.Kitchen.AddTo(stage.Node);
        stage.Node.Add<NextMark>();
        stage.bimo = stage.Node.Figure(Cast.Bimo, new(-390, -215), 1.2f, order: 1);
        stage.Node.Figure(Cast.Dozo, new(390, -215), 1.2f, order: 1);
        stage.Node.AddTabletop(Colors.Wood, order: Behind);
        stage.BagAni = TravelBag.Add(stage.Node, new(0, -270));
        stage.SlotObject = stage.BagAni.Node.Add<DropPlace>();
        stage.DragItem = [.. PackedThing.All.Zip(Game.Current.Random.Shuffle(s_onTheTable), (thing, at) => E1061_BagInItem.Add(stage.Node, thing, at, Before + Behind))];
        stage.NextStageButtonRoot = stage.Node.Picture(Things.Button(Symbol.Check, Colors.Green, 150), new(620, 130), order: Before).Node;
        stage.NextStageButtonRoot.Area(new(160));
        stage.ClearParticle = stage.Node.Effect(Particles.Clear);
    }

    /// <summary>A way over the sea; at its end the telescope shows who is caught, and where.</summary>
    private static void Search(E1061_ShipSearch stage, Backdrop sea, IReadOnlyList<Picture> rubbish, CaughtAnimal caught, Backdrop place, Vector2 at, float size)
    {
        stage.Node.Add<NextMark>();
        stage.SetOut(sea, rubbish);
        (stage.view, stage.animal) = Spyglass.Add(stage.Node, caught, place, at, size);
    }

    /// <summary>An animal that is well again is beside the ship.</summary>
    private static SkeletonRenderer Accompany(E1061_ShipMove stage, string name)
    {
        var (act, at, size) = name switch
        {
            "pelican" => ("fly", new Vector2(230, 20), 0.8f),
            "turtle" => ("swim", new(500, -235), 0.7f),
            _ => ("jump", new(220, -580), 0.9f),
        };
        var beside = new Node($"{name} beside the ship", stage.Node);
        beside.Add<AtEdge>(edge => edge.Distance = at);
        var animal = beside.Figure(Animals.Get(name), default, size, order: Behind);
        animal.State.Set(0, act, loop: true);
        return animal;
    }

    private static void HelpAtSea(E1061_AnimalSOS stage, Backdrop sea)
    {
        sea.AddTo(stage.Node);
        stage.ship = Anchor(stage.Node, new(-560, -430));
        stage.Node.Picture(Swell.Of(Road.WaterOf(sea)), new(0, -500), order: 40);
    }

    private static Ride Anchor(Node stage, Vector2 at)
    {
        var ship = stage.Ride(OpenVehicles.Boat(2, Colors.Red), at, 0.62f, order: Behind);
        ship.Seat(Cast.Dozo, 0);
        ship.Seat(Cast.Bimo, 1);
        return ship;
    }

    private static void Catch(E1061_AnimalSOS stage, CaughtAnimal caught, Vector2 at, float size, Picture cover)
    {
        const int Order = 10;
        var (animal, waste) = caught.AddTo(stage.Node, at, size, Order);
        (stage.AnimalAni, stage.waste) = (animal, waste.Node);
        stage.AnimalButton = TouchRing.Add(waste.Node, default, 240 / size, E1061_SoundKey.c0262_01_waterpop, Before);
        // All that one sees of the waste can be touched, and not only what the ring surrounds.
        stage.AnimalButton.Node.Area(Vector2.Max(new(240 / size), caught.Waste.Size * (caught.Height / caught.Waste.Size.Y)));
        stage.ItemSlot = [.. caught.Scratches.Select(scratch => E1061_AnimalSlot.Add(animal.Bone("torso"), scratch, cover, Order + 2))];
        stage.bubbles = stage.Node.Effect(Particles.Bubbles, at: new(at.X, -200));
    }

    /// <summary>What helps lies on the first-aid box, which stands on a raft at sea.</summary>
    private static void Bring(E1061_AnimalSOS stage, Picture help, string sound, bool isAtSea = true)
    {
        const float Size = 130;
        var box = isAtSea ? new Vector2(-255, -302) : new(-290, -385);
        if (isAtSea)
            stage.Node.Picture(s_raft, box - new Vector2(0, 88), order: Behind);
        stage.Node.Picture(s_box, box, order: Behind + 1);
        var thing = stage.Node.Picture(help, box + new Vector2(0, 60 + (Size / 2)), Size, order: Before).Node;
        thing.Area(new(Size + 20));
        stage.Dragitem = thing.Add<E1061_AnimalDragItem>(item => item.sound = sound);
    }

    private static readonly Picture s_sea = Picture.Draw("round piece of the sea", 200, 200, static p => p.Fill(Shape.Circle(98), Color.Rgb(0x8FD0F0)));

    private static readonly Picture s_raft = Picture.Draw("raft", 250, 64, static p =>
    {
        foreach (var x in new[] { -88, -29, 29, 88 })
            p.Solid(Shape.Circle(new(x, -8), 22), Colors.Wood.Darker(0.2f), 6);
        p.Solid(Craft.Box(0, 14, 240, 26, 8), Colors.Wood, 7);
    });

    private static readonly Picture s_box = Picture.Draw("first-aid box", 190, 140, static p =>
    {
        p.Solid(Craft.Box(0, 0, 180, 128, 16), Color.White, 10);
        p.Fill(Craft.Box(0, 40, 180, 8), Color.Rgb(0xCFD8E6));
        p.Draw(Pictures.Get("red heart"), Rect.Around(new(0, -14), new(72)));
    });

    private static readonly Picture s_cream = Picture.Draw("dab of ointment", 110, 90, static p =>
    {
        p.Solid(Shape.Soft(new(-48, 0), new(-26, 34), new(10, 28), new(46, 20), new(42, -20), new(6, -36), new(-34, -28)), Color.White, 6);
        p.Fill(Shape.Ellipse(Rect.Around(new(-12, 10), new(30, 12))), Color.Rgb(0xDDEEFF));
    });

    /// <summary>Skin without a scratch, still wet.</summary>
    private static readonly Picture s_clean = Picture.Draw("washed skin of a dolphin", 110, 96, static p =>
    {
        p.Fill(Shape.Ellipse(Rect.Around(default, new(108, 94))), Color.Rgb(0x6E9FD0));
        foreach (var (x, y, size) in new[] { (-22f, 12f, 30f), (20, 20, 20), (8, -20, 26) })
            p.Fill(Shape.Soft(new(x, y + size), new(x + (size * 0.45f), y - (size * 0.1f)), new(x, y - (size * 0.5f)), new(x - (size * 0.45f), y - (size * 0.1f))), Color.Rgb(0xE6F6FF));
    });
}
