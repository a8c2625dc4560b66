namespace Tovana.Common.Script.BaseFramework.Video;

/// <summary>The screen on which a lecture shows its videos, one at a time.</summary>
public sealed class MediaPlayerController : Component
{
    private const string NotInPool = "Add the video to the pool first.", NoPlayer = "There is no media player.";
    private const string NotOpen = "No video is open.", CantPlay = "The video can't be played.";

    /// <summary>Holds the screen; stages switch it on and off.</summary>
    public Canvas displayCanvas = null!;

    /// <summary>The screen itself; what it shows is the current player.</summary>
    public VideoImage displayUGUI = null!;

    public MediaPlayerPool mediaPlayerPool = null!;

    public Canvas DisplayCanvas => displayCanvas;
    public MediaPlayerPool MediaPlayerPool => mediaPlayerPool;

    /// <summary>The player that was shown last.</summary>
    public MediaPlayerData? CurrentMediaPlayerData { get; private set; }

    private VideoPlayer? Current => displayUGUI.Player.Alive() ? displayUGUI.Player : null;

    /// <summary>Whether the video is open and its first picture there.</summary>
    public static bool CanPlayMediaPlayerData(MediaPlayerData? mediaPlayerData) =>
        mediaPlayerData is { IsMediaOpened: true, MediaPlayer.CanPlay: true } && mediaPlayerData.CalledEvent.HasFlag(MediaPlayerData.EventType.FirstFrameReady);

    /// <summary>Shows the first picture of an open video.</summary>
    public MediaPlayerData? PrepareVideoScreen(string fileName)
    {
        if (!Show(fileName))
            return null;
        CurrentMediaPlayerData!.MediaPlayer.Rewind();
        return CurrentMediaPlayerData;
    }

    /// <summary>Shows and plays an open video; tells whether it plays.</summary>
    public bool PlayVideo(string fileName, bool loop, float volume) => Show(fileName) && PlayVideo(loop, volume);

    /// <summary>Plays what is on the screen, from where it stands; tells whether it plays.</summary>
    public bool PlayVideo(bool loop, float volume)
    {
        if (Find() is not { } player)
            return false;
        if (CanPlayMediaPlayerData(CurrentMediaPlayerData))
        {
            (player.Volume, player.Loop) = (volume, loop);
            player.Play();
            return true;
        }
        if (CurrentMediaPlayerData is not { IsMediaOpened: true })
            Game.Log.Error(NotOpen);
        else if (!player.CanPlay)
            Game.Log.Error(CantPlay);
        return false;
    }

    public void StopVideo() => Find()?.Stop();

    public void SetVolume(float volume)
    {
        if (Find() is { } player)
            player.Volume = volume;
    }

    /// <summary>The length of the video on the screen, in seconds.</summary>
    public double GetDuration() => Find()?.Length ?? 0;

    private bool Show(string fileName)
    {
        if (mediaPlayerPool.GetOpenedMediaPlayer(fileName) is not { } data)
        {
            Game.Log.Error(NotInPool);
            return false;
        }
        Current?.Stop();
        (displayUGUI.Player, CurrentMediaPlayerData) = (data.MediaPlayer, data);
        return true;
    }

    private VideoPlayer? Find()
    {
        if (Current is null)
            Game.Log.Error(NoPlayer);
        return Current;
    }
}
