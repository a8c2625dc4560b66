namespace Tovana.Modules.Common.Plavo.Lecture.Coding;

/// <summary>The child builds a script and runs it. While it runs, one sees which block is at work; what each command does is the lecture's.</summary>
public abstract partial class PlavoCodingStage : BlockStage
{
    private const float SecondsToOpen = 0.2f, SecondsBetweenTaps = 1, SmallestArea = 100;

    /// <summary>So many commands of an endless script are as good as all.</summary>
    private protected const int Many = 20;

    public PlavoCodingScriptBar scriptBar = null!;
    public CodingButton playButton = null!;

    /// <summary>A script that does what is asked for. From it come the hints, and what a robot does.</summary>
    public IReadOnlyList<ScriptStep> answer = [];

    /// <summary>Whether the hand shows each further move, too, one after the other.</summary>
    public bool showsAll;

    /// <summary>The key of what is said when the first script of a lecture is whole, while the hand shows the button that runs it.</summary>
    public string whenReady = Coding_SoundKey.PressPlay;

    /// <summary>Whether that is said only once, though the child changes its script and it is whole again.</summary>
    public bool isReadyOnce;

    /// <summary>Whether there is another machine than before in this lecture, so that it is said and shown once more how a script runs.</summary>
    public bool isMachineNew;

    /// <summary>Whether it was said already.</summary>
    protected bool wasReady;

    private CancellationTokenSource? _run;

    /// <summary>Scripts that do what is asked for, the plainest first. Each also stands for those in which its repeats are written out.</summary>
    protected virtual IEnumerable<IReadOnlyList<ScriptStep>> RightScripts => [answer];

    /// <summary>Whether the child may think that it has built all that is needed, right or wrong: as many commands as the answer has.</summary>
    private bool SeemsWhole => codingController.IsReady
        && Commands.Take(Many).Count() >= (answer.Any(static step => step.Command is Loop.Forever) ? Many : answer.WriteOut().Take(Many).Count());

    /// <summary>Whether the script begins as the answer does, and blocks are still missing: be it only in its first frame, beside which they may lie.</summary>
    protected override bool IsBegun => base.IsBegun
        || (answer is [var step, ..] && codingController.RootBlock is { } script && script.Places is [{ IsGiven: false } first, ..] && first.Command.Equals(step.Command)
            && (first is PlavoCommandBlockContainer { Blocks.Count: 0 } || script.AllBlocks.Count() < answer.Sum(static step => step.BlockCount)));

    /// <summary>Whether all blocks lie there, and a frame still waits for its number.</summary>
    private bool LacksOnlyNumber => codingController.IsReady && codingController.RootBlock.AllBlocks.Count() >= answer.Sum(static step => step.BlockCount) && NextMoves().FirstOrDefault() is Move.Tap(var next)
        && codingController.RootBlock.AllBlocks.OfType<PlavoRepeatCommandBlock>().Any(frame => frame.ClickArea.Node == next);

    /// <summary>What is right and wrong about the script that lies there.</summary>
    private protected ScriptHelp Help => HelpWith(RightScripts);

    /// <summary>The same, if only these would do.</summary>
    private protected ScriptHelp HelpWith(IEnumerable<IReadOnlyList<ScriptStep>> scripts) => new(this, codingController.RootBlock, scripts);

    /// <summary>Whether nobody has run a script on this machine yet, and one is there that could run.</summary>
    private bool CanRunFirst => playButton.Interactable && (isMachineNew || !Memory.HasPlayed);

    /// <summary>The same where the child may also think that it is all. Where the hand shows each move, nobody is asked to run what isn't right yet.</summary>
    private bool IsPlayButtonNew => CanRunFirst && SeemsWhole && !(showsAll && Help.Next is not null);

    /// <summary>Whether every script will do, however short: whoever waits then has built enough.</summary>
    protected virtual bool IsAnyScriptRight => false;

    private PlayMemory Memory => shareData!.Node.GetOrAdd<PlayMemory>();

    /// <summary>What the script says, in the order in which it runs. It may never end.</summary>
    protected IEnumerable<PlavoCommandBlock> Commands => WriteOut(codingController.RootBlock.Blocks);

    /// <summary>The same up to the first gap, be it an empty slot or an empty frame: only so far one knows where the script leads.</summary>
    private protected IEnumerable<PlavoCommandBlock> CommandsUpToGap =>
        WriteOut(codingController.RootBlock.Places.TakeWhile(static block => block is not (null or PlavoCommandBlockContainer { IsFilled: false })).OfType<PlavoCommandBlock>());

    /// <summary>How large a block grows while it is at work.</summary>
    protected virtual float SizeAtWork => 1.1f;

    public override IEnumerable<Move> NextMoves() => Interact is not { CanInteractAndNotInteracting: true }
        ? []
        : Help.Next is { } next ? [next]
        : playButton.Interactable ? [Uncover(new Move.Tap(playButton.Node))]
        : [];

    protected override void OnCreate()
    {
        base.OnCreate();
        playButton.Interactable = false;
        playButton.OnClick += (_, _) => OnPlayButtonClick();
        playButton.WhyPale = ShowWhatIsEmpty;
        if (isLesson)
            BeginLesson();
    }

    /// <summary>Whoever pulls at what only the script moves hears so.</summary>
    protected void OnlyScriptMoves(Renderer thing)
    {
        thing.Node.Area(Vector2.Max(thing.LocalBounds.Size, new(SmallestArea)), thing.LocalBounds.Center);
        StaysHere(thing.Node, Coding_SoundKey.BlocksMoveIt);
    }

    protected override void OnDestroy()
    {
        base.OnDestroy();
        _run?.Cancel();
    }

    protected override void OnScriptChange()
    {
        RewindPlayButtonInteractable();
        GoOnHelping();
    }

    protected override void OnBlockChoice()
    {
        base.OnBlockChoice();
        GoOnHelping();
    }

    /// <summary>Whoever has begun and wants to run it sees a frame that is still empty swell. The key of what is said then; null when only the task tells what to do.</summary>
    private string? ShowWhatIsEmpty()
    {
        var script = codingController.RootBlock;
        // Not each task names the blocks, and whoever runs an empty line believes that it knows the way by itself.
        if (codingController is PlavoCodingController && !script.AllBlocks.Any())
            return Coding_SoundKey.LineEmpty;
        if (codingController.IsReady || script.AllBlocks.All(static block => block.IsGiven))
            return null;
        if (script.AllBlocks.FirstOrDefault(static block => block is PlavoCommandBlockContainer { Blocks.Count: 0 }) is not { } frame)
            return Coding_SoundKey.PlacesLeft;
        frame.Node.Pulse();
        // Where it lies alone it isn't one too many.
        return frame.IsGiven || script.AllBlocks.Count() == 1 ? Coding_SoundKey.FrameEmpty : Coding_SoundKey.OwnFrameEmpty;
    }

    /// <summary>Once a wrong block is gone, the right one can come.</summary>
    protected override void OnBlockDestroy(PlavoCommandBlock block)
    {
        base.OnBlockDestroy(block);
        if (showsAll)
            GoOnHelping();
    }

    /// <summary>The script can run when nothing in it is empty.</summary>
    protected virtual void RewindPlayButtonInteractable() => playButton.Interactable = codingController.IsReady && !(isLesson && Help.Next is not null);

    protected virtual void OnPlayButtonClick()
    {
        // Whoever runs a script needn't hear any more what to do.
        SoundLoader.StopNarration();
        SoundLoader.PlayFromKey(Coding_SoundKey.PlayButtonClick);
        (Memory.HasPlayed, isMachineNew) = (true, false);
        if (isLesson)
            EndLesson();
        StopCommandRoutine();
        _run = CancellationTokenSource.CreateLinkedTokenSource(Visit);
        Run(_run).Forget();
    }

    /// <summary>Whoever has a script and doesn't know how to run it is shown that, and nothing else.</summary>
    protected override Task OnNoReactionGuideStart(CancellationToken token)
    {
        if (!(IsAnyScriptRight ? CanRunFirst : IsPlayButtonNew))
            return base.OnNoReactionGuideStart(token);
        // Whoever waits also hears it again.
        wasReady = false;
        return IsAnyScriptRight ? PointAtPlayButton(token) : ShowPlayButton(token);
    }

    /// <summary>Whoever has numbers before it is asked for one, unless a block is still missing, and whoever has built all that was asked for is asked to run it.</summary>
    protected override Task RepeatTask(CancellationToken token) => LacksOnlyNumber || (commandBlockSelectPanelDict.Values.Any(static panel => panel.Block is PlavoRepeatCommandBlock)
        && (answer.Count == 0 || NextMoves().FirstOrDefault() is not Move.Drag))
        ? Remind(Coding_SoundKey.HowManyTimes, token)
        : NextMoves().FirstOrDefault() is Move.Tap(var next) && next == playButton.Node ? Remind(whenReady, token)
        : base.RepeatTask(token);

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
        ReopenTurn();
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
    private static IEnumerable<PlavoCommandBlock> WriteOut(IEnumerable<PlavoCommandBlock> line)
    {
        foreach (var block in line.ToArray())
            if (block is not PlavoRepeatCommandBlock frame)
                yield return block;
            else
                for (var round = 0; round < frame.RepeatCount && frame.Blocks.Count > 0; round++)
                    foreach (var command in WriteOut(frame.Blocks))
                        yield return command;
    }

    private void GoOnHelping()
    {
        if (Interact is not { CanInteract: true })
            return;
        if (IsPlayButtonNew)
            NoReactionGuide?.ShowNow(ShowPlayButton);
        else if (showsAll)
            NoReactionGuide?.ShowNow(LeadOn);
    }

    private async Task LeadOn(CancellationToken token)
    {
        // A block with a choice opens it first.
        await Wait.Seconds(SecondsToOpen, token);
        await ShowNextMove(token);
    }

    /// <summary>Whoever still chooses something for a block does that first.</summary>
    private async Task ShowPlayButton(CancellationToken token)
    {
        await Wait.Seconds(SecondsToOpen, token);
        await Wait.While(() => commandBlockSelectPanelDict.Values.Any(static panel => panel.Block is not null), token);
        await PointAtPlayButton(token);
    }

    /// <summary>Says what the button is for, and taps at it meanwhile, until the child does something.</summary>
    private async Task PointAtPlayButton(CancellationToken token)
    {
        var isSaid = isReadyOnce && wasReady;
        wasReady = true;
        if (!isSaid)
            Remind(whenReady, token).Forget();
        while (HandGuideUtils.Click(shareData!.HandGuide, playButton.Node.ExGetSeenMiddle()) is { } hand)
        {
            await hand.SequenceToUniTask(token);
            await Wait.Seconds(SecondsBetweenTaps, token);
        }
    }

    private async Task Run(CancellationTokenSource run)
    {
        await PlayScriptRoutine(run.Token);
        if (_run == run)
            _run = null;
    }
}
