namespace Tovana.Stock;

/// <summary>Numbers as they are said, from 0 to a million.</summary>
public static class NumberWords
{
    private const int Million = 1_000_000;

    private static readonly string[] s_small =
    [
        "zero", "one", "two", "three", "four", "five", "six", "seven", "eight", "nine", "ten",
        "eleven", "twelve", "thirteen", "fourteen", "fifteen", "sixteen", "seventeen", "eighteen", "nineteen",
    ];

    private static readonly string[] s_tens = ["twenty", "thirty", "forty", "fifty", "sixty", "seventy", "eighty", "ninety"];

    /// <summary>The words of numbers and solved sums.</summary>
    private static readonly HashSet<string> s_ofNumbers =
    [
        .. s_small, .. s_tens, "hundred", "thousand", "million",
        "and", "make", "makes", "is", "are", "take", "away", "leaves", "times", "shared", "by", "smaller", "bigger", "less", "more", "than", "as", "many", "the", "same",
    ];

    public static string Of(int number) => string.Concat(Parts(number).Select(static part => part.Word));

    /// <summary>Whether a line only counts, or says a solved sum: "Three!", "Two and one make three."</summary>
    public static bool IsCounted(string line) =>
        !line.EndsWith('?') && line.ToLowerInvariant().Split([' ', '-', ',', '.', '!'], StringSplitOptions.RemoveEmptyEntries).All(s_ofNumbers.Contains);

    /// <summary>The words one by one, each with what it adds: "forty", 40 and "-two", 2.</summary>
    public static IEnumerable<(string Word, int Value)> Parts(int number)
    {
        ArgumentOutOfRangeException.ThrowIfNegative(number);
        ArgumentOutOfRangeException.ThrowIfGreaterThan(number, Million);
        return number switch
        {
            Million => [("one million", Million)],
            >= 1000 => Join($"{Of(number / 1000)} thousand", number, number % 1000),
            >= 100 => Join($"{s_small[number / 100]} hundred", number, number % 100),
            _ when number < s_small.Length => [(s_small[number], number)],
            _ when number % 10 == 0 => [(s_tens[(number / 10) - 2], number)],
            _ => [(s_tens[(number / 10) - 2], number - (number % 10)), ($"-{s_small[number % 10]}", number % 10)],
        };
    }

    /// <summary>American schools say "four hundred fifteen": an "and" stands for the point of 4.15.</summary>
    private static IEnumerable<(string Word, int Value)> Join(string large, int number, int rest)
    {
        (string, int) first = (large, number - rest);
        if (rest == 0)
            return [first];
        var others = Parts(rest).ToArray();
        return [first, ($" {others[0].Word}", others[0].Value), .. others[1..]];
    }
}
