using System.Text.Json.Serialization;

namespace Tovana.Common.Script.Manager.GameData;

/// <summary>A lecture of a hand-picked series.</summary>
public sealed class CurationLectureDataInfo : SceneDataInfo
{
    public int order { get; set; }
    public bool isCompleted { get; set; }

    /// <summary>What the series offers after this one.</summary>
    public string? nextCourseCode { get; set; }

    [JsonIgnore]
    public bool IsCompletedByLinq => isCompleted;

    [JsonIgnore]
    public override bool IsCompleted => isCompleted;

    public override SceneDataType GetSceneDataType() => SceneDataType.Curation;

    public override void SetIsCompletedByClient(bool isComplete) => isCompleted = isComplete;
}
