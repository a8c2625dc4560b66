/*
 * Builds the two lists that decide which videos must be fetched: what lies in the download folder,
 * and what the server offers. CreateLocalVideoList fills the first quickly, without digests;
 * LocalVideoHasWithLabel adds these later for the videos of one scene. RequestRemoteVideoList
 * replaces the second list together with the state that tells whether it loaded. LocalVideoCheck
 * runs the same folder walk with digests at once, into a list of its own.
 */
using System.Globalization;
using System.Security.Cryptography;
using System.Text.Json;
using Tovana.Common.Script.Common.Model;

namespace Tovana.Common.Script.Manager;

/// <content>Makes and checks the lists.</content>
public sealed partial class VideoDownLoadManager
{
    /// <summary>
    /// Compared with the last ending only: "clip.mp4.part" counts as ".part" and is left out, or it
    /// would be listed as a video named "clip.mp4".
    /// </summary>
    private static readonly string[] s_noVideos = [".json", ".meta", ".new", ".part"];

    /// <summary>Lists the videos that were fetched before.</summary>
    public Task<Dictionary<string, VideoInfo>> CreateLocalVideoList() =>
        ListFolder(LocalVideoList, Game.Files.PathOf(DownloadFolder), file =>
        {
            // Runs only for names that are new to the list, so listing the folder again doesn't
            // count a video twice.
            VideoTotalSize += file.Length;
            // The empty digest means "not read yet", which spares reading each video in full here.
            // FullName is kept so that it can be read later.
            return new VideoInfo { FullName = file.FullName, Hash = "" };
        });

    /// <summary>Lists a folder with the digests of its videos: the result, written as JSON, is what a server offers.</summary>
    public Task<Dictionary<string, VideoInfo>> LocalVideoCheck(string? localPath = null) =>
        ListFolder([], localPath ?? Game.Files.PathOf(DownloadFolder), static file => new VideoInfo { Hash = DigestOf(file) });

    /// <summary>What the server offers; it is asked only as long as it has not answered.</summary>
    public async Task<Dictionary<string, VideoInfo>> GetServerVideoList(Action<Dictionary<string, VideoInfo>>? completedAction = null) =>
        ServerVideoList.Count > 0 || GetRemoteVideoListPath().Length == 0 ? ServerVideoList : await RequestRemoteVideoList(completedAction);

    /// <summary>Asks the server in any case. Without a good answer the list is empty.</summary>
    public async Task<Dictionary<string, VideoInfo>> RequestRemoteVideoList(Action<Dictionary<string, VideoInfo>>? completedAction = null)
    {
        Dictionary<string, VideoInfo>? list = null;
        try
        {
            list = Json.Read<Dictionary<string, VideoInfo>>(await ObservableWebRequest.Get(GetRemoteVideoListPath()).FirstAsync());
        }
        catch (Exception error) when (error is UnityWebRequestErrorException or JsonException)
        {
            Game.Log.Warning($"[VideoDownLoadManager] {error.Message}");
        }
        // An empty list still counts as loaded; an error or a JSON null doesn't, and then
        // DownloadVideo accepts whatever copy is here.
        Data.videoDataState = new VideoDataState { time = Game.Clock.Now, isServerListLoadComplete = list is not null };
        // JSON may hold null for an entry, and the keys later become parts of paths, so entries
        // that fail either test are dropped.
        ServerVideoList = list?.Where(static entry => entry.Value is not null && IsName(entry.Key)).ToDictionary() ?? [];
        if (list is not null)
            completedAction?.Invoke(ServerVideoList);
        return ServerVideoList;
    }

    /// <summary>Makes sure that the digests of a scene's videos are known. A failure is reported, and the scene goes on without.</summary>
    public async Task<string[]> LocalVideoHasWithLabel(
        string label, Action<string[]>? completedAction = null, Action<float>? progressAction = null, Action<Exception>? errorAction = null)
    {
        var names = Data.GetVideoNames(label);
        if (names.Length == 0)
            progressAction?.Invoke(1);
        try
        {
            for (var i = 0; i < names.Length; i++)
            {
                if (!LocalVideoList.TryGetValue(names[i], out var video))
                    continue;
                // A digest is worked out once and kept. Entries that Fetch adds have no FullName,
                // but they have their digest already and don't get here.
                if (string.IsNullOrEmpty(video.Hash))
                    video.Hash = await Game.Work.Run(() => DigestOf(new FileInfo(video.FullName!)));
                // After the third of four videos this is (2 + 1) / 4 = 0.75; the float keeps the
                // division from being cut to a whole number.
                progressAction?.Invoke((i + 1f) / names.Length);
            }
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            // The digests not reached stay empty, and completedAction is still called with all
            // names.
            Game.Log.Exception(error, "[VideoDownLoadManager]");
            errorAction?.Invoke(error);
        }
        completedAction?.Invoke(names);
        return names;
    }

    /// <summary>
    /// Gives 32 hexadecimal digits in capitals. DownloadVideo compares them as text with the
    /// server's, so another form would make each offered video look changed.
    /// </summary>
    private static string DigestOf(FileInfo file)
    {
        using var stream = file.OpenRead();
        return Convert.ToHexString(MD5.HashData(stream));
    }

    /// <summary>
    /// The list lies in the folder of the device's quality, while each video's own folder follows
    /// from its entry.
    /// </summary>
    private static string GetRemoteVideoListPath() => AddressOf($"{Instance._GetVideoSpecForDevice()}", SaveAndLoadPath.VideoDownloadListName);

    /// <summary>Empty when all content comes with the app.</summary>
    private static string AddressOf(string quality, string file) =>
        RemotePath.GetVideoRemotePath(BuildRecordInfoManager.Instance.GetAddressableProfile()) is { IsRemote: true, Root: var root }
            ? string.Join('/', root, DownloadFolder, quality, file)
            : "";

    /// <summary>
    /// Works through the folder before it returns; the task only carries the result or the failure.
    /// A folder that doesn't exist gives the list unchanged.
    /// </summary>
    private Task<Dictionary<string, VideoInfo>> ListFolder(Dictionary<string, VideoInfo> list, string folder, Func<FileInfo, VideoInfo> describe)
    {
        try
        {
            string[] files = Directory.Exists(folder) ? Directory.GetFiles(folder) : [];
            // The fixed order decides which of two files with one name is kept: "a.mov" comes
            // before "a.mp4", whatever order the system lists them in.
            foreach (var path in files.Order(StringComparer.Ordinal))
                if (!s_noVideos.Contains(Path.GetExtension(path)) && Path.GetFileNameWithoutExtension(path) is { Length: > 0 } name)
                    List(list, name, new FileInfo(path), describe);
            return Task.FromResult(list);
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            Game.Log.Exception(error, "[VideoDownLoadManager]");
            return Task.FromException<Dictionary<string, VideoInfo>>(new VideoException(ManagerExceptionType.LocalVideoCheck));
        }
    }

    private void List(Dictionary<string, VideoInfo> list, string name, FileInfo file, Func<FileInfo, VideoInfo> describe)
    {
        // Names have no ending, so files that differ only in that meet here.
        if (list.ContainsKey(name))
        {
            Game.Log.Warning($"[VideoDownLoadManager] There is another video \"{name}\" already: {file.Name} is left out.");
            return;
        }
        var video = list[name] = describe(file);
        (video.FileName, video.FileSize) = (name, file.Length.ToString(CultureInfo.InvariantCulture));
    }
}
