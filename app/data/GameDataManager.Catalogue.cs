namespace Tovana.Common.Script.Manager.GameData;

/// <content>All lectures by age and subject.</content>
public sealed partial class GameDataManager
{
    /// <summary>Where the catalogue came from.</summary>
    public OverAllListLoadType OverAllListType { get; private set; }

    /// <summary>The catalogue, a list for each age; null until it was loaded.</summary>
    public List<OverAllList>? OverAllListDataInfo { get; private set; }

    /// <summary>
    /// Loads the catalogue. When the server refuses, this ends in an <see cref="APIException"/>, whose type tells whether the last one is
    /// used instead.
    /// </summary>
    public async Task GetOverallListData()
    {
        OverAllListType = OverAllListLoadType.None;
        var answer = await Load(API.GetOverallListTask, Take, () => OverAllListDataInfo is not null, SaveAndLoadPath.OverallListName, ManagerExceptionType.OverallListData);
        OverAllListType = answer == ListAnswer.Came ? OverAllListLoadType.Server : OverAllListLoadType.Local;
        if (answer == ListAnswer.Refused)
            throw new APIException(ManagerExceptionType.OverallListLocalData);

        // It may come when nobody waits any more.
        void Take(string? json)
        {
            SetOverallListData(json);
            OverAllListType = OverAllListLoadType.Server;
        }
    }

    /// <summary>Takes over a catalogue, a JSON text, and keeps a copy. One that can't be read, or is empty, changes nothing.</summary>
    public void SetOverallListData(string? json)
    {
        if (string.IsNullOrEmpty(json))
            throw new APIException(ManagerExceptionType.OverallListDataNullJson);
        try
        {
            var ages = ReadList<OverAllList>(json);
            if (!ages.Exists(static age => age.CachedLectureInfos.Count > 0))
                throw new System.Text.Json.JsonException("There is no lecture in it.");
            foreach (var lecture in OverAllListDataInfo?.SelectMany(static age => age.CachedLectureInfos).Where(static lecture => lecture.IsCompleted) ?? [])
                ages.ForEach(age => age.GetSceneDataInfo(lecture.courseCode)?.SetIsCompletedByClient(true));
            OverAllListDataInfo = ages;
        }
        catch (Exception error)
        {
            LogError($"SetOverallListData -> Exception ::: {error}");
            throw new APIException(ManagerExceptionType.OverallListDataParsing);
        }
        FileUtil.SaveFile(json, SaveFolder, SaveAndLoadPath.OverallListName, "", KidKey);
    }
}
