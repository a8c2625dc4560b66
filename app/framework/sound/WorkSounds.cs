namespace Tovana.Common.Script.BaseFramework.Lecture.Addressable.Sound;

/// <summary>Sounds of machines.</summary>
public static class WorkSounds
{
    private const float FadeSeconds = 0.5f;

    /// <summary>The sound goes on as long as something is done, and fades when that is over.</summary>
    public static async Task Heard(this Task work, string soundKey)
    {
        var sound = SoundLoader.PlaySfxLoopFromKey(soundKey);
        try
        {
            await work;
        }
        catch
        {
            // Whoever leaves hears nothing more of it.
            sound?.Destroy();
            throw;
        }
        if (sound.Alive())
            sound.FadeAway();
    }

    /// <summary>Lets a sound that goes on and on grow silent, and ends it.</summary>
    /// <param name="sound">What plays it.</param>
    public static Tween FadeAway(this Node sound, float seconds = FadeSeconds)
    {
        var source = sound.Get<SoundSource>()!;
        return Tween.Between(source.Volume, 0, seconds, volume => source.Volume = volume).On(sound).OnComplete(sound.Destroy);
    }
}
