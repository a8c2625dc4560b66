namespace Tovana.Contents.Social.SE418.Scripts;

/// <summary>He wakes up alone, and knocks at the window.</summary>
public sealed class WakeStage : SE418_Stage
{
    private const float SleepSeconds = 2.5f;

    protected override async Task Tell()
    {
        friend.Feel(Mood.Tired);
        SoundLoader.PlaySfxFromKey(SE418_SoundKey.snoring);
        await Pause(SleepSeconds);
        friend.Feel(mood);
        await base.Tell();
    }

    protected override async Task Act()
    {
        SoundLoader.PlaySfxFromKey(SE418_SoundKey.knocking);
        friend.State.Set(0, "sit_talk", loop: true);
        await Say(SE418_SoundKey.help);
    }
}
