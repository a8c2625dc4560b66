namespace Tovana.Common.Script.Manager;

/// <content>Brings in what the app needs before its first scene.</content>
public sealed partial class GameMainManager
{
    /// <summary>Reads how the app was built, which scenes there are, and what this device remembers. Without the scenes it fails.</summary>
    public async Task DefaultGameDataInit()
    {
        BuildRecordInfoManager.Initialize();
        await BuildRecordInfoManager.Instance.LoadBuildRecordAsync();
        Data.SetBuildVersionInfo(BuildRecordInfoManager.Instance.GetVersionInfo());
        await VideoDownLoadManager.Instance.VideoDataSetting();
        await Data.DefaultLectureDataSetting();
    }
}
