namespace Tovana.Common.Script.Manager.GameData;

/// <content>The way through all lectures, day by day.</content>
public sealed partial class GameDataManager
{
    private readonly Subject<CurriculumList> _setCurriculumListSubject = new();

    /// <summary>Where the curriculum came from.</summary>
    public CurriculumListLoadType CurriculumListType { get; private set; }

    /// <summary>Whether the child has ever finished a lecture of the first day.</summary>
    public bool IsCompletedOnceInCurriculum { get; private set; }

    /// <summary>Null until it was loaded.</summary>
    public CurriculumList? CurriculumListDataInfo { get; private set; }

    /// <summary>
    /// Loads the curriculum. When the server refuses, this ends in an <see cref="APIException"/>, whose type tells whether the last one is
    /// used instead.
    /// </summary>
    public async Task GetCurriculumListData()
    {
        CurriculumListType = CurriculumListLoadType.None;
        var answer = await Load(API.GetCurriculumListTask, Take, () => CurriculumListDataInfo is not null, SaveAndLoadPath.CurriculumListName, ManagerExceptionType.CurriculumListData);
        CurriculumListType = answer == ListAnswer.Came ? CurriculumListLoadType.Server : CurriculumListLoadType.Local;
        if (answer == ListAnswer.Refused)
            throw new APIException(ManagerExceptionType.CurriculumListLocalData);

        // It may come when nobody waits any more.
        void Take(string? json)
        {
            SetCurriculumListData(json);
            CurriculumListType = CurriculumListLoadType.Server;
        }
    }

    /// <summary>Takes over a curriculum, a JSON text, and keeps a copy. One that can't be read, or is empty, changes nothing.</summary>
    public void SetCurriculumListData(string? json)
    {
        if (string.IsNullOrEmpty(json))
            throw new APIException(ManagerExceptionType.CurriculumListDataNullJson);
        try
        {
            var list = new CurriculumList { version = APIVersion.GetCurriculumAPI, curriculum = ReadList<Curriculum>(json) };
            list.OnDeserialized();
            if (!list.GetLectures().Any())
                throw new System.Text.Json.JsonException("There is no lecture in it.");
            foreach (var code in list.Repeated)
                FWDebug.LogWarning($"[GameDataManager] The curriculum has {code} twice; its first place counts.");
            KeepWhatIsDone(list);
            _setCurriculumListSubject.OnNext(list);
            CurriculumListDataInfo = list;
        }
        catch (Exception error)
        {
            LogError($"SetCurriculumListData -> Exception ::: {error}");
            throw new APIException(ManagerExceptionType.CurriculumListDataParsing);
        }
        MarkNotLoginUserLectures(CurriculumListDataInfo);
        IsCompletedOnceInCurriculum |= CurriculumListDataInfo.curriculum.Find(static round => round.round == 1)
            ?.curriculumInfo.Find(static day => day.day == 1)?.courses.Exists(static lecture => lecture.IsCompleted) ?? false;
        FileUtil.SaveFile(json, SaveFolder, SaveAndLoadPath.CurriculumListName, "", KidKey);
    }

    /// <summary>The server may not have heard yet of what this child has finished.</summary>
    private void KeepWhatIsDone(CurriculumList newer)
    {
        foreach (var lecture in CurriculumListDataInfo?.GetLectures().Where(static lecture => lecture.IsCompleted) ?? [])
            if (newer.GetSceneDataInfo(lecture.courseCode) is LectureDataInfo { IsCompleted: false } open)
            {
                open.SetIsCompletedByClient(true);
                open.completedDate = lecture.completedDate;
            }
    }

    /// <summary>Takes over the curriculum of a web page that shows the app.</summary>
    public void SetWebGLCurriculumListData(string? json)
    {
        SetCurriculumListData(json);
        CurriculumListType = CurriculumListLoadType.Dummy;
    }

    /// <summary>Each lecture of the curriculum, and whether the child has finished it.</summary>
    public IReadOnlyList<(string? CourseCode, bool IsCompleted)> GetLectureCompletionInfos() =>
        [.. CurriculumListDataInfo?.GetLectures().Select(static lecture => (lecture.courseCode, lecture.IsCompleted)) ?? []];
}
