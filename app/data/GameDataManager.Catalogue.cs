namespace Tovana.Common.Script.Manager.GameData;

/// <content>All lectures by age and subject.</content>
public sealed partial class GameDataManager
{
    /// <summary>Where the catalogue came from.</summary>
    public OverAllListLoadType OverAllListType { get; private set; }

    /// <summary>The catalogue, a list for each age; null until it was loaded.</summary>
    public List<OverAllList>? OverAllListDataInfo { get; private set; }

    /// <summary>
    /// Loads the catalogue. Whenever the server fails this ends in an <see cref="APIException"/>, whose type tells whether the last one is
    /// used instead.
    /// </summary>
    public async Task GetOverallListData()
    {
        OverAllListType = OverAllListLoadType.None;
        var isFresh = await Load(API.GetOverallListTask, SetOverallListData, SaveAndLoadPath.OverallListName, ManagerExceptionType.OverallListData);
        OverAllListType = isFresh ? OverAllListLoadType.Server : OverAllListLoadType.Local;
        if (!isFresh)
            throw new APIException(ManagerExceptionType.OverallListLocalData);
    }

    /// <summary>Takes over a catalogue, a JSON text, and keeps a copy. One that can't be read, or is empty, changes nothing.</summary>
    public void SetOverallListData(string? json)
    {
        if (string.IsNullOrEmpty(json))
            throw new APIException(ManagerExceptionType.OverallListDataNullJson);
        try
        {
            var ages = ReadList<OverAllList>(json);
            OverAllListDataInfo = ages.Exists(static age => age.CachedLectureInfos.Count > 0) ? ages : throw new System.Text.Json.JsonException("There is no lecture in it.");
        }
        catch (Exception error)
        {
            LogError($"SetOverallListData -> Exception ::: {error}");
            throw new APIException(ManagerExceptionType.OverallListDataParsing);
        }
        FileUtil.SaveFile(json, SaveFolder, SaveAndLoadPath.OverallListName, "", KidKey);
    }
}
