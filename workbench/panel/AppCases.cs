/*
 * Lists the app's cases, each a button name and an action that CaseTable runs on a click; a third
 * function makes the case a switch and tells whether it is on. The managers are looked up through
 * Instance at each use, so no reference to them is kept here. Longer work sits in async methods
 * that are started with Forget, because an action can't be awaited.
 */
using Tovana.Common.Script.BaseFramework.Lecture.Permission;
using Tovana.Common.Script.Manager.AppSetting;
using Tovana.Lobby.HomeMain.Views;

namespace Tovana.SchoolDebug.Panel;

/// <summary>What can be tried of the app itself.</summary>
internal static class AppCases
{
    private static GameMainManager Main => GameMainManager.Instance;
    private static GameDataManager Data => GameDataManager.Instance;
    private static AppSettingManager Settings => AppSettingManager.Instance;
    private static APIManager API => APIManager.Instance;
    private static Node Versions => DebugManager.Instance.Versions.Node;

    public static Case[] All =>
    [
        new("next age", static () => GrowUp().Forget()),
        new("next language", static () => ChooseNextLanguage(Game.Current.Locales)),
        new("look of the road", static () => Game.Current.Scenes.Find<HomeMain_ViewBackground>()?.OnCurriculumViewBackGroundChange(Game.Current.Random.Pick(CurriculumBackgroundType.values))),
        new("limit is reached", static () =>
        {
            // The lock is written first, then the count is updated and only then checked, so that
            // the check meets the new values.
            Data.appSettingLockInfo.Change(LockType.Count, new("1", 1));
            Settings.UpdateLockCount();
            Settings.LockCountCheck(ELockCountCheckType.ShowPopup);
        }),
        new("limit's settings", static () => Settings.ShowAppSetting(new() { contentType = AppSettingContentType.LockLecture })),
        new("lock", static () => Settings.ShowLockViewContent(Data.appSettingLockInfo)),
        new("signature", static () => API.OpenParentReviewForCurriculumPage(Data.GetKidId, 1).FirstOrDefaultAsync().Forget()),
        new("forget the intro", static () =>
        {
            Data.UserInfo.isPlayedIntro = false;
            Data.ClearUserCache();
        }),
        new("empty the caches", static () => Main.ClearCache(clearVideoCache: true).Forget()),
        new("sample resources", DummySceneResources.Use),
        new("data versions", static () => Versions.IsSwitchedOn = !Versions.IsSwitchedOn, static () => Versions.IsSwitchedOn),
        new("video quality", static () => VideoDownLoadManager.Instance.ChangeVideoSpecOption()),
        new("frame times", FPSDisplay.Switch, static () => FPSDisplay.Current is not null),
        new("photo of the screen", static () => TakePhoto().Forget()),
        new("end the app", static () => Main.ExitApp()),
    ];

    /// <summary>Home celebrates an age that was given to the child elsewhere.</summary>
    private static async Task GrowUp()
    {
        // The user is asked for only after the level has changed, so the answer can carry the new
        // age. A null from either call ends this with nothing stored.
        if (await API.ChangeKidLevel(isCheat: true) is null || await API.GetUserInfo().FirstAsync() is not { } child)
            return;
        // The mark has to be set before the child is stored and the next scene opens.
        child.forcedChange = true;
        Data.SetUserInfo(child);
        Main.NextScene(Data.homeDataInfo);
    }

    private static void ChooseNextLanguage(Locales locales)
    {
        Locale[] written = [.. locales.Written()];
        // After the last language comes the first: with three, index 2 leads to 3 % 3 = 0. A
        // selected language that isn't in the list has index -1 and also leads to 0. The list must
        // not be empty, as % 0 throws.
        locales.Select(written[(Array.IndexOf(written, locales.Selected.Value) + 1) % written.Length].Code);
    }

    private static async Task TakePhoto()
    {
        var album = new ImageSaveWorker();
        // Taken before the permission is asked for, so that no question is in the photo, and
        // disposed when the method ends, after the saving.
        using var photo = await Game.Current.Screen.Capture();
        album.SetBytesWithTexture2D(photo);
        if (await album.CheckPermission())
            await album.SaveImageToPhotoApp();
    }
}
