namespace Tovana.Common.Script.BaseFramework.Video;

/// <summary>A video player with the file that it has open, and all that it has told of it.</summary>
public sealed partial class MediaPlayerData(VideoPlayer mediaPlayer)
{
    /// <summary>Told of each event of the player.</summary>
    public event Action<EventType>? OnEvent;

    /// <summary>Told of each failure of the player.</summary>
    public event Action<ErrorCode>? OnError;

    /// <summary>All events since the file was opened.</summary>
    public EventType CalledEvent { get; private set; }

    /// <summary>All failures since the file was opened.</summary>
    public ErrorCode CalledError { get; private set; }

    /// <summary>The name of the open video; empty when none is open.</summary>
    public string FileName { get; private set; } = "";

    public VideoPlayer MediaPlayer { get; } = mediaPlayer;

    /// <summary>Whether the player accepted the file.</summary>
    public bool IsMediaOpened { get; private set; }

    /// <summary>Opens a file unless the one of this name is open already; tells whether the player accepts it.</summary>
    public bool OpenMedia(string fileName, string? mediaPath)
    {
        if (IsMediaOpened && FileName == fileName)
            return true;
        if (IsMediaOpened)
            CloseMedia();
        FileName = fileName;
        MediaPlayer.Told += OnTold;
        return IsMediaOpened = MediaPlayer.Open(mediaPath);
    }

    /// <summary>Closes the file and forgets who listened.</summary>
    public void CloseMedia()
    {
        if (MediaPlayer.IsAlive)
            MediaPlayer.Close();
        MediaPlayer.Told -= OnTold;
        (IsMediaOpened, FileName, CalledEvent, CalledError, OnEvent, OnError) = (false, "", EventType.None, ErrorCode.None, null, null);
    }

    /// <summary>Reports the failures.</summary>
    public void LogError()
    {
        var errors = Enum.GetValues<ErrorCode>().Where(error => error != ErrorCode.None && CalledError.HasFlag(error));
        Game.Current.Log.Error($"MediaPlayerData[Error Log] : {string.Concat(errors.Select(static error => $"{error}\n"))}");
    }

    private void OnTold(VideoEvent what, VideoError error)
    {
        // The player's events have the same names. All is noted down before anybody is told, so that whoever hears of a failure can report it.
        _ = Enum.TryParse<EventType>($"{what}", out var eventType);
        _ = Enum.TryParse<ErrorCode>($"{error}", out var errorCode);
        CalledEvent |= eventType;
        CalledError |= errorCode;
        if (eventType != EventType.None)
            OnEvent?.Invoke(eventType);
        if (errorCode != ErrorCode.None)
            OnError?.Invoke(errorCode);
    }
}
