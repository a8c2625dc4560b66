namespace Tovana.Contents.Math.Fennik;

/// <summary>A sum past ten: one number falls into two, so that the other one becomes a ten. What is left over are the ones.</summary>
/// <param name="split">Which number falls apart.</param>
public abstract class MakeTenQuestion(int split) : LineQuestion("+")
{
    private const float SecondsTouched = 0.5f, SecondsNamed = 1, SecondsToSeeParts = 0.9f, SecondsToSeeTen = 1;

    private TrovikNumberSplitBranch _parts = null!;

    /// <summary>Whether a part of the number is asked for.</summary>
    private bool _isSplitting;

    protected override IEnumerable<string> Steps(MathQuestion question)
    {
        var (whole, other, missing, rest) = Take(question);
        // The part that lies nearer to the other number makes a ten with it.
        return [$"{whole} = {(split == 0 ? rest : missing)} + ?", $"{other} + {missing} = 10", $"{whole}"];
    }

    /// <summary>Whoever adds what is there, or types the whole number again, has missed that only a part is asked for.</summary>
    protected override string? ReasonFor(string typed)
    {
        var (whole, _, missing, rest) = Take(Numbers);
        return !_isSplitting || !int.TryParse(typed, out var number) || number < whole ? null
            : $"All of it is just {NumberWords.Of(whole)}! That's {NumberWords.Of(split == 0 ? rest : missing)} and {NumberWords.Of(split == 0 ? missing : rest)}!";
    }

    /// <summary>Ten is one number, too.</summary>
    protected override string JustOne(NumberBox number) => number == _parts.Second ? KeypadGameSound.OnlyPart : base.JustOne(number);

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
        _isSplitting = true;
        await Ask(_parts.Second, steps[0], isResult: false, whole, _parts.First);
        _isSplitting = false;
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
