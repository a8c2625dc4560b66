using System.Globalization;
using System.Text.Json.Serialization;

namespace Tovana.Common.Script.Manager.GameData;

/// <summary>A lecture of the curriculum.</summary>
public class LectureDataInfo : SceneDataInfo
{
    public string? subject { get; set; }

    /// <summary>The day in the curriculum, from 1.</summary>
    public int day { get; set; }
    public int order { get; set; }
    public bool isNew { get; set; }
    public string? completedDate { get; set; }

    [JsonIgnore]
    public override bool IsCompleted => isCompleted;

    [JsonInclude]
    protected bool isCompleted { get; set; }

    public override SceneDataType GetSceneDataType() => SceneDataType.Curriculum;

    public override void SetIsCompletedByClient(bool isComplete) => isCompleted = isComplete;

    /// <summary>When the child finished it first, by the clock on its wall, if it has.</summary>
    public bool TryCompleteDateToDateTime(out DateTime value) =>
        DateTime.TryParse(completedDate, CultureInfo.InvariantCulture, DateTimeStyles.None, out value);
}
