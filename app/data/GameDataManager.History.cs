namespace Tovana.Common.Script.Manager.GameData;

/// <content>What this computer remembers of each child.</content>
public sealed partial class GameDataManager
{
    public const int MaxRecentActivityLectureCount = 30;

    private const string HistoryFile = "data/UsersData.json";

    private LocalUsersDataInfo LocalUsersData { get; set; } = new();

    private string KidKey => GetKidId.ToString(System.Globalization.CultureInfo.InvariantCulture);

    /// <summary>Remembers that this child has played a lecture to its end.</summary>
    public void SetPlayedLecture(string courseCode)
    {
        if (courseCode.Length == 0)
        {
            FWDebug.LogError("Can't Set Played. Because of courseCode is Empty");
            return;
        }
        (Of(LocalUsersData.playedLectureInfoUser).playedLectureMap ??= [])[courseCode] = true;
        var recent = Of(LocalUsersData.recentLecturePlayInfos ??= []);
        recent.RemoveAll(play => play.lectureCode == courseCode);
        recent.Insert(0, new RecentPlayedLectureInfo(Game.Clock.Now, courseCode));
        if (recent.Count > MaxRecentActivityLectureCount)
            recent.RemoveRange(MaxRecentActivityLectureCount, recent.Count - MaxRecentActivityLectureCount);
        SaveHistory();
    }

    public bool IsPlayedLecture(string courseCode) =>
        LocalUsersData.playedLectureInfoUser.GetValueOrDefault(KidKey)?.playedLectureMap?.GetValueOrDefault(courseCode) ?? false;

    /// <summary>What this child has played, the latest first.</summary>
    public IReadOnlyList<RecentPlayedLectureInfo> GetRecentLecturePlayInfo() => LocalUsersData.recentLecturePlayInfos?.GetValueOrDefault(KidKey) ?? [];

    public bool IsIntroSkipUserWithLocalData(int kidId) => LocalUsersData.introSkipUser.ContainsKey($"{kidId}");

    /// <summary>Whether any child here has seen the intro.</summary>
    public bool CanSkipIntro() => LocalUsersData.introSkipUser.ContainsValue(true);

    public void UpdateIntroSkipUser(int kidId)
    {
        if (LocalUsersData.introSkipUser.TryAdd($"{kidId}", true))
            SaveHistory();
    }

    public bool IsCoachMarkSkipUserWithLocalData() => LocalUsersData.isShowedCoachMark;

    public void UpdateCoachMarkSkipUser()
    {
        LocalUsersData.isShowedCoachMark = true;
        SaveHistory();
    }

    public bool IsVisitedMyPageViewWithLocalData(int kidId) => LocalUsersData.visitedMyPageViewDict.ContainsKey($"{kidId}");

    public void UpdateVisitedMyPageView(int kidId)
    {
        if (LocalUsersData.visitedMyPageViewDict.TryAdd($"{kidId}", true))
            SaveHistory();
    }

    private T Of<T>(Dictionary<string, T> users) where T : new() => users.TryGetValue(KidKey, out var found) ? found : users[KidKey] = new T();

    private KeptFile<LocalUsersDataInfo> History => new(Game, HistoryFile);

    private void SaveHistory() => History.Write(LocalUsersData);

    private void LoadHistory() => LocalUsersData = History.Read();
}
