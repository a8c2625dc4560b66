namespace Tovana.VaskLab;

/// <summary>A line that can be heard together with another.</summary>
public sealed class VaskNARClip(string key, float volume, VaskDelayCall delayCall) : VaskSoundClipBase(key, volume, delayCall)
{
    protected override SoundType SoundType => SoundType.Narration;

    protected override void Play(SoundClip clip, float vol) => SoundManager.Instance.PlaySfx(clip, vol);
}
