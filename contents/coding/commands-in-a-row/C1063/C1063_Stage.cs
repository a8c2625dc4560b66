namespace Tovana.Contents.Coding.C1063;

/// <summary>Hammers and spears come on one belt or on two. The robot treats one after the other, and goes to the belt on which the next one comes.</summary>
public sealed class C1063_Stage : MachineStage, IShowsOnCard
{
    private const float FarAway = 2600, FarSeconds = 1.6f, StepSeconds = 0.7f, Nearer = 0.35f, FlySeconds = 0.5f, FarUp = 900, BeyondLast = 100, SmokeSeconds = 0.6f, LookSeconds = 0.5f, GlitterAbove = 90, EnterSeconds = 1, SuccessAfter = 1.6f, SuccessSeconds = 3;

    public C1063_Robot robot = null!;
    public ProgrammingGuide dwarf = null!;

    /// <summary>From the lowest.</summary>
    public IReadOnlyList<Belt> belts = [];

    /// <summary>In the order in which they come, and on which belt each of them does.</summary>
    public IReadOnlyList<(C1063_Weapon Weapon, int Lane)> weapons = [];

    /// <summary>How high the robot's platform is at each belt.</summary>
    public IReadOnlyList<float> platforms = [];

    /// <summary>Where the robot is at first.</summary>
    public int startLane;

    /// <summary>The key of what the dwarf says when all are made.</summary>
    public string clear = "";

    /// <summary>Whether these were the last ones: then the dwarf rejoices while he still speaks, and stays.</summary>
    public bool isLast;

    private Vector3[] _places = [];
    private int _lane, _made;
    private string _fault = "";
    private ParticleSystem _glitter = null!;

    Node? IShowsOnCard.OnCard => robot.Node;

    protected override float PanelSlideSeconds => 1;

    protected override bool KeepsAnswer => true;

    protected override bool AnswersInSlots => false;

    /// <summary>What comes to the robot next; null when that is on the other belt.</summary>
    private C1063_Weapon? Next => _made < weapons.Count && weapons[_made].Lane == _lane ? weapons[_made].Weapon : null;

    protected override float WorkSeconds(PlavoCommandBlock block) => block.Command is C1063_CommandType.Up or C1063_CommandType.Down ? 1.5f : Next is null ? StepSeconds : 2.6f;

    protected override void OnCreate()
    {
        base.OnCreate();
        _places = [.. weapons.Select(static one => one.Weapon.Node.LocalPosition)];
        _lane = startLane;
        _glitter = Node.Effect(Particles.Stars, order: 100);
        foreach (var (weapon, _) in weapons)
            weapon.Completed += static () => SoundLoader.PlaySfxFromKey(C1063_SoundKey.c1063_wepon);
        Renew();
    }

    protected override Task Appear() => RunBelts(-FarAway, FarSeconds);

    protected override Task Work(PlavoCommandBlock block, int step, bool isRight, CancellationToken run) => (C1063_CommandType)block.Command switch
    {
        C1063_CommandType.Up => Change(_lane + 1, run),
        C1063_CommandType.Down => Change(_lane - 1, run),
        var treatment => Treat(treatment, run),
    };

    protected override async Task Fail()
    {
        SoundLoader.PlaySfxFromKey(C1063_SoundKey.c0362_11_fail_02);
        await Pause(LookSeconds);
        // What it has spoiled, it was told to.
        if (_fault is C1063_SoundKey.kr_c1063_dwarf_10 or C1063_SoundKey.kr_c1063_dwarf_11)
            robot.PlayWrong();
        await Explain(_fault);
    }

    protected override async Task StartOver()
    {
        SoundLoader.PlayFromKey(Coding_SoundKey.BlockDisappear);
        foreach (var (weapon, _) in weapons.Where(static one => one.Weapon.Node.IsSwitchedOn))
            blockDestroyParticlePool!.PlayParticle(weapon.Node.Position);
        Renew();
        await Pause(SmokeSeconds);
        _lane = startLane;
        await Task.WhenAll(robot.MoveTo(platforms[_lane], Visit), RunBelts(-FarAway, FarSeconds));
    }

    protected override async Task Succeed()
    {
        robot.Cheer();
        await Pause(PanelSlideSeconds);
        await ComeUp(dwarf.enterOffsetY);
        await Pause(LookSeconds);
        var (figure, praise) = (dwarf.figure.State, Say(clear));
        figure.Set(0, "talk", loop: true);
        if (isLast)
        {
            await Pause(SuccessAfter);
            figure.Set(0, "clap", loop: true);
            await Task.WhenAll(praise, Pause(SuccessSeconds));
        }
        else
        {
            await praise;
            figure.Set(0, "smile", loop: true);
            await Pause(LookSeconds);
            await ComeUp(-dwarf.enterOffsetY);
        }
        CompleteStage();
    }

    private Task ComeUp(float way) => dwarf.Node.MoveBy(new(0, way), EnterSeconds).Finished(Visit);

    /// <summary>To the other belt, or a little too far.</summary>
    private async Task Change(int lane, CancellationToken run)
    {
        if (lane < 0 || lane >= platforms.Count)
        {
            _fault = C1063_SoundKey.kr_c1063_dwarf_10;
            await robot.MoveTo(robot.Node.Position.Y + (lane < 0 ? -BeyondLast : BeyondLast), run);
            await Wait.Seconds(LookSeconds, run);
            return;
        }
        _lane = lane;
        _fault = C1063_SoundKey.kr_c1063_dwarf_11;
        await robot.MoveTo(platforms[lane], run);
    }

    /// <summary>The belts go on, and what comes to the anvil is beaten or sharpened. On the other belt it only comes nearer.</summary>
    private async Task Treat(C1063_CommandType treatment, CancellationToken run)
    {
        if (Next is not { } weapon)
        {
            _fault = C1063_SoundKey.kr_c1063_dwarf_11;
            await RunBelts(-SmithyPieces.Step * Nearer, StepSeconds);
            return;
        }
        _fault = treatment == C1063_CommandType.Forging ? C1063_SoundKey.kr_c1063_dwarf_08 : C1063_SoundKey.kr_c1063_dwarf_09;
        belts[_lane].Release(weapon.Node);
        await Task.WhenAll(RunBelts(-SmithyPieces.Step, StepSeconds), weapon.Node.MoveTo(robot.Anvil, StepSeconds).Ease(Ease.InOutQuad).Finished(run));
        await (treatment == C1063_CommandType.Forging ? robot.Forge(weapon, run) : robot.Grind(weapon, run));
        if (weapon.Needs != treatment)
            return;
        _made++;
        SoundLoader.PlaySfxFromKey(C1063_SoundKey.d0262_04_smalldown);
        _glitter.PlayOnce(weapon.Node.Position + new Vector3(0, GlitterAbove, 0));
        await Wait.Seconds(LookSeconds, run);
        SoundLoader.PlaySfxFromKey(C1063_SoundKey.c0262_03_whoosh02);
        // Away from the other belt.
        await weapon.Node.MoveBy(new(0, _lane > 0 ? FarUp : -FarUp), FlySeconds).Ease(Ease.InCubic).Finished(run);
        weapon.Node.IsSwitchedOn = false;
    }

    /// <summary>New ones wait where nobody sees them.</summary>
    private void Renew()
    {
        _made = 0;
        foreach (var ((weapon, lane), place) in weapons.Zip(_places))
        {
            belts[lane].Release(weapon.Node);
            weapon.Node.LocalPosition = place + new Vector3(FarAway, 0, 0);
            weapon.Renew();
            belts[lane].Carry(weapon.Node);
        }
    }

    private Task RunBelts(float way, float seconds) => Task.WhenAll(belts.Select(belt => belt.Run(way, seconds)));
}
