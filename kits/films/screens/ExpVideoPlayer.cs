using Tovana.Common.Script.BaseFramework.Video;

namespace Tovana.Modules.Common.BrovanBase;

/// <summary>
/// A screen on which a lecture shows its films, the whole one or a frame in the scene. The last picture stays until the next film, or until
/// somebody hides the screen.
/// </summary>
public sealed class ExpVideoPlayer : Component
{
    /// <summary>The end of a film comes by itself.</summary>
    private const float UnskippableSeconds = 1;

    private readonly Queue<(double Time, Action Call)> _events = new();
    private MediaPlayerData? _film;
    private int _showing;

    public ExpVideoPool VideoPool { get; private set; } = null!;

    /// <summary>What it shows.</summary>
    public VideoImage UGUIPlayer { get; private set; } = null!;

    /// <summary>The film that it shows; empty without one.</summary>
    public string FileName => _film?.FileName ?? "";

    public bool IsPlaying => Player is { IsPlaying: true };

    /// <summary>The second that it shows.</summary>
    public double GetPlayTimeSec => Player?.Time ?? 0;

    public double GetVideoLength => Player?.Length ?? 0;

    private VideoPlayer? Player => _film?.MediaPlayer is { IsAlive: true, CanPlay: true } player ? player : null;

    /// <summary>Adds a screen to a lecture's scene, as large as the window or in a frame.</summary>
    public static ExpVideoPlayer Add(ExpVideoPool pool, Rect? frame = null) =>
        new Node("Screen", pool.Node).Add<ExpVideoPlayer>(screen => (screen.VideoPool, screen.UGUIPlayer) = (pool, VideoScreen.AddScreen(frame)));

    /// <summary>
    /// Shows a film from its start, and ends with it. One that loops plays on until the next film, or until somebody hides the screen: the call
    /// ends as soon as it plays. When another film takes the screen meanwhile, what comes after the call does not happen.
    /// </summary>
    public async Task Show(FennikVideoSettingData film, bool isLoop, CancellationToken token, params IEnumerable<VideoPlayingEventGrop> events)
    {
        // A film that can't be shown must not hold the child up: the story goes on.
        if (await ShowFirstPicture(film.videoName, token) is not { } player)
            return;
        var showing = _showing;
        foreach (var happening in events.Select(happening => (Time: TimeOf(happening, player), happening.EventAction)).OrderBy(static happening => happening.Time))
            _events.Enqueue(happening);
        (player.Volume, player.Loop) = (film.volume, isLoop);
        player.Play();
        if (isLoop)
            return;
        using (film.isSkip ? VideoSkip.Offer(VideoFinishEvent) : null)
            await Until(player.Length - UnskippableSeconds);
        await Until(player.Length);
        StayOrThrow(showing);
        CallWhatIsDue();

        Task Until(double time) => Wait.While(() => showing == _showing && player.Alive() && player.Time < time, token);
    }

    /// <summary>Shows how a film begins, and gives its player; null when it can't be shown.</summary>
    public async Task<VideoPlayer?> ShowFirstPicture(string film, CancellationToken token)
    {
        var showing = ++_showing;
        if (await VideoPool.GetPoolInVideo(film, token) is not { } next)
            return null;
        StayOrThrow(showing);
        Player?.Stop();
        LastPicture.FadeOver(UGUIPlayer, UGUIPlayer is { Node.IsActive: true, Player.Texture: { IsAlive: true } last } ? last : null);
        _film = next;
        _events.Clear();
        // It was made ready while the one before it played, and since then the child may have made what it shows.
        next.MediaPlayer.BeginAnew();
        UGUIPlayer.Player = next.MediaPlayer;
        VideoPlayerActive(true);
        return next.MediaPlayer;
    }

    /// <summary>Goes on after a pause.</summary>
    public void PlayVideo() => Player?.Play();

    public void PauseVideo() => Player?.Stop();

    public void SeekVideo(double seconds) => Player?.Seek(seconds);

    /// <summary>Ends the film at once, as if it had come to its end.</summary>
    public void VideoFinishEvent()
    {
        _events.Clear();
        Player?.Stop();
        Player?.Seek(GetVideoLength);
    }

    /// <summary>Shows or hides the screen. A hidden one plays nothing.</summary>
    public void VideoPlayerActive(bool isActive)
    {
        UGUIPlayer.Canvas!.Node.IsSwitchedOn = isActive;
        if (isActive)
            return;
        _showing++;
        _events.Clear();
        Player?.Stop();
        _film = null;
    }

    protected override void OnCreate() => this.PauseWithGame(() => Player);

    protected override void OnUpdate() => CallWhatIsDue();

    private void CallWhatIsDue()
    {
        while (_events.TryPeek(out var happening) && GetPlayTimeSec >= happening.Time)
            _events.Dequeue().Call();
    }

    private double TimeOf(VideoPlayingEventGrop happening, VideoPlayer film)
    {
        if (film.Cues.TryGetValue(happening.Cue, out var time))
            return time;
        if (!happening.MayLack)
            Game.Log.Error($"The film {FileName} has no moment \"{happening.Cue}\".");
        return double.PositiveInfinity;
    }

    private void StayOrThrow(int showing)
    {
        if (showing != _showing)
            throw new OperationCanceledException();
    }
}
