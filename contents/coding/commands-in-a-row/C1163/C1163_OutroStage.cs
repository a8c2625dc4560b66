namespace Tovana.Contents.Coding.C1163;

/// <summary>A photo of the show, and the one who led through it.</summary>
public sealed class C1163_OutroStage : PlavoCodingPrograming_OutroStage
{
    public SkeletonRenderer vovev = null!;

    protected override SkeletonRenderer Guest => vovev;

    protected override Task Admire(CancellationToken looking) => Talk(vovev, C1163_SoundKey.kr_c1163_pk_04, looking);

    protected override Task SayGoodbye()
    {
        vovev.State.Set(0, "greeting", loop: true);
        return Say(C1163_SoundKey.kr_com_pk_06);
    }
}
