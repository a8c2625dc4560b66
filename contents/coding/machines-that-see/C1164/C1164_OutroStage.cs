namespace Tovana.Contents.Coding.C1164;

/// <summary>Everybody cheers. Vovev and the robot say goodbye.</summary>
public sealed class C1164_OutroStage : PlavoCodingPrograming_OutroStage
{
    public SkeletonRenderer vovev = null!, david = null!;

    protected override SkeletonRenderer Guest => vovev;

    /// <summary>Everybody cheers before Vovev comes, and not while it speaks.</summary>
    protected override void Greet()
    {
        david.State.Set(0, "clear", loop: true);
        SoundLoader.PlaySfxFromKey(C1164_SoundKey.mn619_cheer_1);
        SoundLoader.PlaySfxFromKey(C1164_SoundKey.mn619_cheer_3);
    }

    protected override Task Admire(CancellationToken looking) => Talk(vovev, C1164_SoundKey.kr_c1164_pk2_12, looking);

    /// <summary>The lecture ends meanwhile.</summary>
    protected override Task SayGoodbye()
    {
        vovev.State.Set(0, "clear", loop: true);
        SoundLoader.PlayFromKey(C1164_SoundKey.kr_com_pk_22_01);
        return Task.CompletedTask;
    }
}
