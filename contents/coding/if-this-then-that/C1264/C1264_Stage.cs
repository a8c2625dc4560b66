namespace Tovana.Contents.Coding.C1264;

/// <summary>For each parcel the robot does what the frame of its colour says. All have to get onto their trucks.</summary>
public sealed class C1264_Stage : ThingByThingStage
{
    private const float BringSeconds = 1.2f, LiftSeconds = 0.8f, SendSeconds = 2, ApartSeconds = 1, LeaveSeconds = 2;

    public Depot depot = null!;
    public ProgrammingGuide guide = null!;

    /// <summary>The key of what is said at the end.</summary>
    public string clear = "";

    protected override bool Fits(Enum condition, Node thing) => condition.Equals(Parcel(thing).type);

    protected override float Meet(Node thing)
    {
        depot.Bring(Parcel(thing), Visit).Forget();
        return BringSeconds;
    }

    protected override async Task<bool> PlayCommand(PlavoCommandBlock block, bool isLast, CancellationToken run)
    {
        var (parcel, way) = (Parcel(Thing!), (C1264_CommandType)block.Command);
        var (sending, isRight) = (depot.Send(parcel, way, run), depot.Trucks[way].color == parcel.type);
        // While it is on its way to its truck, the next one comes.
        if (isRight && Thing != things[^1])
        {
            sending.Forget();
            await EnterCommandBlock(block, LiftSeconds, run);
        }
        else
            await Task.WhenAll(EnterCommandBlock(block, SendSeconds, run), sending);
        return isRight;
    }

    protected override Task Fail()
    {
        if (FrameFault.Length > 0 || Tool is not null)
            return Explain(FrameFault.Length > 0 ? FrameFault : C1264_SoundKey.kr_c1264_po_07);
        // All trucks wait for it.
        SoundLoader.PlaySfxFromKey(C1264_SoundKey.CarWrong);
        Thing!.SayNo();
        return Explain(C1264_SoundKey.NoFrame);
    }

    protected override Task StartOver()
    {
        SoundLoader.PlaySfxFromKey(Coding_SoundKey.BlockDisappear);
        return depot.Renew(Visit);
    }

    protected override async Task Succeed()
    {
        await guide.EnterAsync(Visit);
        guide.figure.State.Set(0, "clear", loop: true);
        await Say(clear);
        foreach (var truck in depot.Trucks.Values)
        {
            truck.Leave(Visit).Forget();
            await Pause(ApartSeconds);
        }
        await Pause(LeaveSeconds);
        CompleteStage();
    }

    private static C1264_Object Parcel(Node thing) => thing.Get<C1264_Object>()!;
}
