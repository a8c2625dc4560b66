using Tovana.Contents.Coding.C1061.Scripts;
using Tovana.Modules.Common.Plavo.Lecture.Coding.Programing;

namespace Tovana.Contents.Coding.C1061;

/// <summary>The barber admires the photo of the new beard.</summary>
public sealed class C1061_EndingStage : PlavoCodingPrograming_OutroStage
{
    public SkeletonRenderer dwarf = null!;

    public override void StartStage(Action<StageBase>? completeCallback)
    {
        base.StartStage(completeCallback);
        Run().Forget();
    }

    protected override void OnConfirmButtonClick()
    {
        SoundLoader.StopNarration();
        base.OnConfirmButtonClick();
    }

    private async Task Run()
    {
        await Pause(1);
        dwarf.State.Set(0, "clap", loop: true);
        await Say(C1061_SoundKey.kr_c_male_14);
        dwarf.State.Set(0, "idle", loop: true);
        await Say(C1061_SoundKey.NarTapTick);
        OfferEnd();
    }
}
