namespace Tovana.Contents.Math.MM603;

/// <summary>The child turns the hands as it likes. At each hour the window opens, and somebody else is behind it.</summary>
public sealed class MM603_Stage : StageBase, IKnowsNextMoves
{
    private const int TurnsToEnd = 5;
    private const float CloseSeconds = 0.5f, LookSeconds = 0.5f, SecondsToCount = 0.5f, PeekSeconds = 2.5f, RestSeconds = 1;

    /// <summary>How often the window closes and opens again.</summary>
    private const int Peeks = 2;

    public TurningClock clock = null!;
    public TimeSign sign = null!;

    /// <summary>The window before all scenes.</summary>
    public SkeletonRenderer window = null!;

    /// <summary>The scenes of the hours from one to twelve.</summary>
    public HourScene[] scenes = [];

    /// <summary>What glitters at the end.</summary>
    public ParticleSystem shine = null!;

    private int _turns, _shown;
    private bool _isOpen;
    private double _closedAt;

    IEnumerable<Move> IKnowsNextMoves.NextMoves() => Interact is not { CanInteractAndNotInteracting: true } || clock.IsTurning ? []
        : _shown >= TurnsToEnd && !clock.HasSprungBack ? [new Move.Confirm()]
        : [new Move.Trace((clock.HasSprungBack ? clock.HourHand : clock.MinuteHand).WayTo(TurningClock.Hour))];

    protected override Task Run()
    {
        clock.Strike();
        TellAndAsk(MM603_SoundKey.kr_m_na_239_04, MM603_SoundKey.kr_m_na_38_03);
        ShowHow();
        return Task.CompletedTask;
    }

    protected override void OnCreate()
    {
        foreach (var scene in scenes)
        {
            scene.Moment.Node.IsSwitchedOn = false;
            StaysHere(scene.Moment.Node);
        }
        // Many want to open it with their finger.
        StaysHere(window.Node);
        StaysHere(sign.Node);
        sign.Show((int)clock.Minutes);
        clock.Turned += (_, _, now) => Show(now).Forget();
    }

    /// <summary>The finger leads one hand, and both swell: either can be turned.</summary>
    protected override Task ShowWay(CancellationToken token)
    {
        if (_shown < TurnsToEnd)
            clock.CallHands();
        return base.ShowWay(token);
    }

    private void Swing(bool isOpen)
    {
        _isOpen = isOpen;
        if (!isOpen)
            _closedAt = Game.Clock.Time + CloseSeconds;
        window.State.Set(0, isOpen ? "open" : "close");
    }

    /// <summary>Whoever turns on meanwhile sees this one until the hands show another hour.</summary>
    private async Task Show(int time)
    {
        if (!Interact!.CanInteract)
            return;
        var (turn, (hour, _)) = (++_turns, TimeWords.HourAndMinute(time));
        Count(turn).Forget();
        sign.Show(time);
        SoundLoader.PlaySfxFromKey(MM603_SoundKey.mm603_alarm_4);
        var scene = scenes[hour - 1];
        var telling = Say(scene.Hour);
        if (_isOpen)
            Swing(isOpen: false);
        await Wait.Until(() => Game.Clock.Time >= _closedAt, Visit);
        if (turn != _turns)
            return;
        foreach (var (i, other) in scenes.Index())
            other.Moment.Node.IsSwitchedOn = i == hour - 1;
        Swing(isOpen: true);
        SoundLoader.PlaySfxFromKey(MM603_SoundKey.mm603_window_2);
        await telling;
        if (turn != _turns)
            return;
        if (clock.HasSprungBack)
        {
            await Explain(Clock_SoundKey.LongHandBack, clock.PartOf(ClockPart.MinuteHand), clock.PartOf(ClockPart.HourHand));
            if (turn != _turns)
                return;
            ShowStep();
        }
        scene.Moment.Live();
        if (!scene.NoiseIsLast)
            SoundLoader.PlaySfxFromKey(scene.Noise);
        await Say(scene.Line);
        if (scene.NoiseIsLast && turn == _turns)
            SoundLoader.PlaySfxFromKey(scene.Noise);
        if (scene.IsPeekaboo)
            await PlayPeekaboo(scene.Moment, turn);
        await Pause(RestSeconds);
        if (turn == _turns)
            scene.Moment.Rest();
    }

    /// <summary>Whoever turns on at once has only passed that hour.</summary>
    private async Task Count(int turn)
    {
        await Pause(SecondsToCount);
        if (turn != _turns)
            return;
        Hit();
        if (++_shown == TurnsToEnd)
            End().Forget();
    }

    /// <summary>The window closes and opens again, until the hands show another hour.</summary>
    private async Task PlayPeekaboo(Moment moment, int turn)
    {
        for (var i = 0; i < 2 * Peeks; i++)
        {
            await Pause(i == 0 ? LookSeconds : PeekSeconds);
            if (turn != _turns)
                return;
            Swing(!_isOpen);
            SoundLoader.PlaySfxFromKey(MM603_SoundKey.mm603_window_2);
            if (_isOpen)
                moment.Live();
        }
    }

    private async Task End()
    {
        await this.UntilDone(MM603_SoundKey.kr_mn452_na_01_b, Visit);
        _turns++;
        // Somebody is to be seen on the picture that is kept.
        if (!_isOpen && Array.Exists(scenes, static scene => scene.Moment.Node.IsSwitchedOn))
            Swing(isOpen: true);
        SoundLoader.PlaySfxFromKey(MM603_SoundKey.Shine);
        shine.PlayOnce(clock.Node.Position);
        clock.Strike();
        await Say(MM603_SoundKey.Farewell);
        CompleteStage();
    }
}
