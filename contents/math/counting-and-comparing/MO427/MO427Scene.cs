namespace Tovana.Contents.Math.MO427;

/// <summary>Six visitors of a carrot field. Two dice say which carrot each of them may eat.</summary>
public sealed class MO427Scene : Lecture
{
    private const float DiceY = 70, DieSize = 210, ItemsX = 190, ItemsY = -330, ItemsApart = 380, FriendX = -560, FriendY = -400;

    private static readonly (string Friend, string Task, int First, int Second, int[] Numbers, Season Season, Daytime Time, string Sum, string Thanks)[] s_rounds =
    [
        ("rabbit", MO427_SoundKey.kr_mo427_na2_01, 2, 1, [2, 3, 5], Season.Summer, Daytime.Day, MO427_SoundKey.kr_mo422_na2_04, MO427_SoundKey.kr_m_fema_03_02),
        ("cow", MO427_SoundKey.Cow, 3, 2, [5, 4, 3], Season.Autumn, Daytime.Day, MO427_SoundKey.kr_mo415_na_08_02, MO427_SoundKey.kr_m_male_03_01),
        ("hamster", MO427_SoundKey.Hamster, 2, 2, [3, 5, 4], Season.Spring, Daytime.Day, MO427_SoundKey.kr_mo502_na2_21, MO427_SoundKey.kr_m_male_03_01),
        ("pig", MO427_SoundKey.Pig, 3, 1, [4, 2, 5], Season.Summer, Daytime.Evening, MO427_SoundKey.kr_mo422_na2_03, MO427_SoundKey.kr_m_fema_03_02),
        ("snowman", MO427_SoundKey.Snowman, 1, 4, [3, 5, 4], Season.Winter, Daytime.Day, MO427_SoundKey.kr_mo415_na_12_02, MO427_SoundKey.kr_m_male_03_01),
        ("mouse", MO427_SoundKey.Mouse, 1, 1, [2, 3, 4], Season.Autumn, Daytime.Night, MO427_SoundKey.kr_mo423_na2_01, MO427_SoundKey.kr_m_fema_03_02),
    ];

    protected override void Build()
    {
        var scene = new LectureScene<BasicEntry, ShareData, StageBase>(Code);
        scene.CoversChanges(Color.Rgb(0xF6B26B));
        foreach (var round in s_rounds)
            scene.Stage<MO427_Stage>(stage =>
            {
                Backdrops.CropField.In(round.Season).At(round.Time).AddTo(stage.Node);
                (stage.task, stage.sum, stage.thanks) = (round.Task, round.Sum, round.Thanks);
                stage.CharAni = stage.Node.Figure(Guests.Get(round.Friend), new(FriendX, FriendY), 1.15f, order: 10);
                stage.CarrotEndPos = new(FriendX, FriendY + 230);
                (stage.Dice1Number, stage.Dice2Number) = (round.First, round.Second);
                var dice = new Node("dice", stage.Node) { LocalPosition = new(ItemsX, DiceY, 0) };
                dice.Picture(s_board, default, order: 20).OnPosts();
                (stage.DiceAni1, stage.DiceAni2) = (Die(dice, -140, Colors.Red), Die(dice, 140, Colors.Blue));
                dice.Area(new(620, 300));
                stage.DiceTouch = dice.Add<ClickableObject>();
                BrightEdge.Add(dice);
                stage.TouchUI = [.. Game.Current.Random.Shuffle(round.Numbers).Select((number, i) => Plant(stage.Node, number, number == round.First + round.Second, new(ItemsX + ((i - 1) * ItemsApart), ItemsY)))];
            });
    }

    private static SkeletonRenderer Die(Node board, float x, Color color) => board.Figure(Rigs.Die(color, DieSize), new(x, -DieSize / 2), 1, order: 22);

    private static MO427_TouchUI Plant(Node stage, int number, bool isRight, Vector2 at)
    {
        var plant = new Node($"carrot {number}", stage) { LocalPosition = new(at, 0) };
        var carrot = plant.Picture(s_carrot, new(0, 40), order: 30).Node;
        plant.Picture(s_mound, new(0, -70), order: 32);
        var sign = new Node("number", plant) { LocalPosition = new(0, -72, 0) };
        // A number on the edge would count as a second one.
        BrightEdge.Add(plant, look: sign.Picture(Things.Tile($"{number}", size: 150), default, 158, order: 33), shape: Things.Tile("", size: 150));
        plant.Area(new(320, 360));
        return plant.Add<MO427_TouchUI>(item => (item.AnswerCheck, item.NumberImage, item.CarrotObject) = (isRight, sign, carrot));
    }

    /// <summary>A carrot with its leaves above.</summary>
    private static readonly Picture s_carrot = Picture.Draw("carrot in the ground", 240, 300, static p =>
        p.At(Craft.Turned(0, 0, 45), static p => p.Draw(Pictures.Get("carrot"), Rect.Around(default, new(240)))));

    private static readonly Picture s_mound = Picture.Draw("mound", 340, 190, static p =>
    {
        var soil = Color.Rgb(0x8A5A3C);
        p.Fill(Shape.Draw(static o => o.Move(-165, -90).Curve(-150, 40, -60, 80).Curve(0, 98, 60, 80).Curve(150, 40, 165, -90).Close()), soil);
        foreach (var (x, y) in new[] { (-110, -30), (112, -20), (-60, 52), (70, 46), (-128, -70), (130, -66) })
            p.Fill(Shape.Ellipse(Rect.Around(new(x, y), new(26, 14))), soil.Darker(0.18f));
    });

    private static readonly Picture s_board = Picture.Draw("board for dice", 660, 330, static p =>
    {
        var board = Craft.Box(0, 0, 620, 290, 60);
        p.Lift(board, 12);
        p.Solid(board, Colors.Wood.Sunny(0.3f), 16);
        p.Fill(Craft.Box(0, 4, 560, 224, 40), Color.Rgb(0xFFF0D0));
    });
}
