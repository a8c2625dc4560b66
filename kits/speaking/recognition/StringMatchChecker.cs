namespace Tovana.Modules.VoiceRecognition;

/// <summary>An answer that is awaited. What was heard counts when it is near enough to it.</summary>
public class StringMatchChecker : Component
{
    /// <summary>The answer.</summary>
    public string comparisonString = "";

    /// <summary>How far away the text may be at most.</summary>
    public float matchRate;

    public string ComparisonString => comparisonString;

    /// <summary>Raised by whoever asks, not by the checker.</summary>
    public SceneEvent OnMatchedEvent { get; } = new();

    /// <summary>Whether what was heard is this answer, and how far away it is.</summary>
    public virtual bool CheckForMatch(string text, out float distance)
    {
        distance = StringDistance.LevenshteinDistance(comparisonString, text);
        return distance <= matchRate;
    }
}
