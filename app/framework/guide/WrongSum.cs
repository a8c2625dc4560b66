using System.Globalization;

namespace Tovana.Common.Script.BaseFramework.Lecture.Guide;

/// <summary>The sum into which a wrong answer would fit: whoever says four to "3 + ? = 5" hears that three and four make seven.</summary>
internal static class WrongSum
{
    /// <param name="asked">A sum of two numbers, one of which is asked for: "10 - 2 = ?", or "5 = 3 + ?".</param>
    /// <returns>Null where there is none, or where something else was asked.</returns>
    public static string? Of(string asked, int answer)
    {
        var parts = asked.Split(' ');
        if (parts is [var whole, "=", var part, "+", var other])
            parts = [part, "+", other, "=", whole];
        if (parts is not [var first, "+" or "-", var second, "=", var result])
            return null;
        var sign = parts[1] == "+" ? 1 : -1;
        return (Number(first), Number(second), Number(result)) switch
        {
            ({ } from, { }, null) => Sum(from, sign * (answer - from)),
            ({ } from, null, { }) => Sum(from, answer),
            (null, { } by, { }) => Sum(answer, by),
            _ => null,
        };

        string? Sum(int from, int by) => by < 0 || from + (sign * by) < 0 ? null : $"{from} {parts[1]} {by} = {from + (sign * by)}";
    }

    private static int? Number(string part) => int.TryParse(part, CultureInfo.InvariantCulture, out var number) ? number : null;
}
