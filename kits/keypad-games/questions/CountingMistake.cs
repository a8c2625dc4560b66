namespace Tovana.Contents.Math.Fennik;

/// <summary>Ways to a wrong answer of a sum that show in the number itself. The right one is shown meanwhile, so nobody is asked to count again.</summary>
public static class CountingMistake
{
    /// <summary>What helps whoever has added two numbers and typed this one, or null where it doesn't tell how it was found.</summary>
    public static string? InMore(int first, int second, int typed)
    {
        var larger = System.Math.Max(first, second);
        // Both were written side by side.
        if (typed == (first * 10) + second || typed == (second * 10) + first)
            return $"That's {NumberWords.Of(typed)}, too many! We count on from {NumberWords.Of(larger)}.";
        // The number from which one counts was counted, too. Of one and one, the second may have been forgotten as well.
        return larger > 1 && Shows(typed, first + second - 1) ? $"When we count on from {NumberWords.Of(larger)}, we start with {NumberWords.Of(larger + 1)}." : null;
    }

    /// <summary>The same for whoever has taken the second number away from the first.</summary>
    public static string? InLess(int first, int second, int typed)
    {
        // The smaller digit was taken from the larger one, whichever comes first; or the ones were all taken away, and nothing was left.
        if ((first % 10 > 0 && typed == second - (first % 10)) || (typed == 0 && first > 9 && first % 10 < second))
            return $"We take {NumberWords.Of(second)} away from {NumberWords.Of(first)}, not from {NumberWords.Of(first % 10)}.";
        // A ten has no ones from which anybody could have taken them.
        if (first % 10 == 0 && typed == second)
            return $"That's the {NumberWords.Of(second)} we take away, not what's left!";
        if (typed == first + second)
            return $"That's more than {NumberWords.Of(first)}. We take {NumberWords.Of(second)} away!";
        return Shows(typed, first - second + 1) ? $"When we count back from {NumberWords.Of(first)}, we start with {NumberWords.Of(first - 1)}." : null;
    }

    /// <summary>What whoever types the tens of the answer in the place of its ones hears.</summary>
    public static string TensFirst(int answer) =>
        $"{(answer < 20 ? "That's the ten" : "Those are the tens")} in {NumberWords.Of(answer)}. The ones come first!";

    /// <summary>Whether this number was found, though perhaps only its ones are typed yet.</summary>
    private static bool Shows(int typed, int found) => typed == found || (found > 9 && typed == found % 10);
}
