/*
 * Lets mini close the lesson: Admire speaks two lines in turn, passing on the looking token, the
 * first with a clap, and SayGoodbye keeps the greeting looping while the final line is spoken.
 */
using Tovana.Contents.Coding.C0565.Scripts;
using Tovana.Modules.Common.Plavo.Lecture.Coding.Programing;

namespace Tovana.Contents.Coding.C0565;

/// <summary>Vezo is delighted with the photo.</summary>
public sealed class C0565_OutroStage : PlavoCodingPrograming_OutroStage
{
    public SkeletonRenderer mini = null!;

    protected override async Task Admire(CancellationToken looking)
    {
        await Talk(mini, C0565_SoundKey.kr_c0565_mini_03, looking, "clap");
        await Talk(mini, C0565_SoundKey.NarTapTick, looking);
    }

    protected override Task SayGoodbye()
    {
        mini.State.Set(0, "greeting", loop: true);
        return Say(C0565_SoundKey.GuideLectureComplete);
    }
}
