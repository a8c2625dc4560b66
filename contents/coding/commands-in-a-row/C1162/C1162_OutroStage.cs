using Tovana.Contents.Coding.C1162.Scripts;
using Tovana.Modules.Common.Plavo.Lecture.Coding.Programing;

namespace Tovana.Contents.Coding.C1162;

/// <summary>The photo of the band, and who leads through the show beside it.</summary>
public sealed class C1162_OutroStage : PlavoCodingPrograming_OutroStage
{
    public SkeletonRenderer vovev = null!;

    protected override async Task Admire(CancellationToken looking)
    {
        await Talk(vovev, C1162_SoundKey.kr_c1162_pk_03, looking, "clap");
        await Talk(vovev, C1162_SoundKey.NarTapTick, looking);
    }

    protected override Task SayGoodbye()
    {
        vovev.State.Set(0, "greeting", loop: true);
        return Say(C1162_SoundKey.kr_com_pk_10_01);
    }
}
