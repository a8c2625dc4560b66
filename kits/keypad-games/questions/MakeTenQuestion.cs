namespace Tovana.Contents.Math.Fennik;

/// <summary>A sum past ten: one number falls into two, so that the other one becomes a ten. What is left over are the ones.</summary>
/// <param name="split">Which number falls apart.</param>
public abstract class MakeTenQuestion(int split) : LineQuestion("+")
{
    private const float SecondsTouched = 0.5f, SecondsNamed = 1, SecondsToSeeParts = 0.9f, SecondsToSeeTen = 1;

    private TrovikNumberSplitBranch _parts = null!;

    protected override IEnumerable<string> Steps(MathQuestion question)
    {
        var (whole, other, missing, rest) = Take(question);
        // The part that lies nearer to the other number makes a ten with it.
        return [$"{whole} = {(split == 0 ? rest : missing)} + ?", $"{other} + {missing} = 10", $"{whole}"];
    }

    protected override void Lay()
    {
        var (_, _, missing, rest) = Take(Numbers);
        _parts = split == 0 ? Formula.Split(0, $"{rest}", $"{missing}") : Formula.Split(1, $"{missing}", $"{rest}");
        _parts.showNarration = KeypadGameSound.mo503_03_touch;
        _parts.Second.Show(TileLook.Asked);
    }

    protected override async Task Solve()
    {
        var (whole, other) = (Formula.Questions[split], Formula.Questions[1 - split]);
        var (missing, rest) = split == 0 ? (_parts.Second, _parts.First) : (_parts.First, _parts.Second);
        var steps = Steps(Numbers).ToArray();
        await Touch(KeypadGameSound.TouchNumber, whole, other, KeypadGameSound.Bigger);
        whole.Show(TileLook.Marked);
        await Pause(SecondsTouched);
        // It is named on its way up.
        SoundLoader.PlayFromKey(steps[2]);
        await Task.WhenAll(MakeRoom(), Pause(SecondsNamed));
        await _parts.Show();
        await Pause(SecondsToSeeParts);
        await Ask(_parts.Second, steps[0], isResult: false, whole, _parts.First);
        whole.SetPale(true);
        _parts.Join(missing, other);
        await Pause(SecondsToSeeTen);
        await AskTensAndOnes(steps[1], [other, missing], [rest]);
        whole.SetPale(false);
        await _parts.Hide();
    }

    private (int Whole, int Other, int Missing, int Over) Take(MathQuestion question)
    {
        var (whole, other) = split == 0 ? (question.First, question.Second) : (question.Second, question.First);
        return (whole, other, 10 - other, whole + other - 10);
    }
}
