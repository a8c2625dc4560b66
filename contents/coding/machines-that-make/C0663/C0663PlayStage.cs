namespace Tovana.Contents.Coding.C0663;

/// <summary>The plan shows the house, the child tells the printer how to get there, and somebody waits to move in.</summary>
public sealed class C0663PlayStage : MachineStage
{
    private const float MarkSeconds = 2, DecorationSeconds = 2, PrintSeconds = 2.3f, UpSeconds = 0.8f, LookSeconds = 0.5f, GreetingSeconds = 0.5f;

    public C0663HouseController house = null!;
    public C0663BlueprintController blueprint = null!;
    public C0663PrinterController printer = null!;
    public ProgrammingGuide guide = null!;

    /// <summary>Who is going to live there.</summary>
    public SkeletonRenderer owner = null!;

    /// <summary>What the guide says about the finished house; after the last one it stays and says goodbye.</summary>
    public string clear = "", goodbye = "";

    private C0663HouseFloorController _currentFloor = null!;
    private EPrinterAction _lastAction;

    public C0663PlayStage() => help = C0663_SoundKey.Answer;

    /// <summary>What was wrong about the last block: it was carried out, but the floor is still what it was before.</summary>
    private string Reason => (_lastAction, _currentFloor.CurrentStatus) switch
    {
        (EPrinterAction.Cement, EFloorStatus.Cement) when answer[Done].Command is EPrinterAction.MoveUp => C0663_SoundKey.C0663IncorrectNotGoneUp,
        (EPrinterAction.Cement, EFloorStatus.Cement) => C0663_SoundKey.C0663IncorrectCementingOnCement,
        (EPrinterAction.Cement, EFloorStatus.Paint) => C0663_SoundKey.C0663IncorrectCementingOnPaint,
        (EPrinterAction.Paint, EFloorStatus.Empty) => C0663_SoundKey.C0663IncorrectPaintingInVoid,
        (EPrinterAction.Paint, EFloorStatus.Cement) => C0663_SoundKey.C0663IncorrectPainting,
        (EPrinterAction.Paint, EFloorStatus.Paint) => C0663_SoundKey.C0663IncorrectPaintingOnPaint,
        (EPrinterAction.MoveUp, EFloorStatus.Empty) => C0663_SoundKey.C0663IncorrectUpSkipCementing,
        (EPrinterAction.MoveUp, EFloorStatus.Cement) => C0663_SoundKey.C0663IncorrectUpSkipPainting,
        // Cement always belongs on an empty floor, and after paint there is nothing to do but to go up.
        _ => "",
    };

    /// <summary>The wrong block goes when one hears what is wrong about it.</summary>
    protected override float SecondsToSee => MarkSeconds;

    protected override void OnCreate()
    {
        base.OnCreate();
        house.Renew();
        _currentFloor = house.StartFloor;
        printer.frame.Place(_currentFloor.PrinterStartPosition);
    }

    protected override Task Appear()
    {
        owner.State.PlayOnce("greeting");
        return Task.WhenAll(printer.frame.Head.Change(EPrinterAction.Cement, Visit), Pause(GreetingSeconds));
    }

    protected override float WorkSeconds(PlavoCommandBlock block) => block.Command is EPrinterAction.MoveUp ? UpSeconds : PrintSeconds;

    protected override async Task Work(PlavoCommandBlock block, int step, bool isRight, CancellationToken run)
    {
        _lastAction = (EPrinterAction)block.Command;
        await printer.DoActionAsync(_lastAction, isRight, _currentFloor, run);
        if (!isRight)
            return;
        if (_lastAction == EPrinterAction.MoveUp)
            _currentFloor = house.NextFloor(_currentFloor);
        else
            _currentFloor.ApplyNextStatus();
    }

    protected override async Task Fail()
    {
        house.OnFailed();
        SoundLoader.PlayFromKey(C0663_SoundKey.C0663IncorrectAction);
        owner.State.PlayOnce("surprise");
        await Task.WhenAll(
            printer.frame.Head.Alert(MarkSeconds, Visit),
            _currentFloor.incorrectMark.Play(MarkSeconds, Visit),
            blueprint.incorrectMarks[_currentFloor.floorNumber].Play(MarkSeconds, Visit));
        await Explain(Reason);
    }

    protected override async Task StartOver()
    {
        blueprint.HideIncorrectEffect();
        await house.CollapseAsync(Visit);
        await Pause(LookSeconds);
        house.Renew();
        await Begin();
    }

    protected override async Task Succeed()
    {
        owner.State.Set(0, "cheer", loop: true);
        await Task.WhenAll(printer.Exit(Visit), house.OnStageClear(DecorationSeconds, Visit));
        await guide.Admire(clear, Visit, LookSeconds);
        if (goodbye.Length > 0)
            await Say(goodbye);
        else
        {
            guide.figure.State.Set(0, guide.animWait, loop: true);
            await guide.LeaveAsync(Visit);
        }
        CompleteStage();
    }

    private Task Begin()
    {
        _currentFloor = house.StartFloor;
        return printer.OnStartStage(_currentFloor, Visit);
    }
}
