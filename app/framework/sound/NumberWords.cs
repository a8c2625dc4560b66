/*
 * Spells a number by splitting it into words that each carry the value they add, so that the
 * values sum to the number and the words join into its text.
 */
namespace Tovana.Common.Script.BaseFramework.Lecture.Addressable.Sound;

/// <summary>Numbers as they are said, from 0 to 1000.</summary>
public static class NumberWords
{
    private static readonly string[] s_small =
    [
        "zero", "one", "two", "three", "four", "five", "six", "seven", "eight", "nine", "ten",
        "eleven", "twelve", "thirteen", "fourteen", "fifteen", "sixteen", "seventeen", "eighteen", "nineteen",
    ];

    /// <summary>
    /// The index is the tens digit less 2, as s_small covers all below 20.
    /// </summary>
    private static readonly string[] s_tens = ["twenty", "thirty", "forty", "fifty", "sixty", "seventy", "eighty", "ninety"];

    public static string Of(int number) => string.Concat(Parts(number).Select(static part => part.Word));

    /// <summary>The words one by one, each with what it adds: "forty", 40 and "-two", 2.</summary>
    public static IEnumerable<(string Word, int Value)> Parts(int number)
    {
        // This is no iterator, so a number out of range throws at the call, not at the first
        // enumeration.
        ArgumentOutOfRangeException.ThrowIfNegative(number);
        ArgumentOutOfRangeException.ThrowIfGreaterThan(number, 1000);
        if (number == 1000)
            return [("one thousand", 1000)];
        var rest = number % 100;
        (string, int)[] below = rest < s_small.Length ? [(s_small[rest], rest)]
            : rest % 10 == 0 ? [(s_tens[(rest / 10) - 2], rest)]
            : [(s_tens[(rest / 10) - 2], rest - (rest % 10)), ($"-{s_small[rest % 10]}", rest % 10)];
        if (number < 100)
            return below;
        (string, int) hundreds = ($"{s_small[number / 100]} hundred", number - rest);
        // Only the first word after the hundreds takes " and ": 342 gives "three hundred" 300, "
        // and forty" 40, "-two" 2. For 300, below holds "zero", which is dropped.
        return rest == 0 ? [hundreds] : [hundreds, ($" and {below[0].Item1}", below[0].Item2), .. below[1..]];
    }
}
