namespace Tovana.Contents.Math.MO645;

/// <summary>Three balls are added by way of ten: two that make ten go into one box, the third into another.</summary>
public sealed class MO645Scene : Lecture
{
    private const float RowY = 228, RowApart = 290, BoxY = -238, BoxesApart = 430, BallSize = 170, FriendX = 635, FriendHeight = 300;

    /// <summary>The balls, and which of them has to wait for the second box. They may also lie the other way round.</summary>
    private static readonly (int[] Balls, int Other, SkeletonData Friend, Backdrop Where, string Task)[] s_rounds =
    [
        ([7, 3, 4], 2, Cast.Dodu, Backdrops.Playground, Script.MO645_SoundKey.kr_mo645_na2_02),
        ([8, 2, 4], 2, Cast.Ziri, Backdrops.Beach, Script.MO645_SoundKey.kr_mo645_na2_04),
        ([9, 1, 6], 2, Cast.Komi, Backdrops.Park.In(Season.Autumn), Script.MO645_SoundKey.Task3),
        ([3, 6, 4], 0, Cast.Vovev, Backdrops.ToyRoom, Script.MO645_SoundKey.Task4),
        ([5, 2, 8], 0, Cast.Veziz, Backdrops.SnowField, Script.MO645_SoundKey.Task5),
        ([7, 8, 3], 1, Cast.Rudov, Backdrops.Garden.At(Daytime.Evening), Script.MO645_SoundKey.kr_mo645_na2_02_cut),
    ];

    public override IEnumerable<string> Sums => s_rounds.SelectMany(static round =>
    {
        var other = round.Balls[round.Other];
        return new[] { $"{string.Join(" + ", round.Balls)} = ?", $"{string.Join(" + ", Enumerable.Reverse(round.Balls))} = ?", $"10 + {other} = {10 + other}" };
    });

    protected override void Build()
    {
        var scene = new LectureScene<BasicEntry, ShareData, StageBase>(Code);
        scene.CoversChanges(Color.Rgb(0xFFD08A));
        foreach (var round in s_rounds)
            scene.Stage<MO645_Stage>(stage =>
            {
                round.Where.AddTo(stage.Node);
                stage.task = round.Task;
                stage.hero = stage.Node.Figure(round.Friend, new(FriendX, -410), height: FriendHeight, order: 5);
                var row = Arrange.Row(4, RowApart);
                var board = Things.Board(1130, 206);
                stage.Node.Picture(board, new(0, RowY), order: 6).OnPosts();
                var (balls, last) = Game.Current.Random.Chance(0.5f) ? (round.Balls, round.Other) : ([.. Enumerable.Reverse(round.Balls)], round.Balls.Length - 1 - round.Other);
                stage.quizBalls = [.. balls.Select((number, i) => MO645_QuizBall.Add(stage.Node, number, row[i] + new Vector2(0, RowY), BallSize, i == last ? Colors.Green : Colors.Red))];
                foreach (var (sign, x) in new[] { ("+", -RowApart), ("+", 0), ("=", RowApart) })
                    stage.Node.Words(sign, new(x, RowY), 110, Colors.Ink, order: 8);
                var (first, other) = (stage.quizBalls.Where((_, i) => i != last).ToArray(), stage.quizBalls[last]);
                stage.boxes = [MO645_Box.Add(stage.Node, first, new(-BoxesApart, BoxY), Colors.Red), MO645_Box.Add(stage.Node, [other], new(0, BoxY), Colors.Green)];
                stage.boxSigns = [.. new[] { ("+", -BoxesApart / 2), ("=", BoxesApart / 2) }.Select(sign => stage.Node.Words(sign.Item1, new(sign.Item2, BoxY - 10), 130, Colors.Ink, order: 20).Node)];
                stage.answers = [MO645_AnswerBall.Add(stage.Node, 10 + other.Number, row[^1] + new Vector2(0, RowY), BallSize), MO645_AnswerBall.Add(stage.Node, 10 + other.Number, new(BoxesApart - 25, BoxY - 10), BallSize)];
                stage.clear = stage.Node.Effect(Particles.Clear, order: 70);
            });
    }
}
