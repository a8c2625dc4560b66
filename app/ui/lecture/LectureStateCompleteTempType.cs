namespace Tovana.Common.Script.Manager.LectureState;

/// <summary>The celebrations that there are.</summary>
public static class LectureStateCompleteTempType
{
    public static LectureStateCompleteTemp Temp1 { get; } = new("confetti", "stageclear");
    public static LectureStateCompleteTemp Temp2 { get; } = new("stars", "stageclear");
    public static LectureStateCompleteTemp Temp3 { get; } = new("bubbles", "stageclear");
    public static LectureStateCompleteTemp Temp4 { get; } = new("hearts", "stageclear");
    public static LectureStateCompleteTemp Temp5 { get; } = new("firework", "stageclear");
    public static LectureStateCompleteTemp Temp6 { get; } = new("leaves", "stageclear");
    public static LectureStateCompleteTemp Temp7 { get; } = new("sparkle", "stageclear");

    public static IReadOnlyList<LectureStateCompleteTemp> AllTemp { get; } = [Temp1, Temp2, Temp3, Temp4, Temp5, Temp6, Temp7];
}
