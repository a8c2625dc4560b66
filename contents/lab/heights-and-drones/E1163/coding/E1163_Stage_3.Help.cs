namespace Tovana.Contents.Exp.E1163;

/// <content>Says what leads on, and tells a child what it has overlooked.</content>
public sealed partial class E1163_Stage_3
{
    private const float LookAroundSeconds = 3, AsideWhenLooking = 380;

    private readonly HashSet<string> _said = [];

    /// <summary>Whether the child was asked what the car does at a sweet, and has left that out.</summary>
    private bool HasIdleSweets => clearButton is null && On(When.Candy) is { Line.Blocks.Count: 0 };

    /// <summary>Where there is something to get next.</summary>
    private float? Next => station ?? sweets.Nearest;

    /// <summary>The script of the button that leads there.</summary>
    private WhenScript Leading => (Next > cableCar.X ? On(When.Right) : null) ?? On(When.Left)!;

    /// <summary>First what is asked for, then the arrows of the button that leads on. Whatever does it is right.</summary>
    public override IEnumerable<Move> NextMoves()
    {
        var (way, leading) = (Next > cableCar.X ? InputType.Right : InputType.Left, Leading);
        foreach (var script in Scripts)
            script.Answer = script.Event switch
            {
                When.Candy => Holds(script) ? null : [InputType.Sound],
                When.Arrive => Holds(script, InputType.Stop) ? null : [InputType.Stop],
                _ => script != leading || (Holds(script, way) && !Holds(script, 1 - way)) ? null : [way, way],
            };
        // Buttons come last, whatever stands first.
        if (Scripts.Any(static script => script is { Button: null, Answer: not null }))
            leading.Answer = null;
        return base.NextMoves();
    }

    /// <summary>The button that leads to the next sweet, or to the station.</summary>
    protected override Move NextStart()
    {
        if (clearButton is { IsSwitchedOn: true })
            return new Move.Tap(clearButton);
        return Scripts.Any(static script => script.Runs) || MathF.Abs(cableCar.Speed) > 20 ? new Move.Wait(0.5f) : new Move.Tap(Leading.Head);
    }

    /// <summary>Whoever has the right arrow already, and the other one as well, only has to take that out.</summary>
    private string WayToStation => LeadsBackAgain(Leading) ? E1163_SoundKey.ThereAndBack
        : station > cableCar.X ? E1163_SoundKey.StationRight : E1163_SoundKey.StationLeft;

    /// <summary>Whoever has told the car all that it needs, and waits, has only to press the button. Whoever has told it to stop needs the way there.</summary>
    protected override Task RepeatTask(CancellationToken token) =>
        NextMoves().FirstOrDefault() is Move.Tap(var next) && next == Leading.Head
            ? Remind(Leading.Event is When.Right ? E1163_SoundKey.Orange : E1163_SoundKey.kr_E1163_ppi_04, token)
            : On(When.Arrive) is { Answer: null } && Leading.Answer is not null ? Remind(WayToStation, token)
            : clearButton is null && station is null && LeadsBackAgain(Leading) ? Remind(E1163_SoundKey.CandyAndBack, token)
            : clearButton is null && On(When.Candy) is { Answer: null } && Leading.Answer is not null ? Remind(E1163_SoundKey.NoArrow, token)
            : base.RepeatTask(token);

    /// <summary>The noises open by themselves; the first time one hears what they are for.</summary>
    protected override void OnBlockAddToScript(PlavoCommandBlock block)
    {
        base.OnBlockAddToScript(block);
        if (block.Command is InputType.Sound && clearButton is null)
            RemarkOnce(E1163_SoundKey.kr_E1163_ppi_15);
        if (press.Length > 0 && block.ParentBlock == Leading.Line && _said.Add(press))
            ShowButton(Leading);
    }

    protected override void OnEmpty(WhenScript script)
    {
        base.OnEmpty(script);
        // While the new button leads on, the other one needs nothing.
        var isNewReady = press.Length > 0 && script != Leading && Leading is { Event: When.Right, Line.Blocks.Count: > 0 };
        SoundLoader.PlayFromKeyIfNonePlaying(isNewReady ? press : E1163_SoundKey.Empty);
        ShowClearButton();
    }

    private static bool LeadsBackAgain(WhenScript script) => Holds(script, InputType.Left) && Holds(script, InputType.Right);

    private static bool Holds(WhenScript script, InputType? command = null) => script.Line.Blocks.Any(block => command is null || command.Equals(block.Command));

    private bool RemarkOnce(string line)
    {
        if (!_said.Add(line))
            return false;
        SoundLoader.PlayFromKey(line);
        return true;
    }

    /// <summary>The hand points at the button that starts it.</summary>
    private void ShowButton(WhenScript script)
    {
        SoundLoader.PlayFromKey(press);
        HandGuideUtils.Click(shareData!.HandGuide, script.Head.Position);
    }

    private void RemarkIdleSweets()
    {
        if (HasIdleSweets)
            RemarkOnce(E1163_SoundKey.EmptySweet);
    }

    /// <summary>Whoever goes away from what is left hears of it, and sees once that there is nothing.</summary>
    private void Remark(int way)
    {
        if (IsAtStation || clearButton is not null || Next is not { } next || MathF.Sign(next - cableCar.X) == way)
            return;
        CountAndHelp();
        if (station is not null)
        {
            SoundLoader.PlayFromKeyIfNonePlaying(WayToStation);
            return;
        }
        var reason = way < 0 ? E1163_SoundKey.kr_E1163_ppi_29_1 : E1163_SoundKey.kr_E1163_ppi_30_1;
        if (RemarkOnce(reason))
            LookAround(way).Forget();
        else
            SoundLoader.PlayFromKeyIfNonePlaying(reason);
    }

    private async Task LookAround(int way)
    {
        var view = cableCar.View!.Value;
        cableCar.View = view with { X = way * AsideWhenLooking };
        await Pause(LookAroundSeconds);
        cableCar.View = view with { X = 0 };
    }

    /// <summary>A button that only makes noise, or stops, leads nowhere.</summary>
    private void RemarkStandstill(WhenScript script)
    {
        if (_isOver || IsAtStation || clearButton is not null || script.Button is null || script.Line.Blocks.Any(static block => block.Command is InputType.Left or InputType.Right))
            return;
        CountAndHelp();
        SoundLoader.PlayFromKeyIfNonePlaying(station is null ? E1163_SoundKey.NoArrow : WayToStation);
    }

    /// <summary>The second arrow has taken back what the first one did.</summary>
    private void RemarkWayBack(WhenScript script)
    {
        if (_isOver || IsAtStation || clearButton is not null || script.Button is null || !LeadsBackAgain(script) || Next is not { } next || MathF.Sign(next - cableCar.X) != Way(script.Line.Blocks[0]))
            return;
        CountAndHelp();
        SoundLoader.PlayFromKeyIfNonePlaying(station is null ? E1163_SoundKey.CandyAndBack : WayToStation);
    }

    /// <summary>Nothing has told the car to stop.</summary>
    private void PassStation()
    {
        if (_isOver)
            return;
        CountAndHelp();
        SoundLoader.PlayFromKeyIfNonePlaying(E1163_SoundKey.Passed);
    }

    private void CountAndHelp()
    {
        CountMiss();
        if (MindSet.NeedsHelp(Misses))
            ShowStepAfterRide().Forget();
    }

    /// <summary>Meanwhile nothing can be changed.</summary>
    private async Task ShowStepAfterRide()
    {
        await Wait.While(() => Scripts.Any(static script => script.Runs), Visit);
        ShowStep();
    }
}
