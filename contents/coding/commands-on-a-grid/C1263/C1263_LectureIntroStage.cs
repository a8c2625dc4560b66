namespace Tovana.Contents.Coding.C1263;

/// <summary>The robot car comes, opens its door, and Vezez tells what it can do.</summary>
public sealed class C1263_LectureIntroStage : StageBase
{
    private const float DriveSeconds = 1.6f;

    public SkeletonRenderer kerry = null!, vezez = null!;

    /// <summary>Where the car stops.</summary>
    public float stop;

    public C1263_LectureIntroStage() => hasStar = false;

    protected override async Task Run()
    {
        kerry.State.Set(0, "move", loop: true);
        SoundLoader.PlaySfxFromKey(C1263_SoundKey.c1263_elecar1);
        await kerry.Node.MoveXTo(stop, DriveSeconds).Ease(Ease.OutSine).Finished(Visit);
        SoundLoader.PlaySfxFromKey(C1263_SoundKey.mm608_robotsuccess_3);
        kerry.State.PlayOnce("open", "opened");
        Node.Effect(Particles.Twinkle, order: 60).PlayOnce(kerry.Node.Position + new Vector3(0, 200, 0));
        vezez.State.Set(0, "talk", loop: true);
        await Say(C1263_SoundKey.kr_c1263_pc_03);
        vezez.State.Set(0, "idle", loop: true);
        CompleteStage();
    }
}
