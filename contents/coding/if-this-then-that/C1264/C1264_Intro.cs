namespace Tovana.Contents.Coding.C1264;

/// <summary>The belt starts, and the robot sorts a few parcels by itself.</summary>
public sealed class C1264_Intro : StageBase
{
    public Depot depot = null!;
    public SkeletonRenderer vezez = null!;

    protected override async Task Run()
    {
        vezez.State.Set(0, "greeting", loop: true);
        await Say(C1264_SoundKey.kr_c1264_po_01);
        await Pause(0.5f);
        vezez.State.Set(0, "curious", loop: true);
        await Say(C1264_SoundKey.kr_c1264_po_02);
        vezez.State.Set(0, "idle", loop: true);
        await Task.WhenAll(Say(C1264_SoundKey.kr_c1264_po_03), Sort());
        CompleteStage();
    }

    private async Task Sort()
    {
        foreach (var parcel in depot.Parcels)
        {
            await depot.Bring(parcel, Visit);
            await depot.Send(parcel, depot.Trucks.First(truck => truck.Value.color == parcel.type).Key, Visit);
        }
    }
}
