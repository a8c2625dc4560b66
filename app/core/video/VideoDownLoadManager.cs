using Tovana.Common.Script.Common.Model;

namespace Tovana.Common.Script.Manager;

/// <summary>Knows which videos there are on this computer and on the server, and fetches those that a lecture needs.</summary>
public sealed partial class VideoDownLoadManager : MonoManager<VideoDownLoadManager, DontDestroyable>
{
    private readonly VideoSpecOptionManager _videoSpecOptionManager = new();

    /// <summary>The folder of videos, here as on the server.</summary>
    public static string DownloadFolder => SaveAndLoadPath.VideoSaveFolderName;

    public string DownloadVideoListName => SaveAndLoadPath.VideoDownloadListName;

    /// <summary>The bytes that fetched videos take.</summary>
    public long VideoTotalSize { get; set; }

    /// <summary>What the server offers, by name.</summary>
    public Dictionary<string, VideoInfo> ServerVideoList { get; set; } = [];

    /// <summary>What is on this computer, by name.</summary>
    public Dictionary<string, VideoInfo> LocalVideoList { get; } = [];

    private static GameDataManager Data => GameDataManager.Instance;

    public override void Reset()
    {
        ServerVideoList.Clear();
        LocalVideoList.Clear();
    }

    public override void Terminate() { }

    /// <summary>Builds both lists.</summary>
    public async Task<bool> VideoDataSetting(Action? completedAction = null)
    {
        VideoTotalSize = 0;
        LocalVideoList.Clear();
        await CreateLocalVideoList();
        await GetServerVideoList();
        completedAction?.Invoke();
        return true;
    }

    public bool LocalHasVideo(string videoName) => LocalVideoList.ContainsKey(videoName);

    /// <summary>The path of a fetched video, or null when it is gone; then it also leaves the list.</summary>
    public string? DownLoadVideoExits(string videoFileName)
    {
        if (IsName(videoFileName) && Game.Files.Exists(FileOf(videoFileName)))
            return Game.Files.PathOf(FileOf(videoFileName));
        Forget(videoFileName);
        return null;
    }

    /// <summary>The path of a video that came with the app, or of one that developers try out.</summary>
    public string GetLocalVideoFilePath(string videoFileName, bool useDummyServerData) => useDummyServerData
        ? $"{Path.GetDirectoryName(Game.Files.ContentFolder)}/DummyServerData/{DownloadFolder}/{_GetVideoSpecForDevice()}/{videoFileName}{SaveAndLoadPath.VideoSaveExtension}"
        : $"{Game.Files.ContentFolder}/{FileOf(videoFileName)}";

    private static string FileOf(string videoName, string? extension = null) => $"{DownloadFolder}/{videoName}{extension ?? SaveAndLoadPath.VideoSaveExtension}";

    /// <summary>Names also come from the server: one that leads elsewhere names no video.</summary>
    private static bool IsName(string? name) => !string.IsNullOrEmpty(name) && name.IndexOfAny(['/', '\\', ':']) < 0 && !name.StartsWith('.');

    private void Forget(string videoName)
    {
        if (LocalVideoList.Remove(videoName, out var video))
            VideoTotalSize = Math.Max(0, VideoTotalSize - SizeOf(video));
    }

    /// <summary>In bytes; 0 where the list doesn't say it.</summary>
    internal static long SizeOf(VideoInfo video) => long.TryParse(video.FileSize, System.Globalization.CultureInfo.InvariantCulture, out var size) ? size : 0;
}
