namespace Tovana.Common.Utils;

/// <summary>The demonstrations that most lectures need.</summary>
public static class HandGuideUtils
{
    private const float Rest = 0.25f;

    /// <summary>Taps once, or as often as the child shall.</summary>
    public static LectureHandGuide? Click(LectureHandGuide? hand, Vector3 startPosition, int taps = 1)
    {
        Begin(hand)?.ShowAt(startPosition).Delay(Rest);
        for (; taps > 1; taps -= 2)
            hand?.Click2();
        if (taps == 1)
            hand?.Click1();
        return hand?.Delay(Rest).Hide();
    }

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
