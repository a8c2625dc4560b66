namespace Tovana.Common.Script.BaseFramework.Video;

/// <summary>The video players of a lecture: one for each open video, and closed ones that wait for the next.</summary>
public class MediaPlayerPool : Component, IMediaPlayerPool
{
    /// <summary>The lecture whose videos these are.</summary>
    public string resourceCode = "";

    public VideoPlayer mediaPlayerPrefab = null!;

    /// <summary>Where new players go; below the pool itself unless it is set.</summary>
    public Node? videoParent;

    private readonly Dictionary<string, Opened> _openedDataDict = [];
    private readonly Queue<MediaPlayerData> _closedDataQueue = new();

    public string ResourceCode { get => resourceCode; set => resourceCode = value; }

    /// <summary>
    /// Opens a video, or gives the player that has it open already. Whether it could be opened stands in the result. Each opening wants a
    /// closing: two stages may show the same video one after the other.
    /// </summary>
    public virtual MediaPlayerData OpenMediaPlayer(string fileName)
    {
        if (_openedDataDict.TryGetValue(fileName, out var opened))
        {
            opened.Users++;
            return opened.Data;
        }
        var data = _closedDataQueue.TryDequeue(out var closed) ? closed : CreateVideoPoolData();
        if (data.OpenMedia(fileName, GetMediaPath(fileName)))
        {
            _openedDataDict[fileName] = new Opened(data);
            return data;
        }
        data.CloseMedia();
        _closedDataQueue.Enqueue(data);
        return data;
    }

    public virtual MediaPlayerData? GetOpenedMediaPlayer(string fileName) => _openedDataDict.GetValueOrDefault(fileName)?.Data;

    public bool IsMediaPlayerOpened(string fileName) => _openedDataDict.ContainsKey(fileName);

    /// <summary>Closes the video when nobody else has it open, and keeps the player.</summary>
    public virtual void CloseMediaPlayer(string fileName)
    {
        if (_openedDataDict.TryGetValue(fileName, out var opened) && --opened.Users <= 0)
            Close(fileName, opened.Data);
    }

    /// <summary>Destroys the players that have nothing to show.</summary>
    public void DeleteClosedMediaPlayers()
    {
        while (_closedDataQueue.TryDequeue(out var data))
            if (data.MediaPlayer.IsAlive)
                data.MediaPlayer.Node.Destroy();
    }

    /// <summary>Closes all videos, whoever still uses them, and destroys all players.</summary>
    public void DeleteAllMediaPlayers()
    {
        foreach (var (fileName, opened) in _openedDataDict.ToArray())
            Close(fileName, opened.Data);
        DeleteClosedMediaPlayers();
    }

    protected virtual MediaPlayerData CreateVideoPoolData()
    {
        var player = mediaPlayerPrefab.Copy(videoParent ?? Node);
        player.Node.IsSwitchedOn = true;
        return new MediaPlayerData(player);
    }

    /// <summary>Where the video lies, or null when it isn't there.</summary>
    protected virtual string? GetMediaPath(string fileName) => GameDataManager.Instance.GetVideoPath(resourceCode, fileName, false);

    protected override void OnCreate() => videoParent ??= Node;

    private void Close(string fileName, MediaPlayerData data)
    {
        _openedDataDict.Remove(fileName);
        data.CloseMedia();
        _closedDataQueue.Enqueue(data);
    }

    private sealed class Opened(MediaPlayerData data)
    {
        public MediaPlayerData Data => data;
        public int Users { get; set; } = 1;
    }
}
