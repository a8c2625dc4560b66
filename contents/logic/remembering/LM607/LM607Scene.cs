namespace Tovana.Contents.Logic.LM607;

/// <summary>Eleven friends in five places. Whoever comes back still has the same toy.</summary>
public sealed class LM607Scene : Lecture
{
    private const float FriendHeight = 480, ToyArea = 200;

    private static readonly Vector2 s_friends = new(0, -260), s_bench = new(0, -535), s_benchSize = new(1080, 105), s_body = new(310, 480);

    private static (Backdrop Where, Color Bench, Player[] Players, string Look, LM607_AnswerData[] Questions)[] Rounds =>
    [
        (Backdrops.ToyRoom, Colors.Red, [Player.Woman0, Player.Man0], LM607_SoundKey.narr_0,
            [new(LM607_SoundKey.ask_1, [Player.Woman0, Player.Man0], [Toys.Book]), new(LM607_SoundKey.ask_1_2, [Player.Man0], [Toys.Drum, Toys.Doll])]),
        (Backdrops.Playground, Colors.Blue, [Player.Dozo, Player.Vezo], LM607_SoundKey.look_2,
            [new(LM607_SoundKey.ask_2, [Player.Dozo, Player.Vezo], [Toys.Car]), new(LM607_SoundKey.ask_2_2, [Player.Vezo], [Toys.Ball, Toys.Ring, Toys.Girin])]),
        (Backdrops.Beach, Colors.Orange, [Player.Woman1, Player.ZeroDavi, Player.Man1], LM607_SoundKey.look_3,
            [new(LM607_SoundKey.ask_3, [Player.Woman1, Player.ZeroDavi, Player.Man1], [Toys.Helicopter]), new(LM607_SoundKey.ask_3_2, [Player.Woman1], [Toys.SoccerBall, Toys.Helicopter, Toys.Drum])]),
        (Backdrops.Park.In(Season.Autumn), Colors.Green, [Player.Bimo, Player.Vovev, Player.Vezez], LM607_SoundKey.look_4,
            [new(LM607_SoundKey.ask_4, [Player.Bimo, Player.Vovev, Player.Vezez], [Toys.Xylophone]), new(LM607_SoundKey.ask_4_2, [Player.Bimo], [Toys.Airplane, Toys.Ball, Toys.Helicopter])]),
        (Backdrops.Bedroom.At(Daytime.Evening), Colors.Purple, [Player.Man2, Player.Woman0, Player.Dozo, Player.Vovev], LM607_SoundKey.look_5,
            [new(LM607_SoundKey.ask_5, [Player.Man2, Player.Woman0, Player.Dozo, Player.Vovev], [Toys.Dino]), new(LM607_SoundKey.ask_5_2, [Player.Dozo], [Toys.Book, Toys.Xylophone, Toys.Car, Toys.Dino])]),
    ];

    protected override void Build()
    {
        var scene = new LectureScene<BasicEntry, ShareData, StageBase>(Code);
        scene.CoversChanges(Color.Rgb(0x4FB3A5));
        foreach (var round in Rounds)
            scene.Stage<LM607_Stage>(stage =>
            {
                round.Where.AddTo(stage.Node);
                stage.bench = new("bench", stage.Node);
                var top = new Node("top", stage.bench) { LocalPosition = new(Bench.Add(stage.bench, s_bench, s_benchSize, round.Bench, order: 20), 0) };
                foreach (var toy in round.Questions.SelectMany(static question => question.Toys).Distinct())
                    stage.quizItemObjList.Add(toy, Add(top, toy));
                stage.chaObjList = [.. round.Players.Select(player => Add(stage, player))];
                (stage.look, stage.answerDataList) = (round.Look, round.Questions);
            });
    }

    private static LM607_Cha Add(LM607_Stage stage, Player player)
    {
        var friend = stage.Node.Figure(player.Who, s_friends, height: FriendHeight, order: 10);
        friend.Node.Area(s_body, new(0, s_body.Y / 2));
        var own = stage.quizItemObjList.GetValueOrDefault(player.Toy);
        var place = friend.Node.Add<DropPlace>(place => place.Takes = toy => toy == own);
        return friend.Node.Add<LM607_Cha>(cha => (cha.player, cha.anim, cha.place) = (player, friend, place));
    }

    private static LoosePiece Add(Node bench, Toy toy)
    {
        var node = bench.Picture(toy.Picture, default, toy.Height, order: 30).Node;
        node.Name = toy.Picture.Name ?? "toy";
        node.Area(new(ToyArea));
        return node.Add<LoosePiece>();
    }
}
