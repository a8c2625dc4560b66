/*
 * Runs one programming task, block by block, to a celebration or to an explanation and a fresh
 * start. Work has the printer carry out a block, which changes the status of the piece at
 * _current. Fail picks its line from that status and _lastAction, and StartOver puts the pieces,
 * the index and the printer back. Fail has to come before StartOver, since the reset wipes what
 * the explanation is chosen by.
 */
namespace Tovana.Contents.Coding.C0762;

/// <summary>Somebody needs new clothes. The plan shows what they are to look like, and the child tells the printer how to make them.</summary>
public sealed class C0762PlayStage : MachineStage, IShowsOnCard
{
    private const float AlertSeconds = 2, AlarmSeconds = 0.9f, LookSeconds = 1, GreetingSeconds = 0.5f, WorkingSeconds = 2, MoveSeconds = 1, CheerSeconds = 1.5f;

    public C0762PrinterController printer = null!;

    /// <summary>From the left.</summary>
    public IReadOnlyList<C0762TargetObject> targets = [];

    /// <summary>What they are to look like.</summary>
    public Node blueprint = null!;

    public SkeletonRenderer customer = null!;
    public ProgrammingGuide guide = null!;

    /// <summary>One for each piece.</summary>
    public IReadOnlyList<ParticleSystem> stageClearParticles = [], smoke = [];

    /// <summary>What the guide says about the finished clothes.</summary>
    public string clear = "";

    /// <summary>
    /// Index of the piece that is being worked on. Only a right Move raises it, so after a wrong
    /// one it still names the piece that was left too early.
    /// </summary>
    private int _current;
    private EPrinterAction _lastAction;

    public C0762PlayStage() => help = C0762_SoundKey.Answer;

    Node? IShowsOnCard.OnCard => blueprint;

    /// <summary>What was wrong about the last block. A piece that was worked on looks like it already.</summary>
    private string Reason => (_lastAction, targets[_current].CurrentStatus) switch
    {
        (EPrinterAction.Move, ETargetStatus.None) => C0762_SoundKey.C0762IncorrectMoveSkip,
        (EPrinterAction.Move, _) => C0762_SoundKey.C0762IncorrectMoveSkipPrint,
        (_, ETargetStatus.DyeOnDyed) => C0762_SoundKey.C0762IncorrectDyeingOnDyed,
        (_, ETargetStatus.DyeOnPrinting) => C0762_SoundKey.C0762IncorrectDyeingOnPrinted,
        (_, ETargetStatus.PrintOnEmpty) => C0762_SoundKey.C0762IncorrectPrintingOnEmpty,
        _ => C0762_SoundKey.C0762IncorrectPrintingOnPrinted,
    };

    protected override void OnCreate()
    {
        base.OnCreate();
        printer.OnStartStage(targets[0]);
    }

    protected override Task Appear()
    {
        customer.State.PlayOnce("greeting");
        return Pause(GreetingSeconds);
    }

    /// <summary>
    /// The printer has its own times for running and spraying in DoActionAsync, so changing these
    /// doesn't make it any faster.
    /// </summary>
    protected override float WorkSeconds(PlavoCommandBlock block) => block.Command is EPrinterAction.Move ? MoveSeconds : WorkingSeconds;

    protected override async Task Work(PlavoCommandBlock block, int step, bool isRight, CancellationToken run)
    {
        _lastAction = (EPrinterAction)block.Command;
        await printer.DoActionAsync(_lastAction, targets[_current], targets.ElementAtOrDefault(_current + 1), run);
        if (isRight && _lastAction == EPrinterAction.Move)
            _current++;
    }

    /// <summary>The lamp goes on flashing while one hears why.</summary>
    protected override Task Fail()
    {
        SoundLoader.PlayFromKey(C0762_SoundKey.C0762PrinterIncorrectAction);
        customer.State.PlayOnce("surprise");
        // Both start together: the lamp flashes for 2 seconds, the piece pulses after 0.9, and the
        // task ends with the longer of the two.
        return Task.WhenAll(printer.frame.Head.Alert(AlertSeconds, Visit), Tell());
    }

    /// <summary>
    /// Every piece is reset, also those that were right, because Begin goes back to the first. Zip
    /// needs a smoke for each piece: one without would keep its status.
    /// </summary>
    protected override Task StartOver() => Task.WhenAll([Begin(), .. targets.Zip(smoke, (target, puff) => target.OnFailedAsync(puff, Visit))]);

    protected override async Task Succeed()
    {
        SoundLoader.PlayFromKey(C0762_SoundKey.C0762SuccessParticlePlay);
        foreach (var (target, joy) in targets.Zip(stageClearParticles))
            joy.PlayOnce(target.Node.Position);
        customer.State.Set(0, "cheer", loop: true);
        await Pause(LookSeconds);
        await guide.Rise(Visit);
        guide.OnLectureClear();
        // Waits for the longer of the two, so the cheer gets at least 1.5 seconds even when the
        // line is short.
        await Task.WhenAll(Say(clear), Pause(CheerSeconds));
        guide.figure.State.Set(0, guide.animWait, loop: true);
        await guide.LeaveAsync(Visit);
        CompleteStage();
    }

    private async Task Tell()
    {
        await Pause(AlarmSeconds);
        targets[_current].Node.Pulse();
        await Explain(Reason);
    }

    private Task Begin()
    {
        _current = 0;
        return printer.SetCurrentTarget(targets[0], Visit);
    }
}
