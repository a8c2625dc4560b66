namespace Tovana.Contents.Coding.IfThisThenThat;

/// <summary>Before its first way a vehicle shows what each of its tools is good for.</summary>
public abstract class ToolsStage : StageBase
{
    private const float LookSeconds = 1, LeaveSeconds = 1.5f, OutOfSight = 1300;

    public VehicleWay way = null!;

    /// <summary>What it meets, and the key of what is said there.</summary>
    public IReadOnlyList<(WayThing Thing, string Line)> samples = [];

    /// <summary>How far before a thing the vehicle stands when it works there.</summary>
    protected virtual float Reach => 0;

    protected sealed override async Task Run()
    {
        await way.Enter(Visit);
        foreach (var (thing, line) in samples)
        {
            var to = thing.Node.LocalPosition.X - Reach;
            await way.Drive(to, way.SecondsTo(to), Visit);
            await Task.WhenAll(Say(line), Work(thing));
            await Pause(LookSeconds);
        }
        await way.Drive(OutOfSight, LeaveSeconds, Visit);
        CompleteStage();
    }

    /// <summary>The vehicle takes the tool that is made for a thing.</summary>
    protected abstract Task Work(WayThing thing);
}
