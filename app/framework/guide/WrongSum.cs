using System.Globalization;
using Tovana.Common.Script.BaseFramework.Lecture.Scenes;

namespace Tovana.Common.Script.BaseFramework.Lecture.Guide;

/// <summary>Puts a wrong answer into the sum that was asked, and tells what is true of it then, but never the right answer.</summary>
internal static class WrongSum
{
    /// <param name="asked">A sum of two numbers with one question mark: "3 + ? = 5", "5 = 3 + ?" or "10 - 2 = ?".</param>
    /// <returns>"Three and four make seven", or "ten take away two isn't nine"; null where something else was asked, or the answer was right.</returns>
    public static string? Tell(string asked, int answer)
    {
        var parts = asked.Split(' ');
        if (parts is [var whole, "=", var part, "+", var other])
            parts = [part, "+", other, "=", whole];
        if (parts is not [_, "+" or "-", _, "=", _] || parts.Count(static part => part == "?") != 1)
            return null;
        var isWholeAsked = parts[^1] == "?";
        int[] numbers = [.. parts.Where(static (_, i) => i % 2 == 0).Select(part => part == "?" ? answer : int.Parse(part, CultureInfo.InvariantCulture))];
        var result = parts[1] == "+" ? numbers[0] + numbers[1] : numbers[0] - numbers[1];
        if (result < 0 || result == numbers[2])
            return null;
        return Formula.Sentence($"{numbers[0]} {parts[1]} {numbers[1]} {(isWholeAsked ? $"≠ {answer}" : $"= {result}")}");
    }
}
