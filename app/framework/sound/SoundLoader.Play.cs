using Tovana.Stock;

namespace Tovana.Common.Script.BaseFramework.Lecture.Addressable.Sound;

/// <content>Plays the sounds of the scene by their keys.</content>
public sealed partial class SoundLoader
{
    private static SoundManager Sound => SoundManager.Instance;

    /// <summary>The key of the scene's line that was said last. Numbers, solved sums and encouragement don't count: they ask for nothing.</summary>
    public static string LastLine => Game.Current.Services.Find<LoadedSounds>()?.LastLine ?? "";

    /// <summary>Tells which question the child has just answered wrongly; null when it was right, or nothing is asked yet.</summary>
    internal static void Miss(string? question)
    {
        if (Game.Current.Services.Find<LoadedSounds>() is { } sounds)
            sounds.Missed = question;
    }

    /// <summary>From now on it counts as if nothing had been said.</summary>
    internal static void ForgetLine()
    {
        if (Game.Current.Services.Find<LoadedSounds>() is { } sounds)
            sounds.LastLine = "";
    }

    /// <summary>What is said with this key; empty for one that names no line.</summary>
    internal static string TextOf(string key) =>
        key.Length > 0 && Find(key) is { soundType: SoundType.Narration } entry && Sound.GetLoadedAudioClip(entry.addressableKey) is { } line ? line.Name : "";

    /// <summary>Whether just this is being said, also in its other form.</summary>
    public static bool IsSaying(string key) => Sound.IsPlayingNar && Sound.Line?.Name is { } said && IsSaidWith(key, said);

    /// <summary>Whether a line is what this key stands for, also in its other form.</summary>
    internal static bool IsSaidWith(string key, string line) =>
        line == TextOf(key) || Array.Exists([LoadedSounds.Again, LoadedSounds.Twice], form => ContainsKey(key + form) && line == TextOf(key + form));

    /// <summary>
    /// Plays a sound on its channel; gives its length in seconds, or 0. A line that was said twice gives way to the short one beside it, "Task_Again", and a reason is told by turns with "Reason_Twice".
    /// </summary>
    public static float PlayFromKey(string key, Action? callback = null, Action? cbOnChanged = null) =>
        Play(key, entry => Sound.PlayFromKey(entry.addressableKey, entry.volume, callback, cbOnChanged), callback, static entry => Game.Current.Services.Get<LoadedSounds>().Next(entry));

    /// <summary>Says a line with all that it explains, to whoever waits or has erred.</summary>
    public static float SayInFull(string key) => Play(key, static entry => Sound.PlayFromKey(entry.addressableKey, entry.volume), null);

    public static float PlayFromKeyWithVolume(string key, float localVolume, Action? callback = null, Action? cbOnChanged = null) =>
        Play(key, entry => Sound.PlayFromKey(entry.addressableKey, localVolume, callback, cbOnChanged), callback);

    /// <summary>Plays an effect. A line keeps its own channel, so that no two are said at once.</summary>
    public static float PlaySfxFromKey(string key, Action? callback = null) => Play(key, entry => entry.soundType == SoundType.Narration
        ? Sound.PlayNarFromKey(entry.addressableKey, entry.volume, callback)
        : Sound.PlaySfxFromKey(entry.addressableKey, entry.volume, callback), callback);

    /// <summary>Plays it unless its channel is busy.</summary>
    public static float PlayFromKeyIfNonePlaying(string key, Action? callback = null, Action? cbOnChanged = null)
    {
        var isBusy = Game.Current.Services.Find<LoadedSounds>()?.Find(key)?.soundType switch
        {
            SoundType.BGM => Sound.IsPlayingBGM,
            SoundType.Sfx => Sound.IsPlayingSfx,
            SoundType.Narration => Sound.IsPlayingNar,
            _ => false,
        };
        return isBusy ? 0 : PlayFromKey(key, callback, cbOnChanged);
    }

    /// <summary>Says a line, unless just this one is being said: then it is heard to its end.</summary>
    public static void PlayFromKeyIfNotSaying(string key)
    {
        if (!IsSaying(key))
            PlayFromKey(key);
    }

    /// <summary>Plays the scene's music.</summary>
    public static void PlayBgm(float fadeOutInDuration = 2, Action? cbOnEnd = null, Action? cbOnChanged = null)
    {
        if (Game.Current.Services.Find<LoadedSounds>()?.Music is { } music)
            PlayBgm(music.soundKey, fadeOutInDuration, cbOnEnd, cbOnChanged);
    }

    public static void PlayBgm(string key, float fadeOutInDuration = 2, Action? cbOnEnd = null, Action? cbOnChanged = null) => Play(key, entry =>
    {
        Sound.PlayBGMFromKey(entry.addressableKey, fadeOutInDuration, entry.volume, cbOnEnd, cbOnChanged);
        return 0;
    }, cbOnEnd);

    public static void StopBGM(float fadeDuration = 0) => Sound.StopBGM(fadeDuration);

    public static void StopNarration() => Sound.StopNar();

    /// <summary>Ends just this line, if it is being said.</summary>
    public static void StopSaying(string key)
    {
        if (IsSaying(key))
            StopNarration();
    }

    /// <summary>Speaks a line, or plays another sound, to its end. A stage has its own <c>Say</c>, which ends with it.</summary>
    public static Task Say(string key, CancellationToken token) => Wait.Seconds(PlayFromKey(key), token);

    /// <summary>Ends as soon as nobody speaks.</summary>
    public static Task Quiet(CancellationToken token) => Wait.While(static () => SoundManager.Instance.IsPlayingNar, token);

    /// <summary>An effect in a loop; destroying the node ends it.</summary>
    public static Node? PlaySfxLoopFromKey(string key, float fadeInDuration = 0, Action? callbackOnDestroy = null) =>
        Find(key) is { } entry ? Sound.PlaySfxLoopFromKey(entry.addressableKey, entry.volume, fadeInDuration, callbackOnDestroy) : null;

    /// <summary>A source of its own for effects; the caller destroys it with its node.</summary>
    public static SoundSource GetInstantAudioSource(bool loop, Action? callbackOnDestroy = null)
    {
        var source = Sound.GetInstantAudioSource(null, callbackOnDestroy: callbackOnDestroy);
        source.Loop = loop;
        return source;
    }

    /// <summary>Plays a sound on a source of the caller's, which may swell to its volume; gives its length, or 0.</summary>
    public static float PlayAudioSourceFromKey(SoundSource source, string key, bool loop = false, float fadeInDuration = 0)
    {
        if (Find(key) is not { } entry || Sound.GetLoadedAudioClip(entry.addressableKey) is not { } clip)
            return 0;
        var volume = GetVolumeFromKey(key);
        Game.Current.Tweens.Kill(source);
        (source.Clip, source.Loop, source.Volume) = (clip, loop, fadeInDuration > 0 ? 0 : volume);
        if (fadeInDuration > 0)
            Tween.Value(() => source.Volume, value => source.Volume = value, volume, fadeInDuration).Ease(Ease.Linear).On(source);
        source.Play();
        return clip.Length;
    }

    /// <summary>Plays a sound once beside whatever the source plays; gives its length, or 0.</summary>
    public static float PlayOneShotAudioSourceFromKey(SoundSource source, string key)
    {
        if (Find(key) is not { } entry || Sound.GetLoadedAudioClip(entry.addressableKey) is not { } clip)
            return 0;
        source.PlayOnce(clip, GetVolumeFromKey(key));
        return clip.Length;
    }

    /// <summary>How loud a sound is in the end.</summary>
    public static float GetVolumeFromKey(string key) => Find(key) is not { } entry ? 0 : entry.volume * entry.soundType switch
    {
        SoundType.BGM => Sound.MasterVolumeBGM,
        SoundType.Sfx => Sound.MasterVolumeSfx * Sound.LocalVolumeSfx,
        _ => Sound.MasterVolumeNar * Sound.LocalVolumeNar,
    };

    /// <summary>The length in seconds; 0 for a sound that isn't there.</summary>
    public static float GetAudioClipLengthFromKey(string key) =>
        key.Length > 0 && Find(key) is { } entry ? Sound.GetContentSoundLength(entry.addressableKey) : 0;

    public static bool ContainsKey(string key) => Game.Current.Services.Find<LoadedSounds>()?.Find(key) is not null;

    /// <summary>A key that names nothing is a silence without length: it is over at once.</summary>
    private static float Play(string key, Func<AddressableSoundInfo, float> play, Action? callback, Func<AddressableSoundInfo, AddressableSoundInfo>? choose = null)
    {
        if (!SoundUtils.IsValidSoundKey(key))
            callback?.Invoke();
        if (Find(key) is not { } entry)
            return 0;
        entry = choose?.Invoke(entry) ?? entry;
        var seconds = play(entry);
        if (seconds > 0 && entry.soundType == SoundType.Narration && Sound.GetLoadedAudioClip(entry.addressableKey) is { } line)
        {
            if (!CommonSounds.Has(entry) && !NumberWords.IsCounted(line.Name))
                Game.Current.Services.Get<LoadedSounds>().LastLine = key;
            if (entry.speaker != Speaker.Narrator)
                SpokenLine.MoveLips(entry.speaker, line);
        }
        return seconds;
    }

    private static AddressableSoundInfo? Find(string key)
    {
        if (!SoundUtils.IsValidSoundKey(key) || Game.Current.Services.Find<LoadedSounds>() is not { } sounds)
            return null;
        if (sounds.Find(key) is { } entry)
            return entry;
        FWDebug.LogWarning($"[SoundLoader] There is no sound \"{key}\".{(key.StartsWith("number ", StringComparison.Ordinal) ? " The scene class lists what it counts in Numbers." : "")}");
        return null;
    }
}
