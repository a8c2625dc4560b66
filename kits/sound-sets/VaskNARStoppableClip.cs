namespace Tovana.VaskLab;

/// <summary>A line that cuts off the one that is said, or lets it fade.</summary>
public sealed class VaskNARStoppableClip(string key, float volume, float fadeDuration, VaskDelayCall delayCall) : VaskSoundClipBase(key, volume, delayCall)
{
    protected override SoundType SoundType => SoundType.Narration;

    protected override void Play(SoundClip clip, float vol) => SoundManager.Instance.PlayNar(clip, vol, fadeDuration: fadeDuration);
}
