namespace Tovana.Contents.Math.FlatShapes;

/// <summary>A vehicle comes for shapes of one kind. The child seats them at its windows, and it drives off with them.</summary>
public abstract class RideStage : SequenceStage<ShareData>
{
    private const float FarAway = 1700, DriveSeconds = 2.5f, LeaveSeconds = 1.8f;
    private const string Stops = "mm605_busstop_1", Seated = "d0262_04_smalldown", Fails = "c0263_11_blockfail", Clear = "mo617_xylophone_2";

    public SkeletonRenderer vehicle = null!;

    protected RideStage() => showHandGuideAtAppear = true;

    protected abstract RideLines Lines { get; }

    /// <summary>When its brakes are heard, in seconds since it came into sight.</summary>
    protected virtual float BrakesAfter => 2;

    protected override bool CountsSlips => true;

    protected override float SecondsAfterMistake => 0;

    protected override bool HoldsTurn => true;

    /// <summary>The hand shows once how somebody gets in. Whoever waits sees who is there.</summary>
    protected override bool RepeatsExample => false;

    /// <summary>Why this one can't come along.</summary>
    protected abstract string ReasonFor(Node choice);

    protected override void OnCreate()
    {
        var riders = choices.ConvertAll(static choice => choice.Add<ClingingPiece>());
        base.OnCreate();
        vehicle.Node.LocalPosition -= new Vector3(FarAway, 0, 0);
        // They stand there already when it comes.
        foreach (var choice in choices)
            choice.IsSwitchedOn = true;
        // Whoever has got in sparkles at the window.
        foreach (var rider in riders)
            rider.Settled += () =>
            {
                Node.BurstSmall(rider.Node);
                Seats.Sit(vehicle, rider);
            };
        Node.Add<PieceRow>(row => (row.pieces, row.apart) = (riders, Seats.Apart(riders.Count)));
    }

    protected override async Task Appear()
    {
        vehicle.State.Set(0, "move", loop: true);
        vehicle.Node.MoveBy(new(FarAway, 0), DriveSeconds);
        await Task.WhenAll(Pause(DriveSeconds), Say(Lines.Arrives), Brake());
        vehicle.State.Set(0, "idle", loop: true);
        BeginTask(Lines.Task);
    }

    protected override async Task Wrong(Node choice)
    {
        SoundLoader.PlaySfxFromKey(Fails);
        Shake();
        choice.Get<LivingShape>()!.Figure.State.PlayOnce("wrong");
        // Whoever may come along was only let go beside the vehicle.
        await Say(answers.Contains(choice) ? "" : ReasonFor(choice));
    }

    protected override async Task Correct(Node choice)
    {
        SoundLoader.PlaySfxFromKey(Seated);
        choice.Get<LivingShape>()!.Figure.State.PlayOnce("smile");
        // It gives way under whoever gets in.
        vehicle.State.PlayOnce("touch");
        await Pause(0.5f);
    }

    protected override async Task StageClear(Node choice)
    {
        SoundLoader.PlayFromKey(Lines.Leaves);
        await Correct(choice);
        SoundLoader.PlaySfxFromKey(Lines.Horn);
        vehicle.State.Set(0, "move", loop: true);
        vehicle.Node.MoveBy(new(FarAway, 0), LeaveSeconds).Ease(Ease.InSine);
        await Leave();
        SoundLoader.PlaySfxFromKey(Clear);
        await Pause(0.5f);
    }

    private async Task Brake()
    {
        await Pause(BrakesAfter);
        SoundLoader.PlaySfxFromKey(Stops);
    }

    private void Shake() => vehicle.Node.ShakePlace(new(10, 0));

    /// <summary>What is seen of it until the tune, once it has set off with everybody.</summary>
    protected virtual Task Leave() => Pause(0.5f);
}
