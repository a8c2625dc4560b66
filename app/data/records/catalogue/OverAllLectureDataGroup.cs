using System.Text.Json.Serialization;

namespace Tovana.Common.Script.Manager.GameData;

/// <summary>Lectures under a title of their own within a group.</summary>
public sealed class OverAllLectureDataGroup
{
    public string? groupTitle { get; set; }

    [JsonRequired]
    public List<OverAllLectureDataInfo> courses { get; set; } = [];
}
