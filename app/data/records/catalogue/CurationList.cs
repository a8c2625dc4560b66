/*
 * Holds the series of one age and finds their lectures in two ways: by code alone through a
 * dictionary, or by series number and code through the lists themselves. The dictionary is filled
 * by OnDeserialized, which the JSON serializer calls after reading; a list built by hand must call
 * it before lookups by code alone work.
 */
using System.Text.Json.Serialization;

namespace Tovana.Common.Script.Manager.GameData;

/// <summary>All picked series for one age.</summary>
public sealed class CurationList : LectureList, IJsonOnDeserialized
{
    private Dictionary<string, SceneDataInfo> _cachedSceneDataInfos = [];

    public List<CurationData> curationList { get; set; } = [];

    public override SceneDataInfo? GetSceneDataInfo(string? courseCode) => courseCode is null ? null : _cachedSceneDataInfos.GetValueOrDefault(courseCode);

    public SceneDataInfo? GetSceneDataInfo(int curationDataOrder, string? courseCode) => GetCurationData(curationDataOrder)?.GetCurationLectureDataInfo(courseCode);

    public CurationData? GetCurationData(int curationDataOrder) => curationList.Find(series => series.order == curationDataOrder);

    /// <summary>
    /// Empties the series only; the dictionary stays as it is until OnDeserialized runs again.
    /// </summary>
    public override void Clear() => curationList.Clear();

    /// <summary>Makes the lectures known by their codes.</summary>
    public void OnDeserialized() => _cachedSceneDataInfos = curationList.SelectMany(static series => series.SceneDataInfos)
        .Distinct(new SceneDataCourseCodeCompare()).ToDictionary(static lecture => lecture.courseCode!, static lecture => (SceneDataInfo)lecture);
}
