namespace Tovana.Contents.Coding.C0362;

/// <summary>Plants and blocks of ice come along the belt, and for each of them the tool comes down that its block names.</summary>
public sealed class C0362PlayStage : BeltMachineStage
{
    private const float SecondsToWork = 0.5f, AboveBelt = 110, SadSeconds = 1.2f, ReactionSeconds = 1.6f;

    public IReadOnlyDictionary<ETool, C0362ExecuteObject> executeObjects = new Dictionary<ETool, C0362ExecuteObject>();

    public ParticleSystem successParticle = null!;

    private C0362ExecuteObject? _current;

    protected override bool RidesOn => true;

    protected override void Renew(Node thing) => thing.Get<C0362TargetObject>()!.Renew();

    protected override string About(Node thing, bool isRight)
    {
        var (done, wanted) = thing.Get<C0362TargetObject>()!.Words;
        return isRight ? done : wanted;
    }

    protected override float WorkSeconds(PlavoCommandBlock block) => ReactionSeconds;

    /// <summary>A tool that is there already stays.</summary>
    protected override Task GetReady(PlavoCommandBlock block, int step, CancellationToken run)
    {
        var tool = executeObjects[(ETool)block.Command];
        if (_current == tool)
            return Task.CompletedTask;
        _current = tool;
        return tool.Enter(run);
    }

    protected override async Task Work(PlavoCommandBlock block, int step, bool isRight, CancellationToken run)
    {
        var tool = executeObjects[(ETool)block.Command];
        tool.Execute();
        await Wait.Seconds(SecondsToWork, run);
        await things[step].Get<C0362TargetObject>()!.SetAnswer(isRight, run);
        tool.Stop();
        if (isRight)
            successParticle.PlayOnce(things[step].Position + new Vector3(0, AboveBelt, 0));
    }

    /// <summary>A tool that is needed again stays where it is.</summary>
    protected override void MakeRoom(int step)
    {
        if (executeObjects[(ETool)codingController.RootBlock.Blocks[step].Command] != _current)
            PutAway();
    }

    protected override Task Fail() => Task.WhenAll(base.Fail(), PutAwayInTime());

    protected override Task Succeed()
    {
        PutAway();
        return base.Succeed();
    }

    /// <summary>One sees first what the tool has done.</summary>
    private async Task PutAwayInTime()
    {
        await Pause(SadSeconds);
        PutAway();
    }

    private void PutAway()
    {
        _current?.Exit();
        _current = null;
    }
}
