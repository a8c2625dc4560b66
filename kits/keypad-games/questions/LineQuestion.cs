namespace Tovana.Contents.Math.Fennik;

/// <summary>A sum in a line.</summary>
/// <param name="splitsAnswer">Whether each digit of the answer is asked for by itself.</param>
public abstract class LineQuestion(string sign, bool splitsAnswer = true) : FennikMathCommon(sign)
{
    /// <summary>The sum that is asked for.</summary>
    protected TrovikNumberFormula Formula { get; private set; } = null!;

    protected override IReadOnlyList<Node> Parts => Formula.Parts;

    protected override SpriteRenderer Write(string sum)
    {
        Formula = Node.SumLine(sum, restPlace, size, splitsAnswer, stands: false);
        foreach (var term in Formula.Questions)
            term.Show(TileLook.Plain);
        Lay();
        return Formula.Board;
    }

    /// <summary>"The answer is one" would be no answer to a sum, and nobody knows yet that only the tens are meant.</summary>
    protected override string WhyOf(NumberBox number, string right) => IsTens(number) && right == "1" ? KeypadGameSound.OneTen : "";

    /// <summary>What is over comes to the tens that are there already: "10 + 5 = 15".</summary>
    protected override string WayTo(NumberBox number, string right) =>
        splitsAnswer && Formula.Answers is [var tens, var ones] && number == ones ? $"{tens.Text}0 + {right} = {tens.Text}{right}" : "";

    /// <summary>Whoever has just heard that something makes ten may type that.</summary>
    protected override string WhyTooMuch(NumberBox number, string typed) => IsTens(number) && typed == "10" ? KeypadGameSound.TenOnes : "";

    /// <summary>Prepares whatever else belongs to the sum.</summary>
    protected virtual void Lay() { }

    private bool IsTens(NumberBox number) => splitsAnswer && Formula.Answers is [var tens, _] && number == tens;

    /// <summary>Asks for the tens of the answer, and then for its ones.</summary>
    /// <param name="before">What is said in one breath with the first question.</param>
    protected async Task AskTensAndOnes(string before, IReadOnlyList<NumberBox> tens, IReadOnlyList<NumberBox> ones)
    {
        await Ask(Formula.Answers[0], await SoundLoader.Join(before, KeypadGameSound.HowManyTens), isResult: true, tens);
        await Ask(Formula.Answers[1], KeypadGameSound.HowManyOnes, isResult: true, ones);
    }
}
