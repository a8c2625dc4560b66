namespace Tovana.Modules.Common.Trovik;

/// <summary>Plays sounds and waits for them. All of it ends with a thing of the scene.</summary>
public static class TrovikSoundUtility
{
    /// <summary>Plays a sound to its end.</summary>
    public static Task PlayAsync(string? key, Node? link) => PlayAsyncForDurationRate(key, 1, link);

    /// <summary>Plays a sound, but waits only for this share of its length.</summary>
    public static Task PlayAsyncForDurationRate(string? key, float rate, Node? link) =>
        string.IsNullOrEmpty(key) ? Task.CompletedTask : TrovikTaskUtility.Delay(SoundLoader.PlayFromKey(key) * rate, link);

    /// <summary>Plays a sound to its end, and calls this on the way.</summary>
    public static async Task PlayAsyncWithCallbackAtRate(string key, float rate, Action onCallback, Node? link)
    {
        var seconds = SoundLoader.PlayFromKey(key);
        await TrovikTaskUtility.Delay(seconds * rate, link);
        onCallback();
        await TrovikTaskUtility.Delay(seconds * (1 - rate), link);
    }

    public static void PlayLate(string key, float delay, Node? link)
    {
        Play().Forget();

        async Task Play()
        {
            await TrovikTaskUtility.Delay(delay, link);
            SoundLoader.PlayFromKey(key);
        }
    }

    /// <summary>Plays a sound so many times, with a pause between.</summary>
    public static void PlayRepeat(string key, int count, float addSeconds, Node addTo)
    {
        var period = SoundLoader.PlayFromKey(key) + addSeconds;
        for (var i = 1; i < count; i++)
            PlayLate(key, i * period, addTo);
    }

    /// <summary>Plays an effect higher or lower than it is.</summary>
    public static void PlaySfxOnCustomPitch(string key, float pitch)
    {
        var source = SoundLoader.GetInstantAudioSource(loop: false);
        source.Pitch = pitch;
        DelayCallUtils.DelayCall(SoundLoader.PlayAudioSourceFromKey(source, key) / pitch, source.Node.Destroy).AddTo(source);
    }
}
