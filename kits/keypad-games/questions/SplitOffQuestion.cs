/*
 * Solves a subtraction in three asked steps by way of a split. Lay builds the two parts and the
 * row below them, and has to run before Solve, which uses both. Take works out the numbers for the
 * tiles, the step texts and the hints alike, so these agree. Subclasses only choose the part
 * through PartOf.
 */
namespace Tovana.Contents.Math.Fennik;

/// <summary>The first number falls into two. Something is taken away from one part, and what is left of it joins the other part.</summary>
public abstract class SplitOffQuestion() : LineQuestion("-", splitsAnswer: false)
{
    private TrovikNumberSplitBranch _parts = null!;
    private RestBelow _below = null!;

    protected override IEnumerable<string> Steps(MathQuestion question)
    {
        // For 13 - 5 with 10 as the part, the steps are 13 = 10 + ?, 10 - 5 = ? and 3 + 5 = ?.
        var (part, rest, left) = Take(question);
        return [$"{question.First} = {part} + ?", $"{part} - {question.Second} = ?", $"{rest} + {left} = ?"];
    }

    /// <summary>Many know the answer long before they are asked for it.</summary>
    protected override string? ReasonFor(string typed)
    {
        // Only the final result gets a hint here. Which one depends on whether the tile for what
        // is left is switched on, which Solve does after the split is answered.
        var (part, rest, left) = Take(Numbers);
        return typed != $"{rest + left}" ? null : $"That's the answer at the very end! First, {(_below.Left.Node.IsSwitchedOn
            ? $"it's just {NumberWords.Of(part)} take away {NumberWords.Of(Numbers.Second)}"
            : $"we split {NumberWords.Of(Numbers.First)} into {NumberWords.Of(part)} and {NumberWords.Of(rest)}")}.";
    }

    /// <summary>The part from which the second number is taken away.</summary>
    protected abstract int PartOf(MathQuestion question);

    protected override void Lay()
    {
        var (part, rest, left) = Take(Numbers);
        _parts = Formula.Split(0, $"{part}", $"{rest}");
        _parts.showNarration = KeypadGameSound.mo503_03_touch;
        _parts.Second.Show(TileLook.Asked);
        _below = RestBelow.Add(Formula, $"{rest}", $"{left}");
    }

    protected override async Task Solve()
    {
        var (whole, taken) = (Formula.Questions[0], Formula.Questions[1]);
        var steps = Steps(Numbers).ToArray();
        await Touch(KeypadGameSound.TouchFirst, whole, taken, KeypadGameSound.Second);
        await MakeRoom();
        await _parts.Show();
        await Ask(_parts.Second, steps[0], isResult: false, whole, _parts.First);

        whole.SetPale(true);
        await _below.Left.Node.ExFadeActive(true, RestBelow.Seconds).Finished(Lifetime.Token);
        await Ask(_below.Left, steps[1], isResult: false, _parts.First, taken);

        taken.SetPale(true);
        // The last question waits until both movements have ended.
        await Task.WhenAll(_parts.Hide(), _below.Join(_parts.Second.Node.Position));
        await Ask(Formula.Answers[0], steps[2], isResult: true, _below.Rest, _below.Left);
        await _below.Hide();
        whole.SetPale(false);
        taken.SetPale(false);
    }

    private (int Part, int Other, int Left) Take(MathQuestion question)
    {
        // Whatever the part is, Other + Left equals First - Second, because the part cancels out.
        var part = PartOf(question);
        return (part, question.First - part, part - question.Second);
    }
}
