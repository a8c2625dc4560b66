namespace Tovana.Contents.Exp.E0362;

/// <summary>What goes into a cupcake, and a machine with a belt that carries it there.</summary>
[SoundsOf(typeof(PartStage))]
public sealed class E0362Scene : MissionScene
{
    private const float TableEdge = 20, Floor = Workshop.Floor;

    private static readonly Picture s_stir = Pictures.Get("bowl with spoon").On(Picture.Draw("button of the mixer", 260, 260, static p => p.Solid(Shape.Circle(130), Colors.Green, 18)), new(150));

    /// <summary>A soft bottle; a tomato tells what is in it.</summary>
    private static readonly Picture s_ketchup = Picture.Draw("ketchup", 130, 250, static p =>
    {
        p.Solid(Shape.Polygon(new(-16, 84), new(16, 84), new(7, 122), new(-7, 122)), Color.White, 6);
        p.Solid(Craft.Box(0, 76, 78, 26, 10), Color.White, 6);
        p.Solid(Shape.Rounded(24, new(-48, 66), new(48, 66), new(60, -120), new(-60, -120)), Color.Rgb(0xE23B3B), 10);
        p.Fill(Craft.Box(0, -30, 100, 96, 14), Color.Rgb(0xFFF3DC));
        p.Draw(Pictures.Get("tomato"), Rect.Around(new(0, -30), new(76)));
    });

    private static readonly (Picture Look, string Line, bool Belongs)[] s_things =
    [
        (Pictures.Get("glass of milk"), E0362_SoundKey.Milk, true), (Pictures.Get("chocolate bar"), E0362_SoundKey.Choco, true), (s_ketchup, E0362_SoundKey.Ketchup, false),
        (Pictures.Get("egg"), E0362_SoundKey.Egg, true), (Pictures.Get("onion"), E0362_SoundKey.Onion, false), (Pictures.Get("strawberry"), E0362_SoundKey.Str, true),
        (Pictures.Get("flour"), E0362_SoundKey.Flour, true), (Pictures.Get("fish"), E0362_SoundKey.Fish, false),
    ];

    protected override IReadOnlyList<Func<Storyboard>> Films => field ??= [MachineStory.NeedsAHundred, MachineStory.CarriesEverything, MachineStory.IsReady, MachineStory.FirstCupcake];

    protected override void Build()
    {
        var scene = Begin(Color.Rgb(0xFFD0DC), steps: 6);
        Film(MachineStory.NeedsAHundred);
        scene.Stage<E0362_1_Manager>(AddIngredients);
        Film(MachineStory.CarriesEverything).Node.Add<NextMark>();
        scene.Stage<E0362_2_Manager>(AddParts);
        scene.Stage<E0362_2_Machine>(static stage =>
        {
            Workshop.Place.AddTo(stage.Node);
            stage.machine = AddMachine(stage.Node, Workshop.AddBelt(stage.Node, 0, 860), deskX: 0);
            stage.poAnim = stage.Node.Figure(Cast.Vezez, new(-620, Floor), 1.2f, order: 5);
            stage.biAnim = stage.Node.Figure(Cast.Bimo, new(630, Floor), 1.2f, order: 5);
            stage.clearEffect = stage.Node.Effect(Particles.Clear, order: 70);
        });
        Film(MachineStory.IsReady).Node.Add<NextMark>();
        scene.Stage<E0362_3_Manager>(AddBelt);

        FilmStage Film(Func<Storyboard> film) => scene.Stage<FilmStage>(stage => (stage.films, stage.music) = ([film], E0362_SoundKey.BGM001));
    }

    private static void AddIngredients(E0362_1_Manager stage)
    {
        stage.Node.Add<NextMark>();
        Bakery.Kitchen.AddTo(stage.Node);
        stage.hero = stage.Node.Figure(Cast.Bimo, new(-560, -170), 1.2f, order: 5);
        stage.Node.AddTabletop(Color.Rgb(0x8FCBB9), order: 10, TableEdge);
        var places = Arrange.Rows(s_things.Length, 2, new(195, 215));
        var nodes = s_things.Zip(places, (thing, at) => stage.Node.Picture(thing.Look, at + new Vector2(-300, -250), 150, order: 40).Node).ToArray();
        var box = SortBox.Add(stage.Node, Vessels.Box(Colors.Orange), new(440, -250), 330, (150, 105), order: 20);
        stage.AddPlace(box, "", [.. nodes.Where(static (_, i) => s_things[i].Belongs)]);
        stage.choices.AddRange(nodes.Where(static (_, i) => !s_things[i].Belongs));
        stage.useShuffle = true;
        foreach (var (i, (node, thing)) in nodes.Zip(s_things).Index())
        {
            node.Area(new(160));
            stage.names[node] = E0362_SoundKey.name[i];
            (thing.Belongs ? stage.remarks : stage.reasons)[node] = thing.Line;
        }
        (stage.question, stage.smile) = (E0362_SoundKey.bi_01, E0362_SoundKey.bi_01_01);

        // A list with a line for each thing that belongs inside.
        var list = stage.Node.Picture(Things.Board(790, 190), new(110, 215), order: 4);
        list.OnPostsFrom(TableEdge - 20);
        foreach (var (node, at) in nodes.Where(static (_, i) => s_things[i].Belongs).Zip(Arrange.Row(s_things.Count(static thing => thing.Belongs), 146)))
        {
            list.Node.Picture(Things.Slot(128, 128), at, 128, order: 5);
            var mark = new Node("mark", list.Node) { LocalPosition = new(at, 0) };
            mark.Picture(node.Get<SpriteRenderer>()!.Sprite!.Picture!, default, 96, order: 6);
            mark.Picture(Pictures.Get("check mark button"), new(40, -40), 52, order: 7);
            stage.checkTypes[node] = mark;
        }
    }

    private static void AddParts(E0362_2_Manager stage)
    {
        stage.Node.Add<NextMark>();
        Workshop.Place.AddTo(stage.Node);
        stage.hero = stage.Node.Figure(Rigs.Prop(MachineParts.Frame, MachineParts.FrameHeight), new(-270, Floor), order: 10);
        stage.poAnim = stage.Node.Figure(Cast.Vezez, new(400, Floor + 50), 1.3f, order: 5);
        Picture gear = MachineParts.Gear(Colors.Orange), loop = MachineParts.Loop, leg = MachineParts.Leg, box = MachineParts.ControlBox;
        var bench = Bench.Add(stage.Node, new(400, Floor - 90), new(620, 170), Colors.Wood);
        Offer(gear, new(-300, MachineParts.Axle), 13, E0362_SoundKey.po_02);
        Offer(gear, new(300, MachineParts.Axle), 13, E0362_SoundKey.po_03);
        Offer(loop, new(0, MachineParts.Axle), 11, E0362_SoundKey.po_04);
        Offer(leg, new(-205, 115), 12, E0362_SoundKey.po_05);
        Offer(leg, new(205, 115), 12, E0362_SoundKey.po_06);
        Offer(box, new(0, 110), 14, E0362_SoundKey.po_08);
        (stage.hi, stage.smile) = (E0362_SoundKey.po_01, E0362_SoundKey.po_07);

        void Offer(Picture part, Vector2 at, int order, string question)
        {
            var place = PartPlace.On(stage.hero, "body", part, at, part.Size.Y, order);
            place.isOnlyHere = true;
            stage.Offer(new(place, question, ""), bench + new Vector2(150, 0), 0, (part, null));
        }
    }

    private static void AddBelt(E0362_3_Manager stage)
    {
        Workshop.Place.AddTo(stage.Node);
        stage.machine = AddMachine(stage.Node, Workshop.AddBelt(stage.Node), deskX: 90);
        (stage.machine.lowestTone, stage.machine.highestTone, stage.machine.clicks) = (0.5f, 1, true);
        stage.mixer = stage.Node.Figure(Rigs.Prop(MachineParts.Mixer, MachineParts.MixerHeight), Workshop.Mixer, order: 25);
        stage.funnel = Workshop.Mixer + new Vector2(0, 420);
        stage.biAnim = stage.Node.Figure(Cast.Bimo, new(0, Floor + 70), 1.5f, order: 3);
        var area = new Node("on the belt", stage.Node) { LocalPosition = new(-250, 90, 0) };
        area.Area(new(1000, 330));
        stage.uiCol = area.Add<DropPlace>();
        var crate = stage.Node.Picture(Things.Box(Colors.Orange), new(-560, -430), 230, order: 50).Node;
        stage.box = stage.Node.Add<E0362_3_Box>(box =>
        {
            box.showList = [.. Game.Current.Random.Shuffle(new[] { ("egg", E0362_SoundKey.lightfall), ("strawberry", E0362_SoundKey.heavyfall) }).Select(static thing => (Pictures.Get(thing.Item1), thing.Item2))];
            (box.crate, box.itemHidePos, box.itemShowPos) = (crate, crate.LocalPosition.AsVector2(), crate.LocalPosition.AsVector2() + new Vector2(0, 165));
        });
        stage.clearButton = FilmButton.Add(stage.Node, s_stir, new(600, 190), 250, E0362_SoundKey.waterpop, order: 60);
        stage.clearEffect = stage.Node.Effect(Particles.Clear);
        stage.lastTalk = FennikLastTalk.Add(stage.Node, Cast.Bimo, Color.Rgb(0xFFC2D1));
    }

    private static BeltMachine AddMachine(Node stage, (Belt Belt, Node[] Gears) belt, float deskX)
    {
        const float DeskY = -430, ButtonSize = 150;
        var desk = stage.Picture(MachineParts.Desk, new(deskX, DeskY), order: 55).Node;
        return desk.Add<BeltMachine>(machine =>
        {
            (machine.belt, machine.gears) = belt;
            (machine.onMark, machine.offMark) = (Lamp(Colors.Green, -1), Lamp(Colors.Red, 1));
            (machine.onButton, machine.offButton) = (Button(Symbol.Play, Colors.Green, -1), Button(Symbol.Stop, Colors.Red, 1));
            var canvas = UiNodes.Canvas("speed", order: 60, parent: stage);
            canvas.SortingLayer = SortingLayers.Object;
            machine.slider = canvas.Slider(Colors.Orange).Place(new(0.5f), new(deskX, DeskY + 6), new(310, 110));
            (machine.snail, machine.rabbit) = (Animal(-1), Animal(1));
        });

        Node Animal(int side)
        {
            var animal = new Node("animal", desk) { LocalPosition = new(side * MachineParts.AnimalsAt, 8, 0) };
            animal.Area(new(110, 130));
            return animal;
        }
        SpriteRenderer Lamp(Color color, int side) => desk.Picture(MachineParts.Glow(color), new(side * 320, 6), 214, order: 56);
        Node Button(Symbol symbol, Color color, int side)
        {
            var button = desk.Picture(Things.Button(symbol, color, ButtonSize), new(side * 320, 6), order: 57).Node;
            button.Area(new(ButtonSize));
            return button;
        }
    }
}
