namespace Tovana.Contents.Exp.E0963;

/// <summary>From gas to light: the child lets it burn under a boiler, opens the turbine, gives it blades, and pulls the lever.</summary>
public sealed class E0963_Stage15 : StageBase, IShowsOnCard
{
    private const float GasSeconds = 0.8f, CookSeconds = 1.5f, BoilSeconds = 2, SteamSeconds = 1, BlowSeconds = 2, HumSeconds = 3, LightSeconds = 0.35f, PartySeconds = 1;

    /// <summary>The button under the boiler, and what is seen once it was pressed.</summary>
    public BlinkingPart boiler = null!;
    public Node gas = null!, fire = null!;
    public ParticleSystem boiling = null!;

    /// <summary>Brings gas to the boiler, and steam to the turbine.</summary>
    public PipeFlow tube1 = null!, turbineTube = null!;
    public E0963_Stage15_Turbine turbine = null!;
    public BlinkingPart lever = null!;
    public Node pulledLever = null!;

    /// <summary>They light up one after the other: first the battery of the generator, then the lamps.</summary>
    public IReadOnlyList<Node> battery = [], lamps = [];
    public SkeletonRenderer dodu = null!;
    public ParticleSystem particle = null!;
    public Noise machine = null!;

    Node? IShowsOnCard.OnCard => turbine.Node;

    protected override void OnCreate()
    {
        foreach (var part in battery.Concat(lamps).Append(gas).Append(fire).Append(pulledLever))
            part.IsSwitchedOn = false;
    }

    protected override async Task Run()
    {
        SoundLoader.PlaySfxFromKey(E0963_SoundKey.e0963_gasmove);
        tube1.Begin();
        await boiler.Press(E0963_SoundKey.LightTheGas, Visit);
        await Cook();
        await turbine.lid.Press(E0963_SoundKey.OpenTheTurbine, Visit);
        turbine.Open();
        GiveTask(E0963_SoundKey.BladesAreMissing);
        await turbine.Fill(() => ShowHow(), Visit);
        CloseTurn();
        Hit();
        await lever.Press(E0963_SoundKey.PullTheLever, Visit);
        await Start();
        await MakeLight();
        CompleteStage();
    }

    /// <summary>The gas burns, and the water gets hot.</summary>
    private async Task Cook()
    {
        SoundLoader.PlaySfxFromKey(E0963_SoundKey.e0963_lever);
        SoundLoader.PlaySfxFromKey(E0963_SoundKey.e0963_fireignite);
        gas.IsSwitchedOn = true;
        gas.PopUp();
        await Pause(GasSeconds);
        gas.ExFadeActive(false, GasSeconds / 2);
        fire.IsSwitchedOn = true;
        fire.PopUp();
        boiling.Play();
        SoundLoader.PlaySfxFromKey(E0963_SoundKey.e0963_fireon);
        await Pause(CookSeconds);
        await Say(E0963_SoundKey.WaterBoils);
        await Pause(BoilSeconds);
        SoundLoader.PlaySfxFromKey(E0963_SoundKey.e0963_steammove);
        turbineTube.Begin();
        await Say(E0963_SoundKey.SteamFlows);
        await Pause(SteamSeconds);
    }

    private async Task Start()
    {
        (lever.Node.IsSwitchedOn, pulledLever.IsSwitchedOn) = (false, true);
        SoundLoader.PlaySfxFromKey(E0963_SoundKey.e0362_lever_1);
        await Pause(SteamSeconds);
        SoundLoader.PlaySfxFromKey(E0963_SoundKey.e0963_steammove);
        await Pause(BlowSeconds);
        turbine.Turn();
        machine.Begin(E0963_SoundKey.e0963_machinerun);
        await Pause(HumSeconds);
    }

    private async Task MakeLight()
    {
        var said = Say(E0963_SoundKey.GeneratorTurns);
        SoundLoader.PlaySfxFromKey(E0963_SoundKey.e0963_battery);
        await LightUp(battery);
        await said;
        machine.Fade(Visit).Forget();
        SoundLoader.PlaySfxFromKey(E0963_SoundKey.e0963_electricpower);
        await LightUp(lamps);
        dodu.State.Set(0, "clap", loop: true);
        SoundLoader.PlaySfxFromKey(E0963_SoundKey.mn509_01_clear);
        particle.PlayOnce(lamps[lamps.Count / 2].Position);
        await Pause(PartySeconds);
        await Say(E0963_SoundKey.PowerFromDung);
        await Pause(PartySeconds);
    }

    private async Task LightUp(IEnumerable<Node> lights)
    {
        foreach (var light in lights)
        {
            light.IsSwitchedOn = true;
            light.PopUp();
            SoundLoader.PlaySfxFromKey(E0963_SoundKey.d0262_04_smalldown);
            await Pause(LightSeconds);
        }
    }
}
