using Tovana.Common.Script.Manager.Sound;

namespace Tovana.Common.Script.Manager;

/// <summary>
/// Everything that is heard: background music, effects that overlap, and one narration at a time. Whoever plays a sound can be told
/// when it is over; that is counted in game time from the sound's length.
/// </summary>
public sealed partial class SoundManager : MonoManager<SoundManager, DontDestroyable>, IDisposable
{
    public const float DefaultLocalVolumeBGM = 0.5f, DefaultLocalVolumeSfx = 1, DefaultLocalVolumeNar = 1;

    private readonly List<LoopClipHandle> _loopClips = [];
    private SoundChannel _bgm = null!, _sfx = null!, _nar = null!;
    private SoundSource _over = null!;
    private Lifetime _playing = new();
    private long _begun;

    public float MasterVolumeBGM { get => _bgm.Master.Value; set => _bgm.Master.Value = value; }
    public float MasterVolumeSfx { get => _sfx.Master.Value; set => _sfx.Master.Value = value; }
    public float MasterVolumeNar { get => _nar.Master.Value; set => _nar.Master.Value = value; }
    public float LocalVolumeBGM { get => _bgm.Local.Value; set => _bgm.Local.Value = value; }
    public float LocalVolumeSfx { get => _sfx.Local.Value; set => _sfx.Local.Value = value; }
    public float LocalVolumeNar { get => _nar.Local.Value; set => _nar.Local.Value = value; }
    public bool IsPlayingBGM => _bgm.Source.IsPlaying;
    public bool IsPlayingSfx => _sfx.Source.IsPlaying;
    public bool IsPlayingNar => _nar.Source.IsPlaying;

    /// <summary>The line that was said last.</summary>
    public SoundClip? Line => _nar.Source.Clip;

    /// <summary>What it is said for. Whoever knows that says so as soon as it has begun.</summary>
    public Purpose Purpose { get; set; }

    /// <summary>How much of it has been heard, in seconds.</summary>
    public float Heard => _nar.Source.Time;

    /// <summary>Whether it has begun in this very frame.</summary>
    public bool HasJustBegun => _begun == Game.Clock.Frame;

    public override void Reset() => UseAudioClipRemove();

    public override void Terminate() => UseAudioClipRemove();

    /// <summary>Switches the music of the whole app on or off.</summary>
    public void InitializeBGMVolume(bool enableBGM) => MasterVolumeBGM = enableBGM ? 1 : 0;

    public void SetLocalVolumeBGM(float volume, float fadeDuration = 0, Action? callback = null) => SetLocalVolume(_bgm, volume, fadeDuration, callback);
    public void SetLocalVolumeSfx(float volume, float fadeDuration = 0, Action? callback = null) => SetLocalVolume(_sfx, volume, fadeDuration, callback);
    public void SetLocalVolumeNar(float volume, float fadeDuration = 0, Action? callback = null) => SetLocalVolume(_nar, volume, fadeDuration, callback);

    /// <summary>Everything plays on, but nothing of it is heard until <see cref="Unmute"/>.</summary>
    public void Mute() => (MasterVolumeBGM, MasterVolumeSfx, MasterVolumeNar) = (0, 0, 0);

    /// <summary>Whether everything is kept quiet. Music alone is also off where parents want none.</summary>
    public bool IsMuted => (MasterVolumeSfx, MasterVolumeNar) == (0, 0);

    public void Unmute() => (MasterVolumeBGM, MasterVolumeSfx, MasterVolumeNar) = (GameDataManager.Instance.IsBackgroundSoundOn ? 1 : 0, 1, 1);

    /// <summary>Plays music in a loop. With a fade, the old music goes first. Whatever is wanted of the music next ends the change.</summary>
    public void PlayBGM(SoundClip? clip = null, float fadeOutInDuration = 0, float localVolume = 1, Action? cbOnEnd = null, Action? cbOnChanged = null)
    {
        clip ??= _bgm.Source.Clip;
        if (clip is null)
            return;
        if (fadeOutInDuration > 0)
        {
            ChangeMusic(clip, fadeOutInDuration / 2, localVolume, cbOnEnd, cbOnChanged, _playing.Token).Forget();
            return;
        }
        _bgm.BeginChange();
        _bgm.EndVolumeChange();
        _bgm.Local.Value = localVolume;
        _bgm.Play(clip, loop: true);
    }

    /// <summary>Plays an effect over whatever sounds already.</summary>
    public void PlaySfx(SoundClip? clip, float instantVolume = 1, Action? callback = null)
    {
        if (clip is not null)
            _sfx.Source.PlayOnce(clip, instantVolume);
        CallAfter(clip, callback);
    }

    public void PlayEffectSound(SoundClip? clip, float instantVolume = 1, Action? callback = null) => PlaySfx(clip, instantVolume, callback);

    /// <summary>Plays what belongs to a page or a question over the scene. It is heard also while the scene is kept quiet.</summary>
    public void PlayOver(SoundClip clip, float volume = 1) => _over.PlayOnce(clip, volume);

    /// <summary>Speaks a line in place of the one that is being spoken. That one's callback still comes at its own time.</summary>
    public void PlayNar(SoundClip? clip, float instantVolume = 1, Action? callback = null, float fadeDuration = 0)
    {
        if (clip is null)
            callback?.Invoke();
        else if (fadeDuration > 0 && IsPlayingNar)
            SpeakAfterFade(clip, instantVolume, callback, fadeDuration, _playing.Token).Forget();
        else
            Speak(clip, instantVolume, callback);
    }

    /// <summary>Speaks a line unless another one is being spoken; then the callback comes at once.</summary>
    public void PlayNarIfNonePlaying(SoundClip? clip, float instantVolume = 1, Action? callback = null)
    {
        if (IsPlayingNar)
            callback?.Invoke();
        else
            PlayNar(clip, instantVolume, callback);
    }

    public void StopBGM(float fadeOutDuration = 0, Action? callback = null) => CallAfter(StopMusic(fadeOutDuration), callback, _playing.Token).Forget();

    public void StopSfx() => _sfx.Source.Stop();

    /// <summary>Ends the line, and the one that was to follow it.</summary>
    public void StopNar()
    {
        _nar.BeginChange();
        _nar.Source.Stop();
    }

    /// <summary>Ends every sound, brings the scene's volumes back to their standard, and drops all callbacks.</summary>
    public void UseAudioClipRemove()
    {
        _playing.End(Game.Log);
        _playing = new Lifetime();
        TerminateBGM();
        TerminateNar();
        TerminateSfx();
        foreach (var loop in _loopClips.ToArray())
        {
            loop.Forget();
            loop.Node.Destroy();
        }
        _loopClips.Clear();
    }

    /// <summary>Ends the music and brings its volume in this scene back to its standard.</summary>
    public void TerminateBGM() => _bgm.Terminate();

    public void TerminateNar() => _nar.Terminate();

    public void TerminateSfx() => _sfx.Terminate();

    public void Dispose()
    {
        _bgm.Dispose();
        _sfx.Dispose();
        _nar.Dispose();
    }

    protected override void OnCreate()
    {
        _bgm = new SoundChannel(CreateSource("BGM", SoundRole.Music), DefaultLocalVolumeBGM);
        _sfx = new SoundChannel(CreateSource("Sfx"), DefaultLocalVolumeSfx);
        _nar = new SoundChannel(CreateSource("Nar", SoundRole.Voice), DefaultLocalVolumeNar);
        _over = CreateSource("Over");
        _sfx.Master.Merge(_sfx.Local).Subscribe(_ =>
        {
            foreach (var loop in _loopClips)
                loop.ChangeVolume(_sfx.Volume);
        }).AddTo(this);
    }

    private SoundSource CreateSource(string name, SoundRole role = SoundRole.Effect) =>
        new Node(name, Node).Add<SoundSource>(source => source.Role = role);

    /// <summary>Ends when the music is gone, or when something else is wanted of it meanwhile.</summary>
    private async Task StopMusic(float seconds)
    {
        var change = _bgm.BeginChange();
        if (seconds <= 0)
        {
            _bgm.Source.Stop();
        }
        else if (!IsPlayingBGM)
        {
            await Wait.EndOfNextFrame(change).Quietly();
        }
        else
        {
            // It goes on unheard: a new volume brings it back.
            _bgm.IsSentAway = true;
            await _bgm.Fade(0, seconds, change);
        }
    }

    private async Task ChangeMusic(SoundClip clip, float seconds, float localVolume, Action? cbOnEnd, Action? cbOnChanged, CancellationToken playing)
    {
        var change = _bgm.BeginChange();
        _bgm.EndVolumeChange();
        if (IsPlayingBGM)
            await _bgm.Fade(0, seconds, change);
        if (_bgm.IsHeld)
            await Wait.While(() => _bgm.IsHeld, change).Quietly();
        if (!change.IsCancellationRequested)
        {
            cbOnChanged?.Invoke();
            // Whoever was told may have wanted other music.
            if (!change.IsCancellationRequested)
            {
                _bgm.Play(clip, loop: true, localVolume, shown: 0);
                await _bgm.Fade(1, seconds, change);
            }
        }
        if (!playing.IsCancellationRequested)
            cbOnEnd?.Invoke();
    }

    private void Speak(SoundClip clip, float instantVolume, Action? callback)
    {
        _nar.BeginChange();
        _nar.Play(clip, loop: false, instantVolume * _nar.Local.Value);
        (_begun, Purpose) = (Game.Clock.Frame, Purpose.Remark);
        CallAfter(clip, callback);
    }

    /// <summary>The old line fades and runs out unheard; then comes the new one, unless something else is said or all shall be quiet.</summary>
    private async Task SpeakAfterFade(SoundClip clip, float instantVolume, Action? callback, float seconds, CancellationToken playing)
    {
        var change = _nar.BeginChange();
        _nar.Fade(0, seconds, change).Forget();
        if (!await Wait.While(() => !_nar.Source.HasEnded, change).Quietly())
            Speak(clip, instantVolume, callback);
        else if (!playing.IsCancellationRequested)
            callback?.Invoke();
    }

    private void SetLocalVolume(SoundChannel channel, float volume, float fadeDuration, Action? callback) =>
        CallAfter(channel.ChangeVolume(volume, fadeDuration), callback, _playing.Token).Forget();

    private void CallAfter(SoundClip? clip, Action? callback)
    {
        if (clip is null)
            callback?.Invoke();
        else if (callback is not null)
            CallLater(clip.Length, callback, _playing.Token).Forget();
    }

    private static async Task CallLater(float seconds, Action callback, CancellationToken token)
    {
        await Wait.Seconds(seconds, token);
        callback();
    }

    private static async Task CallAfter(Task change, Action? callback, CancellationToken playing)
    {
        await change;
        if (!playing.IsCancellationRequested)
            callback?.Invoke();
    }
}
