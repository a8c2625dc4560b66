namespace Tovana.Common.Script.Manager.GameData;

/// <content>Where the videos of scenes lie.</content>
public sealed partial class GameDataManager
{
    /// <summary>The path of one of a scene's videos, or null when it isn't on this device.</summary>
    public string? GetVideoPath(string resourceKey, string videoFileName, bool useDummyServerData)
    {
        if (GetSceneResourceData(resourceKey) is not { } resource)
        {
            Game.Log.Error($"Not Found Resource Data {resourceKey}");
            return null;
        }
        if (!(resource.videoNames ?? []).Contains(videoFileName))
        {
            Game.Log.Error($"No VideoFileName in sceneDataInfo.videoFiles {resourceKey}");
            return null;
        }
        var videos = VideoDownLoadManager.Instance;
        return resource.IsLocal ? videos.GetLocalVideoFilePath(videoFileName, useDummyServerData) : videos.DownLoadVideoExits(videoFileName);
    }
}
