namespace Tovana.Contents.Logic.LD413;

/// <summary>One trip in one boat: between the catches it sails on, and the sea passes by until it is night.</summary>
public sealed class LD413_ShareData : ShareData
{
    private const float SetOffSeconds = 3, SailSeconds = 5, LineSeconds = 2, WaveAfter = 1.2f, NextWaveAfter = 2.5f, Outside = 1300;

    /// <summary>Where the sea begins to pass by, so that neither sun nor moon ever stands behind the boat.</summary>
    private const float FirstPlace = 720;

    private float _way;

    public LD413_Boat boat = null!;
    public LD413_Rope rope = null!;

    /// <summary>The sea by day, and from the evening on. Each fades into what comes next.</summary>
    public Panorama day = null!, evening = null!;

    /// <summary>How far the sea has passed by while the boat sails on.</summary>
    public const float Leg = 4800;

    /// <summary>Before the first catch the boat comes into sight.</summary>
    public async Task SetOff()
    {
        SoundLoader.PlaySfxFromKey(LD413_SoundKey.shipmove);
        await boat.Ride.Drive(boat.Node.LocalPosition.X + Outside, SetOffSeconds);
        boat.Rock();
    }

    /// <summary>The rod comes out, and its line hangs down for a while.</summary>
    public async Task TakeOutRod()
    {
        SoundLoader.PlaySfxFromKey(LD413_SoundKey.whoosh);
        await boat.Rod.PopUp().Finished(Lifetime.Token);
        rope.Node.IsSwitchedOn = true;
        await Wait.Seconds(LineSeconds, Lifetime.Token);
    }

    /// <summary>Stays where it is in the sea, and passes by with it while the boat sails on.</summary>
    public void LeaveBehind(Node fish)
    {
        fish.SetParent(Node);
        fish.MoveBy(new(-Leg, 0), SailSeconds).Ease(Ease.InOutQuad).OnComplete(fish.Destroy);
    }

    /// <summary>Sails on to other water, and puts what was caught away.</summary>
    public async Task SailOn(Daytime time)
    {
        if (time == Daytime.Night)
            (day.Node.IsSwitchedOn, evening.Node.IsSwitchedOn) = (false, true);
        var (from, sea) = (_way, time == Daytime.Night ? evening : day);
        var sailing = Tween.Between(0, 1, SailSeconds, share =>
        {
            day.Way = evening.Way = _way = from + (Leg * share);
            if (time != Daytime.Day)
                sea.Dusk = share;
        }).On(Node).Ease(Ease.InOutQuad).Finished(Lifetime.Token);
        await Wait.Seconds(WaveAfter, Lifetime.Token);
        SoundLoader.PlaySfxFromKey(LD413_SoundKey.shipmove);
        await Wait.Seconds(NextWaveAfter, Lifetime.Token);
        SoundLoader.PlaySfxFromKey(LD413_SoundKey.shipmove2);
        await sailing;
        boat.Empty();
    }

    /// <summary>The boat waits beside the picture.</summary>
    internal void Begin()
    {
        boat.Node.LocalPosition -= new Vector3(Outside, 0, 0);
        boat.Rod.IsSwitchedOn = rope.Node.IsSwitchedOn = evening.Node.IsSwitchedOn = false;
        day.Way = evening.Way = _way = FirstPlace;
    }
}
