namespace Tovana.Contents.Exp.E0463;

/// <summary>The farm robot learns what horses and sheep look like, sorts cards, and then brings the animals home.</summary>
[SoundsOf(typeof(LearningRobot)), SoundsOf(typeof(FarmAnimal))]
public sealed class E0463Scene : MissionScene
{
    private const int AnimalOrder = 10, RobotOrder = 14, TableOrder = 20, CardOrder = 40;
    private const float TableEdge = -225, BehindTable = -255, CardsAt = -395, BoardsAt = 235, Near = 1.6f;

    protected override IReadOnlyList<Func<Storyboard>> Films => field ??=
    [
        RobotShepherd.MeetsAHorse, RobotShepherd.WantsToTry, RobotShepherd.HasDoneIt, RobotShepherd.ShowsThePhoto, RobotShepherd.WaitsForAHighFive, RobotShepherd.SaysGoodNight,
    ];

    protected override void Build()
    {
        var scene = Begin(Color.Rgb(0xE9C58A), steps: 6);
        scene.Stage<FilmStage>(static stage => Tell(stage, RobotShepherd.MeetsAHorse, E0463_SoundKey.BGM003));
        scene.Stage<E0463_Stage02>(Teach);
        scene.Stage<E0463_Stage03>(Sort);
        scene.Stage<FilmStage>(static stage =>
        {
            stage.Node.Add<NextMark>();
            Tell(stage, RobotShepherd.WantsToTry, E0463_SoundKey.BGM003);
        });
        scene.Stage<E0463_Stage05>(BringHome);
        scene.Stage<FilmStage>(static stage =>
        {
            stage.Node.Add<NextMark>();
            Tell(stage, RobotShepherd.HasDoneIt, E0463_SoundKey.BGM002);
        });
        scene.Stage<PlavoExpPhotoStage>(TakePhoto);
        scene.Stage<E0463_Stage08>(static stage =>
        {
            stage.records = 4;
            RobotShepherd.Evening.AddTo(stage.Node);
            stage.Node.Add<NextMark>();
            stage.Lay(new(-330, 110), (Color.Rgb(0x6FCF7A), new(330, -40)), faces: (["star-struck", "smiling-face-with-hearts", "relieved-face"], new(0, -405)));
        });
    }

    private static void Tell(FilmStage stage, Func<Storyboard> film, string music)
    {
        RobotShepherd.Yard.AddTo(stage.Node);
        (stage.films, stage.music) = ([film], music);
    }

    /// <summary>A board for horses and one for sheep; below each stands a real one.</summary>
    private static void Teach(E0463_Stage02 stage)
    {
        stage.Node.Add<NextMark>();
        Backdrops.Pasture.In(Season.Autumn).AddTo(stage.Node);
        stage.animals =
        [
            FarmAnimal.Add(stage.Node, FarmKind.Horse, new(-520, BehindTable), size: 1.35f, AnimalOrder),
            FarmAnimal.Add(stage.Node, FarmKind.Sheep, new(520, BehindTable), size: 1.35f, AnimalOrder),
        ];
        stage.animals[1].Node.LocalScale = new(-1, 1, 1);
        stage.friend = stage.Node.Figure(Cast.Dozo, new(-150, BehindTable), order: AnimalOrder, height: 320);
        stage.robot = LearningRobot.Add(stage.Node, Guests.Get("farm robot"), new(130, BehindTable), 325, RobotOrder);
        stage.robot.near = Near;
        stage.robot.figure.Node.Area(new(300, 330), new(0, 165));
        stage.Node.AddTabletop(Colors.Wood, TableOrder, TableEdge);
        foreach (var (animal, x) in stage.animals.Zip([-361f, 361]))
        {
            var board = SlotBoard.Add(stage.Node, new(x, BoardsAt), FarmPhotos.CardSize, columns: 3);
            board.Node.Get<SpriteRenderer>()!.OnPosts();
            stage.AddPile(board.Node, animal.Kind, room: 3, board.Spot);
        }
        stage.table = FarmCard.Deal(stage.Node, AnimalCards.Lessons, places: 6, new(0, CardsAt), CardOrder);
    }

    /// <summary>A board for each kind, with its face below it. Four cards lie there at a time.</summary>
    private static void Sort(E0463_Stage03 stage)
    {
        stage.Node.Add<NextMark>();
        EarlyMusic.Add(stage.Node, E0463_SoundKey.BGM001);
        Backdrops.InsideTheBarn.AddTo(stage.Node);
        stage.friend = stage.Node.Figure(Cast.Bimo, new(-630, BehindTable), order: AnimalOrder, height: 280);
        stage.robot = LearningRobot.Add(stage.Node, Guests.Get("farm robot"), new(238, BehindTable), 350, RobotOrder);
        (stage.robot.scanSeconds, stage.robot.comeSeconds, stage.robot.drives) = (4, 1, E0463_SoundKey.c0362_06_servoout01_02);
        (stage.robot.near, stage.robotComes, stage.gapSeconds, stage.thoughts) = (Near, true, 1, [E0463_SoundKey.kr_E0462_pam_11, E0463_SoundKey.kr_E0462_pam_12]);
        stage.Node.AddTabletop(Color.Rgb(0xD98B6A), TableOrder, TableEdge, ShapePattern.Dots);
        var rows = new[] { FarmKind.Hen, FarmKind.Horse, FarmKind.Sheep }.Zip(Arrange.Row(3, 477)).ToDictionary(static row => row.First, row =>
        {
            var board = SlotBoard.Add(stage.Node, new(row.Second.X, BoardsAt), FarmPhotos.CardSize, columns: 2);
            stage.Node.Picture(Animals.Get(row.First.Name).ToPicture(FacePart.Head, Mood.Calm, 110).OnCard(Colors.Pink, 130, 130), new(row.Second.X, BoardsAt - 175), order: AnimalOrder);
            return board.ForRobot();
        });
        stage.placeOf = card => rows[(FarmKind)card.kind];
        stage.table = FarmCard.Deal(stage.Node, AnimalCards.Mixed, places: 4, new(0, CardsAt), CardOrder);
        stage.table.first = [FarmKind.Hen, FarmKind.Hen, FarmKind.Horse, FarmKind.Sheep];
    }

    /// <summary>Three animals stand before the pens at a time, and three more come when there is room.</summary>
    private static void BringHome(E0463_Stage05 stage)
    {
        Backdrops.HillTop.In(Season.Autumn).AddTo(stage.Node);
        stage.pens = Pens.Add(stage.Node, -105, order: 10);
        stage.friend = stage.Node.Figure(Cast.Bimo, new(650, -330), order: 30, height: 240);
        stage.robot = LearningRobot.Add(stage.Node, Guests.Get("farm robot"), new(-600, -320), 345, order: 30);
        (stage.robotComes, stage.aside, stage.robot.comeSeconds, stage.robot.drives) = (true, 230, 2, E0463_SoundKey.c0362_06_servoout01_02);
        (stage.robot.scanSeconds, stage.thoughts) = (1, [E0463_SoundKey.kr_E0462_pam_11, E0463_SoundKey.kr_E0462_pam_12]);
        stage.arm = LongArm.Add(stage.Node, stage.robot.figure, order: 60);
        stage.places = [.. Arrange.Row(3, 400).Select(static at => new Vector2(at.X - 20, -490))];
        (FarmKind Kind, string Look, string Says)[] herd =
        [
            (FarmKind.Hen, "brown hen", E0463_SoundKey.kr_E0463_pam_12), (FarmKind.Horse, "horse", E0463_SoundKey.kr_E0463_pam_14), (FarmKind.Sheep, "sheep", E0463_SoundKey.kr_E0463_pam_13),
            (FarmKind.Hen, "speckled hen", E0463_SoundKey.OtherHen), (FarmKind.Horse, "pony", E0463_SoundKey.OtherHorse), (FarmKind.Sheep, "black sheep", E0463_SoundKey.OtherSheep),
        ];
        stage.things = [.. herd.Select(one =>
            LessonCard.Make(FarmAnimal.Add(stage.Node, one.Kind, new(-1300, -490), order: 44, look: Animals.Get(one.Look)).Node, one.Kind, one.Says))];
    }

    private static void TakePhoto(PlavoExpPhotoStage stage)
    {
        RobotShepherd.Evening.AddTo(stage.Node);
        stage.AddPhotoBooth(Cast.Dozo, E0463_SoundKey.kr_E0463_farm_03, E0463_SoundKey.TakeAnother, E0463_SoundKey.kr_E0463_farm_04, GlobalStringKeyDefine.E0463PhotoText);
        var robot = new Node("robot for the photo", stage.Node);
        robot.Figure(Guests.Get("farm robot"), default, height: 410).State.Set(0, "smile", loop: true);
        robot.Figure(Animals.Get("crested hen"), new(-150, -5), order: 1, height: 150);
        stage.work = (robot, new(265, -280), 1);
    }
}
