namespace Tovana.Contents.Exp.E1062;

/// <summary>The child lets the sun charge the ship, starts the propeller, and sails. Nine pieces of rubbish swim on the way.</summary>
public sealed class E1062_WhaleShip_Move : SailingStage
{
    private const float ShineSeconds = 2, YawnSeconds = 2, StartSeconds = 1.5f, BreathSeconds = 0.5f, StartWay = 380, BlinkSeconds = 0.5f, Dim = 0.35f, BowUp = 5, Drift = 200, DriftSeconds = 1.5f;

    /// <summary>They surround what has to be touched on the ship.</summary>
    public FilmButton sunEnergyButton = null!, propellerButton = null!;

    public Sunbeams sunAni = null!;

    /// <summary>Its closed eye, until the sun wakes it.</summary>
    public Node eyelid = null!;

    protected override async Task Run()
    {
        SoundLoader.PlayBgm(E1062_SoundKey.BGM001);
        await Pause(BreathSeconds);
        // The sun is there already: only the panel is missing.
        var sun = WhenTapped(sunAni.AddSun(Node), () => LeadTo(sunEnergyButton));
        await Touch(sunEnergyButton, E1062_SoundKey.kr_E1062_bi_05);
        sun.Node.IsSwitchedOn = false;
        SoundLoader.PlaySfxFromKey(E1062_SoundKey.mm402_17_sun);
        await sunAni.Shine(Ship.Front.Bone("panel"), ShineSeconds, Visit);
        eyelid.IsSwitchedOn = false;
        SoundLoader.PlaySfxFromKey(E1062_SoundKey.e1062_mechine);
        Ship.Front.State.Set(1, "work");
        await Pause(YawnSeconds);
        await Touch(propellerButton, E1062_SoundKey.kr_E1062_bi_06);
        Ship.Front.State.Set(1, "move", loop: true);
        await Pause(StartSeconds);
        var seconds = SoundLoader.PlaySfxFromKey(E1062_SoundKey.c0361_03_shipmove04);
        drive.car.StopAt(drive.car.X + StartWay);
        Ship.Node.TurnLocalTo(BowUp, seconds / 2).Ease(Ease.InOutSine).OnComplete(() => Ship.Node.TurnLocalTo(0, seconds / 2).Ease(Ease.InOutSine));
        await Pause(seconds);
        Ship.Front.State.SetEmpty(1);
        ShowPedals(true);
        var told = TellOnTheWay((1, E1062_SoundKey.kr_E1062_bi_11), (3, E1062_SoundKey.kr_E1062_cl_01), (5, E1062_SoundKey.kr_E1062_ppi_16), (9, E1062_SoundKey.kr_E1062_ppi_03));
        await SetOff(E1062_SoundKey.kr_E1062_bi_10);
        await told;
        await Say(E1062_SoundKey.kr_E1062_bi_12);
        CompleteStage();
    }

    /// <summary>At last the view goes on faster than the ship.</summary>
    protected override DriveTouch CreateTouch()
    {
        drive.Meet(goal - BrakingWay, float.MaxValue, () => Tween.Value(() => drive.ahead, ahead => drive.ahead = ahead, drive.ahead + Drift, DriftSeconds).On(Ship.Node));
        return base.CreateTouch();
    }

    /// <summary>The last piece swims here; the end comes when all has been said.</summary>
    protected override Task Arrive()
    {
        Hit();
        return Task.CompletedTask;
    }

    private async Task Touch(FilmButton button, string task)
    {
        button.Come();
        button.Node.Get<SpriteRenderer>()!.FadeTo(Dim, BlinkSeconds).BackAndForth();
        // Some would rather wake the whale itself.
        var whale = new Node("whale", Ship.Front.Node);
        whale.Area(Ship.Front.LocalBounds.Size, Ship.Front.LocalBounds.Center);
        WhenTapped(whale, () => LeadTo(button));
        GiveTask(task);
        var touched = button.Press(Visit);
        ShowHow();
        await touched;
        whale.Destroy();
    }

    /// <summary>Whoever has touched something else sees and hears what is meant.</summary>
    private void LeadTo(FilmButton button)
    {
        SoundLoader.PlaySfxFromKey(E1062_SoundKey.Pop);
        button.Node.Pulse(1.3f);
        AskAgain();
    }
}
