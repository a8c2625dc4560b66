namespace Tovana.Contents.Coding.C1264;

/// <summary>Everybody is at work where parcels wait, and trucks come. Then the view goes along to the belt, and the robot sorts a few parcels by itself.</summary>
public sealed class C1264_Intro : StageBase
{
    private const float Aside = -1150, Hidden = 900, LookSeconds = 4, RiseSeconds = 1, TravelSeconds = 3, ApartSeconds = 0.5f, ForkliftWay = 1200, ForkliftSeconds = 4;

    public Depot depot = null!;
    public SkeletonRenderer vezez = null!;

    /// <summary>Brings something, and lifts it.</summary>
    public SkeletonRenderer forklift = null!;

    /// <summary>They pass on their way to the depot.</summary>
    public IReadOnlyList<Truck> cars = [];

    protected override async Task Run()
    {
        var (camera, place) = (Game.Screen.MainCamera!.Node, vezez.Node.LocalPosition);
        camera.Position = camera.Position with { X = Aside };
        vezez.Node.LocalPosition = place + new Vector3(Aside, -Hidden, 0);
        SoundLoader.PlaySfxFromKey(C1264_SoundKey.IntroRobotMove);
        Lift().Forget();
        await Pause(LookSeconds);
        await vezez.Node.MoveLocalYTo(place.Y, RiseSeconds).Finished(Visit);
        vezez.State.Set(0, "greeting", loop: true);
        await Say(C1264_SoundKey.kr_c1264_po_01);
        await Pause(0.5f);
        vezez.State.Set(0, "curious", loop: true);
        await Task.WhenAll(Say(C1264_SoundKey.kr_c1264_po_02), Pass());
        vezez.State.Set(0, "idle", loop: true);
        var sorted = Sort();
        vezez.Node.MoveLocalXTo(place.X, TravelSeconds).Ease(Ease.InOutSine);
        await camera.MoveXTo(0, TravelSeconds).Ease(Ease.InOutSine).Finished(Visit);
        await Task.WhenAll(Say(C1264_SoundKey.kr_c1264_po_03), sorted);
        CompleteStage();
    }

    protected override void OnDisable()
    {
        base.OnDisable();
        if (Game.Screen.MainCamera is { } camera)
            camera.Node.Position = camera.Node.Position with { X = 0 };
    }

    private async Task Lift()
    {
        await Pause(1);
        forklift.State.Set(0, "move", loop: true);
        await forklift.Node.MoveBy(new(ForkliftWay, 0), ForkliftSeconds).Finished(Visit);
        forklift.State.Set(0, "idle", loop: true);
        await Pause(1);
        forklift.State.PlayOnce("work");
    }

    private async Task Pass()
    {
        foreach (var car in cars)
        {
            car.Pass(Visit).Forget();
            await Pause(ApartSeconds);
        }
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
