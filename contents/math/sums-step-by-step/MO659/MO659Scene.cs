using Tovana.Contents.Math.MO659.Scripts;

namespace Tovana.Contents.Math.MO659;

/// <summary>Friends count two kinds of things together: first so many that one tray is full.</summary>
public sealed class MO659Scene : ArithmeticScene
{
    private const float TraysX = -465, TraysY = 130, Cell = 76, LastY = -410, LeftRoom = 100;
    private const int Order = StepPieces.Order;

    private static readonly Round[] s_rounds =
    [
        new(new(8, 5), [1, 2, 3], [3, 4, 2], "strawberry", "blueberry", Cast.Rudov, Backdrops.Kitchen, MO659_SoundKey.kr_mo659_na7_01),
        new(new(9, 3), [2, 3, 1], [1, 2, 3], "automobile", "delivery truck", Cast.Dozo, Backdrops.ToyRoom, MO659_SoundKey.kr_mo659_na7_09),
        new(new(4, 8), [2, 4, 3], [1, 3, 2], "seal", "penguin", Guests.Get("snowman"), Backdrops.SnowField, MO659_SoundKey.kr_mo659_na7_17),
        new(new(5, 9), [3, 1, 2], [5, 3, 4], "drum", "trumpet", Guests.Get("dancer"), Backdrops.Stage, MO659_SoundKey.kr_mo659_na7_25),
        new(new(6, 8), [1, 3, 2], [4, 5, 3], "snail", "butterfly", Guests.Get("fairy"), Backdrops.FairyLand, MO659_SoundKey.kr_mo659_na7_33, ChoosesNumber: true),
        new(new(7, 9), [1, 2, 3], [5, 7, 6], "rocket", "star", Guests.Get("robot"), Backdrops.Space, MO659_SoundKey.kr_mo659_na7_41, ChoosesNumber: true),
    ];

    public override IEnumerable<string> Sums => s_rounds.SelectMany(static round => round.Sum.Lines);

    protected override void Build()
    {
        var scene = Begin(Color.Rgb(0xA68BEB));
        foreach (var round in s_rounds)
            scene.Stage<MO659_Stage1>(stage => Lay(stage, round));
    }

    private static void Lay(MO659_Stage1 stage, Round round)
    {
        var sum = stage.sum = round.Sum;
        stage.story = round.Story;
        round.Where.AddTo(stage.Node);
        stage.friend = stage.Node.Counter(round.Friend);
        stage.trays = stage.Node.TenTrays((sum.First, Pictures.Get(round.FirstThing)), (sum.Second, Pictures.Get(round.SecondThing)), new(TraysX, TraysY), Colors.Orange, Cell, isStacked: true);
        LaySteps(stage, stage.formula = stage.Node.SumWithSteps(sum.Text, sum.SplitsFirst ? LeftRoom : 0));
        stage.firstClick = stage.Node.Answers(round.ToTen, sum.ToTen);
        stage.secondClick = stage.Node.Answers(round.Rest, sum.Rest);
        if (!round.ChoosesNumber)
            return;
        stage.bigClick = stage.Node.Answers([sum.First, sum.Second], sum.Big);
        foreach (var (i, number) in new[] { sum.First, sum.Second }.Index())
        {
            var answer = stage.bigClick.Answers.First(answer => answer.Name == $"{number}");
            stage.bigClick.Same(stage.formula.Questions[i].Numbers[0].Node, answer);
            stage.bigClick.Same(stage.trays.Glass(i), answer);
        }
    }

    private static void LaySteps(MO659_Stage1 stage, TrovikNumberFormula formula)
    {
        // The part that goes to the bigger number lies on its side.
        var sum = stage.sum;
        var parts = stage.parts = sum.SplitsFirst ? formula.Split(0, $"{sum.Rest}", $"{sum.ToTen}") : formula.Split(1, $"{sum.ToTen}", $"{sum.Rest}");
        (stage.toTen, stage.rest) = sum.SplitsFirst ? (parts.Second, parts.First) : (parts.First, parts.Second);
        var big = formula.Questions[sum.SplitsFirst ? 1 : 0];
        var (tenX, restX) = ((X(big) + X(stage.toTen)) / 2, X(stage.rest));
        stage.ten = Box("10", tenX);
        stage.last = Box($"{sum.Rest}", restX);
        stage.plus = formula.Node.Sign("+", new((tenX + restX + (MathF.Sign(restX - tenX) * TrovikNumber.Step / 2)) / 2, LastY), 80, Order, Colors.Yellow);
        stage.toTenLine = SplitLine.Between(formula.Node, Colors.Yellow, Order - 5, stage.ten, big, stage.toTen);
        stage.lastLine = SplitLine.Between(formula.Node, Colors.Yellow, Order - 5, stage.last, stage.rest);
        formula.SoundLines();

        float X(NumberBox box) => formula.Node.ToLocal(box.Node.Position).X;

        NumberBox Box(string number, float x) => NumberBox.Make<TrovikNumberAnswerBox>(formula.Node, number, new(x, LastY), order: Order);
    }

    /// <param name="ToTen">The numbers to choose from when one becomes ten.</param>
    /// <param name="Rest">Those for what is left then.</param>
    /// <param name="ChoosesNumber">Whether the child says first which number becomes ten.</param>
    private sealed record Round(
        MO659_Sum Sum, int[] ToTen, int[] Rest, string FirstThing, string SecondThing, SkeletonData Friend, Backdrop Where, string Story, bool ChoosesNumber = false);
}
