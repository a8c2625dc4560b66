using Tovana.Common.Script.BaseFramework.Video;

namespace Tovana.Modules.Common.BrovanBase;

/// <summary>The films of a lecture: each is made ready before its turn, and given back after it.</summary>
public sealed class ExpVideoPool : MediaPlayerPool
{
    /// <summary>The longest time that a child waits for a film, in seconds.</summary>
    private const float LongestLoad = 10;

    private readonly HashSet<string> _wanted = [];

    /// <summary>Makes a film ready, and waits until it is. Gives null when it can't be shown.</summary>
    public async Task<MediaPlayerData?> GetPoolInVideo(string fileName, CancellationToken token = default)
    {
        _wanted.Add(fileName);
        // Whoever asks a second time takes the one that is open, or on its way.
        var film = GetOpenedMediaPlayer(fileName) ?? OpenMediaPlayer(fileName);
        var (clock, end) = (Game.Clock, Game.Clock.RealTime + LongestLoad);
        await Wait.While(() => film is { IsMediaOpened: true, MediaPlayer.CanPlay: false, CalledError: 0 } && clock.RealTime < end, token);
        if (MediaPlayerController.CanPlayMediaPlayerData(film))
            return film;
        Game.Log.Error($"The film {fileName} can't be shown.");
        return null;
    }

    /// <summary>Makes a film ready while something else goes on.</summary>
    public void LoadPoolVideoFile(string fileName) => GetPoolInVideo(fileName, Lifetime.Token).Forget();

    /// <summary>Gives back all films but these.</summary>
    public void CheckUnLoadPoolVideoFile(params IReadOnlyCollection<string> keep)
    {
        foreach (var fileName in _wanted.Except(keep).ToArray())
        {
            _wanted.Remove(fileName);
            CloseMediaPlayer(fileName);
        }
    }
}
