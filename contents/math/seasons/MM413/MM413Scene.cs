using Tovana.Contents.Math.MM413.Scripts;

namespace Tovana.Contents.Math.MM413;

/// <summary>An untidy house, and a garden beside it in which all kinds of plants grow.</summary>
public sealed class MM413Scene : Lecture
{
    private const float Floor = -150, GardenAt = 2400, FriendHeight = 225, LawnTop = 150, BackRow = -40, FrontRow = -222, TrayHeight = -425, TrayTop = -312, OutlineWidth = 6;
    private const int FlowerSounds = 4;

    /// <summary>What is in the tray: four flowers and four things to eat, by their numbers.</summary>
    private static readonly int[] s_seeds = [0, 5, 1, 8, 2, 7, 3, 6];

    protected override void Build()
    {
        var scene = new LectureScene<TickEntry, ShareData, StageBase>(Code);
        scene.Stage<MM413_Stage>(stage =>
        {
            stage.main = scene.Entry;
            stage.world = new("world", stage.Node);
            (stage.insideMap, stage.outsideMap) = (new("house", stage.world), new("garden", stage.world) { LocalPosition = new(GardenAt, 0, 0) });
            LayHouse(stage, stage.insideMap);
            LayGarden(stage, stage.outsideMap);
        });
    }

    private static void LayHouse(MM413_Stage stage, Node house)
    {
        house.Picture(HousePictures.Room, default, order: -10);
        house.Picture(HousePictures.Outdoors, new(600, Floor + 190), 400, order: 1);
        stage.insideDoor = house.Picture(Things.Door(Colors.Green), new(600, Floor + 190), 400, order: 2);
        stage.insideDoor.Node.Name = "door";
        stage.insideDoor.Node.Area(new(210, 400));
        stage.openDoor = new Sprite(Things.Door(Colors.Green, 0.8f)) { PixelsPerUnit = stage.insideDoor.Sprite!.PixelsPerUnit };
        (stage.cleanParticle, stage.insideClearParticle) = (house.Effect(Particles.Burst, order: 90), house.Effect(Particles.Confetti, order: 95));
        stage.quizzes = [Window(house), Books(house), Toys(house), Dust(house)];
    }

    private static MM413_Quiz Window(Node house)
    {
        house.Picture(Things.Window(330, 290), new(-440, 190), 290, order: 1);
        var scribble = new Node("scribble", house) { LocalPosition = new(-440, 200, 0) };
        scribble.Area(new(240, 190));
        var dirt = scribble.Picture(HousePictures.Scribble, default, order: 3);
        dirt.Masking = Masking.Inside;
        var ink = new Node("ink", scribble) { LocalPosition = new(-HousePictures.Scribble.Size.X / 2, 0, 0) };
        ink.Add<SpriteMask>(static mask => mask.Sprite = new Sprite(HousePictures.Ink) { Pivot = new(0, 0.5f) });
        house.Picture(HousePictures.Hook, new(-190, 284), order: 2);
        var towel = Piece(house, "towel", Things.Towel(Colors.Pink), new(-190, 210), 130, 40);
        var quiz = Spot(scribble, towel, dirt, default, Friend(house, Guests.Get("boy"), -610, Floor - 40), MM413_SoundKey.HintWindow, MM413_SoundKey.MM413_window_1);
        (quiz.ink, quiz.goOn) = (ink, MM413_SoundKey.KeepRubbing);
        return quiz;
    }

    private static MM413_Quiz Dust(Node house)
    {
        var heap = new Node("dust", house) { LocalPosition = new(-540, -440, 0) };
        heap.Area(new(240, 130));
        var dirt = heap.Picture(HousePictures.Dust, default, order: 20);
        var cleaner = Piece(house, "vacuum cleaner", HousePictures.Cleaner, new(-240, -400), 170, 40);
        var quiz = Spot(heap, cleaner, dirt, new(-95, -62), Friend(house, Cast.Dozo, -330, Floor - 50), MM413_SoundKey.HintDust, MM413_SoundKey.mm413_vaccumwork_3);
        (quiz.hasMotor, quiz.goOn) = (true, MM413_SoundKey.KeepVacuuming);
        return quiz;
    }

    private static MM413_RubQuiz Spot(Node spot, LoosePiece tool, SpriteRenderer dirt, Vector2 tip, SkeletonRenderer friend, string hint, string sound)
    {
        var rubbing = Rubbing.Add(spot, strokes: 6, tool, tip);
        return spot.Add<MM413_RubQuiz>(quiz => (quiz.rubbing, quiz.tool, quiz.dirt, quiz.character, quiz.hint, quiz.soundKey) = (rubbing, tool, dirt, friend, hint, sound));
    }

    private static MM413_DragItemContainer Books(Node house)
    {
        var shelf = new Node("bookcase", house) { LocalPosition = new(170, Floor + 130, 0) };
        shelf.Picture(HousePictures.Bookcase, default, order: 1);
        shelf.Area(new(300, 320));
        var books = new[] { ("blue book", new Vector2(30, -240)), ("green book", new(170, -262)), ("orange book", new(310, -240)) };
        return Container(shelf, [.. books.Select(book => Item(house, "book", Pictures.Get(book.Item1), book.Item2, 92, 15))], static i => new((i - 1) * 82, -52),
            Friend(house, Cast.Bimo, 420, Floor - 30), MM413_SoundKey.HintBooks, MM413_SoundKey.MM413_bookshelf_2);
    }

    private static MM413_DragItemContainer Toys(Node house)
    {
        var box = new Node("toy box", house) { LocalPosition = new(330, -415, 0) };
        box.Picture(Things.Box(Colors.Blue, isOpen: true, depth: Depth.Back), default, 190, order: 20);
        box.Picture(Things.Box(Colors.Blue, isOpen: true, depth: Depth.Front), default, 190, order: 30);
        // What is let go just above it falls in.
        box.Area(new(260, 270), new(0, 25));
        var toys = new[] { ("teddy bear", new Vector2(30, -440)), ("soccer ball", new(150, -370)), ("yo-yo", new(530, -440)) };
        return Container(box, [.. toys.Select(toy => Item(house, toy.Item1, Pictures.Get(toy.Item1), toy.Item2, 104, 25, jumps: true))], static i => new((i - 1) * 62, 40),
            Friend(house, Guests.Get("girl"), -60, Floor - 40), MM413_SoundKey.HintToys, MM413_SoundKey.MM413_plastic_2);
    }

    private static MM413_DragItemContainer Container(Node node, MM413_DragItem[] items, Func<int, Vector2> spot, SkeletonRenderer friend, string hint, string sound)
    {
        var place = node.Add<DropPlace>(own => (own.Room, own.Spot) = (items.Length, spot));
        return node.Add<MM413_DragItemContainer>(quiz => (quiz.items, quiz.place, quiz.character, quiz.hint, quiz.soundKey) = (items, place, friend, hint, sound));
    }

    private static MM413_DragItem Item(Node parent, string name, Picture picture, Vector2 at, float height, int order, bool jumps = false)
    {
        var item = Piece<MM413_DragItem>(parent, name, picture, at, height, order);
        var outline = picture.Outline(Color.White, OutlineWidth);
        (item.jumps, item.outline) = (jumps, item.Node.Picture(outline, default, height * outline.Size.Y / picture.Size.Y, order).Node);
        return item;
    }

    private static LoosePiece Piece(Node parent, string name, Picture picture, Vector2 at, float height, int order) => Piece<LoosePiece>(parent, name, picture, at, height, order);

    private static T Piece<T>(Node parent, string name, Picture picture, Vector2 at, float height, int order) where T : LoosePiece, new()
    {
        var node = new Node(name, parent) { LocalPosition = new(at, 0) };
        node.Picture(picture, default, height, order);
        node.Area(new(MathF.Max(100, height * picture.Size.X / picture.Size.Y), MathF.Max(100, height)));
        return node.Add<T>();
    }

    private static SkeletonRenderer Friend(Node parent, SkeletonData data, float x, float foot)
    {
        var friend = parent.Figure(data, new(x, foot), height: FriendHeight, order: 10);
        friend.Node.Area(new(120, FriendHeight), new(0, FriendHeight / 2));
        return friend;
    }

    private static void LayGarden(MM413_Stage stage, Node garden)
    {
        Backdrops.Meadow.In(Season.Spring).AddTo(garden);
        garden.Picture(HousePictures.Lawn, new(0, LawnTop - (HousePictures.Lawn.Size.Y / 2)), order: -5);
        stage.outsideDoor = garden.Picture(HousePictures.Outside, new(-830, 250), order: 1).Node;
        stage.outsideDoor.Area(new(190, 260), new(HousePictures.DoorAt, -60));
        stage.garden = [.. new[] { BackRow, FrontRow }.SelectMany(y => new[] { -440f, -170, 170, 440 }.Select(x => MM413_Ground.Add(garden, new(x, y), Lawn.OrderAt(y))))];
        stage.defaultPlants = [(1, 3), (2, 5)];

        (SkeletonData Data, float X, int Likes)[] friends = [(Guests.Get("girl"), -330, -1), (Cast.Vezo, -60, 7), (Cast.Bimo, 200, 5), (Guests.Get("boy"), 460, -1)];
        stage.outsideCharacters = [.. friends.Select(friend =>
        {
            var figure = Friend(garden, friend.Data, friend.X, 45);
            return figure.Node.Add<MM413_Character>(own => (own.figure, own.specialPlantType, own.place) = (figure, friend.Likes, figure.Node.Add<DropPlace>()));
        })];

        stage.springCoolers = [.. new[] { -1, 1 }.Select(side =>
        {
            var node = new Node("sprinkler", garden) { LocalPosition = new(side * 305, -120, 0) };
            node.Picture(Things.Sprinkler(), default, 120, order: Lawn.OrderAt(-180));
            node.Area(new(110, 130));
            return node.Add<MM413_SpringCooler>(cooler =>
            {
                cooler.water = node.Effect(Particles.Sprinkler, at: new(0, 55), order: 40);
                cooler.grounds = [.. stage.garden.Where(ground => ground.Node.LocalPosition.X * side > 0)];
            });
        })];

        stage.wateringCan = Piece<MM413_WateringCan>(garden, "watering can", Things.WateringCan(Colors.Blue), new(615, -130), 100, 35);
        (stage.wateringCan.grounds, stage.wateringCan.look) = (stage.garden, stage.wateringCan.Node.Find<SpriteRenderer>()!);
        stage.wateringCan.water = stage.wateringCan.Node.Effect(Particles.Shower(46, 130) with { Rate = 30 }, at: new(95, -10), order: 50);
        foreach (var friend in stage.outsideCharacters)
            friend.waters = [stage.wateringCan.Wets, .. stage.springCoolers.Select(static cooler => (Func<Vector3, bool>)cooler.Wets)];
        stage.basket = MM413_Basket.Add(garden, new(625, 40));
        Tray(stage, garden);

        Bug(garden, "butterfly", "fly", Rect.FromEdges(-600, 100, 0, 330), 45, stage.garden);
        // It crawls between the two rows of beds.
        Bug(garden, "ladybug", "walk", Rect.FromEdges(0, -160, 600, -105), 4, []);
    }

    private static void Bug(Node garden, string kind, string movement, Rect area, int order, MM413_Ground[] grounds)
    {
        var bug = garden.Figure(Animals.Get(kind), area.Center, 0.35f, order);
        bug.State.Set(0, movement, loop: true);
        bug.Node.Add<MM413_Bug>(own => (own.grounds, own.area) = (grounds, area));
    }

    private static void Tray(MM413_Stage stage, Node garden)
    {
        new Node("tray", garden) { LocalPosition = new(0, TrayTop - Tabletop.Edge, 0) }.AddTabletop(Colors.Wood.Sunny(0.25f), 60);
        stage.seeds = [.. s_seeds.Zip(Arrange.Row(s_seeds.Length, 165), (type, at) =>
        {
            var node = new Node("seeds", garden) { LocalPosition = new(at.X, TrayHeight, 0) };
            node.Picture(Things.SeedBag(GardenPlants.All[type], type < FlowerSounds ? Colors.Pink.Lighter(0.3f) : null), default, 158, order: 65);
            node.Area(new(130, 160));
            return node.Add<MM413_Seed>(seed => seed.plantType = type);
        })];
    }
}
