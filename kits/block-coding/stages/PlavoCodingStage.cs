using Tovana.Common.Utils.Lecture;
using Tovana.Modules.Common.Plavo.Lecture.Coding.CommandBlock;

namespace Tovana.Modules.Common.Plavo.Lecture.Coding;

/// <summary>
/// The child builds a script and runs it. While it runs, one sees which block is at work; what each command does is the lecture's. A block
/// with a choice opens its panel by itself when it comes into the script for the first time.
/// </summary>
public abstract class PlavoCodingStage : StageBase, IKnowsNextMoves
{
    protected const float PanelSeconds = 0.5f;

    private const float PanelDelay = 0.1f, GrowSeconds = 0.2f;

    public ICodingController codingController = null!;
    public PlavoCodingUIPanel codingUIPanel = null!;
    public PlavoCodingScriptBar scriptBar = null!;
    public CodingButton playButton = null!;

    /// <summary>Where a block goes up in smoke.</summary>
    public PlavoParticleComponentPool? blockDestroyParticlePool;

    /// <summary>The panel of each command with a choice.</summary>
    public Dictionary<Enum, PlavoCommandBlockSelectPanel> commandBlockSelectPanelDict = [];

    /// <summary>A script that does what is asked for. From it come the hints, and what a robot does.</summary>
    public IReadOnlyList<ScriptStep> answer = [];

    private CancellationTokenSource? _run;
    private bool _isSilent, _wasDestroyHeard;

    /// <summary>What the script should become from where it is now.</summary>
    protected virtual IReadOnlyList<ScriptStep> Goal => answer;

    /// <summary>What the script says, in the order in which it runs. It may never end.</summary>
    protected IEnumerable<PlavoCommandBlock> Commands => WriteOut(codingController.RootBlock);

    /// <summary>How large a block grows while it is at work.</summary>
    protected virtual float SizeAtWork => 1.1f;

    /// <summary>
    /// Lays blocks into the script, or into the first empty slots, that the child can't take. Its choices it can change, and what it lays
    /// into frames it can take out again. When a script fails, they stay. They also belong into <see cref="answer"/>.
    /// </summary>
    public void Give(params IReadOnlyList<ScriptStep> steps) => codingController.Give(steps);

    public virtual IEnumerable<Move> NextMoves() => Interact is not { CanInteractAndNotInteracting: true }
        ? []
        : [new ScriptHelp(this).Next(codingController.RootBlock, Goal) ?? new Move.Tap(playButton.Node)];

    protected override void OnCreate()
    {
        codingController.OnBlockCreate += OnBlockCreate;
        codingController.OnBlockDestroy += OnBlockDestroy;
        codingController.OnBlockAddToScript += OnBlockAddToScript;
        codingController.OnBlockRemoveFromScript += OnBlockRemoveFromScript;
        foreach (var panel in commandBlockSelectPanelDict.Values)
            panel.Chosen += _ => OnBlockChoice();
        playButton.Interactable = false;
        playButton.OnClick += (_, _) => OnPlayButtonClick();
    }

    protected override void OnDestroy()
    {
        base.OnDestroy();
        _run?.Cancel();
    }

    protected virtual void OnBlockCreate(PlavoCommandBlock block)
    {
        // It lies in the script from the beginning.
        if (block.IsGiven)
            RewindPlayButtonInteractable();
        if (block is not ISelectableCommandBlock choice)
            return;
        if (!commandBlockSelectPanelDict.TryGetValue(block.Command, out var panel))
        {
            // There is nothing to choose.
            choice.ClickArea.Enabled = false;
            return;
        }
        choice.ClickArea.ClickPredicate += (pointer, _) => !pointer.IsDragging && block.ParentBlock is not null && Interact is { CanInteractAndNotInteracting: true };
        choice.ClickArea.OnClick += (_, _) =>
        {
            Interact!.ClickInteraction();
            SoundLoader.PlayFromKey(Coding_SoundKey.OptionBlockClick);
            panel.Show(choice);
        };
        if (!block.IsGiven)
            codingController.OnBlockAddToScript += ShowOnce;

        void ShowOnce(PlavoCommandBlock added)
        {
            if (added != block)
                return;
            codingController.OnBlockAddToScript -= ShowOnce;
            DelayCallUtils.DelayCall(PanelDelay, () =>
            {
                if (block.IsAlive && block.ParentBlock is not null)
                    panel.Show(choice);
            }).AddTo(disposer);
        }
    }

    protected virtual void OnBlockAddToScript(PlavoCommandBlock block)
    {
        SoundLoader.PlayFromKey(Coding_SoundKey.BlockPlacedInSlot);
        RewindPlayButtonInteractable();
    }

    protected virtual void OnBlockRemoveFromScript(PlavoCommandBlock block) => RewindPlayButtonInteractable();

    /// <summary>The child has chosen something for a block.</summary>
    protected virtual void OnBlockChoice() => SoundLoader.PlayFromKey(Coding_SoundKey.BlockPlacedInSlot);

    protected virtual void OnBlockDestroy(PlavoCommandBlock block)
    {
        if (_isSilent || blockDestroyParticlePool is not { } pool)
            return;
        pool.PlayParticle(block.Node.Position);
        // Many blocks go with one sound.
        if (_wasDestroyHeard)
            return;
        _wasDestroyHeard = true;
        SoundLoader.PlayFromKey(Coding_SoundKey.BlockDisappear);
        DelayCallUtils.NextEndOfFrame().Subscribe(_ => _wasDestroyHeard = false).AddTo(this);
    }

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
    protected async Task EnterCommandBlock(PlavoCommandBlock block, float seconds, CancellationToken run)
    {
        Game.Tweens.Kill(block.Node);
        block.Node.ScaleTo(SizeAtWork, GrowSeconds);
        var area = block.Rect;
        await scriptBar.MoveX(area.Right, area.Left, seconds).Finished(run);
    }

    protected void ExitCommandBlock(PlavoCommandBlock block)
    {
        Game.Tweens.Kill(block.Node);
        block.Node.ScaleTo(1, GrowSeconds);
    }

    /// <summary>Some blocks tremble, and go away. Those that were given stay, with what was chosen for them at first.</summary>
    protected async Task DestroyCommandBlocks(IReadOnlyList<PlavoCommandBlock> blocks)
    {
        if (blocks.Count == 0)
            return;
        _isSilent = true;
        await Task.WhenAll(blocks.Where(static block => !block.IsGiven).Select(block => CodingTweenUtils.DoShakeBlockPosition(block.Node).Finished(Visit)));
        Visit.ThrowIfCancellationRequested();
        codingController.DestroyBlocks(blocks);
        _isSilent = false;
    }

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
