namespace Tovana.Common.Script.Manager.LectureState;

/// <summary>What a celebration shows.</summary>
public sealed class LectureStateOption
{
    public string? to { get; init; }
    public string? from { get; init; }
    public bool isNew { get; init; } = true;
    public LectureStateCompleteTempOption? completeTempOption { get; init; }
}
