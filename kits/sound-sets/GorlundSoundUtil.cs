namespace Tovana.Modules.Common.Gorlund;

/// <summary>Plays clips that have no key.</summary>
public static class GorlundSoundUtil
{
    public const float DefaultVolume = 1;

    public static void PlaySfx(SoundClip? clip, Action? callback = null, float volume = DefaultVolume) => SoundManager.Instance.PlaySfx(clip, volume, callback);

    public static void PlayBgm(SoundClip? clip) => SoundManager.Instance.PlayBGM(clip);

    public static void PlayNar(SoundClip? clip) => SoundManager.Instance.PlayNar(clip);
}
