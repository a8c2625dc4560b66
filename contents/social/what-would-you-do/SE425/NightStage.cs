namespace Tovana.Contents.Social.SE425.Scripts;

/// <summary>It becomes night, and morning again.</summary>
public abstract class NightStage : SE425_Stage
{
    private const float DuskSeconds = 0.9f, SleepSeconds = 1, Evening = 0.4f;

    /// <summary>The room, ready to become dark.</summary>
    public Panorama room = null!;

    protected override void Init()
    {
        base.Init();
        room.Dusk = Evening;
    }

    protected async Task FallNight(string sound)
    {
        parent.Node.ExFadeActive(false, DuskSeconds);
        await Fade(1);
        await Pause(Math.Max(SleepSeconds, SoundLoader.PlaySfxFromKey(sound)));
    }

    protected async Task BecomeMorning()
    {
        SoundLoader.PlaySfxFromKey(SE425_SoundKey.rooster);
        ParentComes();
        await Fade(0);
    }

    protected void ParentComes() => parent.Node.ExFadeActive(true, DuskSeconds);

    private Task Fade(float dusk) => Tween.Between(room.Dusk, dusk, DuskSeconds, share => room.Dusk = share).On(room.Node).Finished(Visit);
}
