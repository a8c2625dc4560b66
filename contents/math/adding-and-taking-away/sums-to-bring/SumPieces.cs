namespace Tovana.Contents.Math.SumsToBring;

/// <summary>What the stages with two groups have in common.</summary>
internal static class SumPieces
{
    private const float CoinSize = 182;

    /// <summary>Puts the sum onto a board.</summary>
    public static void AddFormula(this BringSumStage stage, int left, int right, Vector2 at)
    {
        var board = Things.Card("", Color.White, 560, 124);
        stage.formula = stage.Node.SumOn(board, Formula.Sum(left, right), at, 92, order: 50);
    }

    /// <summary>Coins that wait below the screen until they are needed.</summary>
    public static void AddCoins(this BringSumStage stage, IEnumerable<int> numbers, int answer, Vector2 at)
    {
        stage.answers = new Node("coins", stage.Node) { LocalPosition = new(at, 0) }.Add<AnswerRow>();
        stage.coins = [.. numbers.Select(number =>
        {
            var coin = new Node(Name(number), stage.answers.Node);
            coin.Picture(Things.Coin($"{number}"), default, CoinSize, order: 60);
            coin.Area(new(CoinSize));
            return coin;
        })];
        stage.rightCoin = stage.coins.First(coin => coin.Name == Name(answer));
    }

    public static int NumberOn(Node coin) => int.Parse(coin.Name.Split(' ')[^1]);

    private static string Name(int number) => $"coin {number}";
}
