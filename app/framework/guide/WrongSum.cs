using Tovana.Common.Script.BaseFramework.Lecture.Scenes;

namespace Tovana.Common.Script.BaseFramework.Lecture.Guide;

/// <summary>Puts a wrong answer into the sum that was asked, and tells what is true of it then, but never the right answer.</summary>
public static class WrongSum
{
    /// <param name="asked">A sum with one question mark: "3 + ? = 5", "5 = 3 + ?", "4 + 5 + ? = 12" or "10 - 2 = ?".</param>
    /// <returns>"Three and four make seven, not five", or "ten take away two is less than nine"; null where something else was asked, or the answer was right.</returns>
    public static string? Tell(string asked, int answer)
    {
        if (asked.Count(static sign => sign == '?') != 1 || asked.Split(" = ") is not [var left, var right])
            return null;
        // The whole stands alone.
        var (sum, whole) = left.Contains(' ') ? (left, right) : (right, left);
        var tried = sum.Replace("?", $"{answer}");
        if (Formula.Reckon(tried.Split(' ')) is not { } result || result < 0 || $"{result}" == whole.Replace("?", $"{answer}"))
            return null;
        return Formula.Sentence(whole == "?" ? $"{sum} ≠ {answer}" : $"{tried} = {result} ≠ {whole}");
    }
}
