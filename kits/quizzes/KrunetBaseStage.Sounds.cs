namespace Tovana.Modules.Common.Krunet;

/// <content>What is heard, and when.</content>
public abstract partial class KrunetBaseStage
{
    /// <summary>Plays a sound; gives its length, or 0.</summary>
    protected static float SoundPlay(string soundKey) => SoundLoader.PlaySfxFromKey(soundKey);

    /// <summary>Plays a sound, and waits for its end or for so many seconds more or less.</summary>
    protected Task SoundPlayCoroutine(string soundKey, float addValue = 0) =>
        soundKey.Length == 0 ? Task.CompletedTask : Pause(Math.Max(0, SoundPlay(soundKey) + addValue));

    /// <summary>Plays a sound later, if the stage still plays then.</summary>
    protected void SoundPlayDelay(float delay, string soundKey) => DelayCall(delay, () => SoundPlay(soundKey));

    /// <summary>Calls this later, if the stage still plays then.</summary>
    protected void DelayCall(float delay, Action action)
    {
        Later().Forget();

        async Task Later()
        {
            await Pause(delay);
            action();
        }
    }

    /// <summary>Ends all effects, and whoever speaks.</summary>
    protected static void StopSfxAll()
    {
        SoundManager.Instance.StopSfxAll();
        SoundManager.Instance.StopNar();
    }

    /// <summary>Cuts off who speaks, once, if <see cref="stopNarr"/> asks for it.</summary>
    protected void StopNarrCheck()
    {
        if (stopNarr)
            SoundManager.Instance.StopNar();
        stopNarr = false;
    }
}
