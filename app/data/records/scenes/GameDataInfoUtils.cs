/*
 * Turns age codes into titles and home views into list types by fixed mappings, and looks lectures
 * up across the catalogues of GameDataManager. Both lookups hand their own search to Find, which
 * tries one catalogue after another.
 */
namespace Tovana.Common.Script.Manager.GameData;

/// <summary>Finds lectures in the catalogue, and names ages and lists.</summary>
public static class GameDataInfoUtils
{
    /// <summary>
    /// An unknown or null code gives an empty text rather than an error.
    /// </summary>
    public static string GetUserLevelText(string? levelCode) => levelCode switch
    {
        KidLevel.FourAge => KidLevelTitle.FourAge,
        KidLevel.SixAge => KidLevelTitle.SixAge,
        KidLevel.SchoolCourse => KidLevelTitle.SchoolCourse,
        _ => "",
    };

    /// <summary>The list that a view of the home screen shows.</summary>
    public static SceneDataType HomeViewTypeToSceneDataType(HomeViewType homeViewType) => homeViewType switch
    {
        HomeViewType.HomeMain or HomeViewType.CurationList => SceneDataType.Curation,
        HomeViewType.HomeAllView => SceneDataType.OverAll,
        _ => SceneDataType.Curriculum,
    };

    public static SceneDataInfo? FindLectureInfoInOverAllList(string? lectureCode) => Find(list => list.GetSceneDataInfo(lectureCode));

    public static SceneDataInfo? FindLectureInfoByLectureId(int lectureId) => Find(list => list.GetSceneDataInfoByLectureId(lectureId));

    /// <summary>
    /// Select is lazy, so the search stops at the first catalogue with a match, and a lecture in
    /// several comes from the earliest. The result is null when there are no catalogues or none has
    /// it.
    /// </summary>
    private static SceneDataInfo? Find(Func<OverAllList, SceneDataInfo?> find) =>
        GameDataManager.Instance.OverAllListDataInfo?.Select(find).FirstOrDefault(static lecture => lecture is not null);
}
