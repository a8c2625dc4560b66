using Tovana.Contents.Coding.C0962.Script;
using Tovana.Modules.Common.Plavo.Lecture.Coding.Programing;

namespace Tovana.Contents.Coding.C0962;

/// <summary>The photo of the car hangs in the garage.</summary>
public sealed class C0962OutroStage : PlavoCodingPrograming_OutroStage
{
    public SkeletonRenderer mechanic = null!;

    protected override async Task Admire(CancellationToken looking)
    {
        SoundLoader.PlaySfxFromKey(C0962_SoundKey.C0962GuideClap);
        await Talk(mechanic, C0962_SoundKey.NarLectureOutro1St, looking, "clap");
        await Talk(mechanic, C0962_SoundKey.NarTapTick, looking);
    }

    protected override Task SayGoodbye()
    {
        mechanic.State.Set(0, "greeting", loop: true);
        return Say(C0962_SoundKey.NarGoodbye);
    }
}
