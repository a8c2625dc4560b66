/*
 * Lets the dwarf say two lines about the photo, the second after the first has ended, and then
 * greet while the goodbye is spoken. The scene must set `dwarf` before the stage runs.
 */
using Tovana.Contents.Coding.C1061.Scripts;
using Tovana.Modules.Common.Plavo.Lecture.Coding.Programing;

namespace Tovana.Contents.Coding.C1061;

/// <summary>The barber admires the photo of the new beard.</summary>
public sealed class C1061_EndingStage : PlavoCodingPrograming_OutroStage
{
    public SkeletonRenderer dwarf = null!;

    protected override async Task Admire(CancellationToken looking)
    {
        await Talk(dwarf, C1061_SoundKey.kr_c_male_14, looking, "clap");
        await Talk(dwarf, C1061_SoundKey.NarTapTick, looking);
    }

    protected override Task SayGoodbye()
    {
        dwarf.State.Set(0, "greeting", loop: true);
        return Say(C1061_SoundKey.NarGoodbye);
    }
}
