namespace Tovana.VaskLab;

/// <summary>A lecture's music.</summary>
public sealed record VaskBGMInfo(string BGMKey, float Volume = 1)
{
    public bool HasValue() => !string.IsNullOrEmpty(BGMKey);

    public Task Load() => HasValue() ? SoundManager.Instance.LoadContentsAudioClip(BGMKey, SoundType.BGM) : Task.CompletedTask;

    /// <summary>Plays it in place of any other; needs it to be loaded.</summary>
    public void Play()
    {
        if (HasValue())
            SoundManager.Instance.PlayBGMFromKey(BGMKey, 0, Volume);
    }
}
