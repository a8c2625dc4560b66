namespace Tovana.Contents.Coding.C1164;

/// <summary>There is music on the beach. The robot would like to dance, and falls over its own feet.</summary>
public sealed class C1164_IntroStage : PoseOpening
{
    public SkeletonRenderer vovev = null!;

    protected override async Task Run()
    {
        vovev.State.Set(0, "dance", loop: true);
        david.State.Set(0, "stagger", loop: true);
        await Pause(1);
        SoundLoader.PlaySfxFromKey(C1164_SoundKey.bump);
        david.State.PlayOnce("fall", then: "sit");
        vovev.State.Set(0, "talk", loop: true);
        vovev.LookAt(david.Node);
        await Say(C1164_SoundKey.kr_c1164_pk2_01);
        // Without a camera nobody poses with him.
        if (await FindCamera(vovev, C1164_SoundKey.kr_c1164_pk_05) && Webcam.Devices.Count == 0)
            await Say(C1164_SoundKey.Cards);
        CompleteStage();
    }
}
