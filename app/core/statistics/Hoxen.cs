namespace Tovana.Common.Script.Global.Hoxen;

/// <summary>Tells the host's click statistics what is opened and pressed. Names and actions are fixed texts that the statistics know.</summary>
public sealed class Hoxen : Singleton<Hoxen>
{
    public const string Splash = "Splash", ParentMain = "ParentMain";

    private const string Scene = "scene", Action = "action", OpensLecture = "강의 열기", ContinuousPlayPopup = "이어 하기 팝업", CourseWorkPopup = "창작물 확인 팝업";

    private static readonly Dictionary<string, HoxenInfo> s_defaultHoxenInfos = new()
    {
        [Splash] = new("스플래시", "앱 시작", Scene),
        [ParentMain] = new("보호자 페이지 > 메인", "보호자 메인", Scene),
    };

    public void Log(string sceneName, string eventAction, string? eventValue, string eventCategory)
    {
        if (sceneName.Length > 0 && eventAction.Length > 0)
            APIManager.Instance.SendEventLog(sceneName, eventAction, eventValue, eventCategory);
        else
            FWDebug.LogWarning($"[Hoxen] Log -> SceneName({sceneName}), eventAction({eventAction}) Error");
    }

    public void DefaultKeyLog(string key, string? eventValue = null)
    {
        if (s_defaultHoxenInfos.TryGetValue(key, out var info))
            Log(info.sceneName, info.eventAction, eventValue, info.eventCategory);
        else
            FWDebug.LogWarning($"[Hoxen] DefaultKeyLog -> Key({key}) Not Find");
    }

    /// <summary>A lecture was opened from a view of the home screen.</summary>
    public void SendLectureStart(string viewName, string courseCode, string? eventValue = null) =>
        Log($"{viewName} > {courseCode}", $"{OpensLecture} > {courseCode}", eventValue, Scene);

    public void SendCourseWorkEvent(ECourseWorkAction courseWorkAction, string lectureCode)
    {
        var (text, category) = courseWorkAction switch
        {
            ECourseWorkAction.View => ("창작물 보기", Scene),
            ECourseWorkAction.Download => ("창작물 다운로드", Action),
            _ => ("창작물 삭제", Action),
        };
        Log($"{CourseWorkPopup} > {lectureCode}", $"{text} > {lectureCode}", null, category);
    }

    public void SendFavoriteLecture(bool isAdded, string courseCode) =>
        Log($"{ContinuousPlayPopup} > {courseCode}", $"{(isAdded ? "좋아요 추가" : "좋아요 취소")} > {courseCode}", null, Action);

    /// <summary>What the child chose at the end of a lecture.</summary>
    public void SendContinuousPlayLecture(EContinuousPlayMode playMode, string curCourseCode, string nextCourseCode) => Log(
        $"{ContinuousPlayPopup} > {curCourseCode}",
        $"{(playMode == EContinuousPlayMode.Retry ? "다시 하기" : "이어 하기")} > {nextCourseCode}",
        null,
        Action);
}
