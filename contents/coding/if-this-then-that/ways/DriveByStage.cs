namespace Tovana.Contents.Coding.IfThisThenThat;

/// <summary>A vehicle goes from thing to thing, and at each of them it takes the tool that the child's frames name.</summary>
public abstract class DriveByStage : ThingByThingStage, IShowsOnCard
{
    private const float Near = 380, FarthestLook = 300, BackSeconds = 1, BumpSeconds = 0.5f;

    /// <summary>The blocks cover all below it, also when one looks from near: so the things on the ground stay in sight.</summary>
    private const float BlocksTop = -210, NearY = BlocksTop * (1 - (2 * Near / Screen.Height));

    public VehicleWay way = null!;

    /// <summary>Whether one sees the run from near.</summary>
    public bool comesNear;

    Node? IShowsOnCard.OnCard => way.vehicle.Node;

    private Camera Camera => Game.Screen.MainCamera!;

    protected override string LossTold => Frames.ToArray() is [{ IsGiven: true, SelectedNumber: > 0 }] ? Coding_SoundKey.PictureChanged : base.LossTold;

    /// <summary>How far before a thing the vehicle stands when it works there.</summary>
    protected abstract float Reach { get; }

    /// <summary>How far it gets when nobody has cleared the way.</summary>
    protected abstract float Bump { get; }

    protected override void OnCreate()
    {
        base.OnCreate();
        OnlyScriptMoves(way.vehicle.figure);
        foreach (var thing in things)
            OnlyScriptMoves(thing.Find<Renderer>()!);
    }

    protected sealed override Task Appear() => way.Enter(Visit);

    protected sealed override bool AsksAllFrames => true;

    protected sealed override bool Fits(Enum condition, Node thing) => condition.Equals(thing.Get<WayThing>()!.Needs.Condition);

    protected sealed override float Meet(Node thing)
    {
        var to = thing.LocalPosition.X - Reach;
        var seconds = way.SecondsTo(to);
        way.Drive(to, seconds, Visit).Forget();
        if (comesNear)
            Camera.GoTo(new(new(Math.Clamp(thing.Position.X - (Reach / 2), -FarthestLook, FarthestLook), NearY), Near, Seconds: seconds));
        return seconds;
    }

    protected sealed override async Task<bool> PlayCommand(PlavoCommandBlock block, bool isLast, CancellationToken run)
    {
        var thing = Thing!.Get<WayThing>()!;
        var isRight = block.Command.Equals(thing.Needs.Tool);
        await Task.WhenAll(EnterCommandBlock(block, WorkSeconds, run), Work(block.Command, thing, isRight, run));
        return isRight;
    }

    /// <summary>How long a tool is at work.</summary>
    protected virtual float WorkSeconds => 2;

    /// <summary>The vehicle takes a tool, right or wrong.</summary>
    protected abstract Task Work(Enum tool, WayThing thing, bool isRight, CancellationToken run);

    /// <summary>The key that says why a thing is still there. The tool is null when no frame was meant for it.</summary>
    protected abstract string WhyNot(WayThing thing, Enum? tool);

    /// <summary>The vehicle has passed all things.</summary>
    protected abstract Task Praise();

    protected sealed override async Task Fail()
    {
        if (Tool is null)
            await way.Drive(way.vehicle.Node.LocalPosition.X + Bump, BumpSeconds, Visit);
        way.vehicle.Fail();
        LookBack();
        await Explain(FrameFault.Length > 0 ? FrameFault : WhyNot(Thing!.Get<WayThing>()!, Tool?.Command));
    }

    /// <summary>All frames show the first kind then, also where they were given with another one.</summary>
    protected sealed override async Task StartOver()
    {
        foreach (var frame in Frames.Where(static frame => frame.IsGiven))
            frame.SetNumber(0);
        foreach (var thing in things)
            thing.Get<WayThing>()!.Renew();
        await way.Renew(Coding_SoundKey.BlockDisappear, Visit);
    }

    protected sealed override async Task Succeed()
    {
        LookBack();
        await way.Drive(way.Goal, way.SecondsTo(way.Goal), Visit);
        await Praise();
        CompleteStage();
    }

    protected override void OnDestroy()
    {
        base.OnDestroy();
        if (comesNear && Game.Screen.MainCamera is { } camera)
            (camera.Size, camera.Node.Position) = (Screen.Height / 2, camera.Node.Position with { X = 0, Y = 0 });
    }

    private void LookBack()
    {
        if (comesNear)
            Camera.GoTo(new(default, Seconds: BackSeconds));
    }
}
