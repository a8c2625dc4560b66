namespace Tovana.Contents.Math.Clocks;

/// <summary>The child turns the hands as it likes, and a friend tells what time it is now. After five times it may say that it is done.</summary>
public sealed class FreeWalkStage : StageBase, IKnowsNextMoves
{
    private const int TurnsToEnd = 5, TurnsToHint = 3;

    public ClockWalk walk = null!;

    /// <summary>What glitters at the end.</summary>
    public ParticleSystem shine = null!;

    /// <summary>The key of what is said at first.</summary>
    public string intro = "";

    private static readonly string[] s_hours =
    [
        FreeWalk_SoundKey.kr_m_mn_02_01, FreeWalk_SoundKey.kr_m_mn_03_01, FreeWalk_SoundKey.kr_m_mn_04_01, FreeWalk_SoundKey.kr_m_mn_05_01,
        FreeWalk_SoundKey.kr_m_mn_06_04, FreeWalk_SoundKey.kr_m_mn_07_03, FreeWalk_SoundKey.kr_m_mn_08_01, FreeWalk_SoundKey.kr_m_mn_09_01,
        FreeWalk_SoundKey.kr_m_mn_10_01, FreeWalk_SoundKey.kr_m_mn_11_01, FreeWalk_SoundKey.kr_m_mn_12_01, FreeWalk_SoundKey.kr_m_mn_13_01,
    ];

    private int _turns;
    private bool _hadNight, _hadHalf;

    private TurningClock Clock => walk.Clock;

    private bool HasHalves => Clock.step < TurningClock.Hour;

    IEnumerable<Move> IKnowsNextMoves.NextMoves() => Interact is not { CanInteractAndNotInteracting: true } || Clock.IsTurning ? []
        : _turns >= TurnsToEnd && !Clock.HasSprungBack ? [new Move.Confirm()]
        : HasHalves && !_hadHalf ? [new Move.Trace(Clock.MinuteHand.WayTo(TurningClock.Hour / 2f))]
        : [new Move.Trace((HasHalves || Clock.HasSprungBack ? Clock.HourHand : Clock.MinuteHand).WayTo(TurningClock.Hour))];

    protected override Task Run()
    {
        Clock.Turned += (_, _, now) => Arrive(now).Forget();
        // They only walk when the clock is turned.
        foreach (var friend in walk.Friends)
            StaysHere(friend.Node);
        Clock.CallHands();
        TellAndAsk(intro, FreeWalk_SoundKey.kr_m_na_251_04);
        ShowHow();
        return Task.CompletedTask;
    }

    /// <summary>Both hands swell while the child is reminded: they are what it can turn.</summary>
    protected override async Task OnNoReactionGuideStart(CancellationToken token)
    {
        await RepeatTask(token);
        Clock.CallHands();
        await Hint(token);
    }

    /// <summary>Everybody walks until it is that late, and then somebody looks at its watch.</summary>
    private async Task Arrive(int time)
    {
        if (!Interact!.CanInteract)
            return;
        CloseTurn();
        Hit();
        walk.HideBubble();
        SoundLoader.PlaySfxFromKey(Clock_SoundKey.mm602_bell_1);
        await walk.LookAtWatch(Visit);
        var (hour, minute) = TimeWords.HourAndMinute(time);
        walk.Tell(time, hasMinute: minute == 0);
        await Say(minute == 0 ? s_hours[hour - 1] : FreeWalk_SoundKey.Half.Of(hour));
        if (minute > 0)
        {
            walk.Tell(time);
            await Say(FreeWalk_SoundKey.kr_mm606_pc_01_a);
        }
        if (++_turns == TurnsToEnd)
            End().Forget();
        OpenTurn(FreeWalk_SoundKey.kr_m_na_251_04);
        // Whoever turns on at once needn't hear it.
        await GoOn(() => Comment(minute > 0));
    }

    /// <summary>What is seen for the first time deserves a word.</summary>
    private async Task Comment(bool isHalf)
    {
        // Whoever has pushed the tick isn't asked for more.
        if (Node.FindAbove<TickEntry>()!.IsConfirmed)
            return;
        if (isHalf && !_hadHalf)
        {
            _hadHalf = true;
            await Say(FreeWalk_SoundKey.AboutHalf);
        }
        else if (HasHalves && !_hadHalf && (Clock.HasSprungBack || _turns % TurnsToHint == 0))
        {
            await Say(FreeWalk_SoundKey.kr_m_na_36_01);
            Clock.CallHands();
            ShowStep();
        }
        else if (Clock.HasSprungBack)
        {
            await Explain(HasHalves ? FreeWalk_SoundKey.LongHandRests : Clock_SoundKey.LongHandBack, Clock.PartOf(ClockPart.MinuteHand), Clock.PartOf(ClockPart.HourHand));
            ShowStep();
        }
        // Every evening once.
        var isNew = !_hadNight;
        _hadNight = !Clock.IsDay;
        if (walk.getsSleepy && _hadNight && isNew)
            await Say(FreeWalk_SoundKey.kr_m_mn_18_02);
    }

    private async Task End()
    {
        await this.UntilDone(FreeWalk_SoundKey.kr_mn452_na_01_b, Visit);
        // That the child ends it counts, too.
        StageResult?.AddCorrectCount();
        SoundLoader.PlaySfxFromKey(FreeWalk_SoundKey.Shine);
        shine.PlayOnce(Clock.Node.Position);
        Clock.Strike();
        foreach (var friend in walk.Friends)
        {
            friend.Feel(Mood.Calm);
            friend.State.Set(0, "clear", loop: true);
        }
        await Say(FreeWalk_SoundKey.Farewell);
        CompleteStage();
    }
}
