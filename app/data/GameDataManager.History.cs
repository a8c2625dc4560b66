namespace Tovana.Common.Script.Manager.GameData;

/// <content>What each child has played on this device.</content>
public sealed partial class GameDataManager
{
    public const int MaxRecentActivityLectureCount = 30;

    /// <summary>What the child played last, each leading to the one before it; null without any.</summary>
    public SceneDataInfoList? RecentActivitySceneDataInfoList { get; private set; }

    /// <summary>Remembers that this child has played a lecture to its end.</summary>
    public void SetPlayedLecture(string? courseCode)
    {
        if (string.IsNullOrEmpty(courseCode))
        {
            LogError("Can't Set Played. Because of courseCode is Empty");
            return;
        }
        PlayedBy(KidKey)[courseCode] = true;
        var users = LocalUsersData.recentLecturePlayInfos ??= [];
        var recent = users.TryGetValue(KidKey, out var plays) ? plays : users[KidKey] = [];
        recent.RemoveAll(play => play.lectureCode == courseCode);
        recent.Insert(0, new RecentPlayedLectureInfo(Game.Clock.Now, courseCode));
        if (recent.Count > MaxRecentActivityLectureCount)
            recent.RemoveRange(MaxRecentActivityLectureCount, recent.Count - MaxRecentActivityLectureCount);
        SaveLocalUsersDataInfoToFile();
    }

    public bool IsPlayedLecture(string? courseCode) =>
        !string.IsNullOrEmpty(courseCode) && (LocalUsersData.playedLectureInfoUser.GetValueOrDefault(KidKey)?.playedLectureMap?.GetValueOrDefault(courseCode) ?? false);

    /// <summary>What a child has played, the latest first; null without any.</summary>
    public IReadOnlyList<RecentPlayedLectureInfo>? GetRecentLecturePlayInfo(string kidKey) => LocalUsersData.recentLecturePlayInfos?.GetValueOrDefault(kidKey);

    /// <summary>Looks up in the catalogue what the child played last.</summary>
    public void GetRecentActivitySceneDataInfoList(string kidKey) => RecentActivitySceneDataInfoList = GetRecentLecturePlayInfo(kidKey) is { } plays
        ? SceneDataInfoList.Chain([.. InCatalogue(plays.Select(static play => play.lectureCode)).Select(static lecture => new RecentActivitySceneDataInfo(lecture))])
        : null;

    /// <summary>On a new device a child has played what the server says it has finished.</summary>
    private void UpdateUserPlayedLectureInfo(CurriculumList list)
    {
        var finished = list.GetLectures().Where(static lecture => lecture.IsCompleted).Select(static lecture => lecture.courseCode!).ToArray();
        if (finished.Length == 0 || PlayedBy(KidKey).Count > 0)
            return;
        foreach (var code in finished)
            PlayedBy(KidKey)[code] = true;
        SaveLocalUsersDataInfoToFile();
    }

    private Dictionary<string, bool> PlayedBy(string kidKey)
    {
        var users = LocalUsersData.playedLectureInfoUser;
        return (users.TryGetValue(kidKey, out var played) ? played : users[kidKey] = new()).playedLectureMap ??= [];
    }
}
