namespace Tovana.Common.Utils;

/// <summary>The demonstrations that most lectures need.</summary>
public static class HandGuideUtils
{
    private const float Rest = 0.25f;

    public static LectureHandGuide? Click(LectureHandGuide? hand, Vector3 startPosition) =>
        Begin(hand)?.ShowAt(startPosition).Delay(Rest).Click1().Delay(Rest).Hide();

    public static LectureHandGuide? Drag(LectureHandGuide? hand, Vector3 startPosition, Vector3 endPosition, float moveDuration) =>
        Begin(hand)?.ShowAt(startPosition).Delay(Rest).PressDown().Move(endPosition, moveDuration).PressUp().Delay(Rest).Hide();

    public static LectureHandGuide? PressDown(LectureHandGuide? hand, Vector3 startPosition, float hideDelay) =>
        Begin(hand)?.ShowAt(startPosition).Delay(Rest).PressDown().Delay(hideDelay).Hide().AppendCallback(() => hand!.Node.LocalScale = Vector3.One);

    private static LectureHandGuide? Begin(LectureHandGuide? hand)
    {
        hand?.Stop();
        return hand;
    }
}
