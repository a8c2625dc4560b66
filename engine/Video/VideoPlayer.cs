namespace Tovana.Engine;

/// <summary>
/// Plays a video. It keeps to real time, so whoever pauses the game pauses the video, too. After each opening it tells either that
/// the first picture is there or that the video can't be played, never both.
/// </summary>
public sealed class VideoPlayer : Component, IDisposable
{
    private Film? _film;
    private FilmWorld? _world;
    private Texture? _texture;
    private SoundSource? _sound;
    [Setting] private float _volume = 1;
    [Setting] private float _rate = 1;

    // Counts the openings, so that nothing is told of a video that was closed meanwhile.
    private int _opening;

    /// <summary>Tells what happens to the video; the error is <see cref="VideoError.None"/> for all other events.</summary>
    public event Action<VideoEvent, VideoError>? Told;

    /// <summary>Whether the video begins anew after its end.</summary>
    [Setting] public bool Loop { get; set; }

    /// <summary>From 0 to 1.</summary>
    public float Volume
    {
        get => _volume;
        set
        {
            _volume = value;
            SetSound();
        }
    }

    /// <summary>The speed: 2 takes half the time.</summary>
    public float Rate
    {
        get => _rate;
        set
        {
            _rate = value;
            SetSound();
        }
    }

    /// <summary>Whether a video is open whose first picture is there.</summary>
    public bool CanPlay => _world is not null;

    public bool IsPlaying { get; private set; }

    /// <summary>The name of the open video; null while none is open.</summary>
    public string? Name => _film?.Name;

    /// <summary>The small world in which the open video plays, for whoever looks into it.</summary>
    public Game? World => _world?.Game;

    /// <summary>The same for whoever draws it.</summary>
    internal FilmWorld? Film => _world;

    /// <summary>The second that it shows; at the end exactly the length.</summary>
    public double Time { get; private set; }

    /// <summary>The length in seconds; 0 while none is open.</summary>
    public double Length => _film?.Length ?? 0;

    /// <summary>The seconds of its moments that have a name; none while none is open.</summary>
    public IReadOnlyDictionary<string, double> Cues => _film?.Cues ?? new Dictionary<string, double>();

    /// <summary>The size of its picture; zero while none is open.</summary>
    public Vector2 Size => CanPlay ? new(FilmWorld.Width, FilmWorld.Height) : Vector2.Zero;

    /// <summary>Up to which second it could play on without waiting.</summary>
    public double Buffered => Length;

    /// <summary>
    /// Always shows what the video shows, and the last picture after it was closed; null before the first. It goes with the player.
    /// </summary>
    public Texture? Texture => _texture ??= _world is null ? null : new Texture(_world.Draw());

    /// <summary>Opens the video of this file without playing it; false when the path names none.</summary>
    public bool Open(string? path)
    {
        Unload();
        _texture?.Dispose();
        _texture = null;
        var name = Path.GetFileNameWithoutExtension(path);
        Load(name ?? "", _opening).Forget();
        return !string.IsNullOrEmpty(name);
    }

    public void Close()
    {
        // Its last picture stays.
        _ = Texture;
        Unload();
    }

    /// <summary>Plays on from where it stands; after the end, from the start.</summary>
    public void Play()
    {
        if (!CanPlay || IsPlaying)
            return;
        if (Time >= Length)
            Show(0);
        IsPlaying = true;
        StartSound();
        Tell(VideoEvent.Started);
    }

    /// <summary>Stops where it stands.</summary>
    public void Stop()
    {
        IsPlaying = false;
        _sound?.Stop();
    }

    /// <summary>Goes back to the first picture, and plays on if it played unless it shall stop there.</summary>
    public void Rewind(bool stops = true)
    {
        if (stops)
            Stop();
        Seek(0);
    }

    /// <summary>Goes back to the first picture, and sets it up anew: what it shows may have changed since the video was opened.</summary>
    public void BeginAnew()
    {
        Stop();
        _world?.Begin();
        Seek(0);
    }

    /// <summary>Goes to a second.</summary>
    public void Seek(double time)
    {
        if (!CanPlay)
            return;
        Tell(VideoEvent.StartedSeeking);
        Show(Math.Clamp(time, 0, Length));
        if (IsPlaying)
            StartSound();
        Tell(VideoEvent.FinishedSeeking);
    }

    public void Dispose()
    {
        Unload();
        _texture?.Dispose();
    }

    protected override void OnUpdate()
    {
        if (!IsPlaying)
            return;
        if (Time >= Length)
        {
            // It showed its end for a frame.
            Show(0);
            StartSound();
            return;
        }
        Show(Math.Min(Length, Time + (Game.Clock.RealStep * _rate)));
        if (Time < Length || Loop)
            return;
        IsPlaying = false;
        Tell(VideoEvent.FinishedPlaying);
    }

    protected override void OnDisable() => Stop();

    private void Unload()
    {
        Stop();
        _opening++;
        _world?.Dispose();
        Game.Assets.Release(_film);
        (_world, _film, Time) = (null, null, 0);
    }

    private async Task Load(string name, int opening)
    {
        var assets = Game.Assets;
        Film? film = null;
        try
        {
            film = await assets.Load<Film>(name);
        }
        catch (Exception error)
        {
            Game.Log.Exception(error, $"The video {name}");
        }
        if (!IsAlive || opening != _opening)
        {
            assets.Release(film);
            return;
        }
        _film = film;
        if (film is null)
            Tell(VideoEvent.Error, VideoError.LoadFailed);
        else
            Prepare(film);
    }

    private void Prepare(Film film)
    {
        try
        {
            _world = new FilmWorld(Game, film);
            Show(0);
        }
        catch (Exception error)
        {
            Game.Log.Exception(error, $"The video {film.Name}");
            _world?.Dispose();
            _world = null;
            Tell(VideoEvent.Error, VideoError.DecodeFailed);
            return;
        }
        Tell(VideoEvent.MetaDataReady);
        Tell(VideoEvent.ReadyToPlay);
        Tell(VideoEvent.FirstFrameReady);
    }

    private void Show(double time)
    {
        Time = time;
        _world!.GoTo(time);
        if (_texture is not null)
            _texture.Image = _world.Draw();
    }

    private void StartSound()
    {
        if (_film?.Sound is not { } clip)
            return;
        _sound ??= Node.GetOrAdd<SoundSource>();
        // Where nobody speaks in the film, it has nothing that a touch could drown.
        (_sound.Clip, _sound.Role) = (clip, clip.Parts.Any(static part => part.Clip.IsSpeech) ? SoundRole.Voice : SoundRole.Effect);
        SetSound();
        _sound.Play();
        if (Time > 0)
            _sound.Seek((float)Time);
    }

    private void SetSound()
    {
        if (_sound is not null)
            (_sound.Volume, _sound.Pitch) = (_volume, _rate);
    }

    /// <summary>Later in this frame, so that whoever caused it has finished first.</summary>
    private void Tell(VideoEvent what, VideoError error = VideoError.None)
    {
        var opening = _opening;
        Game.Thread.Post(() =>
        {
            if (IsAlive && opening == _opening)
                Guarded.Tell(Told, (what, error), static (listener, news) => listener(news.what, news.error));
        });
    }
}
