/*
 * Holds five subject lists for one age, and a dictionary over their lectures that answers lookups
 * by code or number. The serializer fills the lists and then calls OnDeserialized, which builds
 * the dictionary from them. Later changes to the lists don't reach the dictionary until that
 * method runs again, while Clear empties both.
 */
using System.Text.Json.Serialization;

namespace Tovana.Common.Script.Manager.GameData;

/// <summary>All lectures for one age, by their subjects.</summary>
public sealed class OverAllList : LectureList, IJsonOnDeserialized
{
    private readonly Dictionary<string, OverAllLectureDataInfo> _cachedLectureInfos = [];

    public string? level { get; set; }

    [JsonRequired]
    public List<SubjectGroup> math { get; set; } = [];

    [JsonRequired]
    public List<SubjectGroup> logic { get; set; } = [];

    [JsonRequired]
    public List<SubjectGroup> coding { get; set; } = [];

    [JsonRequired]
    public List<SubjectGroup> lab { get; set; } = [];

    [JsonRequired]
    public List<SubjectGroup> social { get; set; } = [];

    /// <summary>Each lecture once, where it stands first.</summary>
    [JsonIgnore]
    public IReadOnlyCollection<OverAllLectureDataInfo> CachedLectureInfos => _cachedLectureInfos.Values;

    /// <summary>
    /// The outer list is new but holds the subject lists themselves, which Clear relies on to empty
    /// them.
    /// </summary>
    public List<List<SubjectGroup>> GetAllSubjectGroupListEnumerable() => [math, logic, coding, lab, social];

    /// <summary>
    /// Gives a new list, so adding or removing groups there leaves the catalogue alone, though the
    /// groups themselves are shared. An unknown or null type gives an empty list.
    /// </summary>
    public List<SubjectGroup> GetSubjectGroups(string? type) => type switch
    {
        OverAllViewCategoryType.Math => [.. math],
        OverAllViewCategoryType.Logic => [.. logic],
        OverAllViewCategoryType.Coding => [.. coding],
        OverAllViewCategoryType.Lab => [.. lab],
        OverAllViewCategoryType.Social => [.. social],
        _ => [],
    };

    /// <summary>The groups of one part of mathematics.</summary>
    public List<SubjectGroup> GetMathSubCategorySubjectGroups(string? type)
    {
        // The groups carry Korean names in category, so the type is translated first; an empty
        // name skips the search and ends in an empty result.
        var name = LectureCodeUtils.GetMathSubCategoryKorName(type);
        var part = name.Length == 0 ? null : math.Find(group => group.category == name);
        // Each inner group becomes a SubjectGroup with the part's id, level and subject but its
        // own title. The courses lists are shared, so completion set on a lecture shows in both.
        return part?.groups is not { } groups ? [] : [.. groups.Select(group => new SubjectGroup
        {
            id = part.id,
            level = part.level,
            subject = part.subject,
            groupTitle = group.groupTitle,
            courses = group.courses,
        })];
    }

    public override SceneDataInfo? GetSceneDataInfo(string? courseCode) => courseCode is null ? null : _cachedLectureInfos.GetValueOrDefault(courseCode);

    public SceneDataInfo? GetSceneDataInfoByLectureId(int lectureId) => _cachedLectureInfos.Values.FirstOrDefault(lecture => lecture.id == lectureId);

    public override void Clear()
    {
        foreach (var groups in GetAllSubjectGroupListEnumerable())
            groups.Clear();
        _cachedLectureInfos.Clear();
    }

    /// <summary>Makes the lectures known by their codes.</summary>
    public void OnDeserialized()
    {
        _cachedLectureInfos.Clear();
        foreach (var groups in GetAllSubjectGroupListEnumerable())
        {
            // Lectures directly in a subject's groups go in before those of its nested groups, and
            // subjects follow in the order math to social. TryAdd keeps the first, so this order
            // decides which object a repeated code finds.
            Add(groups.SelectMany(static group => group.courses));
            Add(groups.SelectMany(static group => group.groups ?? []).SelectMany(static group => group.courses));
        }
    }

    private void Add(IEnumerable<OverAllLectureDataInfo> lectures)
    {
        foreach (var lecture in lectures)
            _cachedLectureInfos.TryAdd(lecture.courseCode!, lecture);
    }
}
