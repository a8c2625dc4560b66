namespace Tovana.Modules.Common.Trovik._7th.MathOperation.Number;

/// <summary>A sum in a line, such as "12 + 5 = 17", made of tiles.</summary>
public sealed class TrovikNumberFormula : Component
{
    private const float SignWidth = 70, SignHeight = 104, Gap = 16, Margin = 44, BelowTerms = 205, FadeSeconds = 0.5f;

    private readonly List<Node> _signs = [];
    private int _order;

    /// <summary>Its terms, from the left.</summary>
    public IReadOnlyList<TrovikNumberQuestionBox> Questions { get; private set; } = [];

    /// <summary>The answer: one box, or one for each of its digits.</summary>
    public IReadOnlyList<TrovikNumberAnswerBox> Answers { get; private set; } = [];

    /// <summary>Its signs, from the left.</summary>
    public IReadOnlyList<Node> Signs => _signs;

    /// <summary>All numbers, in the order in which they are read.</summary>
    public IReadOnlyList<Node> Parts => [.. Questions.Select(static box => box.Node), .. Answers.Select(static box => box.Node)];

    /// <summary>How wide its board is.</summary>
    public float Width { get; private set; }

    /// <summary>What it is written on.</summary>
    public SpriteRenderer Board { get; private set; } = null!;

    /// <param name="splitsAnswer">Whether each digit of the answer is found by itself.</param>
    internal static TrovikNumberFormula Make(Node parent, string sum, Vector2 at, bool splitsAnswer, int order)
    {
        var formula = new Node(sum, parent) { LocalPosition = new(at, 0) }.Add<TrovikNumberFormula>();
        formula._order = order;
        formula.Lay(sum.Split(' '), splitsAnswer);
        return formula;
    }

    /// <summary>Nothing is seen yet behind the last sign.</summary>
    public void HideAnswers()
    {
        foreach (var answer in Answers)
            answer.Node.IsSwitchedOn = false;
    }

    /// <summary>One sees where the answer will stand.</summary>
    public void ShowAnswers()
    {
        foreach (var answer in Answers)
            answer.Node.ExFadeActive(true, FadeSeconds);
    }

    /// <summary>The answer stands there, and is said.</summary>
    public async Task Solve()
    {
        foreach (var answer in Answers)
        {
            answer.Node.IsSwitchedOn = true;
            await answer.Complete();
        }
    }

    /// <summary>Two terms that meet below the sum, in the number that they make.</summary>
    public TrovikNumberMergeBranch Merge(int first, string result)
    {
        var (left, right) = (Questions[first], Questions[first + 1]);
        var middle = (left.Node.LocalPosition.X + right.Node.LocalPosition.X) / 2;
        var branch = NumberBox.Make<TrovikNumberMergeBranch>(Node, result, new(middle, -BelowTerms), order: _order + 10);
        (branch.firstTerm, branch.mergedTerm, branch.sign) = (left, right, _signs[first]);
        branch.scissorsLine = SplitLine.Make(Node, Colors.Yellow, _order - 5, Ends(left), Ends(right));
        branch.Node.IsSwitchedOn = false;
        return branch;

        (Vector2, Vector2) Ends(NumberBox term) => (new(term.Node.LocalPosition.X, -TrovikNumber.Height / 2), new(middle, -BelowTerms + (TrovikNumber.Height / 2)));
    }

    /// <summary>A term that falls into two parts below the sum.</summary>
    public TrovikNumberSplitBranch Split(int term, string first, string second) =>
        TrovikNumberSplitBranch.Make(Node, Questions[term].Node.LocalPosition.AsVector2(), first, second, -BelowTerms, _order);

    /// <summary>A cloud below the sum in which a term falls into a ten and the rest, so that something can be taken from the ten.</summary>
    public TrovikNumberCloud Cloud(string ten, string rest) =>
        TrovikNumberCloud.Make(Node, Questions[0].Node, ten, rest, -BelowTerms - 20, Answers[0].Node.LocalPosition.AsVector2(), _order);

    private void Lay(string[] parts, bool splitsAnswer)
    {
        var equals = Array.IndexOf(parts, "=");
        var widths = parts.Select(static part => char.IsAsciiDigit(part[0]) ? NumberBox.WidthOf(part) : SignWidth).ToArray();
        var x = -(widths.Sum() + (Gap * (parts.Length - 1))) / 2;
        var (questions, answers) = (new List<TrovikNumberQuestionBox>(), new List<TrovikNumberAnswerBox>());
        for (var i = 0; i < parts.Length; x += widths[i++] + Gap)
        {
            var (part, middle) = (parts[i], x + (widths[i] / 2));
            if (!char.IsAsciiDigit(part[0]))
                _signs.Add(Node.Sign(part, new(middle, 0), SignHeight, _order));
            else if (i < equals)
                questions.Add(NumberBox.Make<TrovikNumberQuestionBox>(Node, part, new(middle, 0), order: _order));
            else if (!splitsAnswer)
                answers.Add(NumberBox.Make<TrovikNumberAnswerBox>(Node, part, new(middle, 0), order: _order));
            else
                answers.AddRange(Digits.Of(part).Select(digit => NumberBox.Make<TrovikNumberAnswerBox>(Node, digit.Text, new(middle + digit.X, 0), digit.Value, _order)));
        }
        answers.ForEach(static answer => answer.Show(TileLook.Empty));
        Width = widths.Sum() + (Gap * (parts.Length - 1)) + Margin;
        var board = Things.Board(Width, TrovikNumber.Height + Margin);
        Board = Node.Picture(board, Vector2.Zero, order: _order - 20);
        (Questions, Answers) = (questions, answers);
    }
}
