namespace Tovana.Common.Script.Manager.GameData;

/// <summary>One round of the curriculum: five days of lectures.</summary>
public sealed class Curriculum
{
    public int round { get; set; }
    public string? character { get; set; }
    public string? background { get; set; }
    public bool isAgreed { get; set; }
    public string? signature { get; set; }
    public List<CurriculumInfo> curriculumInfo { get; set; } = [];
}
