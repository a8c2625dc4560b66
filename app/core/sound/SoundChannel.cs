using Tovana.Stock;

namespace Tovana.Common.Script.Manager.Sound;

/// <summary>
/// One of the three channels: a source, how loud the app lets it be, and how loud the scene wants it. Fades are apart from both, so
/// that neither a mute nor a new volume brings back what has faded away. One change runs at a time: the next ends it, and whoever
/// waits for it goes on.
/// </summary>
internal sealed class SoundChannel : IDisposable
{
    private Lifetime _change = new();
    private Tween? _volumeChange;
    private float _shown = 1;

    /// <summary>How loud the sound that plays shall be, when that isn't what the scene wants of all.</summary>
    private float? _own;

    public SoundChannel(SoundSource source, float localVolume)
    {
        (Source, Standard) = (source, localVolume);
        Local = new ObservableValue<float>(localVolume);
        Local.Subscribe(_ => Set(null, _shown)).AddTo(source);
        Master.Subscribe(_ => Apply()).AddTo(source);
    }

    public SoundSource Source { get; }

    /// <summary>The local volume at the start of a scene.</summary>
    public float Standard { get; }

    public ObservableValue<float> Master { get; } = new(1);
    public ObservableValue<float> Local { get; }
    public float Volume => Master.Value * Local.Value;

    /// <summary>Whether the sound was sent away, and goes on unheard until somebody wants it back.</summary>
    public bool IsSentAway { get; set; }

    /// <summary>Whether a sound has begun that somebody holds.</summary>
    public bool IsHeld => !Source.HasEnded && !Source.IsPlaying;

    /// <summary>Ends the change that runs, and begins another one.</summary>
    public CancellationToken BeginChange()
    {
        IsSentAway = false;
        var last = _change;
        _change = new Lifetime();
        var token = _change.Token;
        last.End(Source.Game.Log);
        return token;
    }

    /// <summary>Starts a sound, silent when it is to come slowly.</summary>
    public void Play(SoundClip clip, bool loop, float? volume = null, float shown = 1)
    {
        (Source.Clip, Source.Loop) = (clip, loop);
        Set(volume, shown);
        // Whoever hears a song again hears its next verse first.
        Source.PlayFrom(loop ? clip.Length / clip.Verses * Source.Game.Services.Get<Turns>().Next(clip.Name, clip.Verses) : 0);
    }

    /// <summary>Fades what plays, from as it is heard now. Something else may come in between, which ends it, too.</summary>
    public async Task Fade(float shown, float seconds, CancellationToken change)
    {
        await Run(_shown, shown, seconds, value => Set(_own, value)).Finished(change).Quietly();
    }

    /// <summary>Changes what the scene wants; what was sent away comes back.</summary>
    public async Task ChangeVolume(float volume, float seconds)
    {
        var now = (_own ?? Local.Value) * (IsSentAway ? _shown : 1);
        if (IsSentAway)
        {
            BeginChange();
            _shown = 1;
        }
        EndVolumeChange();
        if (seconds > 0 && Source.IsPlaying)
        {
            await (_volumeChange = Run(now, volume, seconds, value => Local.Value = value)).Finished();
            return;
        }
        Local.Value = volume;
        Set(null, _shown);
    }

    public void EndVolumeChange() => _volumeChange?.Kill();

    /// <summary>Ends the sound, and what the scene wanted.</summary>
    public void Terminate()
    {
        BeginChange();
        EndVolumeChange();
        Source.Stop();
        Local.Value = Standard;
        Set(null, 1);
    }

    public void Dispose()
    {
        Master.Dispose();
        Local.Dispose();
    }

    private Tween Run(float from, float to, float seconds, Action<float> set) => Tween.Between(from, to, seconds, set).Ease(Ease.Linear).On(Source);

    private void Set(float? own, float shown)
    {
        (_own, _shown) = (own, shown);
        Apply();
    }

    private void Apply() => Source.Volume = Master.Value * (_own ?? Local.Value) * _shown;
}
