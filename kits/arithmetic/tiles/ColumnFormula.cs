namespace Tovana.Modules.Common.Trovik._7th.MathOperation.Number;

/// <summary>A sum with its numbers below each other, on a board: ones below ones, tens below tens.</summary>
public sealed class ColumnFormula : Component
{
    private const float RowHeight = 150, Margin = 44, SignRoom = 96, LineHeight = 10;

    private readonly List<TrovikNumberQuestionBox> _questions = [];
    private readonly List<TrovikNumberAnswerBox> _answers = [];
    private readonly List<TrovikNumberDragSlot> _slots = [];
    private readonly List<DropPlace> _gaps = [];
    private readonly List<Node> _signs = [];

    /// <summary>The digits of the terms, row by row.</summary>
    public IReadOnlyList<TrovikNumberQuestionBox> Questions => _questions;

    /// <summary>The digits of the answer, from the left.</summary>
    public IReadOnlyList<TrovikNumberAnswerBox> Answers => _answers;

    /// <summary>The signs, from above.</summary>
    public IReadOnlyList<Node> Signs => _signs;

    /// <summary>Where the terms belong that are still to be brought.</summary>
    public IReadOnlyList<TrovikNumberDragSlot> Slots => _slots;

    /// <summary>Where the tens would be of terms that have none.</summary>
    public IReadOnlyList<DropPlace> Gaps => _gaps;

    /// <summary>All digits, as they are read.</summary>
    public IReadOnlyList<Node> Rows => [.. _questions.Select(static box => box.Node), .. _answers.Select(static box => box.Node)];

    /// <summary>What it is written on.</summary>
    public SpriteRenderer Board { get; private set; } = null!;

    /// <summary>Shows the answer: it has been found.</summary>
    public void Reveal() => _answers.ForEach(static answer => answer.Show(TileLook.Plain));

    internal static ColumnFormula Make(Node parent, string sum, Vector2 at, bool isEmpty, int order)
    {
        var column = new Node($"column {sum}", parent) { LocalPosition = new(at, 0) }.Add<ColumnFormula>();
        column.Lay(sum.Split(' '), isEmpty, order);
        return column;
    }

    private void Lay(string[] parts, bool isEmpty, int order)
    {
        var terms = parts.TakeWhile(static part => part != "=").Where(static part => char.IsAsciiDigit(part[0])).ToArray();
        var digits = parts.Where(static part => char.IsAsciiDigit(part[0])).Max(static part => part.Length);
        var (width, rows) = ((digits * TrovikNumber.Step) + SignRoom + (2 * Margin), terms.Length + 1);
        var height = (rows * RowHeight) + (2 * Margin);
        var board = Things.Board(width, height);
        Board = Node.Picture(board, Vector2.Zero, order: order - 20);
        // The middle of a number whose last digit stands in the column of the ones.
        float X(string number) => (width / 2) - Margin - (NumberBox.WidthOf(number) / 2);
        float Y(int row) => (((rows - 1) / 2f) - row) * RowHeight;
        for (var row = 0; row < terms.Length; row++)
        {
            var (term, at) = (terms[row], new Vector2(X(terms[row]), Y(row)));
            if (isEmpty)
            {
                _slots.Add(TrovikNumberDragSlot.Make(Node, term, at, order - 1));
                if (term.Length < digits)
                    _gaps.Add(Gap(at - new Vector2(TrovikNumber.Step, 0)));
            }
            else
                _questions.AddRange(Digits.Of(term).Select(digit => NumberBox.Make<TrovikNumberQuestionBox>(Node, digit.Text, at + new Vector2(digit.X, 0), digit.Value, order)));
        }
        for (var row = 1; row < terms.Length; row++)
            _signs.Add(Node.Sign(parts[(row * 2) - 1], new((-width / 2) + Margin + (SignRoom / 2) - 10, Y(row)), 96, order));
        var line = Things.SumRule(width - (2 * Margin) + 20, LineHeight);
        Node.Picture(line, new(0, (Y(terms.Length - 1) + Y(terms.Length)) / 2), LineHeight, order - 2);
        var result = parts[^1];
        foreach (var digit in Digits.Of(result))
            _answers.Add(NumberBox.Make<TrovikNumberAnswerBox>(Node, digit.Text, new(X(result) + digit.X, Y(terms.Length)), digit.Value, order));
        _answers.ForEach(static answer => answer.Show(TileLook.Empty));
        // Else a number that is laid there would glide on to its place, as if it had been right.
        if (isEmpty)
            _answers.ForEach(static answer => answer.Node.Add<DropPlace>(Refuse));
    }

    private DropPlace Gap(Vector2 at)
    {
        var gap = new Node("no tens", Node) { LocalPosition = new(at, 0) };
        gap.Area(new(TrovikNumber.Width, TrovikNumber.Height));
        return gap.Add<DropPlace>(Refuse);
    }

    private static void Refuse(DropPlace place) => place.Takes = static _ => false;
}
