namespace Tovana.Common.Utils.Lecture;

/// <summary>How things of lab lectures appear and shake.</summary>
public static class ExpTweenUtils
{
    public static Tween Appear(Node tf, float startScale = 0.9f, float endScale = 1, float duration = 0.95f, Ease ease = Ease.OutElastic) =>
        CodingTweenUtils.Appear(tf, startScale, endScale, duration, ease);

    public static Tween PunchPosition(Node tf, float punchX = 10, float punchY = 10, float duration = 0.5f, int vibrato = 10, float elasticity = 1) =>
        CodingTweenUtils.PunchPosition(tf, punchX, punchY, duration, vibrato, elasticity);

    public static Tween PunchXPosition(Node tf, float punch = 10, float duration = 0.5f, int vibrato = 10, float elasticity = 1) =>
        PunchPosition(tf, punch, 0, duration, vibrato, elasticity);

    public static Tween PunchYPosition(Node tf, float punch = 10, float duration = 0.5f, int vibrato = 10, float elasticity = 1) =>
        PunchPosition(tf, 0, punch, duration, vibrato, elasticity);
}
