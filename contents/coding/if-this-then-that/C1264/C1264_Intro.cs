namespace Tovana.Contents.Coding.C1264;

/// <summary>The child starts the belt, and sees how the robot sorts a few parcels by itself.</summary>
public sealed class C1264_Intro : OpeningStage
{
    public Depot depot = null!;
    public SkeletonRenderer vezez = null!;
    public Node button = null!;

    protected override Node Starter => button;

    protected override async Task Run()
    {
        vezez.State.Set(0, "greeting", loop: true);
        await Ask(C1264_SoundKey.kr_c1264_po_01);
        vezez.State.Set(0, "idle", loop: true);
        SoundLoader.PlaySfxFromKey(Coding_SoundKey.PlayButtonClick);
        await Task.WhenAll(Say(C1264_SoundKey.kr_c1264_po_03), Sort());
        vezez.State.Set(0, "clear", loop: true);
        await Say(C1264_SoundKey.kr_com_pc_02_4);
        CompleteStage();
    }

    protected override void OnCreate()
    {
        button.Area(new(200));
        base.OnCreate();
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
