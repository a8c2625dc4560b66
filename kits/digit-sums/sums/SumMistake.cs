namespace Tovana.Modules.DigitSums;

/// <summary>Ways to a wrong answer that show in the number itself.</summary>
public static class SumMistake
{
    /// <summary>What helps whoever has typed this number, or null where it doesn't tell how it was found.</summary>
    public static string? ReasonFor(MO686_QuizInfo sum, int typed) => sum.Numbers switch
    {
        [var first, var second, var last] => ReasonForThree(sum, first, second, last, typed),
        // Whoever typed the tens first has found them, and isn't told how to count. Where one may have counted to the same digit, its column is true of both.
        [_, _] when sum.Answer > 9 && typed == sum.Answer / 10 => ReasonForCounting(sum, 0, typed) is not null && sum.ColumnOf(0) is { } column
            ? Formula.Sentence(column)
            : CountingMistake.TensFirst(sum.Answer),
        [var first, var second] when sum.CrossesTen => sum.IsPlus
            ? CountingMistake.InMore(first, second, typed) ?? ReasonForLess(first, second, typed)
            : CountingMistake.InLess(first, second, typed),
        _ => null,
    };

    /// <summary>What helps whoever has found the ones, but tens with which it is more after taking away, or less after adding. Else null.</summary>
    public static string? ReasonForWrongTens(MO686_QuizInfo sum, int tens)
    {
        var (found, larger) = ((tens * 10) + (sum.Answer % 10), sum.Numbers.Max());
        if (!sum.CrossesTen || (sum.IsPlus ? found >= larger : found <= larger))
            return null;
        return $"That's {NumberWords.Of(found)}, {(sum.IsPlus ? "less" : "more")} than {NumberWords.Of(larger)}. But {(sum.IsPlus ? "plus means more" : "we take some away")}!";
    }

    /// <summary>The sum of a column whose digit is wrong, or null where it has none. Whoever has typed what the other sign makes hears first which one it is.</summary>
    public static string? ReasonForColumn(MO686_QuizInfo sum, int place, int typed)
    {
        if (sum.ColumnOf(place) is not { } column)
            return null;
        var isOtherSign = sum.DigitsOf(place) is [var first, var second] && typed == (sum.IsPlus ? System.Math.Abs(first - second) : (first + second) % 10);
        if (!isOtherSign && place == 0 && ReasonForWrongColumn(sum, typed) is { } reason)
            return reason;
        if (!isOtherSign && ReasonForCounting(sum, place, typed) is { } counted)
            return counted;
        return $"{(isOtherSign ? $"Look, it's a {(sum.IsPlus ? "plus" : "minus")}! " : "")}{Formula.Sentence(column)}";
    }

    /// <summary>The digit from which one counts was counted, too.</summary>
    private static string? ReasonForCounting(MO686_QuizInfo sum, int place, int digit) => sum.DigitsOf(place) is not [> 0 and var first, > 0 and var second] ? null
        : sum.IsPlus ? CountingMistake.InMore(first, second, digit) : CountingMistake.InLess(first, second, digit);

    /// <summary>The ones were taken away from the tens, or added to them: 65 - 4 makes 2.</summary>
    private static string? ReasonForWrongColumn(MO686_QuizInfo sum, int typed)
    {
        if (sum.Numbers is not [> 9 and var first, < 10 and var second])
            return null;
        var (tens, ones) = (first / 10, first % 10);
        var found = sum.IsPlus ? tens + second : tens - second;
        return found < 0 || tens == ones || typed != found ? null
            : sum.IsPlus ? $"We add {NumberWords.Of(second)} to the {NumberWords.Of(ones)}, not to the {NumberWords.Of(tens)}."
            : $"We take {NumberWords.Of(second)} away from the {NumberWords.Of(ones)}, not from the {NumberWords.Of(tens)}.";
    }

    /// <summary>One number was taken away from the other, instead of added.</summary>
    private static string? ReasonForLess(int first, int second, int typed) => typed == System.Math.Abs(first - second)
        ? $"Don't take away. Plus means more! We count on from {NumberWords.Of(System.Math.Max(first, second))}."
        : null;

    private static string? ReasonForThree(MO686_QuizInfo sum, int first, int second, int last, int typed)
    {
        // One of the numbers behind was left out.
        foreach (var forgotten in new[] { last, second })
            if (typed == sum.Answer + (sum.IsPlus ? -forgotten : forgotten))
                return Formula.Sentence($"{typed} {(sum.IsPlus ? '+' : '-')} {forgotten} = {sum.Answer}");
        // They were taken away from each other.
        var between = System.Math.Abs(second - last);
        if (!sum.IsPlus && (typed == between || typed == first - between))
            return $"We take away {NumberWords.Of(second)}, and then {NumberWords.Of(last)} more!";
        // One step after the other; a longer answer has columns that tell more.
        var (sign, half) = sum.IsPlus ? ('+', first + second) : ('-', first - second);
        return sum.Answer < 10 ? $"{Formula.Sentence($"{first} {sign} {second} = {half}")} {Formula.Sentence($"{half} {sign} {last} = {sum.Answer}")}" : null;
    }
}
