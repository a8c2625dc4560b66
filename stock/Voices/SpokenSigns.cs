using System.Globalization;
using System.Text.RegularExpressions;

namespace Tovana.Stock;

/// <summary>Writes digits and signs out as words, for lines that were put together by a program.</summary>
internal static partial class SpokenSigns
{
    private const int Largest = 1_000_000;

    private static readonly (string Sign, string Word)[] s_signs =
        [("’", "'"), ("+", " plus "), ("−", " minus "), ("×", " times "), ("÷", " divided by "), ("=", " equals "), ("%", " percent "), ("&", " and ")];

    public static string Write(string sentence)
    {
        var text = Time().Replace(sentence, static time => TimeOf(int.Parse(time.Groups[1].ValueSpan, CultureInfo.InvariantCulture), int.Parse(time.Groups[2].ValueSpan, CultureInfo.InvariantCulture)));
        text = Dash().Replace(Minus().Replace(text, "−"), ", ");
        text = s_signs.Aggregate(text, static (text, sign) => text.Replace(sign.Sign, sign.Word, StringComparison.Ordinal));
        return Number().Replace(text, static number => $" {NumberOf(number.Groups["whole"].Value.Replace(",", ""))}{PartsOf(number.Groups["parts"].Value)} ");
    }

    private static string TimeOf(int hour, int minute) => $"{NumberWords.Of(hour)} " + minute switch
    {
        0 => "o'clock",
        < 10 => $"oh {NumberWords.Of(minute)}",
        _ => NumberWords.Of(minute),
    };

    private static string NumberOf(string digits) =>
        (digits[0] != '0' || digits.Length == 1) && int.TryParse(digits, CultureInfo.InvariantCulture, out var number) && number <= Largest ? NumberWords.Of(number) : OneByOne(digits);

    private static string PartsOf(string digits) => digits is "" ? "" : $" point {OneByOne(digits)}";

    private static string OneByOne(string digits) => string.Join(' ', digits.Select(static digit => NumberWords.Of(digit - '0')));

    [GeneratedRegex(@"(?<![\d:])([01]?[0-9]|2[0-4]):([0-5][0-9])(?![\d:])")]
    private static partial Regex Time();

    /// <summary>A hyphen between digits takes away.</summary>
    [GeneratedRegex(@"(?<=[0-9])\s*-\s*(?=[0-9])")]
    private static partial Regex Minus();

    [GeneratedRegex(@"\s+[-–]\s+")]
    private static partial Regex Dash();

    [GeneratedRegex(@"(?<whole>[0-9]{1,3}(,[0-9]{3})+(?![0-9])|[0-9]+)(\.(?<parts>[0-9]+))?")]
    private static partial Regex Number();
}
