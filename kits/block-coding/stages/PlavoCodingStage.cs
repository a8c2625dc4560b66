namespace Tovana.Modules.Common.Plavo.Lecture.Coding;

/// <summary>The child builds a script and runs it. While it runs, one sees which block is at work; what each command does is the lecture's.</summary>
public abstract class PlavoCodingStage : BlockStage
{
    public PlavoCodingScriptBar scriptBar = null!;
    public CodingButton playButton = null!;

    /// <summary>A script that does what is asked for. From it come the hints, and what a robot does.</summary>
    public IReadOnlyList<ScriptStep> answer = [];

    private CancellationTokenSource? _run;

    /// <summary>What the script should become from where it is now.</summary>
    protected virtual IReadOnlyList<ScriptStep> Goal => answer;

    /// <summary>What the script says, in the order in which it runs. It may never end.</summary>
    protected IEnumerable<PlavoCommandBlock> Commands => WriteOut(codingController.RootBlock);

    /// <summary>How large a block grows while it is at work.</summary>
    protected virtual float SizeAtWork => 1.1f;

    public override IEnumerable<Move> NextMoves() => Interact is not { CanInteractAndNotInteracting: true }
        ? []
        : [new ScriptHelp(this).Next(codingController.RootBlock, Goal) ?? new Move.Tap(playButton.Node)];

    protected override void OnCreate()
    {
        base.OnCreate();
        playButton.Interactable = false;
        playButton.OnClick += (_, _) => OnPlayButtonClick();
    }

    protected override void OnDestroy()
    {
        base.OnDestroy();
        _run?.Cancel();
    }

    protected override void OnScriptChange() => RewindPlayButtonInteractable();

    /// <summary>The script can run when nothing in it is empty.</summary>
    protected virtual void RewindPlayButtonInteractable() => playButton.Interactable = codingController.IsReady;

    protected virtual void OnPlayButtonClick()
    {
        SoundLoader.PlayFromKey(Coding_SoundKey.PlayButtonClick);
        StopCommandRoutine();
        _run = CancellationTokenSource.CreateLinkedTokenSource(Visit);
        Run(_run).Forget();
    }

    /// <summary>Ends the run where it is.</summary>
    protected virtual void StopCommandRoutine()
    {
        _run?.Cancel();
        _run = null;
        scriptBar.KillMoveTween();
        scriptBar.SetActiveBarObjects(false);
    }

    /// <summary>A whole run: the palette makes room, the commands are carried out, and the child goes on building.</summary>
    protected virtual async Task PlayScriptRoutine(CancellationToken run)
    {
        Interact!.CanInteract = playButton.Interactable = false;
        await codingUIPanel.SetShowStateWidthTween(PlavoCodingUIPanel.EShowState.ShowOnlyScriptArea, PanelSeconds).Finished(run);
        await PlayCommandsRoutine(run);
        await codingUIPanel.SetShowStateWidthTween(PlavoCodingUIPanel.EShowState.Show, PanelSeconds).Finished(run);
        RewindPlayButtonInteractable();
        Interact.CanInteract = true;
    }

    /// <summary>Carries out one command after the other, until <see cref="PlayCommand"/> says that it can't go on.</summary>
    protected virtual async Task PlayCommandsRoutine(CancellationToken run)
    {
        scriptBar.SetActiveBarObjects(true);
        using var commands = Commands.GetEnumerator();
        for (var isAnyLeft = commands.MoveNext(); isAnyLeft;)
        {
            var command = commands.Current;
            isAnyLeft = commands.MoveNext();
            var goesOn = await PlayCommand(command, isLast: !isAnyLeft, run);
            run.ThrowIfCancellationRequested();
            ExitCommandBlock(command);
            if (!goesOn)
                break;
        }
        scriptBar.SetActiveBarObjects(false);
    }

    /// <summary>Does what a command says, from <see cref="EnterCommandBlock"/> on. False ends the script.</summary>
    protected abstract Task<bool> PlayCommand(PlavoCommandBlock block, bool isLast, CancellationToken run);

    /// <summary>Shows for so many seconds that a block is at work, and ends with them.</summary>
    protected Task EnterCommandBlock(PlavoCommandBlock block, float seconds, CancellationToken run) => scriptBar.Enter(block, seconds, SizeAtWork).Finished(run);

    protected void ExitCommandBlock(PlavoCommandBlock block) => scriptBar.Exit(block);

    /// <summary>The commands in the order in which they run, repeats written out: one by one, since some never end.</summary>
    private static IEnumerable<PlavoCommandBlock> WriteOut(PlavoCommandBlockContainer line)
    {
        foreach (var block in line.Blocks.ToArray())
            if (block is not PlavoRepeatCommandBlock frame)
                yield return block;
            else
                for (var round = 0; round < frame.RepeatCount && frame.Blocks.Count > 0; round++)
                    foreach (var command in WriteOut(frame))
                        yield return command;
    }

    private async Task Run(CancellationTokenSource run)
    {
        await PlayScriptRoutine(run.Token);
        if (_run == run)
            _run = null;
    }
}
