using Tovana.Modules.Common.Trovik._7th.MathOperation;
using Tovana.Modules.Common.Trovik._7th.MathOperation.Number;

namespace Tovana.Contents.Math.Steps;

/// <summary>The things and their friend on the left, the sum and its steps on the right, the answers below.</summary>
public static class StepPieces
{
    private const int InRow = 5;
    private const float ThingSize = 84, ThingsX = -465, TopY = 332, Between = 14, FriendHeight = 370, FriendY = -490, BetweenY = -410, Half = TrovikNumber.Height / 2;
    private const float AnswersApart = 225;
    private const int Order = 100;

    private static readonly Vector2 s_formula = new(180, 318), s_answers = new(180, -368), s_panel = new(180, 108);

    public static void Lay(this StepStage stage, StepRound round, Color plate)
    {
        stage.round = round;
        round.Where.AddTo(stage.Node);
        stage.friend = stage.Node.Figure(round.Friend, new(ThingsX, FriendY), FriendHeight / round.Friend.Bounds.Height, order: 15);
        (stage.ten, var below) = Plate(stage.Node, round.Thing, round.Tens, TopY, plate);
        (stage.single, _) = Plate(stage.Node, round.Thing, round.First, below - Between, plate);
        LaySteps(stage, round);
        stage.answers = new Node("answers", stage.Node) { LocalPosition = new(s_answers, 0) }.Add<AnswerRow>();
        stage.answers.Set(round.Answers.Select(number => Card(stage.answers.Node, number)), AnswersApart, answer => answer.Name == $"{round.Left}");
    }

    private static void LaySteps(StepStage stage, StepRound round)
    {
        stage.Node.Picture(s_blackboard, s_panel, s_blackboard.Size.Y, order: 10);
        var formula = stage.formula = stage.Node.SumLine(round.Sum, s_formula, order: Order);
        var parts = stage.parts = formula.Split(1, $"{round.First}", $"{round.Rest}");
        var (whole, first, second) = (Place(formula.Questions[0]), Place(parts.First), Place(parts.Second));
        var (between, rest) = (new Vector2((whole.X + first.X) / 2, BetweenY), new Vector2(second.X, BetweenY));
        stage.between = NumberBox.Make<TrovikNumberAnswerBox>(formula.Node, $"{round.Tens}", between, order: Order);
        stage.rest = NumberBox.Make<TrovikNumberQuestionBox>(formula.Node, $"{round.Rest}", rest, order: Order);
        stage.minus = formula.Node.Sign("-", new((between.X + rest.X + 40) / 2, BetweenY), 90, Order);
        stage.toBetween = Lines((whole, between), (first, between));
        stage.toRest = Lines((second, rest));

        Vector2 Place(NumberBox box) => (box.Node.Position - formula.Node.Position).AsVector2();

        SplitLine Lines(params (Vector2 From, Vector2 To)[] ways) =>
            SplitLine.Make(formula.Node, Colors.Yellow, Order - 5, ways.Select(static way => (way.From - new Vector2(0, Half), way.To + new Vector2(0, Half))));
    }

    /// <summary>Rows of five on a plate, whose upper edge is given. Also tells where its lower one is.</summary>
    private static (Node[] Things, float Below) Plate(Node stage, Picture thing, int count, float top, Color color)
    {
        var rows = (count + InRow - 1) / InRow;
        var height = (rows * ThingSize) + 36;
        var board = Things.Card("", color, (InRow * ThingSize) + 40, height);
        var plate = stage.Picture(board, new(ThingsX, top - (height / 2)), board.Size.Y, order: 10).Node;
        return ([.. Enumerable.Range(0, count).Select(i =>
            plate.Picture(thing, new Vector2((i % InRow) - 2, ((rows - 1) / 2f) - (i / InRow)) * ThingSize, ThingSize * 0.86f, order: 30).Node)], top - height);
    }

    private static Node Card(Node row, int number)
    {
        var look = Things.Card($"{number}", Colors.Purple, 190, 180);
        var card = row.Picture(look, Vector2.Zero, look.Size.Y, Order + 10).Node;
        card.Name = $"{number}";
        return card;
    }

    /// <summary>On it the lines between the numbers are seen well.</summary>
    private static readonly Picture s_blackboard = Picture.Draw("blackboard for steps", 800, 680, static p =>
    {
        var board = Craft.Box(0, 0, 760, 640, 50);
        p.Lift(board, 14);
        p.Fill(board, Color.Rgb(0x453C74));
        p.Stroke(Craft.Box(0, 0, 744, 624, 44), Color.Rgb(0x6C61A6), 10);
    });
}
