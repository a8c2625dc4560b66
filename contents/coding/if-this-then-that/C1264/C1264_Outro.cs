namespace Tovana.Contents.Coding.C1264;

/// <summary>The trucks come into the town, a girl gets a parcel, and they drive on.</summary>
public sealed class C1264_Outro : StageBase
{
    private const float ApartSeconds = 0.5f, FlightSeconds = 0.7f, CheerSeconds = 2, LeaveSeconds = 4, Between = 440;

    public IReadOnlyList<Truck> cars = [];
    public SkeletonRenderer vezez = null!, girl = null!;

    /// <summary>The parcel that is for her.</summary>
    public Node parcel = null!;

    protected override async Task Run()
    {
        vezez.State.Set(0, "greeting", loop: true);
        await Task.WhenAll(Say(C1264_SoundKey.kr_c1264_po_13), EachCar((car, i) => car.Come((1 - i) * Between, Visit)));
        vezez.State.Set(0, "clap", loop: true);
        SoundLoader.PlaySfxFromKey(C1264_SoundKey.lm601_04_clap_01);
        await Pause(CheerSeconds);
        vezez.State.Set(0, "throw");
        await parcel.JumpTo(girl.Node.Position + new Vector3(0, 110, 0), 160, FlightSeconds).Finished(Visit);
        girl.State.Set(0, "hold", loop: true);
        await Say(C1264_SoundKey.kr_c1264_po_14);
        vezez.State.Set(0, "greeting", loop: true);
        await EachCar((car, _) => car.DriveOff(Visit));
        await Pause(LeaveSeconds - ApartSeconds);
        vezez.State.Set(0, "clear", loop: true);
        Node.Effect(Particles.Confetti).PlayOnce(new(0, -540, 0));
        await Say(C1264_SoundKey.kr_com_pc_02_4);
        CompleteStage();
    }

    /// <summary>One after the other.</summary>
    private async Task EachCar(Func<Truck, int, Task> drive)
    {
        foreach (var (i, car) in cars.Index())
        {
            drive(car, i).Forget();
            await Pause(ApartSeconds);
        }
    }
}
