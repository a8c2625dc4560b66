/*
 * Lets the guide say two lines in turn, the second only when the first is over, while the photo is
 * looked at. At the goodbye the greeting loops, so it does not end before the voice.
 */
using Tovana.Contents.Coding.C0665.Scripts;
using Tovana.Modules.Common.Plavo.Lecture.Coding.Programing;

namespace Tovana.Contents.Coding.C0665;

/// <summary>A photo of the show, and the one who led through the evening.</summary>
public sealed class C0665_OutroStage : PlavoCodingPrograming_OutroStage
{
    public SkeletonRenderer vezez = null!;

    protected override async Task Admire(CancellationToken looking)
    {
        await Talk(vezez, C0665_SoundKey.kr_c0665_po_05, looking, "clap");
        await Talk(vezez, C0665_SoundKey.NarTapTick, looking);
    }

    protected override Task SayGoodbye()
    {
        vezez.State.Set(0, "greeting", loop: true);
        return Say(C0665_SoundKey.NarGoodbye);
    }
}
