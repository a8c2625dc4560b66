namespace Tovana.Contents.Social.SE425.Scripts;

/// <summary>It becomes night, and morning again.</summary>
public abstract class NightStage : SE425_Stage
{
    private const float DuskSeconds = 0.9f, SleepSeconds = 1;

    /// <summary>The room, ready to become dark.</summary>
    public Panorama room = null!;

    protected async Task FallNight(string sound)
    {
        await Fade(1);
        await Pause(Math.Max(SleepSeconds, SoundLoader.PlaySfxFromKey(sound)));
    }

    protected async Task BecomeMorning()
    {
        SoundLoader.PlaySfxFromKey(SE425_SoundKey.rooster);
        await Fade(0);
    }

    private Task Fade(float dusk) => Tween.Between(room.Dusk, dusk, DuskSeconds, share => room.Dusk = share).On(room.Node).Finished(Visit);
}
