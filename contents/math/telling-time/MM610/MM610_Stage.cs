namespace Tovana.Contents.Math.MM610;

/// <summary>Friends say when they want to be somewhere, the child sets the clock, and they walk until it is that late.</summary>
public sealed class MM610_Stage : SetTimeStage
{
    private const float CheerSeconds = 1;

    public ClockWalk walk = null!;

    /// <summary>What they get then.</summary>
    public Picture treat = null!;

    /// <summary>The keys of what they look forward to, of the task, of what is said when it is that late, and of how they like it.</summary>
    public string wish = "", task = "", arrival = "", cheer = "";

    /// <summary>What flies around when they are on time.</summary>
    public ParticleSystem party = null!;

    private bool IsHalf => time % TurningClock.Hour > 0;

    protected override async Task Ask()
    {
        await Pause(0.5f);
        if (IsFirstStage)
            await Say(MM610_SoundKey.kr_mm610_na_01);
        clock.Taken += ShowWhole;
        TellAndAsk(() => Tell(wish), task);
    }

    protected override async Task Succeed()
    {
        walk.HideBubble();
        await walk.LookAtWatch(Visit);
        await Tell(arrival);
        if (IsHalf && Index == 1)
            await Say(MM610_SoundKey.AboutHalf);
        SoundLoader.PlaySfxFromKey(MM610_SoundKey.mo402_07_clap_02);
        foreach (var friend in walk.Friends)
        {
            friend.Hold(treat, 130);
            friend.State.Set(0, "correct", loop: true);
            party.PlayOnce(friend.Node.Position + new Vector3(0, 300, 0));
        }
        await Say(cheer);
        await Pause(CheerSeconds);
    }

    protected override string Regret()
    {
        foreach (var friend in walk.Friends)
            friend.State.PlayOnce("wrong");
        return clock.Minutes < time ? MM610_SoundKey.kr_m_py_31_02 : MM610_SoundKey.TooLate;
    }

    /// <summary>Whoever sets the clock before the half is told sees it all the same.</summary>
    private void ShowWhole()
    {
        clock.Taken -= ShowWhole;
        walk.Tell(time);
    }

    /// <summary>One friend tells the hour, and the other one the half.</summary>
    private async Task Tell(string line)
    {
        walk.Tell(time, hasMinute: !IsHalf);
        await Say(line);
        if (!IsHalf)
            return;
        walk.Tell(time);
        await Say(MM610_SoundKey.kr_mm610_ppi_01_2);
    }
}
