namespace Tovana.Common.Script.Common.WebEvent;

/// <summary>The events that the host's pages send.</summary>
public static class WebEventKey
{
    /// <summary>A parent chose a lecture in which the child made mistakes; comes with a <see cref="LectureCardInfo"/>.</summary>
    public const string ClickWrongAnswerLectureCard = "ClickWrongAnswerLectureCard";
}
