namespace Tovana.Contents.Coding.C1163;

/// <summary>A photo of the show, and the one who led through it.</summary>
public sealed class C1163_OutroStage : PlavoCodingPrograming_OutroStage
{
    private const float EntranceSeconds = 1, Depth = 700;

    public SkeletonRenderer vovev = null!;

    protected override void OnCreate() => vovev.Node.LocalPosition -= new Vector3(0, Depth, 0);

    protected override async Task Admire(CancellationToken looking)
    {
        await vovev.Node.MoveBy(new(0, Depth), EntranceSeconds).Finished(looking);
        await Talk(vovev, C1163_SoundKey.kr_c1163_pk_04, looking);
    }

    protected override Task SayGoodbye()
    {
        vovev.State.Set(0, "greeting", loop: true);
        return Say(C1163_SoundKey.kr_com_pk_06);
    }
}
