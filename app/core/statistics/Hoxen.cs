namespace Tovana.Common.Script.Global.Hoxen;

/// <summary>Tells the host's click statistics what is opened and pressed. Names and actions are fixed texts that the statistics know.</summary>
public sealed class Hoxen : Singleton<Hoxen>
{
    /// <summary>The category of what is opened or played.</summary>
    public const string Scene = "scene";

    /// <summary>The category of what somebody does.</summary>
    public const string Action = "action";

    private const string OpensLecture = "강의 열기";

    private static readonly Dictionary<string, HoxenInfo> s_defaultHoxenInfos = new()
    {
        [HoxenType.Splash] = new(HoxenSceneName.Splash, HoxenEventActionNameDefine.UnityStart, Scene),
        [HoxenType.ParentMain] = new(HoxenSceneName.ParentMain, HoxenEventActionNameDefine.ParentMain, Scene),
    };

    /// <summary>What the statistics call a view of the home screen; nothing for the host's own pages.</summary>
    public static string GetHomeViewName(HomeViewType viewType) => viewType switch
    {
        HomeViewType.HomeMain => "홈 메인",
        HomeViewType.Curriculum => "커리큘럼",
        HomeViewType.HomeAllView => "전체보기",
        HomeViewType.CurationList => "큐레이션",
        HomeViewType.LoginDescription => "로그인 설명",
        HomeViewType.Login => "로그인",
        HomeViewType.MyPage => "마이페이지",
        HomeViewType.RecentActivity => "최근 활동",
        HomeViewType.FavoriteLecture => "좋아요",
        HomeViewType.CourseWorkList => "창작물",
        _ => "",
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
    public void SendLectureStart(HomeViewType subViewType, string courseCode, string? eventValue = null) =>
        SendLectureStart(GetHomeViewName(subViewType), courseCode, eventValue);

    /// <summary>A lecture was opened from the view of all lectures, or from that of the parts of mathematics.</summary>
    public void SendLectureStartFromOverall(bool isSubcategory, string courseCode) =>
        SendLectureStart(isSubcategory ? "전체보기UI" : "전체보기UI(주제별수학)", courseCode, null);

    /// <summary>A lecture was opened from a view within another.</summary>
    public void SendTopViewLectureStart(HomeViewType topView, HomeViewType subUIViewType, string courseCode, string? eventValue = null) =>
        SendLectureStart($"{GetHomeViewName(topView)} > {GetHomeViewName(subUIViewType)}", courseCode, eventValue);

    public void SendHomeViewEnter(HomeViewEnterLogInfo logInfo)
    {
        var (sceneName, eventAction, eventCategory) = logInfo.CreateInfo();
        Log(sceneName, eventAction, null, eventCategory);
    }

    public void SendCourseWorkEvent(ECourseWorkAction courseWorkAction, string lectureCode)
    {
        var (text, category) = courseWorkAction switch
        {
            ECourseWorkAction.View => ("창작물 보기", Scene),
            ECourseWorkAction.Download => ("창작물 다운로드", Action),
            ECourseWorkAction.Delete => ("창작물 삭제", Action),
            _ => ("", ""),
        };
        Log($"{HoxenSceneName.CourseWorkPopup} > {lectureCode}", $"{text} > {lectureCode}", null, category);
    }

    public void SendFavoriteLecture(EBookmarkAction bookmarkAction, string courseCode)
    {
        var text = bookmarkAction switch
        {
            EBookmarkAction.Add => "좋아요 추가",
            EBookmarkAction.Remove => "좋아요 취소",
            _ => "",
        };
        Log($"{HoxenSceneName.ContinuousPlayPopup} > {courseCode}", $"{text} > {courseCode}", null, Action);
    }

    /// <summary>What the child chose at the end of a lecture.</summary>
    public void SendContinuousPlayLecture(EContinuousPlayMode playMode, string curCourseCode, string nextCourseCode)
    {
        var text = playMode switch
        {
            EContinuousPlayMode.Retry => "다시 하기",
            EContinuousPlayMode.Next => "이어 하기",
            _ => "",
        };
        Log($"{HoxenSceneName.ContinuousPlayPopup} > {curCourseCode}", $"{text} > {nextCourseCode}", null, Action);
    }

    private void SendLectureStart(string viewName, string courseCode, string? eventValue) =>
        Log($"{viewName} > {courseCode}", $"{OpensLecture} > {courseCode}", eventValue, Scene);
}
