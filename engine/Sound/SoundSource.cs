namespace Tovana.Engine;

/// <summary>Plays sounds: one clip of its own, and any number of further ones once each.</summary>
public sealed class SoundSource : Component
{
    private readonly List<(Playback Playback, float Volume, float Pitch)> _playbacks = [];
    private Playback? _own;
    [Setting] private float _volume = 1;
    [Setting] private float _pitch = 1;
    [Setting] private bool _loop;

    /// <summary>What <see cref="Play"/> plays. While the source plays, the old sound goes on until then.</summary>
    public SoundClip? Clip { get; set; }

    /// <summary>What the next sounds are for.</summary>
    public SoundRole Role { get; set; }

    /// <summary>Whether the clip starts at each activation.</summary>
    public bool PlaysOnEnable { get; set; }

    /// <summary>From 0 to 1, for everything that plays here.</summary>
    public float Volume
    {
        get => _volume;
        set
        {
            _volume = value;
            Apply();
        }
    }

    /// <summary>The speed: 2 is an octave higher and takes half the time.</summary>
    public float Pitch
    {
        get => _pitch;
        set
        {
            _pitch = value;
            Apply();
        }
    }

    /// <summary>Whether the clip begins anew at its end.</summary>
    public bool Loop
    {
        get => _loop;
        set
        {
            _loop = value;
            Apply();
        }
    }

    /// <summary>Whether anything is heard: false when paused, stopped or at the end.</summary>
    public bool IsPlaying => _playbacks.Exists(static entry => entry.Playback.IsPlaying);

    /// <summary>Whether nothing is left to be heard: a sound that is held hasn't ended.</summary>
    public bool HasEnded => _playbacks.TrueForAll(static entry => entry.Playback.HasEnded);

    /// <summary>How many seconds of its clip have passed.</summary>
    public float Time => _own is { } own ? (float)(own.Position / own.Clip.Rate) : 0;

    /// <summary>Plays the clip from its start; what played before ends.</summary>
    public void Play() => PlayFrom(0);

    /// <summary>The same from this second of the clip on.</summary>
    public void PlayFrom(float seconds)
    {
        _own?.Stop();
        _own = null;
        if (Clip is { } clip)
            Start(_own = new Playback(clip, Role, (double)seconds * clip.Rate), 1);
    }

    /// <summary>Plays this once beside all else; it ends with <see cref="Stop"/>, too.</summary>
    public void PlayOnce(SoundClip clip, float volume = 1) => Start(new Playback(clip, Role), volume, clip.NextPitch());

    /// <summary>Goes on at this second of the clip.</summary>
    public void Seek(float seconds)
    {
        if (_own is not { HasEnded: false } own)
            return;
        own.Stop();
        var start = Math.Clamp((double)seconds * own.Clip.Rate, 0, own.Clip.Frames);
        _own = new Playback(own.Clip, Role, start) { IsPaused = own.IsPaused };
        Start(_own, 1);
    }

    public void Stop()
    {
        foreach (var (playback, _, _) in _playbacks)
            playback.Stop();
        _playbacks.Clear();
        _own = null;
    }

    public void Pause() => SetPaused(true);

    /// <summary>Goes on with what was paused, and with nothing else.</summary>
    public void Resume() => SetPaused(false);

    /// <summary>Tells how strong each tone of the clip is right now, as <see cref="Spectrum.Measure"/> does; silence gives zeros.</summary>
    public void GetSpectrum(Span<float> values)
    {
        values.Clear();
        if (_own is not { IsPlaying: true } own)
            return;
        Span<float> samples = stackalloc float[values.Length * 2];
        samples.Clear();
        own.CopyTo(samples);
        Spectrum.Measure(samples, values);
    }

    protected override void OnEnable()
    {
        if (PlaysOnEnable)
            Play();
    }

    protected override void OnDisable() => Stop();

    private void Start(Playback playback, float volume, float pitch = 1)
    {
        if (!IsRunning)
        {
            Game.Log.Warning($"{this} can't play {playback.Clip.Name}: it is switched off.");
            playback.Stop();
            return;
        }
        _playbacks.RemoveAll(static entry => entry.Playback.HasEnded);
        _playbacks.Add((playback, volume, pitch));
        Apply();
        Game.Sound.Start(playback);
    }

    private void Apply()
    {
        foreach (var (playback, volume, pitch) in _playbacks)
        {
            playback.Volume = _volume * volume;
            playback.Pitch = _pitch * pitch;
            playback.Loops = _loop && playback == _own;
        }
    }

    private void SetPaused(bool value)
    {
        foreach (var (playback, _, _) in _playbacks)
            playback.IsPaused = value;
    }
}
