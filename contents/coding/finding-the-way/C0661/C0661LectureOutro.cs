namespace Tovana.Contents.Coding.C0661;

/// <summary>All who waited for a road drive along, and the builder says goodbye.</summary>
public sealed class C0661LectureOutro : StageBase
{
    private const float LookSeconds = 1, WaveSeconds = 2;

    public SkeletonRenderer guide = null!;
    public IReadOnlyList<C0661OutroVehicleController> vehicleControllers = [];

    protected override async Task Run()
    {
        foreach (var vehicle in vehicleControllers)
            vehicle.StartMoveAsync(Visit).Forget();
        SoundLoader.PlaySfxFromKey(C0661_SoundKey.C0661LectureOutroNoise);
        await Pause(LookSeconds);
        guide.State.Set(0, "talk", loop: true);
        await Say(C0661_SoundKey.NarLectureClear2Nd);
        guide.State.Set(0, "clear", loop: true);
        await Say(C0661_SoundKey.GuideLectureClearAni1St);
        await Pause(WaveSeconds);
        CompleteStage();
    }
}
