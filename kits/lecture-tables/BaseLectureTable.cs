namespace Tovana.Modules.Common.Selk;

/// <summary>What a lecture needs to know of its stages: answers, times, places.</summary>
public abstract class BaseLectureTable
{
    public string LectureCode { get; init; } = "";
}
