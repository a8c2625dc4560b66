namespace Tovana.Contents.Exp.E1463;

/// <summary>The child tells the ship how many lights it has to fly on. Each arrow leads to the next one.</summary>
public sealed class E1463_Stage2 : CodingTaskStage, IShowsOnCard
{
    /// <summary>So many blocks fit into the script.</summary>
    public const int Room = 2;

    private const float MoveSeconds = 1, EntrySeconds = 3, TooFar = 100, SpinSeconds = 0.9f, LeaveSeconds = 2, ThereSeconds = 2, JoySeconds = 4, GoneSeconds = 1.5f, Breath = 1, Outside = 420;

    /// <summary>From the first light to the last.</summary>
    public IReadOnlyList<Node> resultMoveTr = [];

    /// <summary>Where the ship waits until its script is ready.</summary>
    public Vector2 start;

    public MarsShip ship = null!;

    /// <summary>Where the ship flies in the end: on, or down to Mars.</summary>
    public Node? mars;
    public ParticleSystem clearEffect = null!;

    /// <summary>The keys of what the rover says before he comes and when he is there, and of what is said at the last light.</summary>
    public string hello = "", look = "", clear = "";

    private int _lights;

    public E1463_Stage2() => (showsHand, advice, help) = (true, E1463_SoundKey.kr_c_py_04, E1463_SoundKey.kr_c_py_05);

    protected override bool KeepsMistakes => false;

    Node IShowsOnCard.OnCard => ship.Node;

    bool IShowsOnCard.IsWorthShowing => _lights == 1;

    /// <summary>Beyond the last light it has gone too far.</summary>
    protected override bool IsSolved => _lights == resultMoveTr.Count;

    protected override bool SmokesAfterFailure => true;

    protected override void OnCreate()
    {
        base.OnCreate();
        ship.Node.LocalPosition = new(start - new Vector2(Outside, 0), 0);
    }

    protected override async Task Run()
    {
        // He comes with his last words.
        await Pause(MathF.Max(0, SoundLoader.PlayFromKey(hello) - Breath));
        var flight = Fly(start, EntrySeconds);
        if (look.Length > 0)
        {
            await Pause(Breath);
            await Say(look);
            await Pause(Breath);
        }
        await flight;
        SoundLoader.PlayFromKey(task);
        await ShowPanel();
        BeginBuilding();
    }

    protected override async Task<bool> PlayCommand(PlavoCommandBlock block, bool isLast, CancellationToken run)
    {
        _lights++;
        SoundLoader.PlaySfxFromKey(E1463_SoundKey.e1463_go);
        var isBeyond = _lights > resultMoveTr.Count;
        var to = isBeyond ? ship.Node.Position.AsVector2() + new Vector2(TooFar, 0) : resultMoveTr[_lights - 1].Position.AsVector2();
        await Task.WhenAll(EnterCommandBlock(block, MoveSeconds, run), Fly(to, MoveSeconds));
        if (isBeyond || (isLast && !IsSolved))
            return false;
        var light = resultMoveTr[_lights - 1];
        SoundLoader.PlaySfxFromKey(E1463_SoundKey.d0262_04_smalldown);
        clearEffect.PlayOnce(light.Position);
        light.IsSwitchedOn = false;
        return true;
    }

    protected override async Task Succeed()
    {
        // The ship flies on while one still hears it.
        var said = Say(clear);
        await Pause(Breath);
        if (mars is not null)
            ship.Node.ScaleTo(0, LeaveSeconds).Ease(Ease.InQuad);
        await Fly(mars?.Position.AsVector2() ?? ship.Node.Position.AsVector2() + new Vector2(Outside * 2, 0), LeaveSeconds);
        if (mars is not null)
        {
            await mars.Pulse(1.1f, ThereSeconds / 2, times: 2).Finished(Visit);
            SoundLoader.PlaySfxFromKey(E1463_SoundKey.mn509_01_clear);
            clearEffect.PlayOnce(mars.Position);
            await Pause(JoySeconds);
        }
        await said;
        CompleteStage();
    }

    /// <summary>The ship spins, and one hears what was wrong.</summary>
    protected override async Task Fail()
    {
        SoundLoader.PlaySfxFromKey(E1463_SoundKey.c0362_11_fail_02);
        await Task.WhenAll(
            ship.Node.SpinBy(-360, SpinSeconds).Ease(Ease.OutQuad).Finished(Visit),
            Explain(WhyNot()));
    }

    /// <summary>Only a frame can lead too far, and where more lights are than arrows fit, only a frame leads there.</summary>
    private string WhyNot() =>
        _lights > resultMoveTr.Count ? E1463_SoundKey.kr_E1463_ppi_05
        : codingController.RootBlock.Blocks.OfType<PlavoRepeatCommandBlock>().Any() ? E1463_SoundKey.FrameTooSmall
        : resultMoveTr.Count > Room ? E1463_SoundKey.NeedsFrame
        : E1463_SoundKey.kr_E1463_ppi_04;

    /// <summary>It goes up in a puff, and a new one comes.</summary>
    protected override async Task StartOver()
    {
        SoundLoader.PlaySfxFromKey(E1463_SoundKey.c0162_11_explode);
        blockDestroyParticlePool!.PlayParticle(ship.Node.Position);
        ship.Node.IsSwitchedOn = false;
        await Pause(GoneSeconds);
        _lights = 0;
        foreach (var light in resultMoveTr)
            light.IsSwitchedOn = true;
        ship.Node.Position = new(start, 0);
        ship.Node.IsSwitchedOn = true;
        await ship.Node.PopUp().Finished(Visit);
    }

    private async Task Fly(Vector2 to, float seconds)
    {
        ship.Burn(true);
        await ship.Node.MoveTo(to, seconds).Ease(Ease.InOutSine).Finished(Visit);
        ship.Burn(false);
    }
}
