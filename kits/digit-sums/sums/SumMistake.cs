namespace Tovana.Modules.DigitSums;

/// <summary>Ways to a wrong answer that show in the number itself.</summary>
public static class SumMistake
{
    /// <summary>What helps whoever has typed this number, or null where it doesn't tell how it was found.</summary>
    public static string? ReasonFor(MO686_QuizInfo sum, int typed) => sum.Numbers switch
    {
        [var first, var second, var last] => ReasonForThree(sum, first, second, last, typed),
        // Whoever typed the tens first has found them, and isn't told how to count.
        [_, _] when sum.CrossesTen && sum.Answer > 9 && typed == sum.Answer / 10 => ReasonForTens(sum.Answer),
        [var first, var second] when sum.CrossesTen => sum.IsPlus ? ReasonForMore(first, second, typed) : ReasonForLess(first, second, typed),
        _ => null,
    };

    private static string ReasonForTens(int answer) =>
        $"{(answer < 20 ? "That's the ten" : "Those are the tens")} in {NumberWords.Of(answer)}. The ones come first!";

    private static string? ReasonForThree(MO686_QuizInfo sum, int first, int second, int last, int typed)
    {
        // One of the numbers behind was left out.
        foreach (var forgotten in new[] { last, second })
            if (typed == sum.Answer + (sum.IsPlus ? -forgotten : forgotten))
                return Formula.Sentence($"{typed} {(sum.IsPlus ? '+' : '-')} {forgotten} = {sum.Answer}");
        // They were taken away from each other.
        var between = System.Math.Abs(second - last);
        return !sum.IsPlus && (typed == between || typed == first - between) ? $"Take away {NumberWords.Of(second)}, and then {NumberWords.Of(last)} more!" : null;
    }

    private static string? ReasonForMore(int first, int second, int typed)
    {
        var larger = System.Math.Max(first, second);
        // Both were written side by side.
        if (typed == (first * 10) + second || typed == (second * 10) + first)
            return $"That's {NumberWords.Of(typed)}, too many! Count on from {NumberWords.Of(larger)}!";
        // The number from which one counts was counted, too.
        return Shows(typed, first + second - 1) ? $"Count on from {NumberWords.Of(larger)}, and start with {NumberWords.Of(larger + 1)}!" : null;
    }

    private static string? ReasonForLess(int first, int second, int typed)
    {
        // The smaller digit was taken from the larger one, whichever comes first.
        if (first % 10 > 0 && typed == second - (first % 10))
            return $"Take {NumberWords.Of(second)} away from {NumberWords.Of(first)}, not from {NumberWords.Of(first % 10)}!";
        // A ten has no ones from which anybody could have taken them.
        if (first % 10 == 0 && typed == second)
            return $"That's the {NumberWords.Of(second)} we take away, not what's left!";
        if (typed == first + second)
            return $"That's more than {NumberWords.Of(first)}. Take {NumberWords.Of(second)} away!";
        return Shows(typed, first - second + 1) ? $"Count back from {NumberWords.Of(first)}, and start with {NumberWords.Of(first - 1)}!" : null;
    }

    /// <summary>Whether this number was found, though perhaps only its ones are typed yet.</summary>
    private static bool Shows(int typed, int found) => typed == found || (found > 9 && typed == found % 10);
}
