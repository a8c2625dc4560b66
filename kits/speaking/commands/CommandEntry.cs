namespace Tovana.Modules.Speaking;

/// <summary>For lectures that listen all the time: the music comes with the farewell.</summary>
public sealed class CommandEntry : TickEntry
{
    private const float FadeSeconds = 2;

    /// <summary>Nobody listens any more.</summary>
    public static void BeginMusic() => SoundLoader.PlayBgm(FadeSeconds);

    protected override void PlayBGM() { }
}
