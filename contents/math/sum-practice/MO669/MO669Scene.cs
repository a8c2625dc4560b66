using Tovana.Contents.Math.MO669.Scripts;

namespace Tovana.Contents.Math.MO669;

/// <summary>Friends weigh what they have gathered, and find out what is missing on the other side.</summary>
public sealed class MO669Scene : ArithmeticScene
{
    private const int Order = 100, BehindBalance = 20;
    private const float Below = -205, FriendHeight = 380;

    private static readonly Round[] s_rounds =
    [
        new(new("6 + 5 = 8 + 3", 1), "red apple", "green apple", Cast.Dozo, Backdrops.Orchard, MO669_SoundKey.kr_mo669_na7_01, MO669_SoundKey.kr_mo669_na7_02),
        new(new("7 + 5 = 6 + 6", 1), "tropical fish", "crab", Cast.Vovev, Backdrops.Beach, MO669_SoundKey.kr_mo669_na7_03, MO669_SoundKey.kr_mo669_na7_04),
        new(new("8 + 5 = 10 + 3", 0), "cupcake", "doughnut", Cast.Vezo, Backdrops.Cafe, MO669_SoundKey.kr_mo669_na7_05, MO669_SoundKey.kr_mo669_na7_08, MO669_SoundKey.kr_mo669_na7_06, MO669_SoundKey.kr_mo669_na7_13, MO669_SoundKey.kr_mo669_na7_07),
        new(new("9 + 6 = 10 + 5", 0), "snowflake", "star", Cast.Vezez, Backdrops.SnowField, MO669_SoundKey.kr_mo669_na7_09, MO669_SoundKey.kr_mo669_na7_12, MO669_SoundKey.kr_mo669_na7_10, MO669_SoundKey.kr_mo669_na7_14, MO669_SoundKey.kr_mo669_na7_11),
    ];

    public override IEnumerable<int> Numbers => Enumerable.Range(1, 15);

    public override IEnumerable<string> Sums => s_rounds.SelectMany(static round => round.Sum.Lines);

    protected override void Build()
    {
        var scene = Begin(Color.Rgb(0xA68BEB));
        foreach (var round in s_rounds)
            scene.Stage<MO669_Stage>(stage => Lay(stage, round));
    }

    private static void Lay(MO669_Stage stage, Round round)
    {
        var sum = stage.sum = round.Sum;
        (stage.story, stage.splitReason, stage.splitTask, stage.finalTask, stage.ending) = (round.Story, round.SplitReason, round.SplitTask, round.FinalTask ?? sum.Rest, round.Ending);
        stage.world = new Node("world", stage.Node);
        round.Where.AddTo(stage.world);
        stage.balance = MO669_Balance.Add(stage.world, sum, Pictures.Get(round.First), Pictures.Get(round.Second), new(140, -200), 0.85f, Colors.Purple);
        stage.presentedEquation = stage.world.SumLine(sum.Text, new(0, 330), order: Order);
        // Its posts stay behind the balance, also while it comes and goes.
        stage.presentedEquation.Node.Add<SortingGroup>(static group => (group.SortingLayer, group.SortingOrder) = (SortingLayers.Object, BehindBalance));
        stage.friend = stage.Node.Figure(round.Friend, new(-570, -500), height: FriendHeight, order: 60);

        var desk = new Node("desk", stage.world) { LocalPosition = new(MO669_Stage.Way, 0, 0) };
        round.Where.AddTo(desk);
        var equation = stage.interactableEquation = desk.SumLine(sum.Text, new(60, 320), order: Order);
        stage.trays = desk.TenTrays((sum.First, Pictures.Get(round.First)), (sum.Second, Pictures.Get(round.Second)), new(170, -340), Colors.Purple);
        if (sum.GoesByTen)
            LayByTen(stage, equation);
        else
            LaySum(stage, equation);
    }

    /// <summary>The sum of the left side stands in the middle, and the right side comes from it.</summary>
    private static void LaySum(MO669_Stage stage, TrovikNumberFormula equation)
    {
        var branch = stage.branch = Branch(equation, stage.sum.Total, new(0, Below - 40));
        stage.toBranch = SplitLine.Between(equation.Node, Colors.Purple, Order - 5, branch, equation.Questions);
        stage.finalLines = [SplitLine.Between(equation.Node, Colors.Purple, Order - 5, branch, equation.Answers)];
    }

    /// <summary>The second number falls apart, and with one of its parts the first becomes ten.</summary>
    private static void LayByTen(MO669_Stage stage, TrovikNumberFormula equation)
    {
        var (sum, first, mystery) = (stage.sum, equation.Questions[0], equation.Answers[stage.sum.Unknown]);
        var parts = stage.parts = equation.Split(1, $"{sum.ToTen}", $"{sum.Known}");
        var at = new Vector2(first.Node.LocalPosition.X + 60, 2 * Below);
        var branch = stage.branch = Branch(equation, sum.Found, at);
        stage.toBranch = SplitLine.Between(equation.Node, Colors.Purple, Order - 5, branch, first, parts.First);
        var corner = new Vector2(mystery.Node.LocalPosition.X, at.Y);
        stage.finalLines = [Line(at + new Vector2(NumberBox.WidthOf(branch.Text) / 2, 0), corner), Line(corner, new(corner.X, -TrovikNumber.Height / 2))];

        SplitLine Line(Vector2 from, Vector2 to) => SplitLine.Make(equation.Node, Colors.Purple, Order - 5, (from, to));
    }

    private static TrovikNumberAnswerBox Branch(TrovikNumberFormula equation, int number, Vector2 at) =>
        NumberBox.Make<TrovikNumberAnswerBox>(equation.Node, $"{number}", at, order: Order);

    /// <param name="First">What the first number on each side counts.</param>
    /// <param name="FinalTask">Asks for the missing number, where the sum itself doesn't.</param>
    private sealed record Round(
        MO669_Sum Sum, string First, string Second, SkeletonData Friend, Backdrop Where, string Story, string Ending, string SplitReason = "", string SplitTask = "", string? FinalTask = null);
}
