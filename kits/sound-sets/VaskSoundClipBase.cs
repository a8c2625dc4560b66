namespace Tovana.VaskLab;

/// <summary>One sound of a lecture, which knows how it is to be played.</summary>
public abstract class VaskSoundClipBase(string key, float volume, VaskDelayCall delayCall)
{
    private SoundClip? _clip;

    /// <summary>In seconds; -1 when there is nothing to hear.</summary>
    public float Length => _clip?.Length ?? -1;

    protected abstract SoundType SoundType { get; }

    public void Play() => PlayRepeat(1);

    public void PlayVol(float vol) => Play(1, 0, vol);

    /// <summary>Plays it so many times, with a pause between.</summary>
    public void PlayRepeat(int cnt, float gapDelay = 0) => Play(cnt, gapDelay, volume is > 0 and <= 1 ? volume : 1);

    internal async Task Load()
    {
        // Another set of this lecture may have it already.
        if (!SoundManager.Instance.IsLoadedContentsAudioClip(key))
            await SoundManager.Instance.LoadContentsAudioClip(key, SoundType);
        _clip = SoundManager.Instance.GetLoadedAudioClip(key);
    }

    protected abstract void Play(SoundClip clip, float vol);

    private void Play(int count, float gap, float vol)
    {
        if (_clip is not { } clip || count < 1)
            return;
        Play(clip, vol);
        for (var i = 1; i < count; i++)
            delayCall.Add((clip.Length + gap) * i, () => Play(clip, vol));
    }
}
