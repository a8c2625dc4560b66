namespace Tovana.Contents.Social.SE401.Scripts;

/// <summary>An alarm clock rings all at once.</summary>
public sealed class ClockStage : SE401_Stage
{
    private const float QuietSeconds = 1.5f, RingSeconds = 1.1f;

    public Node clock = null!;

    protected override async Task Happen()
    {
        await Say(SE401_SoundKey.kr_se401_fch_05);
        await Pause(QuietSeconds);
        SoundLoader.PlaySfxFromKey(SE401_SoundKey.SE401_alarm_1);
        clock.ShakePlace(new(24, 10));
        friend.State.PlayOnce("jump");
        await Pause(RingSeconds);
        await Say(SE401_SoundKey.whatWasThat);
    }

    protected override Task Comfort()
    {
        SoundLoader.PlaySfxFromKey(SE401_SoundKey.laugh);
        friend.State.PlayOnce("clear");
        return Pause(0.3f);
    }
}
