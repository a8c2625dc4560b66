using Tovana.Contents.Math.MO670.Scripts;

namespace Tovana.Contents.Math.MO670;

/// <summary>Bimo lays a table with three kinds of things, and counts them in two steps.</summary>
public sealed class MO670Scene : ArithmeticScene
{
    private const int Order = 100;

    private static readonly Round[] s_rounds =
    [
        new(new("2 + 3 + 4 = 9"), ["strawberry", "banana", "pear"], Backdrops.Garden, Colors.Wood, MO670_SoundKey.kr_mo670_bi_01, MO670_SoundKey.kr_mo670_bi_02),
        new(new("5 + 1 + 2 = 8"), ["spiral shell", "crab", "coral"], Backdrops.Beach, Colors.Yellow, MO670_SoundKey.kr_mo670_bi_06, MO670_SoundKey.kr_mo670_bi_07),
        new(new("1 + 6 + 2 = 9"), ["birthday cake", "cupcake", "balloon"], Backdrops.ToyRoom, Colors.Pink, MO670_SoundKey.kr_mo670_bi_08, MO670_SoundKey.kr_mo670_bi_09),
        new(new("9 - 3 - 2 = 4"), ["cookie"], Backdrops.Kitchen, Colors.Orange, MO670_SoundKey.kr_mo670_bi_10, MO670_SoundKey.kr_mo670_bi_11),
        new(new("8 - 2 - 3 = 3"), ["butterfly"], Backdrops.Park, Colors.Purple, MO670_SoundKey.kr_mo670_bi_47, MO670_SoundKey.kr_mo670_bi_48),
    ];

    public override IEnumerable<int> Numbers => Enumerable.Range(1, 9);

    public override IEnumerable<string> Sums => s_rounds.SelectMany(static round => round.Sum.Lines);

    protected override void Build()
    {
        var scene = Begin(Color.Rgb(0xF58A75));
        foreach (var round in s_rounds[..^1])
            scene.Stage<MO670_StageA>(stage => Lay(stage, stage.Node, round));
        scene.Stage<MO670_StageB>(stage =>
        {
            stage.whole = new Node("whole", stage.Node);
            stage.steps = new Node("steps", stage.Node);
            Lay(stage, stage.whole, s_rounds[^1]);
            stage.first = stage.steps.SumLine(stage.sum.First, new(-330, 250));
            stage.second = stage.steps.SumLine(stage.sum.Second, new(330, -60));
            stage.carry = SplitLine.Between(stage.steps, Colors.Purple, Order - 5, stage.second.Questions[0], stage.first.Answers[0]);
        });
    }

    /// <param name="page">Where the sum stands.</param>
    private static void Lay(MO670_Stage stage, Node page, Round round)
    {
        var sum = stage.sum = round.Sum;
        (stage.story, stage.ending) = (round.Story, round.Ending);
        round.Where.AddTo(stage.Node);
        stage.bimo = MO670_Bimo.Add(stage.Node, new(55, -410), 1.35f, order: 10);
        stage.friend = stage.bimo.Figure;
        new Node("table", stage.Node) { LocalPosition = new(0, -170, 0) }.AddTabletop(round.Table, order: 20);
        stage.things = MO670_Things.Add(stage.Node, sum, [.. round.Things.Select(Pictures.Get)], new(-580, -385), order: 30);
        var line = page.SumLine(sum.Text, new(-270, 300), 0.9f, order: Order);
        stage.row = MO670_Notation.Add(line.Node, line.Questions, line.Answers[0], sum.Between, new(-195, -205), Order);
        var column = page.SumColumn(sum.Text, new(400, 42), 0.84f, order: Order);
        stage.column = MO670_Notation.Add(column.Node, column.Questions, column.Answers[0], sum.Between, new(265, 150), Order);
        stage.column.sign = column.Signs[0];
    }

    /// <param name="Things">What is counted: one kind for each number, or one for all.</param>
    private sealed record Round(MO670_Sum Sum, string[] Things, Backdrop Where, Color Table, string Story, string Ending);
}
