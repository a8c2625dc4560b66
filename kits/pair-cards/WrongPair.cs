namespace Tovana.Modules.PairCards;

/// <summary>Two numbers that the child has taken for a whole, though they don't make it.</summary>
public static class WrongPair
{
    /// <summary>The key of what is told of them: "Three and one make four, not five."</summary>
    /// <param name="from">One whose partner is there: whoever errs again is told to begin with it.</param>
    public static string Tell(int from, int other, int whole) => Formula.Sentence(Formula.Sum(from, other, whole));

    /// <summary>Prepares what is told of such pairs, and what helps whoever takes the same two again.</summary>
    public static Task Learn(IEnumerable<(int From, int Other)> pairs, int whole) =>
        SoundLoader.LearnReasons(pairs.Distinct().Where(pair => pair.From + pair.Other != whole)
            .Select(pair => (Tell(pair.From, pair.Other, whole), $"Say {NumberWords.Of(pair.From)}, and keep counting to {NumberWords.Of(whole)}. Hold up one finger for each new number!")));
}
