using Tovana.Common.Script.BaseFramework.Lecture.Scenes;
using Tovana.Stock;

namespace Tovana.Common.Script.BaseFramework.Lecture.Guide;

/// <summary>Tells a child how to count to the answer of a sum, but never the answer.</summary>
public static class CountingHint
{
    /// <summary>So many fingers help to count. Whoever goes further loses count.</summary>
    private const int MostSteps = 10;

    private const int Ten = 10;

    /// <summary>
    /// How somebody finds the answer to "3 + 5 = ?" who can't reckon yet: "Say five, and then count three more, starting with six!" Mostly the first number was
    /// counted, too. Of "3 + ? = 5" it is "Start with four, and count up to five. Hold up one finger for each number!" Of three parts
    /// the two that are known come first: "Six and five make eleven. How many more make fifteen?" Of "42 + 35 = ?" it is the tens: "Forty-two and thirty make
    /// seventy-two. And five more?" Null where that takes too long, or something else is asked.
    /// </summary>
    public static string? For(string asked)
    {
        if (asked.Split(" = ") is not [var left, var right])
            return null;
        var (sum, whole) = left.Contains(' ') ? (left, right) : (right, left);
        if (sum.Split(" + ") is [_, _, _] parts && Array.FindAll(parts, static part => part != "?") is [var seen, var alsoSeen] && Formula.Reckon(seen, "+", alsoSeen) is { } known && Number(whole) is { } most)
            return $"{Formula.Sentence($"{seen} + {alsoSeen} = {known}")} How many more make {NumberWords.Of(most)}?";
        return sum.Split(' ') is not [var first, var sign, var second] ? null : (Number(first), sign, Number(second), Number(whole)) switch
        {
            ({ } one, "+", { } other, null) => CountOn(one, other),
            (null, "-", { } gone, { } rest) => CountOn(rest, gone),
            ({ } all, "-", { } gone, null) => Count(all, gone, $"count back {NumberWords.Of(gone)}", all - 1),
            ({ } one, "+", null, { } all) => CountTo(one, all, 1),
            (null, "+", { } one, { } all) => CountTo(one, all, 1),
            ({ } all, "-", null, { } rest) => CountTo(all, rest, -1),
            _ => null,
        };

        static int? Number(string text) => int.TryParse(text, out var number) ? number : null;

        static string? CountOn(int one, int other)
        {
            if (one > MostSteps && other > MostSteps)
            {
                var (tens, ones) = (other / Ten * Ten, other % Ten);
                return ones == 0 ? null : $"{Formula.Sentence(Formula.Sum(one, tens))} And {NumberWords.Of(ones)} more?";
            }
            var (from, steps) = (Math.Max(one, other), Math.Min(one, other));
            return Count(from, steps, $"count {NumberWords.Of(steps)} more", from + 1);
        }

        static string? CountTo(int from, int to, int step) => ((to - from) * step) switch
        {
            1 => $"Right {(step > 0 ? "after" : "before")} {NumberWords.Of(from)} comes {NumberWords.Of(to)}. How many steps is that?",
            > 1 and <= MostSteps => $"Start with {NumberWords.Of(from + step)}, and count {(step > 0 ? "up" : "back")} to {NumberWords.Of(to)}. Hold up one finger for each number!",
            _ => null,
        };

        static string? Count(int from, int steps, string way, int next) =>
            steps is < 1 or > MostSteps ? null : $"Say {NumberWords.Of(from)}, and then {way}{(steps > 1 ? $", starting with {NumberWords.Of(next)}" : "")}!";
    }

    /// <summary>The same for whoever has tried "3 + 3 = 6 ≠ 5", where three are there and five are wanted, or "2 + 4 ≠ 5".</summary>
    public static string? After(string tried) => tried.Split(' ') switch
    {
        [var has, var sign, _, "=", _, "≠", var whole] => For($"{has} {sign} ? = {whole}"),
        [.. var sum, "≠", _] => For($"{string.Join(' ', sum)} = ?"),
        _ => null,
    };
}
