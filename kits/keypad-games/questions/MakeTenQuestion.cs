using Tovana.Modules.Common.Fennik;
using Tovana.Modules.Common.Fennik.Arithmetic;

namespace Tovana.Contents.Math.Fennik;

/// <summary>A sum past ten: one number falls into two, so that the other one becomes a ten. What is left over are the ones.</summary>
/// <param name="split">Which number falls apart.</param>
public abstract class MakeTenQuestion(int split) : FennikMathCommon
{
    private MathQuestion _question;
    private TrovikNumberSplitBranch _parts = null!;

    private int Whole => split == 0 ? _question.First : _question.Second;

    private int Other => split == 0 ? _question.Second : _question.First;

    private int Missing => 10 - Other;

    private int Rest => Whole - Missing;

    /// <summary>All that these questions say of the numbers from five to nine.</summary>
    public static IEnumerable<string> Sums =>
        from first in Enumerable.Range(5, 5)
        from second in Enumerable.Range(5, 5)
        where first != second
        let large = System.Math.Max(first, second)
        let small = System.Math.Min(first, second)
        let missing = 10 - large
        from line in new[] { $"{first} + {second} = ?", $"{first} + {second} = {first + second}", $"{small} = {missing} + ?", $"{small} = {small - missing} + ?", $"{large} + {missing} = 10" }
        select line;

    protected override string Sum(MathQuestion question) => $"{question.First} + {question.Second} = {question.First + question.Second}";

    protected override void Lay(MathQuestion question)
    {
        _question = question;
        // The part that lies nearer to the other number makes a ten with it.
        var (first, second) = split == 0 ? (Rest, Missing) : (Missing, Rest);
        _parts = Formula.Split(split, $"{first}", $"{second}");
        _parts.Second.Show(TileLook.Asked);
    }

    protected override async Task Solve()
    {
        var (whole, other) = (Formula.Questions[split], Formula.Questions[1 - split]);
        await Touch(KeypadGameSound.TouchNumber, whole);
        await MakeRoom();
        await _parts.Show();
        await Ask(_parts.Second, $"{Whole} = {_parts.First.Text} + ?", isResult: false, whole, _parts.First);
        whole.SetPale(true);

        var (missing, rest) = split == 0 ? (_parts.Second, _parts.First) : (_parts.First, _parts.Second);
        await Tell($"{Other} + {Missing} = 10", other, missing);
        await Ask(Formula.Answers[0], KeypadGameSound.HowManyTens, isResult: true, other, missing);
        await Ask(Formula.Answers[1], KeypadGameSound.HowManyOnes, isResult: true, rest);
        whole.SetPale(false);
        await _parts.Hide();
    }
}
