namespace Tovana.Contents.Coding.C0764;

/// <summary>The robot would like to be a model, and strikes a wrong pose.</summary>
public sealed class C0764_IntroStage : PoseOpening
{
    /// <summary>So long it stands there like everybody else.</summary>
    private const float StandSeconds = 3;

    public SkeletonRenderer zerodavi = null!, lion = null!;

    protected override async Task Run()
    {
        await Pause(StandSeconds);
        SoundLoader.PlaySfxFromKey(C0764_SoundKey.mn607_04_creak_01);
        david.State.Set(0, "stagger", loop: true);
        zerodavi.LookAt(david.Node);
        await Pause(1);
        zerodavi.State.Set(0, "curious", loop: true);
        await Say(C0764_SoundKey.kr_c0764_pong_01);
        await Pause(0.5f);
        zerodavi.State.Set(0, "talk", loop: true);
        await Say(C0764_SoundKey.kr_c0764_pong_02);
        david.State.Set(0, "wrong", loop: true);
        await Say(C0764_SoundKey.kr_c1164_robot1_06_1_cut);
        david.State.Set(0, "idle", loop: true);
        zerodavi.State.Set(0, "talk", loop: true);
        zerodavi.LookAt(lion.Node);
        lion.State.Set(0, "hands_on_hips", loop: true);
        await Say(C0764_SoundKey.kr_c0764_pong_03);
        zerodavi.State.Set(0, "idle", loop: true);
        // Without a camera nobody poses with him: he gives the robot his cards.
        if (await FindCamera(zerodavi, C0764_SoundKey.kr_c0764_pong_09) && Webcam.Devices.Count == 0)
            await Say(C0764_SoundKey.Cards);
        CompleteStage();
    }
}
