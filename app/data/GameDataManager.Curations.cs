namespace Tovana.Common.Script.Manager.GameData;

/// <content>The picked series for each age.</content>
public sealed partial class GameDataManager
{
    private readonly Dictionary<EKidLevel, CurationList?> _curationListDict = [];

    /// <summary>Loads the series for an age, once. A failure is an <see cref="APIException"/>, and the next call asks again.</summary>
    public async Task GetCurationListData(EKidLevel kidLevel)
    {
        if (HasCurationList(kidLevel))
            return;
        try
        {
            SetCurationList(kidLevel, DeserializeCurationListData(await AskForThisChild(() => API.GetCurationListTask(kidLevel.ToKidLevel()))));
        }
        catch (Exception error)
        {
            FWDebug.LogWarning($"[GameDataManager] The list of curations didn't come: {error}");
            throw new APIException((error as APIException)?.ErrorType ?? ManagerExceptionType.CurationListDataFail);
        }
    }

    /// <summary>The series in a JSON text, without those that hold no lecture; null for an empty text.</summary>
    public CurationList? DeserializeCurationListData(string? json)
    {
        try
        {
            return string.IsNullOrEmpty(json) ? null : new CurationList { curationList = [.. ReadList<CurationData>(json).Where(static series => series.course is [_, ..])] };
        }
        catch (Exception error)
        {
            LogError($"SetCurationListData -> Exception ::: {error}");
            throw new APIException(ManagerExceptionType.CurationListDataParsing);
        }
    }

    public void SetCurationList(EKidLevel kidLevel, CurationList? curationList) => _curationListDict[kidLevel] = curationList;

    /// <summary>Lets all series be asked for anew: their titles are in another language.</summary>
    public void ForgetCurationLists() => _curationListDict.Clear();

    public CurationList? GetCurationList(EKidLevel kidLevel) => _curationListDict.GetValueOrDefault(kidLevel);

    /// <summary>Whether the server was asked for this age; it may have had nothing.</summary>
    public bool HasCurationList(EKidLevel kidLevel) => _curationListDict.ContainsKey(kidLevel);

    /// <summary>The series that the home screen shows.</summary>
    public CurationList? GetCurrentHomeDataInfoKidLevelCurationList() => GetCurationList(homeDataInfo.curationKidLevel);

    /// <summary>Picked lectures are done when they are in the catalogue, which also knows their numbers.</summary>
    public void SynchronizeCurationCompleteDataUsingOverallCompleteData(EKidLevel kidLevel)
    {
        if (GetCurationList(kidLevel) is not { } series || OverAllListDataInfo is not { } catalogue)
        {
            LogError("CurationListDataInfo or OverAllListDataInfo is null");
            return;
        }
        if (catalogue.Find(static list => list.level == KidLevel.FourAge) is not { } four || catalogue.Find(static list => list.level == KidLevel.SixAge) is not { } six)
        {
            LogError("OverAllListDataInfo is null");
            return;
        }
        foreach (var lecture in series.curationList.SelectMany(static one => one.course))
            if ((four.GetSceneDataInfo(lecture.courseCode) ?? six.GetSceneDataInfo(lecture.courseCode)) is { } known)
                (lecture.id, lecture.isCompleted) = (known.id, known.IsCompleted);
    }
}
