namespace Tovana.Modules.VoiceRecognition;

/// <summary>How many letters have to be added, left out or changed to make one text of another.</summary>
public static class StringDistance
{
    /// <summary>What it costs to take one letter for another.</summary>
    public delegate float CostCalculator(char one, char other);

    public static float LevenshteinDistance(string one, string other, CostCalculator? cost = null)
    {
        cost ??= DefaultSubstitutionCostCalculator;
        if (one.Length == 0 || other.Length == 0)
            return one.Length + other.Length;
        var row = Enumerable.Range(0, other.Length + 1).Select(static length => (float)length).ToArray();
        for (var i = 0; i < one.Length; i++)
        {
            var before = row[0];
            row[0] = i + 1;
            for (var j = 0; j < other.Length; j++)
                (before, row[j + 1]) = (row[j + 1], MathF.Min(MathF.Min(row[j + 1], row[j]) + 1, before + cost(one[i], other[j])));
        }
        return row[^1];
    }

    public static float DefaultSubstitutionCostCalculator(char one, char other) => one == other ? 0 : 1;

    /// <summary>Korean syllables cost as much as the share of their parts that differs.</summary>
    public static float KoreanSubstitutionCostCalculator(char one, char other)
    {
        if (!KoreanUtils.IsKorean(one) || !KoreanUtils.IsKorean(other))
            return DefaultSubstitutionCostCalculator(one, other);
        var (parts, others) = (KoreanUtils.Decompose(one.ToString()), KoreanUtils.Decompose(other.ToString()));
        var (most, least) = (Math.Max(parts.Length, others.Length), Math.Min(parts.Length, others.Length));
        return (most - least + parts.Zip(others).Count(static pair => pair.First != pair.Second)) / (float)most;
    }
}
