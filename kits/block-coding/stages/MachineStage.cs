namespace Tovana.Modules.Common.Plavo.Lecture.Coding;

/// <summary>
/// Things wait in a row, and the child fills a slot for each of them, or for each step. Then a machine does what the blocks say, one after the
/// other, and stops at the first that <see cref="PlavoCodingStage.answer"/> doesn't have there. Right blocks stay for the next try.
/// </summary>
public abstract class MachineStage : CodingTaskStage
{
    private const float AnswerStrength = 0.6f;

    /// <summary>Whether one sees in each slot which block belongs there: so a first program shows what slots are for.</summary>
    public bool showsAnswerInSlots;

    private int _done;
    private bool _hasRun, _isAnswerInSlots;

    protected MachineStage() => keepsRight = true;

    /// <summary>How many blocks were right in the last run; after a failure, which one was wrong.</summary>
    protected int Done => _done;

    protected sealed override bool IsSolved => _done == answer.Count;

    /// <summary>Whether the answer comes into the slots when it is to stay, and not above them.</summary>
    protected virtual bool AnswersInSlots => true;

    protected override async Task Run()
    {
        await Appear();
        BeginTask(task);
        await ShowPanel();
        if (showsAnswerInSlots)
            ShowAnswerInSlots();
        BeginBuilding();
    }

    /// <summary>What happens before the blocks come and the task is said.</summary>
    protected abstract Task Appear();

    /// <summary>The machine gets to where a block needs it. Meanwhile the bar waits at the block.</summary>
    protected virtual Task GetReady(PlavoCommandBlock block, int step, CancellationToken run) => Task.CompletedTask;

    /// <summary>The machine does what a block says, right or wrong. Meanwhile the block glows.</summary>
    protected abstract Task Work(PlavoCommandBlock block, int step, bool isRight, CancellationToken run);

    /// <summary>So many seconds a block is at work, or longer when its machine is.</summary>
    protected virtual float WorkSeconds(PlavoCommandBlock block) => 2;

    /// <summary>After a right block: the machine goes on to the next thing.</summary>
    /// <param name="step">The next one.</param>
    protected virtual Task GoOn(int step, CancellationToken run) => Task.CompletedTask;

    /// <summary>Whoever has filled all slots for the first time, right or wrong, sees first what that does.</summary>
    protected override void OnScriptChange()
    {
        codingController.IsLocked = showsAnswerInSlots && !_hasRun && codingController.IsReady;
        base.OnScriptChange();
    }

    public override IEnumerable<Move> NextMoves() =>
        codingController.IsLocked && Interact is { CanInteractAndNotInteracting: true } ? [new Move.Tap(playButton.Node)] : base.NextMoves();

    protected sealed override async Task PlayCommandsRoutine(CancellationToken run)
    {
        (_done, _hasRun, codingController.IsLocked) = (0, true, false);
        await base.PlayCommandsRoutine(run);
    }

    protected sealed override async Task<bool> PlayCommand(PlavoCommandBlock block, bool isLast, CancellationToken run)
    {
        var isRight = answer[_done].Command.Equals(block.Command);
        scriptBar.SetPositionX(block.Rect.Left);
        await GetReady(block, _done, run);
        await Task.WhenAll(EnterCommandBlock(block, WorkSeconds(block), run), Work(block, _done, isRight, run));
        if (!isRight)
            return false;
        _done++;
        ExitCommandBlock(block);
        if (!isLast)
            await GoOn(_done, run);
        return true;
    }

    protected override void ShowAnswer()
    {
        if (!AnswersInSlots)
        {
            base.ShowAnswer();
            return;
        }
        HideHint();
        ShowAnswerInSlots();
    }

    private void ShowAnswerInSlots()
    {
        if (_isAnswerInSlots)
            return;
        _isAnswerInSlots = true;
        foreach (var (slot, step) in ((PlavoCodingSlotController)codingController).slotContainer.slots.Zip(answer))
        {
            var icon = codingController.BlockPanel.SampleOf(step.Command).iconImage!;
            var shown = slot.Node.Picture(icon.Sprite!.Picture!, default, icon.Size.Y, order: -14);
            shown.Color = Color.White.WithAlpha(0);
            shown.ColorTo(Color.White.WithAlpha(AnswerStrength), PanelSeconds);
        }
    }
}
