namespace Tovana.Common.Script.Manager.GameData;

/// <content>What is shown only until it has been seen.</content>
public sealed partial class GameDataManager
{
    private readonly HashSet<(int Kid, DateTime Day)> _toldDays = [];

    public bool IsIntroSkipUserWithLocalData(int kidId) => LocalUsersData.introSkipUser.ContainsKey(KeyOf(kidId));

    /// <summary>Whether any child here has seen the intro.</summary>
    public bool CanSkipIntro() => LocalUsersData.introSkipUser.ContainsValue(true);

    public void UpdateIntroSkipUser(int kidId) => Remember(LocalUsersData.introSkipUser, kidId);

    /// <summary>Whether the home screen has explained itself on this device.</summary>
    public bool IsCoachMarkSkipUserWithLocalData() => LocalUsersData.isShowedCoachMark;

    public void UpdateCoachMarkSkipUser()
    {
        LocalUsersData.isShowedCoachMark = true;
        SaveLocalUsersDataInfoToFile();
    }

    public bool IsVisitedMyPageViewWithLocalData(int kidId) => LocalUsersData.visitedMyPageViewDict.ContainsKey(KeyOf(kidId));

    public void UpdateVisitedMyPageView(int kidId) => Remember(LocalUsersData.visitedMyPageViewDict, kidId);

    /// <summary>Whether this child has yet to hear that the day's games are played. It hears that once, as long as the app is open.</summary>
    public bool HearsThatDayIsDone() => _toldDays.Add((GetKidId, CurriculumUtils.DayOf(GetCurrentDateTime())));

    private void Remember(Dictionary<string, bool> users, int kidId)
    {
        if (users.TryAdd(KeyOf(kidId), true))
            SaveLocalUsersDataInfoToFile();
    }
}
