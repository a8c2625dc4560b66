using Tovana.Contents.Math.MO641;

namespace Tovana.Contents.Math.MO642;

/// <summary>Fish in two bubbles: when ten of them swim in one row, it is easy to say how many there are.</summary>
public sealed class MO642Scene : Lecture
{
    private const float BubblesApart = 330, BubbleY = 25, NumberY = -250, NumberHeight = 100, AnswersY = -430, FriendX = 610;

    private static readonly (int Left, int Right, string Fish, Backdrop Where, string Friend, string Hello)[] s_rounds =
    [
        (10, 2, "tropical-fish", Backdrops.UnderWater, "turtle", MO642_SoundKey.kr_mo642_na2_01),
        (10, 5, "blowfish", Backdrops.UnderWater.At(Daytime.Evening), "squid", MO642_SoundKey.kr_mo642_na2_05),
        (8, 4, "fish", Backdrops.UnderWater, "turtle", MO642_SoundKey.kr_mo642_na2_11),
        (7, 5, "tropical-fish", Backdrops.UnderWater, "squid", MO642_SoundKey.kr_mo642_na2_20),
        (8, 5, "blowfish", Backdrops.UnderWater.At(Daytime.Evening), "turtle", MO642_SoundKey.kr_mo642_na2_27),
        (6, 8, "fish", Backdrops.UnderWater.At(Daytime.Night), "squid", MO642_SoundKey.kr_mo642_na2_31),
        (7, 8, "tropical-fish", Backdrops.UnderWater, "turtle", MO642_SoundKey.kr_mo642_na2_35),
    ];

    public override IEnumerable<int> Numbers => Enumerable.Range(1, 15);

    public override IEnumerable<string> Sums => s_rounds.SelectMany(static round => new[] { Formula.Sum(round.Left, round.Right), Formula.Sum(10, round.Left + round.Right - 10) });

    protected override void Build()
    {
        var scene = new LectureScene<BasicEntry, ShareData, StageBase>(Code);
        scene.CoversChanges(Color.Rgb(0x2F8CC4));
        foreach (var i in new[] { 0, 1 })
            scene.Stage<MO642_Stage>(stage =>
            {
                Fill(stage, i);
                var sum = s_rounds[i].Left + s_rounds[i].Right;
                stage.answers = new Node("answers", stage.Node) { LocalPosition = new(0, AnswersY, 0) }.Add<AnswerRow>();
                stage.answers.Set(new[] { sum - 1, sum, sum + 1 }.Select(number => Card(stage.answers.Node, number)), 230, answer => answer.Name == $"{sum}");
            });
        scene.Stage<MO642_Subtro>(static stage =>
        {
            Fill(stage, 2);
        });
        for (var i = 3; i < s_rounds.Length; i++)
        {
            var round = i;
            scene.Stage<MO642_NewStage>(stage =>
            {
                Fill(stage, round);
                stage.task = round == 3 ? MO642_SoundKey.kr_mo642_na2_21 : s_rounds[round].Hello;
                stage.fromLeft = round == s_rounds.Length - 1;
            });
        }
    }

    private static void Fill(MO642_FishStage stage, int number)
    {
        var (left, right, fish, where, friend, hello) = s_rounds[number];
        where.AddTo(stage.Node);
        stage.hello = hello;
        stage.formula = stage.Node.Picture(Things.Board(620, 130), new(0, 362), order: 10).OnRopes().Node.Add<Formula>().Write(Formula.Sum(left, right), 96, Colors.Ink, order: 11);
        stage.leftBubble = MO641_TaskBubble.Add(stage.Node, fish, left, new(-BubblesApart, BubbleY), isCounted: false);
        stage.rightBubble = MO641_TaskBubble.Add(stage.Node, fish, right, new(BubblesApart, BubbleY), isCounted: false);
        stage.leftNumber = stage.Node.Numeral(left, new(-BubblesApart, NumberY), NumberHeight, Colors.Orange, order: 30);
        stage.rightNumber = stage.Node.Numeral(right, new(BubblesApart, NumberY), NumberHeight, Colors.Orange, order: 30);
        stage.friend = stage.Node.Figure(Animals.Get(friend), new(-FriendX, -470), 0.62f, order: 25);
    }

    private static Node Card(Node row, int number)
    {
        var look = Things.Card($"{number}", Colors.Orange, 190, 170);
        var card = row.Picture(look, Vector2.Zero, order: 60).Node;
        card.Name = $"{number}";
        return card;
    }
}
