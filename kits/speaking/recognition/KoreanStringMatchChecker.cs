namespace Tovana.Modules.VoiceRecognition;

/// <summary>A Korean answer: a syllable that was heard with one wrong sound is nearly right.</summary>
public sealed class KoreanStringMatchChecker : StringMatchChecker
{
    public override bool CheckForMatch(string text, out float distance)
    {
        distance = StringDistance.LevenshteinDistance(comparisonString, text, StringDistance.KoreanSubstitutionCostCalculator);
        return distance <= matchRate;
    }
}
