namespace Tovana.Contents.Social.SE425.Scripts;

/// <summary>It becomes night, and morning again.</summary>
public abstract class NightStage : SE425_Stage
{
    private const float DuskSeconds = 0.9f, SleepSeconds = 1, Evening = 0.4f, ClockHeight = 170;
    private const float Bedtime = 8, Midnight = 12, Morning = 19;

    private static readonly Vector2 s_clock = new(-190, 355);

    private Node _hours = null!, _minutes = null!;
    private float _hour = Bedtime;

    /// <summary>The room, ready to become dark.</summary>
    public Panorama room = null!;

    protected override void Init()
    {
        base.Init();
        room.Dusk = Evening;
        var clock = new Node("clock", Node) { LocalPosition = new(s_clock, 0), LocalScale = new(ClockHeight / Things.ClockFace().Size.Y) };
        clock.Picture(Things.ClockFace(Colors.Purple), default, order: 2);
        _hours = clock.Picture(Things.HourHand(), default, order: 3).Node;
        _minutes = clock.Picture(Things.MinuteHand(), default, order: 3).Node;
        Show(Bedtime);
    }

    protected async Task FallNight(string sound)
    {
        parent.Node.ExFadeActive(false, DuskSeconds);
        await Fade(1, Midnight);
        await Pause(Math.Max(SleepSeconds, SoundLoader.PlaySfxFromKey(sound)));
    }

    protected async Task BecomeMorning()
    {
        SoundLoader.PlaySfxFromKey(SE425_SoundKey.rooster);
        ParentComes();
        await Fade(0, Morning);
    }

    protected void ParentComes() => parent.Node.ExFadeActive(true, DuskSeconds);

    /// <summary>It becomes dark or light, while the clock runs to this hour.</summary>
    private Task Fade(float dusk, float hour)
    {
        SoundLoader.PlaySfxFromKey(SE425_SoundKey.tick);
        Tween.Between(_hour, hour, DuskSeconds, Show).On(_hours);
        return Tween.Between(room.Dusk, dusk, DuskSeconds, share => room.Dusk = share).On(room.Node).Finished(Visit);
    }

    private void Show(float hour)
    {
        _hour = hour;
        _hours.LocalAngles = new(0, 0, -30 * hour);
        _minutes.LocalAngles = new(0, 0, -360 * (hour % 1));
    }
}
