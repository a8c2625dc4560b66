namespace Tovana.Contents.Exp.E1363;

/// <summary>
/// The child joins power, switch and fan. The fan never rests then, not even in a cold night, so a sensor comes between them: when the sun has warmed
/// the house, it lets the fan run.
/// </summary>
public sealed class E1363_CodingStage : StageBase, IKnowsNextMoves
{
    private const float NightfallSeconds = 2.5f, SunriseSeconds = 7, TellSeconds = 1, PopSeconds = 0.5f, LookSeconds = 1, SettleSeconds = 0.3f, ShakeSeconds = 0.5f, HomeSeconds = 0.3f;

    /// <summary>What the thermometer shows while the day gets hot, and is said.</summary>
    private static readonly IReadOnlyList<int> s_warming = [30, 40, 45];

    private CircuitRoom _room = null!;
    private bool _isPowerTold, _isSwitchTold, _isPlayingFreely;

    public PowerChoice power = null!;

    protected override bool KeepsMistakes => false;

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
        await WarmUp();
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
            part.Slipped += _ => Lose(part);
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
        SoundLoader.PlaySfxFromKey(drop.IsRight ? E1363_SoundKey.Join : E1363_SoundKey.BlockFail);
        if (drop.IsRight && _isPlayingFreely)
            return;
        if (drop.IsRight)
        {
            Hit();
            Remark(part.kind).Forget();
            return;
        }
        part.Node.SayNo();
        SendHome(part).Forget();
        MissAndReply(WhyNotAt(Board.KindOf(drop.Place!))).Forget();
    }

    /// <summary>Whoever puts it onto the board, but into no frame, hears why it doesn't stay there.</summary>
    private void Lose(PowerPart part)
    {
        SoundLoader.PlaySfxFromKey(E1363_SoundKey.Down);
        if (Board.IsBelow(part))
            SoundLoader.PlayFromKeyIfNonePlaying(Board.HasFrameFor(part.kind) ? E1363_SoundKey.Twice : E1363_SoundKey.NoFrameYet);
    }

    /// <summary>One sees first where it doesn't belong.</summary>
    private async Task SendHome(PowerPart part)
    {
        await Pause(ShakeSeconds);
        SoundLoader.PlaySfxFromKey(E1363_SoundKey.Down);
        await part.GoHome(HomeSeconds);
    }

    private static string WhyNotAt(PartKind place) => place switch
    {
        PartKind.Power => E1363_SoundKey.NotPower,
        PartKind.Switch => E1363_SoundKey.NotSwitch,
        PartKind.Sensor => E1363_SoundKey.NotSensor,
        _ => E1363_SoundKey.NotFan,
    };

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
        // That helps against the cold, too, but not by itself.
        if (!_isPlayingFreely && !Board.IsOn && Board.Misses(PartKind.Sensor))
            SoundLoader.PlayFromKey(E1363_SoundKey.OffAtNight);
    }

    /// <summary>The house is cool. But night falls, and the fan doesn't stop.</summary>
    private async Task BringSensor()
    {
        await Wait.Until(() => Board.FanRuns && !SoundManager.Instance.IsPlayingNar, Visit);
        _room.Dodu.State.PlayOnce("clap");
        await Say(E1363_SoundKey.ItRuns);
        FadeInto(1, NightfallSeconds);
        await Say(E1363_SoundKey.kr_E1363_pong_02);
        await Board.MakeRoomForSensor(Visit);
        _room.Sensor.Node.Pulse();
        SoundLoader.PlaySfxFromKey(E1363_SoundKey.c0162_02_maptile_02);
        _room.Dozo.State.PlayOnce("correct");
        BeginTask(E1363_SoundKey.kr_E1363_ppi_07);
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

    /// <summary>A hot day begins. At 40 degrees the sensor lets power through.</summary>
    private async Task WarmUp()
    {
        await SoundLoader.Quiet(Visit);
        await Say(E1363_SoundKey.kr_E1363_ppi_06);
        await Pause(0.5f);
        SoundLoader.PlaySfxFromKey(E1363_SoundKey.Sunshine);
        FadeInto(0, SunriseSeconds);
        await Task.WhenAll(Pause(SunriseSeconds), TellOfSun());
        _room.Warmth.FadeTo(1, power.Source.Warming).Ease(Ease.InQuad);
        var said = 0f;
        foreach (var degrees in s_warming)
        {
            await _room.Thermometer.GoTo(degrees, (degrees - _room.Thermometer.Degrees) * power.Source.Warming / (s_warming[^1] - CircuitRoom.Cool));
            said = SoundLoader.PlayFromKey(E1363_SoundKey.Degrees.Of(degrees));
        }
        SoundLoader.PlaySfxFromKey(E1363_SoundKey.Join);
        await Pause(said);
        await Wait.Until(() => Board.FanRuns, Visit);
        _room.Dozo.State.Set(0, "cheer", loop: true);
        _room.Dodu.State.Set(0, "dance", loop: true);
        var told = Say(E1363_SoundKey.FanStarts);
        await Pause(power.Source.Joy - said);
        SoundLoader.PlaySfxFromKey(E1363_SoundKey.GameClear);
        Node.Effect(Particles.Clear).PlayOnce();
        await Task.WhenAll(told, Pause(1));
    }

    /// <summary>The child knows what to look at while it gets light.</summary>
    private async Task TellOfSun()
    {
        await Pause(TellSeconds);
        await Say(E1363_SoundKey.SunWarms);
    }

    private void FadeInto(float dusk, float seconds) => Tween.Value(() => _room.Land.Dusk, value => _room.Land.Dusk = value, dusk, seconds).On(Node);

    private void Leave()
    {
        CloseTurn();
        SoundLoader.PlaySfxFromKey(E1363_SoundKey.c0262_01_waterpop);
        SoundLoader.StopBGM();
        CompleteStage();
    }
}
