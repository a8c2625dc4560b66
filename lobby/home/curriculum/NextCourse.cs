namespace Tovana.Lobby.HomeMain.Views.CurriculumView;

/// <summary>The games of the next age. Whoever has come to the end of its course may go on with them at once, and has grown by that.</summary>
internal static class NextCourse
{
    /// <summary>Whether they wait for this child.</summary>
    public static bool IsWaiting(CurriculumTodayData today) =>
        GameDataManager.Instance.UserInfo.level?.current?.code == KidLevel.FourAge && today.lectureDataInfo.IsCompleted;
}
