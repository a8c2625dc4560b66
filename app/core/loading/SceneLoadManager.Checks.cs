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

    /// <summary>The bytes still to fetch, videos included; -1 when that can't be found out.</summary>
    public async Task<long> GetDownLoadSize(SceneDataInfo sceneDataInfo)
    {
        if (GameDataManager.Instance.GetSceneResourceData(sceneDataInfo.resourceCode) is not { IsLocal: false } resource)
            return 0;
        try
        {
            var fileSize = await AssetReferenceLoadManager.Instance.CheckDownloadFileSizeWithCheckCatalogAndUpdate(sceneDataInfo.resourceCode!);
            return fileSize + await GetVideoSize(sceneDataInfo.resourceCode!, resource.videoNames ?? []);
        }
        catch (Exception error)
        {
            Game.Log.Exception(error, "GetDownLoadSize -> File Size Error");
            return -1;
        }
    }

    /// <summary>The bytes of the videos that are missing or have changed. One that the server doesn't offer needs none.</summary>
    private static async Task<long> GetVideoSize(string label, string[] names)
    {
        if (names.Length == 0)
            return 0;
        var videos = VideoDownLoadManager.Instance;
        await videos.LocalVideoHasWithLabel(label);
        if (!GameDataManager.Instance.videoDataState.isServerListLoadComplete)
            await videos.GetServerVideoList();
        var size = 0L;
        foreach (var name in names)
            if (videos.ServerVideoList.TryGetValue(name, out var offered) && offered.Hash != videos.LocalVideoList.GetValueOrDefault(name)?.Hash)
                size += VideoDownLoadManager.SizeOf(offered);
        return size;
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
        var version = GameDataManager.Instance.BuildVersion;
        var profile = BuildRecordInfoManager.IsInitialized ? BuildRecordInfoManager.Instance.GetAddressableProfile() : EAddressableProfile.None;
        var content = SaveAndLoadPath.GetCDN(profile, version?.cdnVersion ?? "");
        Transition.FadeIn(null, 0.5f).Forget();
        Gresk.Instance.SendErrorLog("SceneLoadFail", $"[LoadAdditiveSceneWithWaitTask] Main Home Load Fail({version?.contentVersion}, {content}):: {e}", GetName());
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
