namespace Tovana.Contents.Math.Fennik;

/// <summary>A sum with its numbers below each other: first the ones, then the tens.</summary>
public abstract class ColumnQuestion(string sign) : FennikMathCommon(sign)
{
    private const int Ones = 1, Tens = 10;

    private ColumnFormula _column = null!;

    protected override IReadOnlyList<Node> Parts => _column.Rows;

    protected override IEnumerable<string> Steps(MathQuestion question) =>
        new[] { Ones, Tens }.Select(digit => AskFor(question.First / digit % 10, question.Second / digit % 10));

    protected override SpriteRenderer Write(string sum)
    {
        _column = Node.SumColumn(sum, restPlace, size);
        foreach (var digit in _column.Questions)
            digit.Show(TileLook.Plain);
        return _column.Board;
    }

    /// <summary>Whoever knows the whole answer begins with its tens.</summary>
    protected override string EraseFirst(NumberBox number) => number.Digit == Ones ? KeypadGameSound.OnlyOnes : base.EraseFirst(number);

    protected override async Task Solve()
    {
        await Task.WhenAll(Tell(Question), MakeRoom());
        await AskColumn(Ones, KeypadGameSound.FirstOnes);
        await AskColumn(Tens, KeypadGameSound.ThenTens);
    }

    private async Task AskColumn(int digit, string task)
    {
        NumberBox[] terms = [.. _column.Questions.Where(term => term.Digit == digit)];
        var answer = _column.Answers.Single(answer => answer.Digit == digit);
        if (terms is [var first, var second])
            await Ask(answer, await SoundLoader.Join(task, AskFor(Read(first), Read(second))), isResult: true, terms);
        else
            await Ask(answer, KeypadGameSound.AndTens, isResult: true, terms);

        static int Read(NumberBox term) => term.Text[0] - '0';
    }
}
