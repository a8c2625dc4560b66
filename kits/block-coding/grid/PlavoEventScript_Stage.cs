namespace Tovana.Modules.Common.Plavo.Lecture.Coding.EventScript;

/// <summary>
/// Somebody goes over a map for ever, step by step. Whenever there is something to do, the child's script runs: it has to do its action
/// there, and to lead on to the row of the next thing. The map also has ways where the last script leads.
/// </summary>
public abstract class PlavoEventScript_Stage : PlavoLoopCodingStage
{
    public PlavoTileMap tileMap = null!;
    public PlavoEventScript_MainObject mainObject = null!;
    public (int X, int Y) mainObjectStartTileIndex;

    /// <summary>Where the main object stands, seen from the middle of its tile.</summary>
    public Vector2 positionOffsetMainObjectOnTileCenter;

    /// <summary>What is to be done, in the order in which it is done: the nearest rows first.</summary>
    public IReadOnlyList<PlavoEventScript_EventObject> eventObjects = [];

    /// <summary>Where the main object has been in this run.</summary>
    private readonly HashSet<(int X, int Y)> _passed = [];

    private int _target;

    public enum ECommandType
    {
        Action,
        Up,
        Down,
        Left,
        Right,
        Repeat,
    }

    /// <summary>What was wrong with the run.</summary>
    protected EFailType FailType { get; private set; }

    protected (int X, int Y) CurrentTile { get; private set; }

    /// <summary>What has to be done next; null when all is done.</summary>
    protected PlavoEventScript_EventObject? CurrentTarget => _target < eventObjects.Count ? eventObjects[_target] : null;

    protected override bool IsSolved => FailType == EFailType.None && CurrentTarget is null;

    /// <summary>Whether each step has to lead along the way, and whoever leaves it has failed. Else only the row of the next thing counts.</summary>
    protected virtual bool KeepsToWay => true;

    /// <summary>Whether somebody may also go back on it: whatever leads on is right then, also when it makes a detour.</summary>
    protected virtual bool MayGoBack => true;

    /// <summary>Whether the run has failed since somebody went back.</summary>
    protected bool WentBack { get; private set; }

    protected override IEnumerable<IReadOnlyList<ScriptStep>> RightScripts
    {
        get
        {
            if (!MayGoBack)
                return [answer];
            ScriptStep[] own = [.. codingController.RootBlock.Blocks.Select(ScriptStep.Of)];
            return [Works(own) ? own : answer];
        }
    }

    /// <summary>Whether the run only ends where the way does, and not with the last thing to do.</summary>
    protected virtual bool RunsToTheEnd => false;

    protected virtual float StepSeconds => 1;

    /// <summary>So far one sees where a step would lead that breaks off.</summary>
    protected virtual float FalseStepSeconds => 0.2f;

    protected virtual float ActionSeconds => 2.5f;

    protected override void OnCreate()
    {
        base.OnCreate();
        // Equal ones stay as the scene has them.
        eventObjects = [.. eventObjects.OrderBy(one => Math.Abs(one.tileIndex.Y - mainObjectStartTileIndex.Y))];
        ResetStage();
    }

    /// <summary>Whether the main object is where it has to do its action.</summary>
    protected bool IsAt(PlavoEventScript_EventObject target) => CurrentTile == target.tileIndex;

    /// <summary>Everything is as before the run.</summary>
    protected void ResetStage()
    {
        (FailType, _target, CurrentTile, WentBack) = (EFailType.None, 0, mainObjectStartTileIndex, false);
        _passed.Clear();
        mainObject.Node.Position = tileMap.GetTile(CurrentTile)!.Node.Position + new Vector3(positionOffsetMainObjectOnTileCenter, 0);
        mainObject.ResetObject();
        foreach (var thing in eventObjects)
            thing.ResetObject();
    }

    protected override async Task PlayCommandsRoutine(CancellationToken run)
    {
        scriptBar.SetActiveBarObjects(true);
        while (FailType == EFailType.None && CurrentTarget is { } target)
        {
            if (IsAt(target))
            {
                await base.PlayCommandsRoutine(run);
                if (FailType == EFailType.None)
                    _target++;
            }
            else if (IsAhead(CurrentTile, target) || !IsOpen(Next(loopBlock)))
                await Go(loopBlock, run);
            else
                Fail(EFailType.HasUnmetEventObject);
        }
        while (RunsToTheEnd && IsSolved && tileMap.IsWay(Next(loopBlock)))
            await Go(loopBlock, run);
    }

    protected override async Task<bool> PlayCommand(PlavoCommandBlock block, bool isLast, CancellationToken run)
    {
        var target = CurrentTarget!;
        var isThere = IsAt(target);
        if (block.Command is not ECommandType.Action)
        {
            await Go(block, run);
            if (isThere && !target.IsEventInvoked)
            {
                if (FailType == EFailType.None)
                    mainObject.Fail();
                // Also where it left the way: what it forgot comes first, unless no step belongs into the script.
                if (FailType == EFailType.None || answer is not [_])
                    FailType = EFailType.PassedEventObject;
            }
        }
        else if (!isThere || target.IsEventInvoked)
        {
            FailType = isThere ? EFailType.DoubleAction : EFailType.HaveNoEventObjectInFront;
            scriptBar.Enter(block, ActionSeconds, SizeAtWork);
            ActInVain();
            await Wait.Seconds(ActionSeconds, run);
        }
        else
        {
            Act(target);
            await EnterCommandBlock(block, ActionSeconds, run);
        }
        return FailType == EFailType.None;
    }

    /// <summary>The main object does its action; at the end the target has been invoked.</summary>
    protected abstract void Act(PlavoEventScript_EventObject target);

    /// <summary>It tries, and there is nothing to do: the bar stays at this block.</summary>
    protected virtual void ActInVain()
    {
        scriptBar.KillMoveTween();
        mainObject.Fail();
    }

    /// <summary>All is done: follows the loop to the end of the way.</summary>
    protected async Task GoOn()
    {
        while (tileMap.IsWay(Next(loopBlock)))
        {
            var (x, y) = StepOf(loopBlock.Command);
            await mainObject.Go(new Vector2(x, y) * tileMap.CellSize, StepSeconds).Finished(Visit);
            CurrentTile = Next(loopBlock);
        }
    }

    /// <summary>Whether the loop leads there.</summary>
    private bool IsAhead((int X, int Y) from, PlavoEventScript_EventObject target) =>
        target.tileIndex.Y == from.Y && (target.tileIndex.X - from.X) * StepOf(loopBlock.Command).X > 0;

    private bool IsOpen((int X, int Y) cell) => !KeepsToWay || (tileMap.IsWay(cell) && (MayGoBack || !_passed.Contains(cell)));

    private (int X, int Y) Next(PlavoCommandBlock block) => Beside(CurrentTile, block.Command);

    private static (int X, int Y) Beside((int X, int Y) tile, Enum command)
    {
        var (x, y) = StepOf(command);
        return (tile.X + x, tile.Y + y);
    }

    /// <summary>Tries a script out in the head: it has to do its action at each thing, and to lead to the next one.</summary>
    private bool Works(IReadOnlyList<ScriptStep> script)
    {
        var at = mainObjectStartTileIndex;
        foreach (var thing in eventObjects)
        {
            while (at != thing.tileIndex)
                if (!IsAhead(at, thing) || !IsOpen(at = Beside(at, loopBlock.Command)))
                    return false;
            var isDone = false;
            foreach (var command in script.Select(static step => step.Command))
                if (command is ECommandType.Action && !isDone)
                    isDone = true;
                else if (command is ECommandType.Action || !isDone || !IsOpen(at = Beside(at, command)))
                    return false;
            if (!isDone)
                return false;
        }
        return true;
    }

    private async Task Go(PlavoCommandBlock block, CancellationToken run)
    {
        var (x, y) = StepOf(block.Command);
        var next = Next(block);
        var step = mainObject.Go(new Vector2(x, y) * tileMap.CellSize, StepSeconds);
        var isWay = IsOpen(next);
        if (isWay)
        {
            await EnterCommandBlock(block, StepSeconds, run);
        }
        else
        {
            // The bar comes half over the block.
            scriptBar.Enter(block, FalseStepSeconds * 2, SizeAtWork);
            await Wait.Seconds(FalseStepSeconds, run);
        }
        ExitCommandBlock(block);
        if (isWay)
        {
            _passed.Add(CurrentTile);
            CurrentTile = next;
            return;
        }
        step.Kill();
        WentBack = _passed.Contains(next);
        Fail(EFailType.OutOfTheWay);
    }

    private void Fail(EFailType type)
    {
        FailType = type;
        mainObject.Fail();
    }

    private static (int X, int Y) StepOf(Enum command) => command switch
    {
        ECommandType.Up => (0, 1),
        ECommandType.Down => (0, -1),
        ECommandType.Left => (-1, 0),
        ECommandType.Right => (1, 0),
        _ => (0, 0),
    };
}
