using Tovana.Contents.Math.MN606.Scripts;

namespace Tovana.Contents.Math.MN606;

/// <summary>The builders ask for help.</summary>
public sealed class MN606_Intro : StageBase
{
    public override void StartStage(Action<StageBase>? completeCallback)
    {
        base.StartStage(completeCallback);
        Run().Forget();
    }

    private async Task Run()
    {
        await Say(MN606_SoundKey.kr_mm622_na_02);
        await Say(MN606_SoundKey.kr_mm622_na_03);
        CompleteStage();
    }
}
