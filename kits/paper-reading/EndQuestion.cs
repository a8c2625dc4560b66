namespace Tovana.Modules.PaperReading;

/// <summary>To many children a tick means their answer: whoever touches the one that ends a game is asked first, and only the next touch counts.</summary>
public sealed class EndQuestion
{
    private const float SecondsToHear = 1.5f, SecondsToBeSure = 8;

    private double? _askedAt;

    /// <summary>Whether the child was just asked, and may still say so.</summary>
    public bool IsAsked => Now - _askedAt < SecondsToBeSure;

    private static double Now => Game.Current.Clock.Time;

    /// <summary>Whether a touch means the end. If not, the child is asked.</summary>
    /// <param name="question">The key of what it is asked.</param>
    /// <param name="knows">Whether it was told before what this tick is for.</param>
    public bool IsSure(string question, bool knows = false)
    {
        // A touch that is made twice, or in a hurry, comes before anybody has heard the question.
        if (Now - _askedAt < SecondsToHear)
            return false;
        var isSure = knows || IsAsked;
        _askedAt = isSure ? null : Now;
        if (!isSure)
            SoundLoader.PlayFromKey(question);
        return isSure;
    }
}
