namespace Tovana.Modules.Common.Plavo.Lecture.Coding;

/// <summary>
/// Somebody goes from thing to thing, or the things come, and for each of them the child's script runs once. The first frame whose
/// condition fits the thing acts, the others rest. A tool that lies in no frame does nothing, and ends the run. What was done to the things
/// decides, not how the script is built.
/// </summary>
public abstract class ThingByThingStage : PlavoLoopCodingStage
{
    private const float LookSeconds = 1, VerdictSeconds = 0.5f, QuickPace = 0.5f, VainSeconds = 1;

    /// <summary>By then one has seen how frames are asked.</summary>
    private const int SlowThings = 2;

    private int _done;

    /// <summary>What is on the way, in its order.</summary>
    public IReadOnlyList<Node> things = [];

    /// <summary>Whose turn it is; after a failure, the thing at which the script has failed.</summary>
    protected Node? Thing => _done < things.Count ? things[_done] : null;

    /// <summary>What was done to it last; null when no frame was meant for it.</summary>
    protected PlavoCommandBlock? Tool { get; private set; }

    /// <summary>The key of what was wrong with the frames; empty where one only has to look at the tool.</summary>
    protected string FrameFault { get; private set; } = "";

    /// <summary>Whether the next tool in a frame runs, too, when this one has done its work. There is nothing left to do then, and that is wrong.</summary>
    protected virtual bool GoesOnAfter(Enum tool) => false;

    /// <summary>Whether a thing that has been dealt with is shown to the other frames, too. For none of them there is anything left to do then.</summary>
    protected virtual bool AsksAllFrames => false;

    protected override bool IsSolved => Thing is null;

    /// <summary>For each thing just one frame is meant, so their order is the child's.</summary>
    protected override IEnumerable<IReadOnlyList<ScriptStep>> RightScripts => Orders(answer);

    /// <summary>Frames that the lecture has laid get their first picture back, which is the same on all of them.</summary>
    protected override string LossTold => !keepsRight && Frames.Where(static frame => frame.IsGiven).DistinctBy(static frame => frame.SelectedNumber).Count() > 1
        ? Coding_SoundKey.FramesAlike
        : base.LossTold;

    protected IEnumerable<Drisso_PlavoIfCommandBlock> Frames => codingController.RootBlock.Blocks.OfType<Drisso_PlavoIfCommandBlock>();

    protected override async Task Run()
    {
        await Appear();
        BeginTask(task);
        await ShowPanel();
        BeginBuilding();
    }

    /// <summary>What happens before the blocks come and the task is said.</summary>
    protected virtual Task Appear() => Task.CompletedTask;

    /// <summary>Whether a frame with this condition is meant for a thing.</summary>
    protected abstract bool Fits(Enum condition, Node thing);

    /// <summary>Sets out for the next thing, or lets it come, and says how many seconds that takes.</summary>
    protected abstract float Meet(Node thing);

    /// <summary>Does to <see cref="Thing"/> what a tool does. False when that was wrong.</summary>
    protected abstract override Task<bool> PlayCommand(PlavoCommandBlock block, bool isLast, CancellationToken run);

    /// <summary>The frames that are there take the right conditions, so that only the tools are left to find. What lies in them already stays right.</summary>
    protected override void OnAnswerShown()
    {
        Drisso_PlavoIfCommandBlock[] frames = [.. Frames.Where(static frame => frame.IsGiven)];
        var script = RightScripts.MaxBy(script => frames.Zip(script, static (frame, step) => step.Inside.Select(static tool => tool.Command).Intersect(frame.Blocks.Select(static tool => tool.Command)).Count()).Sum())!;
        foreach (var (frame, step) in frames.Zip(script))
        {
            frame.SetNumber(step.Choice);
            frame.ClickArea.Node.Pulse();
        }
    }

    protected override async Task PlayScriptRoutine(CancellationToken run)
    {
        await base.PlayScriptRoutine(run);
        if (!IsSolved)
            Forget();
    }

    protected sealed override async Task PlayCommandsRoutine(CancellationToken run)
    {
        scriptBar.SetActiveBarObjects(true);
        for (_done = 0; Thing is { } thing; _done++)
        {
            Forget();
            await EnterCommandBlock(loopBlock, Meet(thing), run);
            ExitCommandBlock(loopBlock);
            if (!await Handle(thing, run))
                break;
        }
        scriptBar.SetActiveBarObjects(false);
    }

    private static IEnumerable<IReadOnlyList<ScriptStep>> Orders(IReadOnlyList<ScriptStep> steps) => steps.Count < 2 ? [steps] :
        steps.SelectMany((first, i) => Orders([.. steps.Take(i), .. steps.Skip(i + 1)]).Select(IReadOnlyList<ScriptStep> (rest) => [first, .. rest]));

    private async Task<bool> Handle(Node thing, CancellationToken run)
    {
        (Tool, FrameFault) = (null, "");
        foreach (var block in codingController.RootBlock.Blocks)
        {
            if (block is not Drisso_PlavoIfCommandBlock frame)
                return Tool is not null || await FailAt(block, Frames.Any() ? Coding_SoundKey.NotInFrame : Coding_SoundKey.FrameFirst, run);
            if (!await Ask(frame, thing, run))
                continue;
            if (Tool is not null)
                return await FailAt(Tool = frame.ChildBlock!, Coding_SoundKey.SamePicture, run);
            Tool = frame.ChildBlock!;
            var isRight = await PlayCommand(Tool, isLast: frame.Blocks.Count == 1, run);
            run.ThrowIfCancellationRequested();
            ExitCommandBlock(Tool);
            if (!isRight)
                return false;
            if (frame.Blocks.Count > 1 && GoesOnAfter(Tool.Command))
                return await FailAt(Tool = frame.Blocks[1], Coding_SoundKey.DoneAlready, run);
            if (!AsksAllFrames)
                break;
        }
        return Tool is not null;
    }

    /// <summary>A block is at work, and nothing comes of it.</summary>
    private async Task<bool> FailAt(PlavoCommandBlock block, string fault, CancellationToken run)
    {
        FrameFault = fault;
        await EnterCommandBlock(block, VainSeconds, run);
        ExitCommandBlock(block);
        return false;
    }

    /// <summary>The light runs over a frame's condition, and a lamp shines when it fits.</summary>
    private async Task<bool> Ask(Drisso_PlavoIfCommandBlock frame, Node thing, CancellationToken run)
    {
        var left = frame.Rect.Left;
        var pace = _done < SlowThings ? 1 : QuickPace;
        await scriptBar.MoveX(left + frame.leftPadding, left, LookSeconds * pace).Finished(run);
        var fits = Fits(frame.currentIfType, thing);
        frame.State = fits ? Drisso_PlavoIfCommandBlock.IfCommandBlockState.True : Drisso_PlavoIfCommandBlock.IfCommandBlockState.False;
        await Wait.Seconds(VerdictSeconds * pace, run);
        return fits;
    }

    private void Forget()
    {
        foreach (var frame in Frames)
            frame.State = Drisso_PlavoIfCommandBlock.IfCommandBlockState.None;
    }
}
