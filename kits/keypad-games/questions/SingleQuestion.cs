using System.Globalization;

namespace Tovana.Contents.Math.Fennik;

/// <summary>A sum whose answer is typed at once.</summary>
public abstract class SingleQuestion(string sign) : LineQuestion(sign, splitsAnswer: false)
{
    protected override async Task Solve()
    {
        await MakeRoom();
        await Ask(Formula.Answers[0], Question, isResult: true, Formula.Questions);
    }

    /// <summary>What was wrong where the number tells that; else how it is solved.</summary>
    protected override string? ReasonFor(string typed)
    {
        var (first, second, number) = (Numbers.First, Numbers.Second, int.Parse(typed, CultureInfo.InvariantCulture));
        // Whoever has found it, but writes sixteen as 61, needn't count again.
        if (number > 9 && (number % 10 * 10) + (number / 10) == Reckon(first, second))
            return $"That's {NumberWords.Of(number)}. The tens come first!";
        return CountingWay.For(first, IsPlus ? "+" : "-", second, number);
    }
}
