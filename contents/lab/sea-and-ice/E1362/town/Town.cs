namespace Tovana.Contents.Exp.E1362;

/// <summary>Sets up the town and its three rooms.</summary>
internal static class Town
{
    private const int Behind = 10, Middle = 20, InFront = 40, Buttons = 60;

    /// <summary>Beside the road.</summary>
    private const float Grass = -280, HouseHeight = 380, CarSize = 1.1f, EdgeWidth = 9;

    public static FilmButton GoOnButton(Node room, Vector2 at) => FilmButton.Add(room, Things.Button(Symbol.Right, Colors.Green, 150), at, 182, E1362_SoundKey.c0262_01_waterpop, Buttons);

    public static void Build(E1362_CityStage stage)
    {
        stage.Node.Add<NextMark>();
        BuildTown(stage);
        BuildFactory(stage);
        BuildHouse(stage);
        stage.carRoom = new("car from inside", stage.Node);
        var land = Backdrops.Meadow.WithRoad.AddTo(stage.carRoom);
        stage.frame = XRayFrame.Add(stage.carRoom, land, -330, (-600, 500), (CarInside.Petrol, 330));
        stage.leaveCar = GoOnButton(stage.carRoom, new(600, -430));
    }

    private static void BuildTown(E1362_CityStage stage)
    {
        var town = stage.town = new("town", stage.Node);
        Backdrops.Meadow.WithRoad.AddTo(town);
        stage.factory = Place(town.Picture(TownPictures.Factory, new(-430, 40), 440, Behind).Node, new(480, 420));
        stage.house = Place(town.Picture(House(isLit: false), new(90, 10), HouseHeight, Behind).Node, new(320, 370));
        stage.light = stage.house.Picture(House(isLit: true), default, HouseHeight, Behind + 1).Node;
        var car = town.Figure(Vehicles.Get("car"), new(440, -330), CarSize, Middle);
        stage.car = car.Node;
        car.Node.Area(new(380, 240), new(0, 110));
        stage.smoke = [Smoke(new(-560, 310), 220), Smoke(new(-405, 330), 190), Smoke(new(190, -190), 130)];
        stage.bimo = town.Figure(Cast.Bimo, new(-610, Grass), 0.8f, InFront);
        stage.dozo = town.Figure(Cast.Dozo, new(-130, Grass), 0.8f, InFront);
        stage.places = TellingThings.Add(town, new(600, -430), Buttons, enough: 3, stage.factory, stage.house, stage.car);
        var look = Vehicles.Get("car").ToSprite();
        stage.edges = new Dictionary<Node, Node>
        {
            [stage.factory] = Edge(stage.factory, TownPictures.Factory, default, 440, Behind + 1),
            [stage.house] = Edge(stage.house, House(isLit: false), default, HouseHeight, Behind + 2),
            [stage.car] = Edge(stage.car, look.Picture!, (new Vector2(0.5f) - look.Pivot) * look.Size * CarSize, look.Size.Y * CarSize, Middle + 1),
        };

        Node Smoke(Vector2 at, float height) => town.Picture(TownPictures.Smoke, at, height, Middle + 5).Node;
    }

    /// <param name="height">That of the place itself.</param>
    private static Node Edge(Node place, Picture look, Vector2 at, float height, int order)
    {
        var edge = look.Outline(Colors.Yellow, EdgeWidth * look.Size.Y / height);
        return place.Picture(edge, at, edge.Size.Y * height / look.Size.Y, order).Node;
    }

    private static Picture House(bool isLit) => Things.House(Color.Rgb(0xD9587A), isLit, Color.Rgb(0xFFD98A), Color.Rgb(0xFFE9B8));

    private static Node Place(Node place, Vector2 size)
    {
        place.Area(size);
        return place;
    }

    private static void BuildFactory(E1362_CityStage stage)
    {
        var room = stage.factoryRoom = new("factory from inside", stage.Node);
        Backdrops.Meadow.AddTo(room);
        var at = new Vector2(60, 10);
        room.Picture(TownPictures.Factory, at, order: Behind);
        room.Picture(TownPictures.FactoryInside, at, order: Behind + 1).Masking = Masking.Inside;
        var fire = new Node("fire", room) { LocalPosition = new(at.X + 180, at.Y - 200, 0) };
        // So small that one sees flames in the glass when the lens touches it.
        fire.Area(new(100, 70));
        stage.fire = fire.Add<DropPlace>(static place => place.LetsGo = true);
        var lens = room.Picture(TownPictures.Lens, new(-480, 200), order: InFront).Node;
        lens.Area(new(260));
        new Node("glass", lens).Add<SpriteMask>(static mask => mask.Sprite = new Sprite(TownPictures.LensGlass));
        // It stays where the child lets go of it, so it mustn't leave the picture.
        stage.lens = lens.Add<LoosePiece>(static piece => (piece.GoesHome, piece.Within) = (false, Rect.FromEdges(-560, -380, 560, 380)));
        stage.leaveFactory = GoOnButton(room, new(600, -430));
    }

    private static void BuildHouse(E1362_CityStage stage)
    {
        var room = stage.houseRoom = new("house from inside", stage.Node);
        Backdrops.Bedroom.AddTo(room);
        // Through the window of the room one sees the factory; its smoke stays behind the bars.
        room.Picture(TownPictures.Factory, new(-420, 164), 187, Behind);
        room.Picture(TownPictures.WindowBars, new(-430, 190), order: Behind + 2);
        stage.puffs = [.. new[] { (-484f, 256f, 60f), (-446, 284, 80), (-408, 272, 92) }.Select(puff => room.Picture(TownPictures.Smoke, new(puff.Item1, puff.Item2), puff.Item3, Behind + 1).Node)];
        stage.homeMachines =
        [
            Machine(Things.Fridge(), TownPictures.RunningFridge, new(-100, -110), 440, false, E1362_SoundKey.Fridge, Things.Fridge(isOpen: true)),
            Machine(Things.WashingMachine(), Things.WashingMachine(), new(210, -205), 250, true, E1362_SoundKey.Washer),
            Machine(TownPictures.Television(false), TownPictures.Television(true), new(530, -190), 250, false, E1362_SoundKey.Television),
            Machine(TownPictures.AirConditioner(false, false), TownPictures.AirConditioner(true, true), new(110, 230), 240, false, E1362_SoundKey.Air),
        ];
        stage.machines = TellingThings.Add(room, new(600, -430), Buttons, enough: 4, [.. stage.homeMachines.Select(static machine => machine.Node)]).GoesOn();

        HomeMachine Machine(Picture off, Picture on, Vector2 at, float height, bool trembles, string sound, Picture? opened = null)
        {
            var node = room.Picture(off, at, height, Middle).Node;
            node.Area(new(off.Size.X * height / off.Size.Y, height));
            return node.Add<HomeMachine>(machine => (machine.off, machine.on, machine.trembles, machine.sound, machine.opened) = (off, on, trembles, sound, opened));
        }
    }
}
