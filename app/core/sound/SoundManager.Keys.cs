using Tovana.Common.Script.Manager.Sound;

namespace Tovana.Common.Script.Manager;

/// <content>Sounds by their address: those of the lecture, which go with it, and the common ones, which stay.</content>
public sealed partial class SoundManager
{
    private readonly SoundStore _contents = new();
    private readonly SoundStore _common = new();

    /// <summary>Loads a sound of the lecture; gives its key, or null when it can't be had.</summary>
    public Task<string?> LoadContentsAudioClip(string addressableKey, SoundType type) => Load(_contents, addressableKey, type);

    /// <summary>Tells that this sound of the lecture is loaded later. Whoever wants it before that has it in a hurry.</summary>
    public void ExpectContentsAudioClip(string addressableKey, SoundType type, Func<SoundClip> hurry) => _contents.Expect(addressableKey, type, hurry);

    /// <summary>Loads a sound for the whole run.</summary>
    public async Task CommonLoadAudioClip(string addressableKey, SoundType type)
    {
        if (!_common.Has(addressableKey))
            await Load(_common, addressableKey, type);
    }

    public bool IsLoadedContentsAudioClip(string addressableKey) => _contents.Has(addressableKey);

    /// <summary>Whether it is loaded, or on its way.</summary>
    public bool HasContentsAudioClip(string addressableKey) => _contents.Has(addressableKey) || _contents.Expects(addressableKey);

    /// <summary>Gives up all sounds of the lecture.</summary>
    public void UnLoadContentsAudioClip()
    {
        foreach (var clip in _contents.Clear())
        {
            Game.Sound.Stop(clip);
            AssetReferenceLoadManager.Instance.Release(clip);
        }
    }

    public void StageEnterInit() => UnLoadContentsAudioClip();

    public SoundClip? GetLoadedAudioClip(string? key) => _contents.Find(key);

    /// <summary>The length in seconds; 0 for a sound that isn't there.</summary>
    public float GetContentSoundLength(string? key) => _contents.Find(key)?.Length ?? 0;

    public float GetCommonSoundLength(string? key) => _common.Find(key)?.Length ?? 0;

    /// <summary>Plays a sound on its own channel; gives its length, or 0 when it isn't there. Then no callback comes.</summary>
    public float PlayFromKey(string key, float localVolume = 1, Action? callback = null, Action? cbOnChanged = null) =>
        Play(_contents, key, clip =>
        {
            switch (_contents.TypeOf(key))
            {
                case SoundType.BGM:
                    PlayBGM(clip, 0, localVolume, callback, cbOnChanged);
                    break;
                case SoundType.Sfx:
                    PlaySfx(clip, localVolume, callback);
                    break;
                default:
                    PlayNar(clip, localVolume, callback);
                    break;
            }
        });

    public void PlayBGMFromKey(string key, float fadeOutInDuration = 0, float localVolume = 1, Action? callback = null, Action? cbOnChanged = null) =>
        Play(_contents, key, clip => PlayBGM(clip, fadeOutInDuration, localVolume, callback, cbOnChanged));

    public float PlaySfxFromKey(string key, float instantVolume = 1, Action? callback = null) =>
        Play(_contents, key, clip => PlaySfx(clip, instantVolume, callback));

    public float PlayNarFromKey(string key, float instantVolume = 1, Action? callback = null, float playingClipFadeOutTime = 0) =>
        Play(_contents, key, clip => PlayNar(clip, instantVolume, callback, playingClipFadeOutTime));

    public void PlayNarFromKeyIfNonePlaying(string key, float instantVolume = 1, Action? callback = null)
    {
        if (IsPlayingNar)
            callback?.Invoke();
        else
            PlayNarFromKey(key, instantVolume, callback);
    }

    /// <summary>Plays a common sound; narration, too, goes over the effects' channel.</summary>
    public float CommonPlayFromKey(string key, float localVolume = 1, Action? callback = null, float fadeOutInDuration = 0, Action? cbOnChanged = null) =>
        Play(_common, key, clip =>
        {
            if (_common.TypeOf(key) == SoundType.BGM)
                PlayBGM(clip, fadeOutInDuration, localVolume, callback, cbOnChanged);
            else
                PlaySfx(clip, localVolume, callback);
        });

    /// <summary>Says a common sound: whatever else is said ends for it.</summary>
    public float CommonPlayNarFromKey(string key, float instantVolume = 1, Action? callback = null, float playingClipFadeOutTime = 0) =>
        Play(_common, key, clip => PlayNar(clip, instantVolume, callback, playingClipFadeOutTime));

    /// <summary>An effect in a loop; destroying the node ends it.</summary>
    public Node? PlaySfxLoopFromKey(string key, float loopSourceVolume = 1, float fadeInDuration = 0, Action? callback = null) =>
        _contents.Find(key) is { } clip ? PlaySfxLoop(clip, loopSourceVolume, fadeInDuration, callback) : null;

    public Node PlaySfxLoop(SoundClip? clip, float loopSourceVolume = 1, float fadeInDuration = 0, Action? callbackOnDestroy = null)
    {
        var source = GetInstantAudioSource(clip, loopSourceVolume, fadeInDuration, callbackOnDestroy);
        source.Loop = true;
        return source.Node;
    }

    /// <summary>An effect with a source of its own, which the caller may change and must destroy with its node.</summary>
    public SoundSource GetInstantAudioSource(SoundClip? clip, float loopSourceVolume = 1, float fadeInDuration = 0, Action? callbackOnDestroy = null)
    {
        var source = CreateSource("SFX-Custom");
        var loop = source.Node.Add<LoopClipHandle>(loop => loop.Setup(loopSourceVolume, callbackOnDestroy, ended => _loopClips.Remove(ended)));
        _loopClips.Add(loop);
        source.Clip = clip;
        loop.ChangeVolume(_sfx.Volume);
        if (clip is not null)
            source.Play();
        if (fadeInDuration > 0)
            Tween.Between(0, source.Volume, fadeInDuration, volume => source.Volume = volume).Ease(Ease.Linear).On(source);
        return source;
    }

    public void StopSfxAll()
    {
        StopSfx();
        foreach (var loop in _loopClips.ToArray())
            loop.Terminate();
    }

    /// <summary>The old scene goes: fades the music out, then ends every sound and gives up those of the lecture.</summary>
    public async Task SceneTransitionBgSoundOn(float fadeOutDuration = 1)
    {
        await StopMusic(fadeOutDuration);
        // Whoever wanted other music meanwhile has begun it by then.
        await Wait.EndOfFrame();
        UseAudioClipRemove();
        UnLoadContentsAudioClip();
    }

    private async Task<string?> Load(SoundStore store, string addressableKey, SoundType type)
    {
        var round = store.Round;
        var clip = await AssetReferenceLoadManager.Instance.LoadAssetAsync<SoundClip>(addressableKey);
        // What comes after its lecture has gone belongs to nobody.
        var isWanted = round == store.Round;
        if (clip is null)
        {
            if (isWanted)
                FWDebug.LogError($"The sound {addressableKey} couldn't be loaded.");
            return null;
        }
        if (isWanted && store.Add(addressableKey, clip, type))
            return addressableKey;
        AssetReferenceLoadManager.Instance.Release(clip);
        if (isWanted && store.Expects(addressableKey))
            return addressableKey;
        if (isWanted)
            FWDebug.LogError($"[SoundManager] Loaded twice: {addressableKey} {clip.Name}");
        return null;
    }

    private static float Play(SoundStore store, string? key, Action<SoundClip> play)
    {
        if (store.Find(key) is not { } clip)
            return 0;
        play(clip);
        return clip.Length;
    }
}
