namespace Tovana.Common.Script.Manager;

/// <content>Brings in what the app needs before its first scene.</content>
public sealed partial class GameMainManager
{
    /// <summary>Reads how the app was built, which scenes there are, and what this device remembers. Without the scenes it fails.</summary>
    public async Task DefaultGameDataInit()
    {
        await ReadBuildRecord();
        ServeContent(BuildRecordInfoManager.Instance.GetAddressableProfile());
        await VideoDownLoadManager.Instance.VideoDataSetting();
        await Data.DefaultLectureDataSetting();
    }

    private static async Task ReadBuildRecord()
    {
        BuildRecordInfoManager.Initialize();
        await BuildRecordInfoManager.Instance.LoadBuildRecordAsync();
        Data.SetBuildVersionInfo(BuildRecordInfoManager.Instance.GetVersionInfo());
    }

    /// <summary>Whether nothing has to be fetched from the web, so that no scene need wait for it.</summary>
    public static bool BringsAllContent => !AddressableProfileUtils.IsRemoteProfile(BuildRecordInfoManager.Instance.GetAddressableProfile());

    /// <summary>Gives back the room that fetched content takes.</summary>
    public Task ClearCache(bool clearVideoCache) => Data.ClearCache(clearVideoCache);

    /// <summary>A build that didn't bring all its content along finds the rest on the web.</summary>
    private void ServeContent(EAddressableProfile profile)
    {
        if (AddressableProfileUtils.IsRemoteProfile(profile))
            Game.Assets.Serve(RemotePath.GetRemoteRootPath(profile, ERemoteResourceType.AssetBundle));
    }
}
