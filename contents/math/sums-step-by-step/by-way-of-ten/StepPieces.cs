namespace Tovana.Contents.Math.Steps;

/// <summary>The things and their friend on the left, the sum and its steps on the right, the answers below.</summary>
public static class StepPieces
{
    private const int HalfTen = 5, Ten = 10;
    private const float ThingsX = -465, TopY = 332, Between = 14, FriendHeight = 335, FriendY = -515, BetweenY = -410;
    private const float MostWidth = 730, AnswersApart = 225;
    public const int Order = 100;

    /// <summary>The room for a thing, in rows of five.</summary>
    private static readonly Vector2 s_cell = new(84, 76);

    private static readonly Vector2 s_formula = new(180, 318), s_answers = new(180, -368), s_panel = new(180, 108);

    public static void Lay(this StepStage stage, StepRound round, Color plate)
    {
        stage.round = round;
        round.Where.AddTo(stage.Node);
        stage.friend = stage.Node.Counter(round.Friend);
        // Something is taken from one ten only; the others stay in their packs.
        var top = round.Tens > Ten ? Packs(stage.Node, round.Thing, (round.Tens / Ten) - 1, plate) : TopY;
        (stage.ten, var below) = Plate(stage.Node, round.Thing, Ten, top, plate);
        (stage.single, _) = Plate(stage.Node, round.Thing, round.First, below - Between, plate);
        LaySteps(stage, round);
        stage.answers = stage.Node.Answers(round.Answers, round.Left);
    }

    /// <summary>The friend whose things are counted.</summary>
    public static SkeletonRenderer Counter(this Node stage, SkeletonData friend) =>
        stage.Figure(friend, new(ThingsX, FriendY), height: FriendHeight, order: 15);

    /// <summary>A sum on a board with room for its steps, on which lines are seen well.</summary>
    /// <param name="left">How much room its steps need at the left of it.</param>
    public static TrovikNumberFormula SumWithSteps(this Node stage, string sum, float left = 0)
    {
        stage.Picture(s_blackboard, s_panel, order: 10).OnPosts();
        var formula = stage.SumLine(sum, s_formula + new Vector2(left / 2, 0), order: Order);
        formula.Node.LocalScale = new(MathF.Min(1, MostWidth / (formula.Width + left)));
        return formula;
    }

    /// <summary>Each line that grows to a step is heard in the same way.</summary>
    public static void SoundLines(this TrovikNumberFormula formula)
    {
        foreach (var line in formula.Node.FindAll<SplitLine>(Among.All))
            line.sound = Steps_SoundKey.mn618_poing_2;
    }

    /// <summary>Cards with numbers to choose from.</summary>
    public static AnswerRow Answers(this Node stage, IEnumerable<int> numbers, int right)
    {
        var answers = new Node("answers", stage) { LocalPosition = new(s_answers, 0) }.Add<AnswerRow>();
        answers.Set(numbers.Select(number => Card(answers.Node, number)), AnswersApart, answer => answer.Name == $"{right}");
        return answers;
    }

    private static void LaySteps(StepStage stage, StepRound round)
    {
        var formula = stage.formula = stage.Node.SumWithSteps(round.Sum);
        var parts = stage.parts = formula.Split(1, $"{round.First}", $"{round.Rest}");
        var (whole, first, second) = (Place(formula.Questions[0]), Place(parts.First), Place(parts.Second));
        var (between, rest) = (new Vector2((whole.X + first.X) / 2, BetweenY), new Vector2(second.X, BetweenY));
        stage.between = NumberBox.Make<TrovikNumberAnswerBox>(formula.Node, $"{round.Tens}", between, order: Order);
        stage.rest = NumberBox.Make<TrovikNumberQuestionBox>(formula.Node, $"{round.Rest}", rest, order: Order);
        stage.minus = formula.Node.Sign("-", new((between.X + rest.X + 40) / 2, BetweenY), 90, Order, Colors.Yellow);
        stage.toBetween = SplitLine.Between(formula.Node, Colors.Yellow, Order - 5, stage.between, formula.Questions[0], parts.First);
        stage.toRest = SplitLine.Between(formula.Node, Colors.Yellow, Order - 5, stage.rest, parts.Second);
        formula.SoundLines();

        Vector2 Place(NumberBox box) => formula.Node.ToLocal(box.Node.Position).AsVector2();
    }

    /// <summary>Packs of ten, side by side; tells how high there is room below them.</summary>
    private static float Packs(Node stage, Picture thing, int count, Color color)
    {
        const float Apart = 152, Height = 96;
        foreach (var at in Arrange.Row(count, Apart))
        {
            var board = Things.Card("", color, Apart - 10, Height);
            var pack = stage.Picture(board, new Vector2(ThingsX, TopY - (Height / 2)) + at, order: 12).Node;
            pack.Picture(thing, new(-32, 0), 56, order: 30);
            pack.Words($"{Ten}", new(30, 2), 54, Colors.Ink, order: 30);
        }
        return TopY - Height - Between;
    }

    /// <summary>Rows of five on a plate, whose upper edge is given. Also tells where its lower one is.</summary>
    private static (Node[] Things, float Below) Plate(Node stage, Picture thing, int count, float top, Color color)
    {
        const int InRow = HalfTen;
        var (cell, rows) = (s_cell, (count + InRow - 1) / InRow);
        var height = (rows * cell.Y) + 36;
        var board = Things.Card("", color, (InRow * cell.X) + 36, height);
        var plate = stage.Picture(board, new(ThingsX, top - (height / 2)), order: 10).OnPosts().Node;
        return ([.. Enumerable.Range(0, count).Select(i =>
            plate.Picture(thing, new Vector2((i % InRow) - ((InRow - 1) / 2f), ((rows - 1) / 2f) - (i / InRow)) * cell, cell.Y * 0.86f, order: 30).Node)], top - height);
    }

    private static Node Card(Node row, int number)
    {
        var look = Things.Card($"{number}", Colors.Purple, 190, 180);
        var card = row.Picture(look, Vector2.Zero, order: Order + 10).Node;
        card.Name = $"{number}";
        return card;
    }

    private static readonly Picture s_blackboard = Picture.Draw("blackboard for steps", 800, 680, static p =>
    {
        var board = Craft.Box(0, 0, 760, 640, 50);
        p.Lift(board, 14);
        p.Fill(board, Color.Rgb(0x453C74));
        p.Stroke(Craft.Box(0, 0, 744, 624, 44), Color.Rgb(0x6C61A6), 10);
    });
}
