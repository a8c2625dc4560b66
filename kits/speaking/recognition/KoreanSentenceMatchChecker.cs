namespace Tovana.Modules.VoiceRecognition;

/// <summary>A Korean answer that may stand anywhere in a sentence.</summary>
public sealed class KoreanSentenceMatchChecker : StringMatchChecker
{
    public override bool CheckForMatch(string text, out float distance) => CheckForMatch(text, out distance, out _);

    /// <summary>Tells also where in the sentence the answer begins.</summary>
    public bool CheckForMatch(string text, out float distance, out int wordStartIndex)
    {
        (distance, wordStartIndex) = (comparisonString.Length, text.Length);
        for (var start = 0; start + comparisonString.Length <= text.Length && distance > 0; start++)
        {
            var part = text.Substring(start, comparisonString.Length);
            if (part.All(KoreanUtils.IsKorean) && StringDistance.LevenshteinDistance(comparisonString, part, StringDistance.KoreanSubstitutionCostCalculator) is var away && away < distance)
                (distance, wordStartIndex) = (away, start);
        }
        return distance <= matchRate;
    }
}
