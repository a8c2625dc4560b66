namespace Tovana.Contents.Exp.E0462;

/// <summary>A farm robot takes a sheep for a hen. The child shows it five hens, and then it finds others among horses and sheep.</summary>
[SoundsOf(typeof(LearningRobot)), SoundsOf(typeof(FarmAnimal))]
public sealed class E0462Scene : MissionScene
{
    private const int FriendOrder = 10, TableOrder = 20, CardOrder = 40;
    private const float TableEdge = -225, BehindTable = -260, CardsAt = -395;

    protected override IReadOnlyList<Func<Storyboard>> Films => field ??= [HenStory.AsksForHens, HenStory.BringsMoreCards, HenStory.BringsTheHensHome];

    protected override void Build()
    {
        var scene = Begin(Color.Rgb(0xF6D58A), steps: 4);
        scene.Stage<FilmStage>(static stage =>
        {
            Backdrops.FarmYard.AddTo(stage.Node);
            (stage.films, stage.music) = ([HenStory.AsksForHens], E0462_SoundKey.BGM001);
        });
        scene.Stage<E0462_Stage02>(Teach);
        scene.Stage<FilmStage>(static stage =>
        {
            stage.Node.Add<NextMark>();
            Backdrops.Orchard.AddTo(stage.Node);
            (stage.films, stage.music) = ([HenStory.BringsMoreCards], E0462_SoundKey.BGM003);
        });
        scene.Stage<E0462_Stage04>(Test);
        scene.Stage<FarewellStage>(static stage =>
        {
            stage.Node.Add<NextMark>();
            Backdrops.FarmYard.At(Daytime.Evening).AddTo(stage.Node);
            stage.films = [HenStory.BringsTheHensHome];
            stage.LastWords(Cast.Bimo, Color.Rgb(0xFFD98A), E0462_SoundKey.kr_E0462_bi_01);
        });
    }

    /// <summary>Three cards lie there at a time. On the board is room for all five.</summary>
    private static void Teach(E0462_Stage02 stage)
    {
        stage.Node.Add<NextMark>();
        Backdrops.InsideTheBarn.AddTo(stage.Node);
        stage.friend = stage.Node.Figure(Cast.Dozo, new(-600, BehindTable), order: FriendOrder, height: 350);
        stage.robot = LearningRobot.Add(stage.Node, Guests.Get("farm robot"), new(600, BehindTable), 470, FriendOrder);
        stage.Node.AddTabletop(Color.Rgb(0x7DB9A4), TableOrder, TableEdge, ShapePattern.Stripes);
        stage.hen = FarmAnimal.Add(stage.Node, FarmKind.Hen, new(530, -440), size: 1.3f, order: CardOrder);
        var board = stage.slots = SlotBoard.Add(stage.Node, new(-140, 270), FarmPhotos.CardSize, HenCards.Lessons.Count, first: 1);
        board.Node.Get<SpriteRenderer>()!.OnPosts();
        stage.AddPile(board.Node, null, HenCards.Lessons.Count, board.Spot);
        stage.table = FarmCard.Deal(stage.Node, HenCards.Lessons, places: 3, new(-170, CardsAt), CardOrder);
        stage.remarks = [E0462_SoundKey.kr_E0462_pam_02, E0462_SoundKey.kr_E0462_pam_04];
    }

    /// <summary>Four cards lie there at a time, and one of them is always a hen.</summary>
    private static void Test(E0462_Stage04 stage)
    {
        Backdrops.Orchard.AddTo(stage.Node);
        stage.friend = stage.Node.Figure(Cast.Vezez, new(-610, BehindTable), order: FriendOrder, height: 330);
        stage.robot = LearningRobot.Add(stage.Node, Guests.Get("farm robot"), new(560, BehindTable), 410, FriendOrder);
        (stage.robot.scanSeconds, stage.robot.comeSeconds, stage.robot.drives) = (4, 1, E0462_SoundKey.c0362_06_servoout01_02);
        (stage.robotComes, stage.gapSeconds, stage.thoughts) = (true, 1, [E0462_SoundKey.kr_E0462_pam_11, E0462_SoundKey.kr_E0462_pam_12]);
        stage.Node.AddTabletop(Colors.Wood, TableOrder, TableEdge);
        var board = SlotBoard.Add(stage.Node, new(-60, 290), FarmPhotos.CardSize, HenCards.Tests.Count(static one => one.Kind == FarmKind.Hen));
        board.Node.Get<SpriteRenderer>()!.OnPosts();
        var hens = board.ForRobot();
        stage.placeOf = card => card.kind.Equals(FarmKind.Hen) ? hens : null;
        stage.table = FarmCard.Deal(stage.Node, HenCards.Tests, places: 4, new(0, CardsAt), CardOrder);
        stage.table.first = [FarmKind.Hen, FarmKind.Hen, FarmKind.Horse, FarmKind.Sheep];
        foreach (var card in stage.table.cards)
            card.light = card.kind.Equals(FarmKind.Hen) ? Colors.Green : Colors.Red;
    }
}
