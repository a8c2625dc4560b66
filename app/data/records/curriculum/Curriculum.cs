using System.Text.Json.Serialization;

namespace Tovana.Common.Script.Manager.GameData;

/// <summary>One round of the curriculum: five days of lectures.</summary>
public sealed class Curriculum
{
    public int round { get; set; }

    /// <summary>The friend who leads through the round, see <see cref="CurriculumCharacterType"/>.</summary>
    public string? character { get; set; }

    /// <summary>The look of the round, see <see cref="CurriculumBackgroundType"/>.</summary>
    public string? background { get; set; }
    public bool isAgreed { get; set; }

    /// <summary>Where the parents' signature can be fetched.</summary>
    public string? signature { get; set; }

    [JsonRequired]
    public List<CurriculumInfo> curriculumInfo { get; set; } = [];
}
