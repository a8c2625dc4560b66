namespace Tovana.VaskLab;

/// <summary>An effect.</summary>
public sealed class VaskSFXClip(string key, float volume, VaskDelayCall delayCall) : VaskSoundClipBase(key, volume, delayCall)
{
    protected override SoundType SoundType => SoundType.Sfx;

    protected override void Play(SoundClip clip, float vol) => SoundManager.Instance.PlaySfx(clip, vol);
}
