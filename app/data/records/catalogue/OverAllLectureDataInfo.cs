/*
 * Keeps completion in one protected property, which callers read through IsCompleted and change
 * through SetIsCompletedByClient.
 */
using System.Text.Json.Serialization;

namespace Tovana.Common.Script.Manager.GameData;

/// <summary>A lecture of the catalogue.</summary>
public class OverAllLectureDataInfo : SceneDataInfo
{
    public int order { get; set; }
    public bool isNew { get; set; }

    [JsonIgnore]
    public override bool IsCompleted => isCompleted;

    /// <summary>
    /// The serializer passes over non-public properties unless told to include them; without this,
    /// completion would be lost in JSON.
    /// </summary>
    [JsonInclude]
    protected bool isCompleted { get; set; }

    public override SceneDataType GetSceneDataType() => SceneDataType.OverAll;

    public override void SetIsCompletedByClient(bool isComplete) => isCompleted = isComplete;
}
