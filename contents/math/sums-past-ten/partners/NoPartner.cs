namespace Tovana.Contents.Math.Partners;

/// <summary>Two numbers make a whole, and somebody has chosen one whose partner isn't there: this tells so.</summary>
internal static class NoPartner
{
    /// <summary>The key of "Five needs three more, but there's no three here!" Where the first number is found, it is "five and four make nine, not eight."</summary>
    /// <param name="found">The first number of the pair; 0 while none is found.</param>
    public static string Tell(int number, int whole, int found = 0)
    {
        if (found > 0)
            return Formula.Sentence(Formula.Sum(found, number, whole));
        var (own, rest) = (NumberWords.Of(number), whole - number);
        var line = rest switch
        {
            <= 0 => $"{own} is already too much!",
            _ when rest == number => $"{own} needs another {own}, but there's only one {own} here!",
            // "There's no one here" would mean something else.
            1 => $"{own} needs one more, but there's no number one here!",
            _ => $"{own} needs {NumberWords.Of(rest)} more, but there's no {NumberWords.Of(rest)} here!",
        };
        return char.ToUpperInvariant(line[0]) + line[1..];
    }

    /// <summary>Prepares what is told of these numbers, alone and together with one of the pair, and what helps whoever tries the same again.</summary>
    public static async Task Learn(IEnumerable<int> numbers, int[] pair)
    {
        var (others, whole) = (numbers.ToArray(), pair.Sum());
        var hint = $"Try another number first. How many more does that number need to make {NumberWords.Of(whole)}?";
        await SoundLoader.LearnReasons(others.Select(number => (Tell(number, whole), hint)));
        await SoundLoader.LearnReasons(others.SelectMany(number => pair.Select(found => (Tell(number, whole, found), $"You already have the number {NumberWords.Of(found)}. How many more make {NumberWords.Of(whole)}?"))));
    }
}
