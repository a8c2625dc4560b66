namespace Tovana.Contents.Math.Fennik;

/// <summary>A sum with its numbers below each other: first the ones, then the tens.</summary>
public abstract class ColumnQuestion(string sign) : FennikMathCommon(sign)
{
    private const int Ones = 1, Tens = 10;

    private ColumnFormula _column = null!;
    private string _justOne = "";
    private int _asked;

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

    /// <summary>Some type both numbers, one after the other: they hear what is asked, too.</summary>
    protected override string JustOne(NumberBox number) => _justOne;

    /// <summary>Some add the ones to the tens of the other number, or take them away.</summary>
    protected override string WhyOf(NumberBox number, string right) => TermsOf(number.Digit).Length == 1 ? KeypadGameSound.SameTens : "";

    /// <summary>A number is read from its tens on, and many write it so.</summary>
    protected override string? ReasonFor(string typed)
    {
        var answer = Reckon(Numbers.First, Numbers.Second);
        return _asked == Ones && answer > 9 && typed == $"{answer / Tens}" ? CountingMistake.TensFirst(answer) : null;
    }

    protected override string WayTo(NumberBox number, string right) => AskForColumn(number.Digit).Replace("?", right);

    protected override async Task Solve()
    {
        await Task.WhenAll(Tell(Question), MakeRoom());
        await AskColumn(Ones, KeypadGameSound.FirstOnes);
        await AskColumn(Tens, KeypadGameSound.ThenTens);
    }

    private async Task AskColumn(int digit, string task)
    {
        _asked = digit;
        var answer = _column.Answers.Single(answer => answer.Digit == digit);
        var sum = AskForColumn(digit);
        (var question, _justOne) = (KeypadGameSound.AndTens, KeypadGameSound.OneNumber);
        if (sum.Length > 0)
            (question, _justOne) = (await SoundLoader.Join(task, sum), await SoundLoader.Join(_justOne, sum));
        await Ask(answer, question, isResult: true, TermsOf(digit));
    }

    private NumberBox[] TermsOf(int digit) => [.. _column.Questions.Where(term => term.Digit == digit)];

    /// <summary>Asks for what the digits below each other make; empty where there is only one.</summary>
    private string AskForColumn(int digit)
    {
        return TermsOf(digit) is [var first, var second] ? AskFor(Read(first), Read(second)) : "";

        static int Read(NumberBox term) => term.Text[0] - '0';
    }
}
