namespace Tovana.Modules.Common.Ruskel;

/// <summary>What the answer buttons of a lecture have in common.</summary>
public static class RuskelButtonUtil
{
    /// <summary>In seconds.</summary>
    public const float GuideAnimationDuration = 0.5f, WrongAnimationDuration = 1;
    public const int GuideAnimationLoopNumber = 4;

    public static float GuideAnimationTotalDuration => GuideAnimationDuration * GuideAnimationLoopNumber;

    /// <summary>Whether a button is one of the right ones.</summary>
    public static bool IsAnswered<T>(T button, IEnumerable<T> defaultAnswers) => defaultAnswers.Contains(button);

    /// <summary>Whether it is right and hasn't been found before.</summary>
    public static bool IsCorrected<T>(T button, IEnumerable<T> answers, IEnumerable<T> defaultAnswers) => IsCorrected(button, answers, IsAnswered(button, defaultAnswers));

    public static bool IsCorrected<T>(T button, IEnumerable<T> answers, bool isAnswered) => isAnswered && !answers.Contains(button);
}
