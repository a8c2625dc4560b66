namespace Tovana.Common.Script.Manager;

/// <content>Whether a scene's content may be fetched, and what the child is told when it may not.</content>
public sealed partial class SceneLoadManager
{
    private const float WideButton = 395;

    private static PopupManager Popups => PopupManager.Instance;

    /// <summary>True for every scene but the home screen.</summary>
    public static bool IsLectureResourceCode(string? resourceCode) => resourceCode != GameDataManager.Instance.homeDataInfo.resourceCode;

    /// <summary>Whether the present network allows what the scene still needs; tells the child when it does not.</summary>
    public async Task<bool> CanDownloadWithNetwork(SceneDataInfo sceneDataInfo)
    {
        var data = GameDataManager.Instance;
        if (data.IsLocalScene(sceneDataInfo))
            return true;
        var isDownloaded = data.IsDownLoadScene(sceneDataInfo.resourceCode!);
        switch (data.IsNetworkLoadable())
        {
            case NetworkLoadableType.NetworkLoadable:
                return true;
            case NetworkLoadableType.Disabled when isDownloaded:
                return true;
            case NetworkLoadableType.Disabled:
                Popups.ShowPopup(new PopupOption { popupType = PopupType.NetWork, popupOptionType = PopupOptionType.NetWork });
                return false;
            default:
                if ((sceneDataInfo.courseCode == data.introDataInfo.courseCode && data.isFirstIntro)
                    || (isDownloaded && await GetDownLoadSize(sceneDataInfo) == 0))
                    return true;
                ShowWifiPopup();
                return false;
        }
    }

    /// <summary>Whether the download leaves room on the disk; tells the child when it does not.</summary>
    public async Task<bool> CanDownloadHasFreeDiskSpace(SceneDataInfo sceneDataInfo)
    {
        if (await UseDownLoad(sceneDataInfo))
            return true;
        ShowDiskSpacePopup();
        return false;
    }

    /// <summary>Whether what the scene still needs fits on the disk.</summary>
    public async Task<bool> UseDownLoad(SceneDataInfo sceneDataInfo) => await DownloadRoom.Has(await GetDownLoadSize(sceneDataInfo));

    /// <summary>The bytes still to fetch; -1 when that can't be found out.</summary>
    public async Task<long> GetDownLoadSize(SceneDataInfo sceneDataInfo)
    {
        if (GameDataManager.Instance.GetSceneResourceData(sceneDataInfo.resourceCode) is null or { IsLocal: true })
            return 0;
        try
        {
            return await AssetReferenceLoadManager.Instance.CheckDownloadFileSizeWithCheckCatalogAndUpdate(sceneDataInfo.resourceCode!);
        }
        catch (Exception error)
        {
            Game.Log.Exception(error, "GetDownLoadSize -> File Size Error");
            return -1;
        }
    }

    public void ShowDiskSpacePopup() => Popups.ShowPopup(new PopupOption
    {
        popupType = PopupType.NotFindPage,
        popupOptionType = PopupOptionType.NotFindConfirm,
        title = Game.Locales.Text("NotFindPopupDiskSpaceTitle"),
        subjectTitle = Game.Locales.Text("NotFindPopupDiskSpaceSubTitle"),
    });

    /// <summary>Not even the home screen can be loaded: all that is left is to quit.</summary>
    public void MainHomeLoadFail(Exception? e)
    {
        Transition.FadeIn(null, 0.5f).Forget();
        Gresk.Instance.SendErrorLog("SceneLoadFail", $"[LoadAdditiveSceneWithWaitTask] Main Home Load Fail:: {e}", GetName());
        Popups.ShowEventSystem();
        Popups.ShowPopup(new PopupOption
        {
            popupType = PopupType.NotFindPage,
            popupOptionType = PopupOptionType.NotFindConfirm,
            title = Game.Locales.Text("NotFindErrorPopupContentTitle"),
            confirmCallBack = _ => Game.Quit(),
        });
    }

    private void ShowWifiPopup() => Popups.ShowPopup(new PopupOption
    {
        popupType = PopupType.NetWork,
        popupOptionType = PopupOptionType.NetWorkSetting,
        title = Game.Locales.Text("NetworkWifiPopupContentTitle"),
        useCancelButton = true,
        confirmButtonMinWidth = WideButton,
        cancelButtonMinWidth = WideButton,
        confirmButtonTitle = Game.Locales.Text("NetworkWifiPopupConfirmButtonTitle"),
        confirmCallBack = _ =>
        {
            Popups.OnAppSetting.OnNext(nameof(PopupOptionType.NetWorkSetting));
            Popups.HidePopup();
        },
    });
}
