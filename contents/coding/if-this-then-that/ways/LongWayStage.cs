namespace Tovana.Contents.Coding.IfThisThenThat;

/// <summary>Nothing lies on the way, but it has more steps than blocks fit into a script: only a frame that goes on for ever leads to its end.</summary>
public abstract class LongWayStage : CodingTaskStage, IShowsOnCard
{
    private const int Steps = 10;
    private const float StepSeconds = 0.55f;

    /// <summary>The key of what is said when the way was longer than the script.</summary>
    public string tooShort = "";

    /// <summary>The key of what is said of the way before there are blocks.</summary>
    public string opening = "";

    public VehicleWay way = null!;

    private int _done;

    protected sealed override bool IsSolved => _done == Steps;

    Node? IShowsOnCard.OnCard => way.vehicle.Node;

    protected override void OnCreate()
    {
        base.OnCreate();
        OnlyScriptMoves(way.vehicle.figure);
    }

    protected override async Task Run()
    {
        await way.Enter(Visit);
        await Say(opening);
        BeginTask(task);
        await ShowPanel();
        BeginBuilding();
    }

    protected sealed override async Task PlayCommandsRoutine(CancellationToken run)
    {
        _done = 0;
        await base.PlayCommandsRoutine(run);
        way.vehicle.Stop();
    }

    protected sealed override async Task<bool> PlayCommand(PlavoCommandBlock block, bool isLast, CancellationToken run)
    {
        await Task.WhenAll(EnterCommandBlock(block, StepSeconds, run), way.vehicle.Go(new(way.length / Steps, 0), StepSeconds).Finished(run));
        return ++_done < Steps;
    }

    protected sealed override Task Fail()
    {
        way.vehicle.Fail();
        return Explain(tooShort);
    }

    protected sealed override Task StartOver() => way.Renew(Coding_SoundKey.BlockDisappear, Visit);
}
