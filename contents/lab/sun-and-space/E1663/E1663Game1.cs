namespace Tovana.Contents.Exp.E1663;

/// <summary>Junk flies past in waves of ten. The child pulls the station to where it comes, and catches it. One piece is enough.</summary>
public sealed class E1663Game1 : FlyByStage
{
    private const float EndSeconds = 1, EndSize = 1.5f, BreathSeconds = 1.5f, SecondsToTry = 2, GripSeconds = 0.2f;

    private static readonly Dictionary<SpaceTool, string> s_tasks = new() { [SpaceTool.Net] = E1663_SoundKey.Pong1, [SpaceTool.Tongs] = E1663_SoundKey.Pong2, [SpaceTool.Pads] = E1663_SoundKey.Pong3 };
    private static readonly string[] s_success = [E1663_SoundKey.Bimo6, E1663_SoundKey.Pong4, E1663_SoundKey.Leo1, E1663_SoundKey.Bimo7, E1663_SoundKey.Pong5, E1663_SoundKey.Pong6, E1663_SoundKey.Dozo1];
    private static readonly string[] s_fail = [E1663_SoundKey.Bimo8, E1663_SoundKey.Leo2, E1663_SoundKey.Pong7, E1663_SoundKey.Dozo2];

    /// <summary>The same lines in the order of this play.</summary>
    private string[] _praise = [], _comfort = [];
    private int _caught, _praised, _missed, _busy;
    private double _next;

    /// <summary>Whether the wave isn't over yet.</summary>
    private bool _comesMore;

    /// <summary>Whether the child has heard what to do with its tool.</summary>
    private bool _isAsked;

    /// <summary>From one thing to the next, and how far it flies in a second.</summary>
    public float respawnTime = 2.4f, objectSpeed = 300;

    /// <summary>A button for each tool, and the ring around the one that is on.</summary>
    public IReadOnlyList<Node> buttonList = [];
    public Node selected = null!;
    public ChosenTool chosen = null!;
    public ParticleSystem sparks = null!, clearEffect = null!;

    protected override float? BestHeight => _busy == 0 && Coming.FirstOrDefault() is { } nearest && !IsInWay(Height, nearest.Lane) ? nearest.Lane : null;

    /// <summary>The tool reaches far ahead.</summary>
    protected override float Reach => 150;

    protected override void OnCreate()
    {
        base.OnCreate();
        (_praise, _comfort) = ([.. Game.Random.Shuffle(s_success)], [.. Game.Random.Shuffle(s_fail)]);
        Select(chosen.Kind);
        foreach (var (i, button) in buttonList.Index())
            WhenTapped(button, () => Change((SpaceTool)i));
    }

    protected override async Task Run()
    {
        SoundLoader.PlayBgm(E1663_SoundKey.BGM009);
        await Say(E1663_SoundKey.Bimo1);
        await Pause(BreathSeconds);
        // One can try out all tools, and how the station is steered, before anything comes.
        await ShowTools();
        await Pause(SecondsToTry);
        GiveTask(s_tasks[chosen.Kind]);
        _isAsked = true;
        var isFirst = true;
        var lanes = Game.Random.Shuffle(Lanes);
        for (var wave = 1; _caught == 0; wave++)
        {
            _comesMore = true;
            foreach (var (i, look) in Game.Random.Shuffle(SpaceJunk.All).Index())
            {
                // Whoever has missed a whole wave needn't wait for the end of the next one.
                if (wave > 1 && _caught > 0)
                    break;
                Send(look, lanes[i % lanes.Length], objectSpeed);
                if (isFirst)
                    ShowSteering();
                isFirst = false;
                _next = Game.Clock.Time + respawnTime;
                await Wait.Until(() => Game.Clock.Time >= _next, Visit);
            }
            _comesMore = false;
            await Wait.While(() => Coming.Any() || _busy > 0, Visit);
        }
        // The tools are there as long as somebody speaks of them.
        await SoundLoader.Quiet(Visit);
        await Rest();
        CompleteStage();
    }

    protected override void Touch(FlyingThing thing) => Catch(thing).Forget();

    protected override void Pass(FlyingThing thing)
    {
        if ((_comesMore || _caught == 0) && SoundLoader.PlayFromKeyIfNonePlaying(_comfort[_missed % _comfort.Length]) > 0)
            _missed++;
    }

    private async Task Catch(FlyingThing thing)
    {
        _busy++;
        _caught++;
        // It holds still as long as it catches.
        station.Grip.SetPositionUpdate(false);
        Hit();
        // Whoever catches well needn't wait for the next one.
        _next = 0;
        if (Array.Exists(s_fail, SoundLoader.IsSaying))
            SoundLoader.StopNarration();
        thing.Enabled = false;
        SoundLoader.PlaySfxFromKey(chosen.Sound);
        var caught = station.Tool!.Catch(thing.Node, Visit);
        await Pause(GripSeconds);
        sparks.PlayOnce(thing.Node.Position);
        await Task.WhenAll(caught, Pause(SoundLoader.PlaySfxFromKey(E1663_SoundKey.GameTouch)));
        SoundLoader.PlayFromKey(_praise[_praised++ % _praise.Length]);
        if (--_busy == 0)
            station.Grip.SetPositionUpdate(true);
    }

    /// <summary>The child hears that there are other tools, too, and the hand is at one of them.</summary>
    private async Task ShowTools()
    {
        var other = buttonList[chosen.Kind is SpaceTool.Net ? (int)SpaceTool.Tongs : (int)SpaceTool.Net];
        GiveTask(E1663_SoundKey.Bimo2);
        ShowStep(token => HandGuideUtils.Click(shareData?.HandGuide, other.Position)?.SequenceToUniTask(token) ?? Task.CompletedTask);
        await SoundLoader.Quiet(Visit);
    }

    private void Change(SpaceTool kind)
    {
        // A tool that holds something stays until that is stowed away.
        if (kind == chosen.Kind || _busy > 0)
            return;
        SoundLoader.PlaySfxFromKey(E1663_SoundKey.MapTile);
        buttonList[(int)kind].Pulse();
        Select(kind);
        // Whoever waits hears of the tool that is out now.
        if (_isAsked)
            OpenTurn(s_tasks[kind]);
    }

    private void Select(SpaceTool kind)
    {
        chosen.Kind = kind;
        selected.Position = buttonList[(int)kind].Position;
        station.Take(kind);
    }

    private async Task Rest()
    {
        CloseTurn();
        foreach (var button in buttonList.Append(selected))
            button.ExFadeActive(false, 0.4f);
        station.Node.ScaleTo(EndSize, EndSeconds).Ease(Ease.InOutSine);
        await station.Node.MoveLocalTo(Vector2.Zero, EndSeconds).Ease(Ease.InOutSine).Finished(Visit);
        clearEffect.PlayOnce();
        SoundLoader.PlaySfxFromKey(E1663_SoundKey.GameClear);
        await Say(E1663_SoundKey.Caught);
        await Pause(1);
    }
}
