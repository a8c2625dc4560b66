namespace Tovana.Contents.Coding.C1261;

/// <summary>Vezez's robot has seen a single dog. The child teaches it with ten cards what dogs and cats look like, and tests it in the park.</summary>
[SoundsOf(typeof(LearningRobot))]
public sealed class C1261Scene : Lecture
{
    private const float PhotoSize = 300, CardSize = 250, PileX = 520, BoardX = 370;

    /// <summary>In the park: three at the back, three at the front.</summary>
    private static readonly Vector2[] s_inPark = [new(-560, -145), new(-60, -140), new(330, -145), new(-280, -410), new(170, -420), new(550, -405)];

    /// <summary>The same for five, with room for the robot at the left.</summary>
    private static readonly Vector2[] s_besideRobot = [new(-230, -145), new(130, -140), new(590, -145), new(-40, -430), new(400, -425)];

    private static readonly SkeletonData s_robot = Guests.Get("robot");

    protected override void Build()
    {
        var scene = new LectureScene<TickEntry, ShareData, StageBase>(Code);
        scene.CoversChanges(Color.Rgb(0xCDE7F7));
        scene.Stage<C1261_Stage1>(static stage =>
        {
            (stage.lab, stage.park) = Places(stage.Node);
            stage.vezez = stage.Node.Figure(Cast.Vezez, new(-560, -430), 1.1f, order: 60);
            stage.photo = ShowPhoto(stage.lab, 160);
            SkeletonRenderer[] pets = [.. Game.Current.Random.Shuffle(s_inPark).Zip(InPark, (at, pet) => Stand(stage.park, pet.Name, at))];
            stage.dog = pets[0];
            stage.cats = [.. pets.Skip(1).Zip(InPark.Skip(1), static (cat, pet) => (cat, pet.InPark))];
            stage.found = stage.Node.Effect(Particles.Stars);
        });
        scene.Stage<C1261_Stage2>(static stage =>
        {
            (stage.lab, stage.park) = Places(stage.Node);
            stage.vezez = stage.Node.Figure(Cast.Vezez, new(-520, -430), 1.1f, order: 60);
            stage.robot = LearningRobot.Add(stage.Node, s_robot, new(-240, -430), 560, order: 60);
            (stage.robot.Node.LocalScale, stage.center) = (new(0.8f), new(-80, -430));
            stage.photo = LessonCard.Make(ShowPhoto(stage.lab, 360), PetKind.Dog, C1261_SoundKey.RobotSaw);
            stage.stranger = LessonCard.Make(Stand(stage.park, Pets.InPark, new(360, -400)).Node, PetKind.Dog, C1261_SoundKey.RobotUnsure);
        });
        scene.Stage<C1261_Stage3>(static stage =>
        {
            Lab(stage.Node);
            (stage.kidsSide, stage.robotsSide) = (new("child's side", stage.Node), new("robot's side", stage.Node));
            stage.kid = stage.kidsSide.Figure(Guests.Get("child"), new(-BoardX, -430), order: 40, height: 390);
            stage.robot = stage.robotsSide.Figure(s_robot, new(BoardX, -430), order: 40, height: 410);
            string[] dogs = [.. Pets.All.Where(static pet => pet.Kind == PetKind.Dog).Select(static pet => pet.Name)];
            stage.kidsPhotos = Pin(stage.kidsSide, dogs, -BoardX);
            stage.robotsPhotos = Pin(stage.robotsSide, dogs, BoardX);
        });
        scene.Stage<C1261_Stage4>(static stage =>
        {
            Lab(stage.Node);
            stage.robot = LearningRobot.Add(stage.Node, s_robot, new(0, -130), 460, order: 10);
            // On its chest.
            stage.counter = stage.robot.figure.Bone("torso").NumberSign(0, new(0, 62), 96, order: 12);
            stage.Node.AddTabletop(Colors.Wood, order: 20);
            stage.signs = [AddPile(stage, PetKind.Dog, "dog face", Colors.Blue, -PileX), AddPile(stage, PetKind.Cat, "cat face", Colors.Orange, PileX)];
            var cards = new Node("cards", stage.Node);
            stage.table = cards.Add<CardTable>(table =>
            {
                table.cards = [.. Pets.All.Select(pet => LessonCard.Add(cards, Card(pet.Name), pet.Kind, pet.Says, pet.Reason, order: 60))];
                foreach (var card in table.cards)
                    BrightEdge.Add(card.Node);
                table.places = [new(0, -330)];
                table.rest = cards.Picture(Pictures.Get("paw prints").OnCard(Colors.Purple, CardSize, CardSize), new(12, -342), order: 50).Node;
            });
            stage.remarks = [C1261_SoundKey.kr_c1261_na2_09, C1261_SoundKey.kr_c1261_na2_10, C1261_SoundKey.kr_c1261_na2_11, C1261_SoundKey.kr_c1261_na2_12, C1261_SoundKey.kr_c1261_na2_13];
        });
        scene.Stage<C1261_Stage5>(static stage =>
        {
            Backdrops.Park.AddTo(stage.Node);
            stage.robot = LearningRobot.Add(stage.Node, s_robot, new(-580, -400), 480, order: 30);
            (stage.vezez, stage.vezezShowPos) = (stage.Node.Figure(Cast.Vezez, new(-1300, -450), 1.1f, order: 60), new(-300, -450));
            stage.looks = 2.167f;
            // Some of each kind, whoever they are.
            var pets = Game.Current.Random.Shuffle(Pets.All).GroupBy(static pet => pet.Kind).SelectMany(static kind => kind.Take(3)).Take(s_besideRobot.Length);
            stage.things = [.. pets.Zip(Game.Current.Random.Shuffle(s_besideRobot), (pet, at) =>
                LessonCard.Make(Stand(stage.Node, pet.Name, at).Node, pet.Kind, pet.Kind == PetKind.Dog ? C1261_SoundKey.kr_c1261_na2_07_2 : C1261_SoundKey.kr_c1261_na2_08_2))];
        });
    }

    /// <summary>The dog first, then five cats.</summary>
    private static IEnumerable<Pets.Pet> InPark => Pets.All.Where(static pet => pet.Name == Pets.InPark || pet.Kind == PetKind.Cat);

    private static (Node Lab, Node Park) Places(Node stage)
    {
        var (lab, park) = (new Node("lab", stage), new Node("park", stage));
        Lab(lab);
        Backdrops.Park.AddTo(park);
        return (lab, park);
    }

    private static void Lab(Node parent) => Backdrops.ConveyorHall.AddTo(parent);

    private static SkeletonRenderer Stand(Node parent, string name, Vector2 feet)
    {
        var pet = parent.Figure(Animals.Get(name), feet, feet.Y < -300 ? 1.05f : 0.85f, order: feet.Y < -300 ? 40 : 20);
        pet.Node.Area(new(250, 230), new(10, 105));
        return pet;
    }

    private static Picture Card(string name) => Pets.Photo(name).OnCard(Colors.Purple, CardSize, CardSize);

    private static Node Photo(Node parent, string name, Vector2 at, float size) =>
        parent.Picture(Pets.Photo(name).OnCard(Colors.Yellow, PhotoSize, PhotoSize), at, size, order: 30).Node;

    /// <summary>A large photo, for which a board waits.</summary>
    private static Node ShowPhoto(Node parent, float x)
    {
        parent.Picture(Things.Board(500, 500), new(x, 60), order: 10).OnPosts();
        return Photo(parent, Pets.InPhoto, new(x, 60), 400);
    }

    /// <summary>Photos on a board behind somebody.</summary>
    private static Node[] Pin(Node side, string[] names, float x)
    {
        side.Picture(Things.Board(620, 410), new(x, 155), order: 10).OnPosts();
        return [.. names.Zip(Arrange.Rows(names.Length, 2, new(185, 185)).Reverse(), (name, at) => Photo(side, name, new Vector2(x, 155) + at, 180))];
    }

    /// <summary>A mat on the table, with a sign behind it that says who belongs there.</summary>
    private static Node AddPile(C1261_Stage4 stage, PetKind kind, string face, Color color, float x)
    {
        var mat = stage.Node.Picture(Things.Slot(CardSize + 60, CardSize + 60), new(x, -330), order: 30).Node;
        mat.Area(new(460, 420));
        var sign = stage.Node.Picture(Pictures.Get(face).OnCard(color, 190, 190), new(x, 30), order: 15).OnPosts().Node;
        stage.AddPile(mat, kind, 5, static i => new((i - 2) * 12, (i - 2) * 8));
        return sign;
    }
}
