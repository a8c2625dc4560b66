namespace Tovana.VaskLab;

/// <summary>A line that isn't said while another is.</summary>
public sealed class VaskNARSkippableClip(string key, float volume, VaskDelayCall delayCall) : VaskSoundClipBase(key, volume, delayCall)
{
    protected override SoundType SoundType => SoundType.Narration;

    protected override void Play(SoundClip clip, float vol) => SoundManager.Instance.PlayNarIfNonePlaying(clip, vol);
}
