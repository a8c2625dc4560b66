namespace Tovana.Contents.Math.FlatShapes;

/// <summary>A vehicle comes for shapes of one kind. The child seats them at its windows, and it drives off with them.</summary>
public abstract class RideStage : SequenceStage<ShareData>
{
    private const float FarAway = 1700, DriveSeconds = 2.5f, LeaveSeconds = 2;

    public SkeletonRenderer vehicle = null!;

    protected RideStage() => showHandGuideAtAppear = true;

    protected abstract RideLines Lines { get; }

    /// <summary>When its brakes are heard, in seconds since it came into sight.</summary>
    protected virtual float BrakesAfter => 2;

    /// <summary>The hand shows once how somebody gets in. Whoever waits sees who is there.</summary>
    protected override bool RepeatsExample => false;

    /// <summary>Why this one can't come along.</summary>
    protected abstract string ReasonFor(Node choice);

    protected override void OnCreate()
    {
        var riders = choices.ConvertAll(static choice => choice.Add<ClingingPiece>());
        base.OnCreate();
        vehicle.Node.LocalPosition -= new Vector3(FarAway, 0, 0);
        Node.Add<PieceRow>(row => (row.pieces, row.apart) = (riders, Seats.Apart(riders.Count)));
    }

    protected override async Task Appear()
    {
        vehicle.State.Set(0, "move", loop: true);
        vehicle.Node.MoveBy(new(FarAway, 0), DriveSeconds).Ease(Ease.OutSine);
        await Task.WhenAll(Pause(DriveSeconds), Say(Lines.Arrives), Brake());
        vehicle.State.Set(0, "idle", loop: true);
        await ShowChoices(Lines.Pop);
        BeginTask(Lines.Task);
    }

    protected override async Task Wrong(Node choice)
    {
        SoundLoader.PlaySfxFromKey(Lines.Fails);
        Shake();
        choice.Get<LivingShape>()!.Figure.State.PlayOnce("wrong");
        await Say(ReasonFor(choice));
    }

    protected override void OnBeside()
    {
        SoundLoader.PlaySfxFromKey(Lines.Slips);
        Shake();
    }

    protected override async Task Correct(Node choice)
    {
        SoundLoader.PlaySfxFromKey(Lines.Seated);
        Burst(choice);
        choice.Get<LivingShape>()!.Figure.State.PlayOnce("smile");
        // It gives way under whoever gets in.
        vehicle.State.PlayOnce("touch");
        await Pause(0.5f);
    }

    protected override async Task StageClear(Node choice)
    {
        await Correct(choice);
        await Say(Lines.Leaves);
        SoundLoader.PlaySfxFromKey(Lines.Horn);
        await Leave();
        SoundLoader.PlaySfxFromKey(Lines.Clear);
    }

    private async Task Brake()
    {
        await Pause(BrakesAfter);
        SoundLoader.PlaySfxFromKey(Lines.Stops);
    }

    private void Shake() => vehicle.Node.ShakePlace(new(10, 0));

    /// <summary>Takes everybody away.</summary>
    protected virtual async Task Leave()
    {
        vehicle.State.Set(0, "move", loop: true);
        vehicle.Node.MoveBy(new(FarAway, 0), LeaveSeconds).Ease(Ease.InSine);
        await Pause(LeaveSeconds);
    }
}
