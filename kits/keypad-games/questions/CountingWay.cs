using System.Globalization;

namespace Tovana.Contents.Math.Fennik;

/// <summary>How a small sum is solved, said in words to whoever has typed a wrong number.</summary>
internal static class CountingWay
{
    private const int MostSteps = 5;

    /// <summary>What was wrong where the number tells that; else the way by the ten, where the sum crosses it, or what one counts. Null where that takes too long, or there is nothing to count.</summary>
    public static string? For(int first, string sign, int second, int typed) => first == 0 || second == 0 || (sign == "-" && first == second) ? null : sign == "+"
        ? CountingMistake.InMore(first, second, typed) ?? WayByTen.Up(first, second) ?? Count("on", System.Math.Max(first, second), System.Math.Min(first, second), 1)
        : CountingMistake.InLess(first, second, typed) ?? WayByTen.Down(first, second) ?? Count("back", first, second, -1);

    /// <summary>The same for a sum that is written down: "9 - 2 = 7".</summary>
    public static string? For(string sum, string typed) => sum.Split(' ') is [var first, var sign and ("+" or "-"), var second, "=", _]
        ? For(Number(first), sign, Number(second), Number(typed)) : null;

    /// <summary>"Count back from nine: eight, seven!"</summary>
    private static string? Count(string way, int from, int steps, int step) => steps is < 1 or > MostSteps ? null
        : $"Count {way} from {NumberWords.Of(from)}: {string.Join(", ", Enumerable.Range(1, steps).Select(i => NumberWords.Of(from + (i * step))))}!";

    private static int Number(string digits) => int.Parse(digits, CultureInfo.InvariantCulture);
}
