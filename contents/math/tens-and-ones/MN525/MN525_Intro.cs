using Tovana.Contents.Math.MN525.Scripts;

namespace Tovana.Contents.Math.MN525;

/// <summary>The parcels are waiting.</summary>
public sealed class MN525_Intro : StageBase
{
    public override void StartStage(Action<StageBase>? completeCallback)
    {
        base.StartStage(completeCallback);
        Run().Forget();
    }

    private async Task Run()
    {
        await Say(MN525_SoundKey.kr_mn622_na_02);
        await Say(MN525_SoundKey.kr_mn622_na_03);
        CompleteStage();
    }
}
