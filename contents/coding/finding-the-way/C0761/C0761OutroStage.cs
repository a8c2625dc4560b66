using Tovana.Contents.Coding.C0761.Script;
using Tovana.Modules.Common.Plavo.Lecture.Coding.Programing;

namespace Tovana.Contents.Coding.C0761;

/// <summary>The designer is delighted with the photo.</summary>
public sealed class C0761OutroStage : PlavoCodingPrograming_OutroStage
{
    public SkeletonRenderer designer = null!;

    protected override async Task Admire(CancellationToken looking)
    {
        SoundLoader.PlaySfxFromKey(C0761_SoundKey.C0761OutroGuideWow);
        await Talk(designer, C0761_SoundKey.NarLectureOutro1St, looking, "clap");
        await Talk(designer, C0761_SoundKey.NarTapTick, looking);
    }

    protected override Task SayGoodbye()
    {
        designer.State.Set(0, "greeting", loop: true);
        return Say(C0761_SoundKey.NarGoodbye);
    }
}
