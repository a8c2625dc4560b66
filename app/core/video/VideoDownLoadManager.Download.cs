/*
 * Brings the local videos in line with what the server offers, and deletes them again.
 * DownloadVideoWithLabel loads the server's list if need be, then hands the names one by one to
 * DownloadVideo, which compares the two lists and leaves the transfer to Fetch.
 * LocalVideoHasWithLabel has to fill in the local digests first: an entry whose digest is still
 * empty differs from an offered one, so its video would be fetched again.
 */
using System.Globalization;
using Tovana.Common.Script.Common.Model;

namespace Tovana.Common.Script.Manager;

/// <content>Fetches and removes videos.</content>
public sealed partial class VideoDownLoadManager
{
    /// <summary>Fetches the videos of a scene that are missing or have changed, one after the other.</summary>
    public async Task<string[]> DownloadVideoWithLabel(
        string label, Action<string[]>? completedAction = null, Action<float>? progressAction = null, Action<Exception>? errorAction = null)
    {
        var names = Data.GetVideoNames(label);
        if (names.Length == 0)
            progressAction?.Invoke(1);
        else if (!Data.videoDataState.isServerListLoadComplete)
            await GetServerVideoList();
        // A failed video ends the loop with its exception: those after it are not tried, and
        // completedAction is not called.
        for (var i = 0; i < names.Length; i++)
        {
            // A for loop has one variable for all its rounds, so the callback keeps a copy. With
            // the second of four videos half done it reports (1 + 0.5) / 4 = 0.375.
            var before = i;
            await DownloadVideo(names[i], null, progress => progressAction?.Invoke((before + progress) / names.Length), errorAction);
        }
        completedAction?.Invoke(names);
        return names;
    }

    /// <summary>
    /// Fetches a video unless the one that is here is good: the same as the server's, or the only one to be had. What arrives is checked before it
    /// takes the place of an older one.
    /// </summary>
    public Task<string> DownloadVideo(
        string videoName,
        Action<string>? completedAction = null,
        Action<float>? progressAction = null,
        Action<Exception>? errorAction = null,
        string? videoExtension = null)
    {
        var offered = ServerVideoList.GetValueOrDefault(videoName);
        var isServerKnown = Data.videoDataState.isServerListLoadComplete;
        // Without a server list, or for a video that the list doesn't name, the local copy is good
        // enough. Otherwise the digests are compared as text, capitals included.
        if (LocalVideoList.TryGetValue(videoName, out var local) && (!isServerKnown || offered is null || offered.Hash == local.Hash))
        {
            progressAction?.Invoke(1);
            return Task.FromResult(videoName);
        }
        if (isServerKnown && IsName(videoName))
            return Fetch(videoName, offered, completedAction, progressAction, errorAction, videoExtension);
        // Nothing is here and nothing can be fetched. This method is not async, so the exception
        // leaves the call itself and not the task.
        var error = new VideoException(ManagerExceptionType.VideoDownLoad);
        errorAction?.Invoke(error);
        throw error;
    }

    public async Task<string[]> RemoveVideoWithLabel(string label, Action<string[]>? completedAction = null, Action<Exception>? errorAction = null)
    {
        var names = Data.GetVideoNames(label);
        foreach (var name in names)
            await RemoveVideo(name);
        completedAction?.Invoke(names);
        return names;
    }

    /// <summary>Deletes a fetched video.</summary>
    public Task<string> RemoveVideo(string videoName, Action<string>? completedAction = null, Action<Exception>? errorAction = null, string? videoExtension = null)
    {
        try
        {
            if (LocalVideoList.ContainsKey(videoName))
            {
                var file = FileOf(videoName, videoExtension);
                if (Game.Files.Exists(file))
                    Game.Files.Delete(file);
                // Comes after the deletion, so that a file that could not be deleted stays in the
                // list.
                Forget(videoName);
            }
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            errorAction?.Invoke(error);
            return Task.FromException<string>(error);
        }
        completedAction?.Invoke(videoName);
        return Task.FromResult(videoName);
    }

    /// <summary>Deletes all fetched videos, one a frame.</summary>
    public async Task CachingClearCache()
    {
        // The list is emptied before the first wait, so that nobody who runs between two frames
        // finds a video whose file is about to go.
        LocalVideoList.Clear();
        VideoTotalSize = 0;
        foreach (var file in Game.Files.List(DownloadFolder))
        {
            Game.Files.Delete($"{DownloadFolder}/{file}");
            await Wait.NextFrame(Lifetime.Token);
        }
        Game.Files.DeleteFolder(DownloadFolder);
    }

    private async Task<string> Fetch(
        string name, VideoInfo? offered, Action<string>? completedAction, Action<float>? progressAction, Action<Exception>? errorAction, string? extension)
    {
        try
        {
            var transfer = new Transfer();
            // Without an offered digest there is nothing to check the arrival against, and null is
            // passed.
            var arrival = Game.Services.Get<Web>().Download(
                _GetVideoRequestPath(name, extension), FileOf(name), offered?.Hash is { Length: > 0 } promised ? FileDigest.Md5(promised) : null, transfer, Lifetime.Token);
            while (!arrival.IsCompleted)
            {
                progressAction?.Invoke(transfer.Fraction);
                await Wait.NextFrame(Lifetime.Token);
            }
            // The loop only watches for the end; a failed transfer throws here.
            await arrival;
            progressAction?.Invoke(1);
            var file = new FileInfo(Game.Files.PathOf(FileOf(name)));
            // The digest is taken from the file on disk, so the entry has the form that DigestOf
            // writes, whatever the server sent.
            var hash = await Game.Work.Run(() => DigestOf(file));
            // A known entry is changed in place, and a new one is added only now that its file is
            // complete.
            var entry = LocalVideoList.TryGetValue(name, out var known) ? known : LocalVideoList[name] = new VideoInfo();
            (entry.FileName, entry.Hash, entry.FileSize) = (name, hash, file.Length.ToString(CultureInfo.InvariantCulture));
        }
        catch (Exception error) when (error is WebException or IOException or UnauthorizedAccessException)
        {
            // Callers get one kind of exception for network and disk errors, with the cause in its
            // message. A cancellation is not caught above and passes without errorAction.
            var failure = new VideoException(ManagerExceptionType.VideoDownLoad) { message = $"CDN{name} Video Down Fail!! \n{error.Message}" };
            errorAction?.Invoke(failure);
            throw failure;
        }
        completedAction?.Invoke(name);
        return name;
    }

    /// <summary>
    /// The quality is a folder in the address. It comes from the server's entry only if it exactly
    /// matches a name in EVideoSpec; a missing or unknown one becomes Normal.
    /// </summary>
    public string _GetVideoRequestPath(string videoName, string? videoExtension) => AddressOf(
        Array.Find(Enum.GetNames<EVideoSpec>(), name => name == ServerVideoList.GetValueOrDefault(videoName)?.SpecName) ?? $"{EVideoSpec.Normal}",
        videoName + (videoExtension ?? SaveAndLoadPath.VideoSaveExtension));
}
