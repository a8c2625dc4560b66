namespace Tovana.Contents.Exp.E0163;

/// <summary>A motor turns the wheel as the script says: to the left the wagon rises, to the right it sinks.</summary>
public sealed class E0163_Interactive2_Coding : CodingTaskStage
{
    private const float TurnSeconds = 1, BackSeconds = 1, OutOfSight = 1300, SecondsUntilJoy = 2, SecondsUntilRoll = 1;

    /// <summary>Who has built the motor, and who waits above.</summary>
    public SkeletonRenderer CharAni = null!, tobi = null!;
    public Pulley RopeAni = null!;

    /// <summary>So much higher the wagon hangs after one turn, and so many it takes.</summary>
    public float notch;
    public int notches;

    /// <summary>Where above it comes down.</summary>
    public float land;
    public ParticleSystem ClearEffect = null!;

    private int _position;

    public E0163_Interactive2_Coding() => (task, advice, help, showsHand) = (E0163_SoundKey.kr_E0163_ppi_01, E0163_SoundKey.kr_E0163_ppi_04, E0163_SoundKey.kr_E0163_ppi_05, true);

    /// <summary>What went wrong only decides which help comes.</summary>
    protected override bool KeepsMistakes => false;

    protected override bool IsSolved => _position == notches;

    protected override async Task Run()
    {
        CharAni.State.PlayOnce("talk");
        SoundLoader.PlayFromKey(task);
        await ShowPanel();
        BeginBuilding();
    }

    protected override async Task<bool> PlayCommand(PlavoCommandBlock block, bool isLast, CancellationToken run)
    {
        _position += block.Command is Turn.Left ? 1 : -1;
        await Task.WhenAll(EnterCommandBlock(block, TurnSeconds, run), Wind(TurnSeconds, Ease.OutBack).Finished(run));
        return true;
    }

    protected override async Task Succeed()
    {
        SoundLoader.PlaySfxFromKey(E0163_SoundKey.smalldown);
        ClearEffect.PlayOnce(RopeAni.Wagon.Node.Position + new Vector3(0, 200, 0));
        CharAni.State.Set(0, "cheer", loop: true);
        tobi.State.Set(0, "cheer", loop: true);
        // He rolls on while one still hears it.
        SoundLoader.PlayFromKey(E0163_SoundKey.kr_E0163_ppi_03);
        await Pause(SecondsUntilRoll);
        var rolling = RopeAni.RollOff(land, OutOfSight, E0163_SoundKey.wheelloop, Visit);
        await Pause(SecondsUntilJoy);
        SoundLoader.PlaySfxFromKey(E0163_SoundKey.clear);
        ClearEffect.PlayOnce(tobi.Node.Position);
        await Pause(SecondsUntilJoy);
        SoundLoader.PlaySfxFromKey(E0163_SoundKey.wheelloop);
        await rolling;
        SoundLoader.StopBGM();
        CompleteStage();
    }

    protected override Task Fail()
    {
        SoundLoader.PlaySfxFromKey(E0163_SoundKey.blockfail);
        CharAni.State.PlayOnce("wrong");
        return Explain(E0163_SoundKey.ppi_sinks);
    }

    /// <summary>The wagon comes down again.</summary>
    protected override Task StartOver()
    {
        _position = 0;
        return Wind(BackSeconds, Ease.InOutQuad).Finished(Visit);
    }

    private Tween Wind(float seconds, Ease ease)
    {
        SoundLoader.PlaySfxFromKey(E0163_SoundKey.rope);
        return Tween.Value(() => RopeAni.Lift, lift => RopeAni.Lift = lift, _position * notch, seconds).On(RopeAni).Ease(ease);
    }
}
