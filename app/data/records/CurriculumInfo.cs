namespace Tovana.Common.Script.Manager.GameData;

/// <summary>One day of the curriculum, counted from 1 through all rounds.</summary>
public sealed class CurriculumInfo
{
    public int day { get; set; }
    public string? title { get; set; }
    public string? background { get; set; }
    public string? category { get; set; }
    public List<LectureDataInfo> courses { get; set; } = [];
}
