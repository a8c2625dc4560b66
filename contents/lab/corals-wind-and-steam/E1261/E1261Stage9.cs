namespace Tovana.Contents.Exp.E1261;

/// <summary>The child fills up the bus, step by step: only what is asked for answers.</summary>
public sealed class E1261Stage9 : StageBase
{
    private const float OilSeconds = 1.7f, FadeSeconds = 0.4f, BlinkSeconds = 0.5f, BackSeconds = 2, PourSeconds = 1.3f, LookSeconds = 1, CheerSeconds = 4.5f;
    private const int Blinks = 5;

    public FilmButtons buttons = null!;
    public Node machineButton = null!;

    /// <summary>An edge around the pump, until that is touched. It blinks at first.</summary>
    public Node highLight = null!;

    /// <summary>The drop on the pump, which throbs while fuel flows.</summary>
    public Node loading = null!;

    public PumpScreen screen = null!;
    public FuelNozzle nozzle = null!;

    /// <summary>Where the nozzle goes in, the little door before it, and how full the tank is.</summary>
    public Node oilHoleButton = null!, busOilHole = null!;
    public FuelGauge gauge = null!;

    /// <summary>The bus beside the gauge in its colours. It is gray before it has its fuel.</summary>
    public Node carIconColor = null!;
    public BusTank tank = null!;
    public SkeletonRenderer bus = null!, blue = null!;
    public ParticleSystem clearEffect = null!;

    protected override async Task Run()
    {
        SoundLoader.PlayBgm(E1261_SoundKey.BGM001);
        nozzle.IsApart = false;
        highLight.ExSetAlpha(0);
        highLight.ExFadeTo(1, BlinkSeconds).Ease(Ease.Linear).BackAndForth(Blinks);
        await Ask(E1261_SoundKey.Bimo10, machineButton);
        highLight.IsSwitchedOn = false;
        screen.Open();
        buttons.sound = E1261_SoundKey.GageStart;
        await Ask(E1261_SoundKey.Oil1, screen.StartButton);
        buttons.sound = E1261_SoundKey.SelectTouch;
        screen.AskAmount();
        await ChooseAmount();
        nozzle.IsApart = true;
        await Ask(E1261_SoundKey.Oil3, nozzle.Node);
        await Fill();
        // It hangs before the tank, and the door is meant.
        nozzle.IsApart = false;
        await Ask(E1261_SoundKey.Bimo14, oilHoleButton);
        await Leave();
        CompleteStage();
    }

    private async Task Ask(string task, Node thing)
    {
        blue.State.PlayOnce("talk");
        SoundLoader.PlayFromKey(task);
        await buttons.Press(task, Visit, thing);
    }

    private async Task ChooseAmount()
    {
        GiveTask(E1261_SoundKey.Oil2);
        await Touch(screen.OkButton);
        SoundLoader.PlaySfxFromKey(E1261_SoundKey.SelectTouch);
        tank.OilStep = screen.OilStep;
        screen.Node.ExFadeActive(false, FadeSeconds);
        await Pause(FadeSeconds);
    }

    private async Task Fill()
    {
        SoundLoader.PlaySfxFromKey(E1261_SoundKey.OilHole);
        Swing(isOpen: true);
        await nozzle.MoveToBus(oilHoleButton.Position, Visit);
        SoundLoader.PlaySfxFromKey(E1261_SoundKey.Refueling);
        await Pause(PourSeconds);
        gauge.Node.Parent!.IsSwitchedOn = true;
        gauge.Node.Parent.PopUp();
        SoundLoader.PlayFromKey(E1261_SoundKey.Oil4);
        loading.Pulse(1.35f, OilSeconds / 2, times: tank.OilStep * 2);
        for (var step = 1; step <= tank.OilStep; step++)
        {
            SoundLoader.PlaySfxFromKey(E1261_SoundKey.Refuelingkeep);
            bus.Node.Pulse(1.02f);
            await Pause(OilSeconds);
            gauge.Show(step);
        }
        SoundLoader.PlaySfxFromKey(E1261_SoundKey.Spring);
        carIconColor.IsSwitchedOn = true;
        gauge.Node.Parent.Pulse();
        await Pause(LookSeconds);
        await Say(E1261_SoundKey.Oil5);
        await Pause(LookSeconds);
    }

    private async Task Leave()
    {
        SoundLoader.PlaySfxFromKey(E1261_SoundKey.Belt);
        await Task.WhenAll(nozzle.RemoveFromBus(Visit), Pause(BackSeconds));
        gauge.Node.Parent!.ExFadeActive(false, FadeSeconds);
        await Pause(FadeSeconds);
        SoundLoader.PlaySfxFromKey(E1261_SoundKey.OilHole);
        Swing(isOpen: false);
        await Pause(LookSeconds);
        SoundLoader.PlaySfxFromKey(E1261_SoundKey.GameClear);
        clearEffect.PlayOnce(bus.Node.Position + new Vector3(0, 200, 0));
        blue.State.Set(0, "clear", loop: true);
        await Pause(FadeSeconds);
        await Task.WhenAll(Say(E1261_SoundKey.Bimo15), Pause(CheerSeconds));
    }

    /// <summary>The little door turns on its right edge: the nozzle comes from the left.</summary>
    private void Swing(bool isOpen) => busOilHole.ScaleTo(new Vector3(isOpen ? -0.45f : 1, 1, 1), FadeSeconds).Ease(Ease.InOutSine);
}
