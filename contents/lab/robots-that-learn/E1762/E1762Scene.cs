namespace Tovana.Contents.Exp.E1762;

/// <summary>A diving robot learns from pictures what a whale shark is, proves it, dives as the child tells it, and then robots go into all seas.</summary>
[SoundsOf(typeof(CodingScene)), SoundsOf(typeof(LearningRobot))]
public sealed class E1762Scene : MissionScene
{
    private const float Edge = 44, Sand = -290;
    private const int RobotOrder = 10, BoardOrder = 8, FriendOrder = 30, CardOrder = 40;

    private static readonly Vector2 s_card = new(250, 190);

    /// <summary>In the sea: between America and Africa, between Africa and Australia, and at both sides of the largest one.</summary>
    private static readonly (Vector2 Place, string Kind)[] s_seas =
    [
        (WorldMap.At(-138, -20), "green whale shark"), (WorldMap.At(-42, 27), "whale shark"), (WorldMap.At(78, -30), "grey whale shark"), (WorldMap.At(157, 14), "young whale shark"),
    ];

    protected override IReadOnlyList<Func<Storyboard>> Films => field ??= [DivingStory.WantsToLearn, DivingStory.Dives, DivingStory.SaysThankYou];

    protected override void Build()
    {
        var scene = Begin(Color.Rgb(0x3F8FC4), steps: 7, coding: [3, 4, 5, 6]);
        scene.Stage<FilmStage>(static stage =>
        {
            Backdrops.Bay.AddTo(stage.Node);
            (stage.films, stage.music) = ([DivingStory.WantsToLearn], E1762_SoundKey.BGM003);
        });
        scene.Stage<E1762_AIStudyStage>(Teach);
        scene.Stage<E1762_AICheckStage>(Test);
        scene.Stage<FilmStage>(static stage =>
        {
            Backdrops.UnderWater.AddTo(stage.Node);
            (stage.films, stage.music) = ([DivingStory.Dives], E1762_SoundKey.BGM001);
        });
        foreach (var (i, dive) in Dives.All.Index())
            scene.Stage<E1762_AICodingStage>(stage => dive.Lay(stage, isFirst: i == 0));
        scene.Stage<E1762_SeaPointStage>(SendOut);
        scene.Stage<FarewellStage>(static stage =>
        {
            Backdrops.UnderWater.AddTo(stage.Node);
            stage.films = [DivingStory.SaysThankYou];
            stage.LastWords(Cast.Bimo, Color.Rgb(0x8FD0F0), E1762_SoundKey.Goodbye);
        });
    }

    /// <summary>Three pictures lie there at a time, whole whale sharks first. On the board is room for all eight, but only the free slot takes one.</summary>
    private static void Teach(E1762_AIStudyStage stage)
    {
        Backdrops.WideBay.AddTo(stage.Node);
        stage.friends = [stage.Node.Figure(Cast.Dodu, new(-640, -330), order: FriendOrder, height: 310), stage.Node.Figure(Cast.Dozo, new(365, -320), order: FriendOrder, height: 310)];
        stage.robot = DivingRobot.Learn(stage.Node, new(560, -340), 480, RobotOrder);
        var board = stage.slots = Slots(stage.Node, new(-165, 130), 4, 2, robot: 1);
        stage.AddPile(board.Free, null, SharkPictures.Lessons.Count, static _ => default);
        stage.table = stage.Node.Add<CardTable>(table => (table.keepsOrder, table.cards, table.places) =
            (true, [.. SharkPictures.Lessons.Select(one => LessonCard.Add(stage.Node, Card(one.Look, Colors.Blue), one.Kind, one.Says, "", CardOrder))],
            [.. Enumerable.Range(-1, 3).Select(static i => new Vector2((i * 270) - 150, -400))]));
    }

    /// <summary>Four pictures lie there at a time, and one of them is always a whale shark.</summary>
    private static void Test(E1762_AICheckStage stage)
    {
        stage.Node.Add<NextMark>();
        Backdrops.WideBay.At(Daytime.Evening).AddTo(stage.Node);
        stage.friends = [stage.Node.Figure(Cast.Dodu, new(250, -505), order: FriendOrder, height: 300), stage.Node.Figure(Cast.Dozo, new(500, -505), order: FriendOrder, height: 300)];
        stage.robot = DivingRobot.Learn(stage.Node, new(-560, -360), 430, RobotOrder);
        stage.flightSeconds = 1.5f;
        var box = Slots(stage.Node, new(0, 235), SharkPictures.Tests.Count(static one => one.Kind is Sighting.WhaleShark), 1, robot: -1).ForRobot();
        stage.placeOf = card => card.kind is Sighting.WhaleShark ? box : null;
        stage.table = stage.Node.Add<CardTable>(table => (table.cards, table.places) =
            ([.. SharkPictures.Tests.Select(one => LessonCard.Add(stage.Node, Card(one.Look, Colors.Orange), one.Kind, one.Says, "", CardOrder))],
            [.. Enumerable.Range(0, 4).Select(static i => new Vector2((i * 270) - 265, -45))]));
    }

    /// <summary>A board with a place for each picture, the first one at the side of the robot.</summary>
    /// <param name="robot">At which side it stands: 1 at the right, -1 at the left.</param>
    private static SlotBoard Slots(Node parent, Vector2 at, int columns, int rows, int robot)
    {
        var board = SlotBoard.Add(parent, at, s_card, columns, rows, BoardOrder, robot);
        board.Node.Get<SpriteRenderer>()!.OnPostsFrom(Sand);
        return board;
    }

    private static Picture Card(Picture photo, Color color) => photo.On(Things.Card("", color, s_card.X, s_card.Y), s_card - new Vector2(Edge));

    private static void SendOut(E1762_SeaPointStage stage)
    {
        stage.Node.Add<NextMark>();
        stage.Node.Picture(WorldMap.Sheet, default, order: 0);
        stage.Node.Picture(WorldMap.Land, default, order: 2);
        stage.seas = [.. s_seas.Select(sea => E1762_SeaPoint.Add(stage.Node, sea.Place, sea.Kind))];
        stage.friends = [stage.Node.Figure(Cast.Dodu, new(-630, -500), order: FriendOrder, height: 215), stage.Node.Figure(Cast.Bimo, new(650, -500), order: FriendOrder, height: 200)];
        const int OnShip = 4;
        stage.ship = stage.Node.Picture(Things.Board((OnShip * DivingRobot.CarriedSize) + 40, 150), new(0, -425), order: 30).Node;
        stage.robots = [.. Enumerable.Range(0, OnShip).Select(i => DivingRobot.Carried(stage.Node, new((i - ((OnShip - 1) / 2f)) * DivingRobot.CarriedSize, -425)))];
        stage.others = [.. Enumerable.Range(1, (stage.seas.Count * E1762_SeaPoint.Robots) - 1).Select(_ => DivingRobot.Carried(stage.Node, default))];
    }
}
