namespace Tovana.Common.Script.BaseFramework.Lecture.Addressable.Sound;

/// <summary>Sounds of machines.</summary>
public static class WorkSounds
{
    /// <summary>The sound goes on as long as something is done.</summary>
    public static async Task Heard(this Task work, string soundKey)
    {
        var sound = SoundLoader.PlaySfxLoopFromKey(soundKey);
        try
        {
            await work;
        }
        finally
        {
            sound?.Destroy();
        }
    }
}
