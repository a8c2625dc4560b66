namespace Tovana.Common.Script.Manager.LectureState;

/// <summary>The celebrations that there are.</summary>
public static class LectureStateCompleteTempType
{
    public static LectureStateCompleteTemp Temp1 { get; } = new("confetti", "fanfare");
    public static LectureStateCompleteTemp Temp2 { get; } = new("paper rain", "applause");
    public static LectureStateCompleteTemp Temp3 { get; } = new("blossoms", "fanfare");
    public static LectureStateCompleteTemp Temp4 { get; } = new("flowers", "applause");
    public static LectureStateCompleteTemp Temp5 { get; } = new("fireworks", "applause");
    public static LectureStateCompleteTemp Temp6 { get; } = new("balloons", "fanfare");
    public static LectureStateCompleteTemp Temp7 { get; } = new("stars", "fanfare");

    /// <summary>Those from which chance picks. Lectures also name them by their place in this row, so it stays as it is.</summary>
    public static IReadOnlyList<LectureStateCompleteTemp> AllTemp { get; } = [Temp1, Temp2, Temp5, Temp6, Temp7];
}
