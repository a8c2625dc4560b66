namespace Tovana.Modules.Islands;

/// <summary>Lays a sum out along a number line.</summary>
public static class SumHopPieces
{
    private const float BoardHeight = 138, SumSize = 92, BoardBelowEdge = 168, ButtonAboveEdge = 160, AnswersAboveEdge = 135, AnswersApart = 250;
    private const int BoardOrder = 50;

    /// <summary>A line with the numbers of a sum and some more, and the sum on a board above it.</summary>
    /// <param name="sum">"9 - 3 = 6"</param>
    /// <param name="height">Where the line runs, seen from the middle of the screen.</param>
    /// <param name="more">How many numbers there are beyond the first and the last one of the way.</param>
    /// <param name="most">Where the line ends at the latest.</param>
    public static void AddSum(this SumHopStage stage, string sum, RowLook look, float height, IslandHero hero, PushButton button, int more = 5, int most = int.MaxValue)
    {
        stage.formula = stage.Node.SumBoard(sum);
        var (low, high) = (System.Math.Min(stage.From, stage.To), System.Math.Max(stage.From, stage.To));
        stage.islands = IslandRow.Add(stage.Node, System.Math.Max(0, low - more), System.Math.Min(high + more, most), look, new(0, height));
        (stage.hero, stage.button) = (hero, button);
    }

    /// <summary>Three numbers to choose from, which come when the hops are done.</summary>
    public static void AddAnswers(this SumHopStage stage, Color color, params int[] numbers)
    {
        stage.answers = new Node("answers", stage.Node).Add<AnswerRow>();
        stage.answers.Node.Add<AtEdge>(static edge => (edge.Side, edge.Distance) = (new(0, -1), new(0, AnswersAboveEdge)));
        stage.answers.Set(numbers.Select(number => Answer(stage.answers.Node, number, color)), AnswersApart, answer => answer.Name == $"{stage.To}");
    }

    /// <summary>Something that the hero finds at the end of the way.</summary>
    public static void AddPrize(this SumHopStage stage, Picture thing, float height) => stage.prize = stage.islands.Put(thing, stage.To, height).Get<SpriteRenderer>();

    /// <summary>"9 - 3 = 6" as a question: "9 - 3 = ?".</summary>
    public static string Asked(string sum) => $"{sum[..sum.LastIndexOf(' ')]} ?";

    /// <summary>What whoever has counted the number on which the hops begin should hear.</summary>
    public static string FirstHop(int from, int to) => $"The first hop goes from {NumberWords.Of(from)} to {NumberWords.Of(to)}. Count again!";

    /// <summary>A sum on a board at the upper edge of the screen.</summary>
    public static Formula SumBoard(this Node stage, string sum)
    {
        var card = Things.Card("", Color.White, 210 + (sum.Replace(" ", "").Length * 74), BoardHeight);
        var board = stage.Picture(card, default, order: BoardOrder).Node;
        board.Add<AtEdge>(static edge => (edge.Side, edge.Distance) = (new(0, 1), new(0, BoardBelowEdge)));
        return board.Add<Formula>().Write(sum, SumSize, Colors.Ink, BoardOrder + 1);
    }

    /// <summary>A large button at the lower edge of the screen.</summary>
    public static PushButton ButtonBelow(this Node stage, Color color, string text = "")
    {
        var button = PushButton.Add(stage, color, text: text);
        button.Node.Add<AtEdge>(static edge => (edge.Side, edge.Distance) = (new(0, -1), new(0, ButtonAboveEdge)));
        return button;
    }

    private static Node Answer(Node row, int number, Color color)
    {
        var card = Things.Card($"{number}", color, 190, 170);
        var answer = row.Picture(card, default, order: BoardOrder + 10).Node;
        answer.Name = $"{number}";
        answer.Area(new(190, 170));
        return answer;
    }
}
