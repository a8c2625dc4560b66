namespace Tovana.Common.Script.Manager.GameData;

/// <content>What this device remembers of the children who play on it.</content>
public sealed partial class GameDataManager
{
    private static string SaveFolder => SaveAndLoadPath.DataSaveFolderName;

    // Both are read before they are first changed, however the app was started: the next save replaces the whole file.
    private LocalUsersDataInfo LocalUsersData
    {
        get => field ??= LocalUsersFile.Read();
        set;
    }

    /// <summary>What a child without an account has finished.</summary>
    private NotLoginUserInfo notLoginUserInfo
    {
        get => field ??= NotLoginUserFile.Read();
        set;
    }

    private KeptFile<LocalUsersDataInfo> LocalUsersFile => new(Game, $"{SaveFolder}/{SaveAndLoadPath.LocalUsersDataInfoName}");

    private KeptFile<NotLoginUserInfo> NotLoginUserFile => new(Game, $"{SaveFolder}/{SaveAndLoadPath.NotLoginUserInfoFileName}");

    public void GetLocalUsersDataInfo() => LocalUsersData = LocalUsersFile.Read();

    public void GetNotLoginUserInfo() => notLoginUserInfo = NotLoginUserFile.Read();

    /// <summary>Shows every child the intro again.</summary>
    public void ClearUserCache()
    {
        LocalUsersData.introSkipUser.Clear();
        LocalUsersData.coachMarkSkipUser.Clear();
        LocalUsersFile.Delete();
    }

    /// <summary>Forgets all that this device remembers of a child who doesn't play here any more.</summary>
    public void ForgetChild(int kidId)
    {
        var (key, users) = (KeyOf(kidId), LocalUsersData);
        foreach (var flags in new[] { users.introSkipUser, users.coachMarkSkipUser, users.visitedMyPageViewDict })
            flags.Remove(key);
        users.playedLectureInfoUser.Remove(key);
        users.finishedDayUser.Remove(key);
        users.recentLecturePlayInfos?.Remove(key);
        SaveLocalUsersDataInfoToFile();
        Game.Files.DeleteFolder(key);
    }

    /// <summary>Forgets what a child without an account has finished.</summary>
    public void ClearNotLoginUserInfoCache()
    {
        notLoginUserInfo = new NotLoginUserInfo();
        NotLoginUserFile.Delete();
    }

    private void SaveLocalUsersDataInfoToFile() => LocalUsersFile.Write(LocalUsersData);

    private void SaveNotLoginUserInfo() => NotLoginUserFile.Write(notLoginUserInfo);
}
