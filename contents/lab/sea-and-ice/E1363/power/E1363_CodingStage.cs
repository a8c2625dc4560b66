namespace Tovana.Contents.Exp.E1363;

/// <summary>
/// The child joins power, switch and fan, and the fan turns. Then a sensor tells how warm it is: a hot day comes, and in the breeze of the fan the penguins
/// stay cool.
/// </summary>
public sealed class E1363_CodingStage : StageBase, IKnowsNextMoves
{
    private const float SunSeconds = 7, TellSeconds = 1, PopSeconds = 0.5f, LookSeconds = 1, SettleSeconds = 0.3f, ShakeSeconds = 0.5f, HomeSeconds = 0.3f, BreathSeconds = 0.5f, FrameSeconds = 2;

    /// <summary>What the thermometer shows while the day gets hot, and is said.</summary>
    private static readonly IReadOnlyList<int> s_warming = [30, 40, 45];

    private CircuitRoom _room = null!;
    private bool _isPowerTold, _isSwitchTold, _isPlayingFreely;

    public PowerChoice power = null!;

    protected override bool KeepsMistakes => false;

    /// <summary>What lies on a frame with its edge is judged, too.</summary>
    protected override bool CountsSlips => true;

    private PowerBoard Board => _room.Board;

    /// <summary>Dozo's first part is an example.</summary>
    protected override bool RepeatsExample => true;

    /// <summary>When all runs, the hand shows the way on.</summary>
    protected override bool IsAllRight => _isPlayingFreely;

    /// <summary>The parts find their places by themselves.</summary>
    IEnumerable<Move> IKnowsNextMoves.NextMoves()
    {
        if (Interact is not { CanInteractAndNotInteracting: true })
            return [];
        if (_room.NextButton.IsActive)
            return [new Move.Tap(_room.NextButton)];
        return Board is { IsComplete: true, IsOn: false } ? [new Move.Tap(_room.Switch.Node)] : [];
    }

    /// <summary>What whoever waits hears: parts can be taken out again, and then the last task isn't true any more.</summary>
    private string Missing =>
        Board.IsComplete ? E1363_SoundKey.TurnOn : Board.Misses(PartKind.Sensor) ? E1363_SoundKey.kr_E1363_ppi_07 : power.Source.Task;

    public override void ActivateStage()
    {
        _room ??= new(Node, power.Source);
        base.ActivateStage();
    }

    protected override async Task Run()
    {
        Listen();
        SoundLoader.PlayBgm(E1363_SoundKey.BGM003);
        await Pause(LookSeconds);
        _room.Dozo.State.PlayOnce("talk");
        Ask().Forget();
        await JoinAll(LookSeconds);
        await BringSensor();
        OpenTurn(E1363_SoundKey.kr_E1363_ppi_07);
        await JoinAll(SettleSeconds);
        await SoundLoader.Quiet(Visit);
        await WatchHotDay();
        _room.NextButton.IsSwitchedOn = true;
        _room.NextButton.PopUp(PopSeconds);
        _isPlayingFreely = true;
        GiveTask(E1363_SoundKey.PlayOn);
    }

    protected override Task RepeatTask(CancellationToken token) => _isPlayingFreely ? base.RepeatTask(token) : Remind(Missing, token);

    /// <summary>Whoever knows what to do needn't listen to the end.</summary>
    private async Task Ask()
    {
        GiveTask(power.Source.Task);
        await Wait.While(() => SoundLoader.IsSaying(power.Source.Task), Visit);
        if (Board.Places.All(static place => place.Pieces.Count == 0))
            ShowHow();
    }

    private void Listen()
    {
        foreach (var part in _room.Parts)
        {
            part.StaysWhenWrong = true;
            part.OnBeginDragEvent += static (_, _) => SoundLoader.PlaySfxFromKey(E1363_SoundKey.c0262_01_waterpop);
            part.Dropped += drop => Judge(part, drop);
            part.Settled += () => Exp_TweenAni.ObjectShowTween(part.Node);
        }
        foreach (var place in Board.Places)
            place.Changed += Follow;
        Board.FanChanged += runs => _room.Fan.IsOn = runs;
        WhenTapped(_room.Switch.Node, TouchSwitch);
        WhenTapped(_room.NextButton, Leave);
    }

    /// <summary>The plant works as long as it is joined, and one sees what the sensor feels.</summary>
    private void Follow()
    {
        _room.Plant.State.Set(0, Board.Has(PartKind.Power) ? "work" : "idle", loop: true);
        var thermometer = _room.Thermometer.Node;
        if (thermometer.IsSwitchedOn == Board.Has(PartKind.Sensor))
            return;
        if (thermometer.IsSwitchedOn)
            thermometer.IsSwitchedOn = false;
        else
            thermometer.PopUp(PopSeconds);
    }

    private void Judge(PowerPart part, Drop drop)
    {
        var frame = drop.IsRight ? drop.Place : Board.EmptyPlaceBelow(part);
        if (frame is null)
        {
            Lose(part);
            return;
        }
        if (Board.KindOf(frame) == part.kind)
        {
            if (!drop.IsRight)
                part.Settle(frame);
            Accept(part);
            return;
        }
        SoundLoader.PlaySfxFromKey(E1363_SoundKey.BlockFail);
        part.Node.SayNo();
        SendHome(part).Forget();
        MissAndReply(Board.WhyNotAt(frame)).Forget();
    }

    private void Accept(PowerPart part)
    {
        SoundLoader.PlaySfxFromKey(E1363_SoundKey.Join);
        if (_isPlayingFreely)
            return;
        Hit();
        Remark(part.kind).Forget();
    }

    /// <summary>Beside all empty frames it goes home, and whoever hasn't just brought it back there hears where to look.</summary>
    private void Lose(PowerPart part)
    {
        SoundLoader.PlaySfxFromKey(E1363_SoundKey.Down);
        if (!_isPlayingFreely && !CircuitRoom.IsOnTray(part))
            SoundLoader.PlayFromKeyIfNonePlaying(Board.HasFrameFor(part.kind) ? E1363_SoundKey.Twice : E1363_SoundKey.NoFrameYet);
        part.GoHome(HomeSeconds).Forget();
    }

    /// <summary>One sees first where it doesn't belong.</summary>
    private async Task SendHome(PowerPart part)
    {
        await Pause(ShakeSeconds);
        SoundLoader.PlaySfxFromKey(E1363_SoundKey.Down);
        await part.GoHome(HomeSeconds);
    }

    /// <summary>Says once where the power comes from, and once that the switch is still off; the sensor needs it, too.</summary>
    private async Task Remark(PartKind kind)
    {
        var lines = new List<string>();
        if (kind == PartKind.Power && !_isPowerTold)
        {
            _isPowerTold = true;
            SoundLoader.PlaySfxFromKey(power.Source.Works);
            if (!power.Source.IsToldBeforeSwitch || !Board.Has(PartKind.Switch))
                lines.Add(power.Source.Power);
        }
        if (Board is { IsComplete: true, IsOn: false } && (!_isSwitchTold || kind == PartKind.Sensor))
        {
            _isSwitchTold = true;
            lines.Add(E1363_SoundKey.TurnOn);
        }
        if (lines.Count == 0)
            return;
        if (lines[^1] == power.Source.Power)
        {
            // The child can go on meanwhile.
            await Pause(TellSeconds);
            SoundLoader.PlayFromKeyIfNonePlaying(power.Source.Power);
            return;
        }
        await GoOn(async () =>
        {
            foreach (var line in lines)
                await Say(line);
            OpenTurn(E1363_SoundKey.TurnOn);
        });
    }

    private void TouchSwitch()
    {
        if (_room.Switch.Place is null)
        {
            _room.Switch.Stir();
            return;
        }
        Board.Toggle();
        // It is done already.
        SoundLoader.StopSaying(E1363_SoundKey.TurnOn);
        SoundLoader.PlaySfxFromKey(Board.IsOn ? E1363_SoundKey.SwitchOn : E1363_SoundKey.SwitchOff);
        _room.Switch.Node.Pulse();
    }

    /// <summary>The fan runs. But nobody knows yet how warm it is.</summary>
    private async Task BringSensor()
    {
        await Wait.Until(() => Board.FanRuns && !SoundManager.Instance.IsPlayingNar, Visit);
        _room.Dodu.State.PlayOnce("clap");
        await Say(E1363_SoundKey.ItRuns);
        await Say(E1363_SoundKey.kr_E1363_pong_02);
        await Pause(BreathSeconds);
        _room.Dozo.State.PlayOnce("correct");
        BeginTask(E1363_SoundKey.kr_E1363_ppi_07);
        _room.Sensor.Node.Pulse();
        // Its frame comes when he speaks of it.
        await Pause((SoundManager.Instance.Line?.Length ?? 0) - FrameSeconds);
        await Board.MakeRoomForSensor(Visit);
    }

    /// <summary>Ends when all is joined and switched on, and nobody has a part in hand.</summary>
    private async Task JoinAll(float seconds)
    {
        while (true)
        {
            await Wait.Until(() => Board is { IsComplete: true, IsOn: true }, Visit);
            CloseTurn();
            await Pause(seconds);
            // A reply to the last part may have opened it again.
            CloseTurn();
            if (Board is { IsComplete: true, IsOn: true })
                return;
            ReopenTurn();
        }
    }

    /// <summary>Whoever knows the hot day can skip it, as a film.</summary>
    private async Task WatchHotDay()
    {
        using var end = CancellationTokenSource.CreateLinkedTokenSource(Visit);
        var skipped = new TaskCompletionSource();
        using var offer = VideoSkip.Offer(() => skipped.TrySetResult());
        var day = PlayUntil(WarmUp, end.Token);
        await Task.WhenAny(day, skipped.Task);
        if (!skipped.Task.IsCompleted)
        {
            await day;
            return;
        }
        end.Cancel();
        day.Forget();
        SoundLoader.StopNarration();
    }

    /// <summary>A hot day begins. The thermometer rises, and the fan runs on.</summary>
    private async Task WarmUp()
    {
        await Say(E1363_SoundKey.kr_E1363_ppi_06);
        await Pause(0.5f);
        SoundLoader.PlaySfxFromKey(E1363_SoundKey.Sunshine);
        _room.Warmth.FadeTo(1, SunSeconds + power.Source.Warming);
        await Task.WhenAll(Pause(SunSeconds), TellOfSun());
        var said = 0f;
        foreach (var degrees in s_warming)
        {
            await _room.Thermometer.GoTo(degrees, (degrees - _room.Thermometer.Degrees) * power.Source.Warming / (s_warming[^1] - CircuitRoom.Cool));
            // Whoever has skipped the rest hears no more of it.
            await Pause(0);
            said = SoundLoader.PlayFromKey(E1363_SoundKey.Degrees.Of(degrees));
        }
        SoundLoader.PlaySfxFromKey(E1363_SoundKey.Join);
        await Pause(said);
        _room.Dozo.State.Set(0, "cheer", loop: true);
        _room.Dodu.State.Set(0, "dance", loop: true);
        var told = Say(E1363_SoundKey.FanCools);
        await Pause(power.Source.Joy - said);
        SoundLoader.PlaySfxFromKey(E1363_SoundKey.GameClear);
        Node.Effect(Particles.Clear).PlayOnce();
        await Task.WhenAll(told, Pause(1));
    }

    /// <summary>The child knows what to look at while it gets hot.</summary>
    private async Task TellOfSun()
    {
        await Pause(TellSeconds);
        await Say(E1363_SoundKey.SunWarms);
    }

    private void Leave()
    {
        CloseTurn();
        SoundLoader.PlaySfxFromKey(E1363_SoundKey.c0262_01_waterpop);
        SoundLoader.StopNarration();
        SoundLoader.StopBGM();
        CompleteStage();
    }
}
