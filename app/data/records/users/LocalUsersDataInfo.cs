namespace Tovana.Common.Script.Manager.GameData;

/// <summary>What this computer remembers of the children who play on it, each by its number.</summary>
public sealed class LocalUsersDataInfo
{
    /// <summary>Who has seen the intro.</summary>
    public Dictionary<string, bool> introSkipUser { get; set; } = [];

    public Dictionary<string, bool> coachMarkSkipUser { get; set; } = [];
    public Dictionary<string, PlayedLectureInfos> playedLectureInfoUser { get; set; } = [];

    /// <summary>For each child the lectures it played, the latest first.</summary>
    public Dictionary<string, List<RecentPlayedLectureInfo>>? recentLecturePlayInfos { get; set; }

    public Dictionary<string, bool> visitedMyPageViewDict { get; set; } = [];

    /// <summary>The day whose present a child has yet to get.</summary>
    public Dictionary<string, int> finishedDayUser { get; set; } = [];
    public bool isShowedCoachMark { get; set; }
}
