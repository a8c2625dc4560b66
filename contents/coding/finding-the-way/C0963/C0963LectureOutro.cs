namespace Tovana.Contents.Coding.C0963;

/// <summary>The new cars drive past the people, and the friend who showed them says goodbye.</summary>
public sealed class C0963LectureOutro : StageBase
{
    private const float DriveSeconds = 4, Way = 1730, BeginSeconds = 1, HappySeconds = 2;

    public SkeletonRenderer vezez = null!;
    public IReadOnlyList<SkeletonRenderer> cars = [];

    protected override async Task Run()
    {
        var cameras = Node.Add<Noise>();
        cameras.Begin(C0963_SoundKey.StageOutroCamera);
        SoundLoader.PlaySfxFromKey(C0963_SoundKey.PawnAppear);
        foreach (var car in cars)
            Arrive(car).Forget();
        await Pause(BeginSeconds);
        await cameras.Fade(Visit);
        vezez.State.Set(0, "talk", loop: true);
        await Say(C0963_SoundKey.NarLectureOutro1);
        vezez.State.Set(0, "smile", loop: true);
        await Pause(SoundLoader.PlaySfxFromKey(C0963_SoundKey.LectureOutroCheer));
        vezez.State.Set(0, "talk", loop: true);
        await Say(C0963_SoundKey.NarLectureOutro2);
        vezez.State.Set(0, "happy", loop: true);
        await Say(C0963_SoundKey.kr_com_pc_02_4);
        await Pause(HappySeconds);
        CompleteStage();
    }

    private async Task Arrive(SkeletonRenderer car)
    {
        car.State.Set(0, "drive", loop: true);
        await car.Node.MoveBy(new(Way, 0), DriveSeconds).Ease(Ease.OutSine).Finished(Visit);
        car.State.Set(0, "idle", loop: true);
    }
}
