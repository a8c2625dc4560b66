namespace Tovana.Contents.Math.MO686;

/// <summary>A sum to be solved: "23 + 5", "9 - 3 - 2". Its answer has one digit or two.</summary>
/// <param name="key">The kind of sum that it is.</param>
/// <param name="isVerticalExpression">Whether its numbers stand below each other.</param>
public sealed record MO686_QuizInfo(string key, string expression, bool isVerticalExpression)
{
    public IReadOnlyList<int> Numbers => [.. expression.Split(' ').Where(static part => char.IsAsciiDigit(part[0])).Select(int.Parse)];

    public bool IsPlus => expression.Contains('+');

    public int Answer => IsPlus ? Numbers.Sum() : Numbers[0] - Numbers.Skip(1).Sum();

    /// <summary>Whether the ones can't be found without the tens: something is carried or borrowed.</summary>
    public bool CrossesTen => IsPlus
        ? Numbers.Sum(static number => number % 10) > 9
        : Numbers[0] % 10 < Numbers.Skip(1).Sum(static number => number % 10);

    /// <summary>The sum of one column, 0 for the ones: the tens of "56 - 40" are "5 - 4 = 1". Null where a digit stands there alone, or needs the others.</summary>
    public string? ColumnOf(int place)
    {
        var digits = DigitsOf(place);
        return CrossesTen || digits.Count < 2 ? null : $"{string.Join(IsPlus ? " + " : " - ", digits)} = {$"{Answer}"[^(place + 1)]}";
    }

    /// <summary>The digits that stand below each other in one column, 0 for the ones.</summary>
    public IReadOnlyList<int> DigitsOf(int place) =>
        [.. Numbers.Select(static number => $"{number}").Where(number => number.Length > place).Select(number => number[^(place + 1)] - '0')];

    public static MO686_QuizInfo Of(string key, bool isPlus, bool isVerticalExpression, params IEnumerable<int> numbers) =>
        new(key, string.Join(isPlus ? " + " : " - ", numbers), isVerticalExpression);
}
