namespace Tovana.Contents.Exp.E1662;

/// <summary>Junk flies at the space station, in four waves. Each wave comes at all heights, in another order every time.</summary>
public sealed class E1662Game1 : FlyByStage
{
    private const int HitsBeforeHelp = 3;

    private const float BumpSeconds = 0.6f, WreckSeconds = 1, EndSeconds = 1.5f, EndSize = 2.5f, JoySeconds = 3.5f, LookSeconds = 1;

    /// <summary>What Bimo says when a wave comes, and when its last piece has flown past.</summary>
    private static readonly (string Start, string Dodge)[] s_lines =
    [
        (E1662_SoundKey.Bimo2, E1662_SoundKey.Bimo3), (E1662_SoundKey.Bimo5, E1662_SoundKey.Bimo6),
        (E1662_SoundKey.Bimo8, E1662_SoundKey.Bimo9), (E1662_SoundKey.Bimo11, E1662_SoundKey.Bimo12),
    ];

    private static readonly string[] s_hits = [E1662_SoundKey.Bimo4, E1662_SoundKey.Bimo7, E1662_SoundKey.Bimo10, E1662_SoundKey.Bimo13];

    private string[] _ouches = [];
    private int _left, _hits;

    /// <summary>What has flown past last.</summary>
    private FlyingThing? _last;

    /// <summary>Whether the last piece has flown past.</summary>
    private bool _isDodged;

    /// <summary>Whether the child has pulled the station since it was hit.</summary>
    private bool _hasSteered;

    /// <summary>From one thing to the next, and how far it flies in a second.</summary>
    public float respawnTime = 2.6f, objectSpeed = 330;

    public ParticleSystem effect = null!, clearEffect = null!;

    /// <summary>The nearest way out of the way of all that comes, as soon as nothing flies past beside the station.</summary>
    protected override float? BestHeight =>
        Coming.Any(thing => IsInWay(Height, thing.Lane)) && !Coming.Any(IsBeside) ? Lanes.Where(lane => !Coming.Any(thing => IsInWay(lane, thing.Lane))).OrderBy(lane => MathF.Abs(lane - Height)).Cast<float?>().FirstOrDefault() : null;

    protected override void OnCreate()
    {
        base.OnCreate();
        station.Grip.OnBeginDragEvent += (_, _) => _hasSteered = true;
    }

    protected override void OnUpdate()
    {
        base.OnUpdate();
        // Whoever touches the place to which the station shall fly hears how it is steered, also while nothing is in its way yet.
        if (!_hasSteered && Interact is { CanInteractAndNotInteracting: true } && Game.Input.WentUp())
            SoundLoader.PlayFromKeyIfNonePlaying(E1662_SoundKey.KeepAway);
    }

    protected override async Task Run()
    {
        _ouches = [.. Game.Random.Shuffle(s_hits)];
        SoundLoader.PlayBgm(E1662_SoundKey.BGM009);
        GiveTask(E1662_SoundKey.Bimo1);
        await SoundLoader.Quiet(Visit);
        var isFirst = true;
        foreach (var ((start, dodge), wave) in s_lines.Zip(SpaceJunk.Waves))
        {
            _left = 0;
            Announce(start).Forget();
            foreach (var (i, lane) in Game.Random.Shuffle(Lanes).Index())
            {
                _left++;
                Send(wave[i % wave.Count], lane, objectSpeed);
                if (isFirst)
                    ShowSteering();
                isFirst = false;
                await Pause(respawnTime);
            }
            await Wait.While(() => _left > 0, Visit);
            // What is still to be seen isn't gone.
            await Wait.While(() => _last.Alive(), Visit);
            await Remark(_isDodged ? dodge : "");
        }
        await Rest();
        CompleteStage();
    }

    protected override void Pass(FlyingThing thing)
    {
        _left--;
        (_isDodged, _last) = (true, thing);
        SoundLoader.PlaySfxFromKey(E1662_SoundKey.GameTouch);
        Hit();
        // Who isn't in the way does right to wait.
        NoReactionGuide?.ResetElapsedTime();
    }

    protected override void Touch(FlyingThing thing) => Bump(thing).Forget();

    private async Task Bump(FlyingThing thing)
    {
        _isDodged = false;
        thing.Enabled = false;
        SoundLoader.PlaySfxFromKey(E1662_SoundKey.Crash);
        effect.PlayOnce(thing.Node.Position);
        station.Node.Pulse(0.92f, BumpSeconds);
        CountMiss();
        // Some want to catch it, or like the bang: they hear at once that nothing may touch the station.
        var needsHelp = Misses % HitsBeforeHelp == 1;
        SoundLoader.PlayFromKey(needsHelp ? E1662_SoundKey.KeepAway : _ouches[_hits++ % _ouches.Length]);
        if (!_hasSteered || needsHelp)
            ShowWayOut().Forget();
        _hasSteered = Interact is { IsInteracting: true };
        await Pause(WreckSeconds);
        // Nobody has to steer well to get on.
        thing.Node.Destroy();
        _left--;
    }

    /// <summary>There is none before something is in the way again, and nobody needs it who steers just then.</summary>
    private async Task ShowWayOut()
    {
        await Wait.Until(() => BestHeight is not null && Interact is { CanInteractAndNotInteracting: true }, Visit);
        ShowStep();
    }

    /// <summary>One sees what comes before it is named.</summary>
    private async Task Announce(string wave)
    {
        await Pause(LookSeconds);
        SoundLoader.PlayFromKey(wave);
    }

    /// <summary>Says something as soon as nobody speaks.</summary>
    private async Task Remark(string line)
    {
        await SoundLoader.Quiet(Visit);
        await Say(line);
    }

    /// <summary>All is calm: the station comes near, and the friends are glad.</summary>
    private async Task Rest()
    {
        CloseTurn();
        await Pause(LookSeconds);
        station.Node.ScaleTo(EndSize, EndSeconds).Ease(Ease.InOutSine);
        await station.Node.MoveLocalTo(Vector2.Zero, EndSeconds).Ease(Ease.InOutSine).Finished(Visit);
        await Say(E1662_SoundKey.Bimo14);
        clearEffect.PlayOnce();
        SoundLoader.PlaySfxFromKey(E1662_SoundKey.GameClear);
        await Pause(JoySeconds);
    }
}
