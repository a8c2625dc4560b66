namespace Tovana.Lobby.HomeMain.Script;

/// <content>A child grows: its parents say so, or it goes on by itself.</content>
public sealed partial class HomeMainEntry
{
    /// <summary>Celebrates an age that was given to the child elsewhere, once, and not below a sleeping Bimo.</summary>
    private async Task ForcedChangeCheck()
    {
        await Wait.While(static () => AppSettingManager.Instance.IsShown, Lifetime.Token);
        var user = Data.UserInfo;
        // Whoever is greeted first comes back here.
        if (Data.IsNotLoginUser() || !user.forcedChange || SceneLoadManager.Instance.IsChanging || LectureStateManager.Instance.Shown is not null)
            return;
        if (user.level is { previous.code: { Length: > 0 } before, current.code: { Length: > 0 } now })
            await ShowLevelChange(before, now);
        await ShowWaiting(async () =>
        {
            await APIManager.Instance.ForcedChange(false);
            user.forcedChange = false;
        });
    }

    /// <summary>Celebrates what parents have changed, unless the host has marked it: then the child sees it as soon as it can.</summary>
    private async Task CelebrateChange(UserDataInfo before)
    {
        var isOther = Data.UserInfo.id == before.id && LevelOf(before) != LevelOf(Data.UserInfo);
        if (isOther && !Data.UserInfo.forcedChange && !SceneLoadManager.Instance.IsChanging && !AppSettingManager.Instance.IsShown)
            await ShowLevelChange(LevelOf(before), LevelOf(Data.UserInfo));
        await ForcedChangeCheck();
    }

    /// <summary>Moves the child on to the next age, celebrates that, and shows its new games.</summary>
    private async Task ChangeKidLevel()
    {
        try
        {
            var before = LevelOf(Data.UserInfo);
            await ShowWaiting(static async () =>
            {
                if (await APIManager.Instance.ChangeKidLevel() is not null)
                    await Main.AskWhoPlays();
            });
            // Without a next age nobody has grown.
            if (LevelOf(Data.UserInfo) is { } now && now != before)
                await ShowLevelChange(before, now);
            await ShowWaiting(() => ShowAnew(HomeViewType.HomeMain));
        }
        catch (Exception error) when (IsAlive)
        {
            Game.Log.Warning($"[HomeMainEntry] ChangeKidLevel: {error.Message}");
            ShowPopup(PopupOptionType.NotFindConfirm);
        }
    }

    /// <summary>The celebration calls the old age the one that it goes to.</summary>
    private static async Task ShowLevelChange(string? before, string? now)
    {
        await LectureStateManager.Instance.Show(LectureStateViewType.LevelChange, new LectureStateOption { to = before, from = now });
        LectureStateManager.Instance.Hide(LectureStateViewType.LevelChange, null);
    }
}
