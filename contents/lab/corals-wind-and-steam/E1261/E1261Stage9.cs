namespace Tovana.Contents.Exp.E1261;

/// <summary>The child fills up the bus, step by step: only what is asked for answers.</summary>
public sealed class E1261Stage9 : StageBase
{
    private const float OilSeconds = 1.1f, FadeSeconds = 0.4f;

    public FilmButtons buttons = null!;
    public Node machineButton = null!;

    /// <summary>The drop on the pump, which throbs while fuel flows.</summary>
    public Node loading = null!;

    public PumpScreen screen = null!;
    public FuelNozzle nozzle = null!;

    /// <summary>Where the nozzle goes in, the little door before it, and how full the tank is.</summary>
    public Node oilHoleButton = null!, busOilHole = null!;
    public FuelGauge gauge = null!;
    public BusTank tank = null!;
    public SkeletonRenderer bus = null!, blue = null!;
    public ParticleSystem clearEffect = null!;

    protected override async Task Run()
    {
        SoundLoader.PlayBgm(E1261_SoundKey.BGM001);
        nozzle.IsApart = false;
        await Ask(E1261_SoundKey.Bimo10, machineButton);
        screen.Open();
        await Ask(E1261_SoundKey.Oil1, screen.StartButton);
        screen.AskAmount();
        await ChooseAmount();
        nozzle.IsApart = true;
        await Ask(E1261_SoundKey.Oil3, nozzle.Node);
        await Fill();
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
        gauge.Node.Parent!.IsSwitchedOn = true;
        gauge.Node.Parent.PopUp();
        await Say(E1261_SoundKey.Oil4);
        loading.Pulse(1.35f, OilSeconds / 2, times: tank.OilStep * 2);
        for (var step = 1; step <= tank.OilStep; step++)
        {
            SoundLoader.PlaySfxFromKey(E1261_SoundKey.Refuelingkeep);
            bus.Node.Pulse(1.02f);
            gauge.Show(step);
            await Pause(OilSeconds);
        }
        SoundLoader.PlaySfxFromKey(E1261_SoundKey.Spring);
        gauge.Node.Parent.Pulse();
        await nozzle.RemoveFromBus(Visit);
        await Say(E1261_SoundKey.Oil5);
    }

    private async Task Leave()
    {
        SoundLoader.PlaySfxFromKey(E1261_SoundKey.OilHole);
        Swing(isOpen: false);
        gauge.Node.Parent!.ExFadeActive(false, FadeSeconds);
        await Pause(FadeSeconds);
        SoundLoader.PlaySfxFromKey(E1261_SoundKey.GameClear);
        clearEffect.PlayOnce(bus.Node.Position + new Vector3(0, 200, 0));
        blue.State.PlayOnce("clear");
        await Say(E1261_SoundKey.Bimo15);
    }

    /// <summary>The little door turns on its left edge.</summary>
    private void Swing(bool isOpen) => busOilHole.ScaleTo(new Vector3(isOpen ? -0.45f : 1, 1, 1), FadeSeconds).Ease(Ease.InOutSine);
}
